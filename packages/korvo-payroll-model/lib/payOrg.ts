import { act, defineModel, type Id, type Json, load, type Reducer } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { objKeysOmit } from './objKeysOmit';
import type { PayMonth, PaySheetPeriod, PeriodBeginTax } from './records/paySheet';

const state = {
  payOrgDetail: {} as Json,
  loadingPayOrgDetailGet: false,
  payGroupList: [] as Json[],
  loadingPayGroupList: false,
  sheets: [] as Json[],
  loadingPayOrgPaySheetListGet: false,
  defaultYear: '' as number | '',
  defaultMonth: '' as number | '',
  loadingPayOrgPayMonthListGet: false,
  loadingPayOrgChangeTaxPeriod: false,
  payPeriodIds: [] as (Id | undefined)[],
  payMonthList: [] as PayMonth[],
  paySheetPeriodList: [] as PaySheetPeriod[],
  loadingPaySheetPeriodList: false,
  lastPaySheetPeriodList: [] as PaySheetPeriod[],
  loadingPayOrgPaySheetListForTheMonthGet: false,
  paySheetListForTheMonthGetList: [] as Json[],
  stylePcDisplay: '',
  loadingPayOrgStylePcDisplayGet: false,
  periodBeginTaxs: [] as PeriodBeginTax[],
  periodBeginTaxsLoading: false,
  taxRows: [] as Json[],
  loadingPayOrgGoNextMonth: false,
  loadingPayOrgBackToPrevMonth: false,
  loadingPayOrgHasClosedPeriod: false,
  loadingPayOrgPeriodBeginTaxUpdate: false,
  loadingPayOrgExportTaxReport: false,
  taxReports: [] as Json[],
  loadingPayOrgPayBankStylesGet: false,
  payOrgPayBankStyles: [] as Json[],
  loadingPayOrgPayBankStyleAdd: false,
  loadingPayBankStyleChange: false,
  loadingPayOrgPayBankStyleChangeBack: false,
  loadingPayOrgPayBankStylesDetailGet: false,
  loadingPayOrgPayRecordsQuery: false,
  payRecordsQueryResult: [] as Json[],
};

type State = typeof state;

/** The latest month stands first and is the default one. */
const keepPayMonths = (payMonthList: PayMonth[] | null) => {
  const latest = payMonthList?.[0];
  if (!latest) return;
  return {
    type: 'updateState',
    payload: { defaultYear: latest.year, defaultMonth: latest.seqInYear, payMonthList },
  };
};

/** The periods of the default month are kept apart, whichever month is read later. */
const updatePaySheetPeriodList: Reducer<State> = (current, { payload }) => {
  const paySheetPeriodList: PaySheetPeriod[] = payload.paySheetPeriodList;
  if (payload.month !== current.defaultMonth || payload.year !== current.defaultYear) {
    return { ...current, paySheetPeriodList };
  }
  const payPeriodIds = (paySheetPeriodList ?? []).map((period) => period?.payPeriod?.id);
  return { ...current, paySheetPeriodList, lastPaySheetPeriodList: paySheetPeriodList, payPeriodIds };
};

/** Puts a row in the place of its employee's. */
const updatePeriodBeginTaxs: Reducer<State> = (current, { payload: { row } }) => {
  const periodBeginTaxs = (current.periodBeginTaxs ?? []).map((stored) =>
    stored.employee?.pid === row.employee?.pid ? row : stored,
  );
  return {
    ...current,
    periodBeginTaxs,
    taxRows: periodBeginTaxs.map(({ taxAmount }) => objKeysOmit(taxAmount)),
  };
};

export const payOrg = defineModel('payOrg', '付薪机构', {
  state,
  flags: 'model',
  lateFlags: true,
  reducers: {
    updatePaySheetPeriodList,
    updatePeriodBeginTaxs,
    updatePcDisplayStyle: (current, { payload }) => ({ ...current, stylePcDisplay: payload.pcDisplayStyle }),
  },
  effects: {
    detailGet: load(payrollApi.payOrgDetailGet, 'payOrgDetail'),
    paySheetListGet: load(payrollApi.payOrgPaySheetListGet, 'sheets'),
    paySheetListForTheMonthGet: load(
      payrollApi.payOrgPaySheetListForTheMonthGet,
      'paySheetListForTheMonthGetList',
    ),
    noClosedPayPeriod: act(payrollApi.payOrgNoClosedPayPeriod),
    needTaxBeginData: act(payrollApi.payOrgNeedTaxBeginData),
    payMonthListGet: load(payrollApi.payOrgPayMonthListGet, 'payMonthList', {
      callbackFirst: true,
      store: keepPayMonths,
    }),
    payMonthCurrent: act(payrollApi.payOrgPayMonthCurrent),
    beginMonthSet: act(payrollApi.payOrgBeginMonthSet),
    monthPaySheetPeriodListGet: load(payrollApi.payOrgMonthPaySheetPeriodListGet, 'paySheetPeriodList', {
      store: (paySheetPeriodList, { year, month }) => ({
        type: 'updatePaySheetPeriodList',
        payload: { year, month, paySheetPeriodList },
      }),
    }),
    monthPaySheetPeriodGet: act(payrollApi.payOrgMonthPaySheetPeriodGet),
    changeTaxPeriod: act(payrollApi.payOrgChangeTaxPeriod),
    goNextMonth: act(payrollApi.payOrgGoNextMonth),
    backToPrevMonth: act(payrollApi.payOrgBackToPrevMonth),
    hasClosedPeriod: act(payrollApi.payOrgHasClosedPeriod),
    periodBeginTaxGet: load(payrollApi.payOrgPeriodBeginTaxGet, 'periodBeginTaxs', {
      flag: 'loadingPeriodBeginTaxGet',
    }),
    periodBeginTaxUpdate: act(payrollApi.payOrgPeriodBeginTaxUpdate),
    periodBeginTaxImport: act(payrollApi.payOrgPeriodBeginTaxImport),
    import: act(payrollApi.payOrgImport),
    stylePcDisplayGet: load(payrollApi.payOrgStylePcDisplayGet, 'stylePcDisplay'),
    elementPipeListGet: act(payrollApi.payOrgElementPipeListGet, {
      also: 'paySheetTypeEntityId effectDate',
    }),
    exportTaxReport: load(payrollApi.payOrgExportTaxReport, 'taxReports'),
    payBankStylesGet: load(payrollApi.payOrgPayBankStylesGet, 'payOrgPayBankStyles', { also: 'toBankType' }),
    payBankStylesDetailGet: act(payrollApi.payOrgPayBankStylesDetailGet),
    payBankStyleAdd: act(payrollApi.payOrgPayBankStyleAdd),
    payBankStyleDelete: act(payrollApi.payOrgPayBankStyleDelete),
    payBankStyleUpdate: act(payrollApi.payOrgPayBankStyleUpdate, { also: 'toBankType' }),
    payBankStyleChange: act(payrollApi.payOrgPayBankStyleChange, {
      flag: 'loadingPayBankStyleChange',
      also: 'toBankType',
    }),
    payBankStyleChangeBack: act(payrollApi.payOrgPayBankStyleChangeBack, { also: 'toBankType' }),
    payRecordsQuery: load(payrollApi.payOrgPayRecordsQuery, 'payRecordsQueryResult'),
  },
});
