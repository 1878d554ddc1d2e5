import { absent, act, type Json, load, own, SUCCESS, succeeded } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';
import type { LocationWifi, WorkLocation } from '../records/system';

/** The company's own data, and its places of work with their Wi-Fi networks. */
export const company = {
  state: {
    company: null as Json,
    companyHist: [] as Json[],
    companyLogo: null as Json,
    companyInvoiceTitle: null as Json,
    locationList: [] as WorkLocation[],
    location: null as WorkLocation | null,
    locationWifiList: [] as LocationWifi[],
    locationAndLocWifis: null as { location: WorkLocation; locWifis: LocationWifi[] } | null,
  },
  effects: {
    company: load(hrApi.orgPayOrgGet, 'company'),
    companyHist: load(hrApi.orgBasicHistGet, 'companyHist'),
    companyUpdate: act(hrApi.orgBasicUpdate),
    companyChange: act(hrApi.orgBasicChange),
    companyChangeBack: act(hrApi.orgBasicChangeBack),
    companyCancel: act(basicApi.userCompanyCancel),
    companyLogoGet: load(absent('orgPayOrgLogoGet'), 'companyLogo'),
    companyLogoUpdate: act(absent('orgPayOrgLogoUpdate', 'logo')),
    companyInvoiceTitleGet: load(basicApi.sysCompanyInvoiceTitleGet, 'companyInvoiceTitle'),
    companyInvoiceTitleChange: act(basicApi.sysCompanyInvoiceTitleChange),
    companyInvoiceTitleUpdate: act(basicApi.sysCompanyInvoiceTitleUpdate),
    locationList: load(basicApi.sysLocationListGet, 'locationList'),
    location: load(basicApi.sysLocationGet, 'location'),
    locationAndLocWifisGet: own(
      'sessionId locId',
      async ({ payload: { sessionId, locId }, put, call, settle }) => {
        const location = await call(basicApi.sysLocationGet, { sessionId, id: locId });
        if (!succeeded(location)) return settle(location);
        const wifis = await call(basicApi.sysLocationWifiListGet, { sessionId, locId });
        if (!succeeded(wifis)) return settle(wifis);
        const data = { location: location.data, locWifis: wifis.data };
        put({
          type: 'updateState',
          payload: { locationAndLocWifis: data, loadingLocationAndLocWifis: false },
        });
        settle({ code: SUCCESS, description: null, data });
      },
      { flag: 'loadingLocationAndLocWifis' },
    ),
    locationAdd: act(basicApi.sysLocationAdd),
    locationDelete: act(basicApi.sysLocationDelete),
    locationUpdate: act(basicApi.sysLocationUpdate),
    locationSeal: act(basicApi.sysLocationSeal),
    locationUnseal: act(basicApi.sysLocationUnseal),
    locationWifiListGet: load(basicApi.sysLocationWifiListGet, 'locationWifiList'),
  },
};
