import { act, defineModel, type Id, type Json, load, own } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { DicRow, IdType, Region, TimeAskReason } from './records/dictionary';
import { codeTableNames, dicTableNames } from './tableNames';
import { keepTable, readTable, readTables, type Tables } from './tableRows';

/** An embedding host may provide it; a phone provides none. */
const { CONFIG = {} } = globalThis as { CONFIG?: Record<string, string | undefined> };

const state = {
  hrPortal: CONFIG.HR_PORTAL,
  expPortal: CONFIG.EXP_PORTAL,
  expRsPortal: CONFIG.EXP_RS_PORTAL,
  payrollPortal: CONFIG.PAYROLL_PORTAL,
  empPortal: CONFIG.EMP_PORTAL,
  pmPortal: CONFIG.PM_PORTAL,
  timePortal: CONFIG.TIME_PORTAL,
  productId: CONFIG.PRODUCT_ID,
  productVer: CONFIG.PRODUCT_VER,
  terminalType: CONFIG.TERMINAL_TYPE,
  loadingAllDic: false,
  loadingAllCode: false,
  dic: {} as Tables,
  code: {} as Tables,
  loadingLocationList: false,
  locationList: [] as Json[],
  loadingMenu: false,
  menu: null as Json,
  loadingDataTypeList: false,
  dataTypeList: [] as Json[],
  loadingElementBaseClassList: false,
  elementBaseClassList: [] as DicRow[],
  loadingElementClassList: false,
  elementClassList: [] as DicRow[],
  loadingUIModuleList: false,
  UIModuleList: [] as Json[],
  loadingRegionList: false,
  regionList: [] as Region[],
  loadingRegionMruList: false,
  regionMruList: [] as Region[],
  loadingDicCodeProvinceList: false,
  dicCodeProvinceList: [] as Region[],
  loadingDicCodeSchoolListInProvince: false,
  dicCodeSchoolListInProvince: [] as DicRow[],
  loadingDicCodeMajorClassList: false,
  dicCodeMajorClassList: [] as DicRow[],
  loadingDicCodeMajorFirstDirList: false,
  dicCodeMajorFirstDirList: [] as DicRow[],
  loadingDicCodeRegionItsAddress: false,
  dicCodeRegionItsAddress: [] as Region[],
  loadingDicCodeTimeAskReasonList: false,
  dicCodeTimeAskReasonList: [] as TimeAskReason[],
  loadingDicIdTypes: false,
  dicIdTypes: [] as IdType[],
};

/** The id is quoted in an expression that the service evaluates, so it must not end the quotation. */
const ofBaseClass = (id?: Id) => (id ? `element_base_class_id=='${String(id).replace(/['\\]/g, '')}'` : '');

export const basic = defineModel('basic', '基础', {
  state,
  reducers: { updateDic: keepTable('dic'), updateCode: keepTable('code') },
  effects: {
    dicRowsGet: own(
      'sessionId tableName allRows effectDate filter',
      readTable(basicApi.sysDicRowsGet, 'updateDic'),
    ),
    listDicIdName: act(basicApi.sysListDicIdName),
    listLookUpIdName: act(basicApi.sysListLookUpIdName),
    listLookUpEffectIdName: act(basicApi.sysListLookUpEffectIdName),
    codeRowsGet: own(
      'sessionId tableName allRows effectDate',
      readTable(basicApi.sysStdCodeRowsGet, 'updateCode'),
    ),
    listCodeIdName: act(basicApi.sysListCodeIdName),
    dataTypeListGet: load(basicApi.sysDataTypeListGet, 'dataTypeList', 'loadingDataTypeList'),
    codeMajorClassListGet: act(basicApi.dicCodeMajorClassListGet),
    codeMajorFirstDirList: act(basicApi.dicCodeMajorFirstDirListGet),
    fetchAllDic: own(
      'sessionId',
      readTables(basicApi.sysDicRowsGet, dicTableNames, 'updateDic'),
      'loadingAllDic',
    ),
    fetchAllCode: own(
      'sessionId',
      readTables(basicApi.sysStdCodeRowsGet, codeTableNames, 'updateCode'),
      'loadingAllCode',
    ),
    locationList: load(basicApi.sysLocationListGet, 'locationList', 'loadingLocationList'),
    menu: act(basicApi.sysMenuGet, 'loadingMenu'),
    regionListGet: load(basicApi.dicCodeListGet, 'regionList', 'loadingRegionList'),
    dicCodeProvinceListGet: load(
      basicApi.dicCodeProvinceListGet,
      'dicCodeProvinceList',
      'loadingDicCodeProvinceList',
    ),
    regionChildListGet: act(basicApi.dicCodeChildListGet),
    regionMruListGet: load(basicApi.dicCodeMruListGet, 'regionMruList', 'loadingRegionMruList'),
    elementBaseClassListGet: load(
      basicApi.sysListDicIdName,
      'elementBaseClassList',
      'loadingElementBaseClassList',
      { fields: 'sessionId', sends: () => ({ tableName: 'dic_element_base_class' }) },
    ),
    elementClassListGet: load(basicApi.sysListDicIdName, 'elementClassList', 'loadingElementClassList', {
      fields: 'sessionId elementBaseClassId',
      sends: ({ elementBaseClassId }) => ({
        tableName: 'dic_element_class',
        filter: ofBaseClass(elementBaseClassId),
      }),
    }),
    exportToExcel: act(basicApi.exportExportToExcel),
    filesSave: act(basicApi.sysFilesSave),
    filesDelete: act(basicApi.sysFilesSave, undefined, {
      sends: ({ files }) => ({
        files: Array.from(files, (file: object) => ({ ...file, operation: 'Delete' })),
      }),
    }),
    UIModuleListGet: load(basicApi.sysUIModuleListGet, 'UIModuleList', 'loadingUIModuleList'),
    dicCodeSchoolSearch: act(basicApi.dicCodeSchoolSearch),
    dicCodeSchoolListInProvinceGet: load(
      basicApi.dicCodeSchoolListInProvinceGet,
      'dicCodeSchoolListInProvince',
      'loadingDicCodeSchoolListInProvince',
    ),
    dicCodeMajorSearch: act(basicApi.dicCodeMajorSearch),
    dicCodeMajorClassListGet: load(
      basicApi.dicCodeMajorClassListGet,
      'dicCodeMajorClassList',
      'loadingDicCodeMajorClassList',
    ),
    dicCodeMajorFirstDirList: load(
      basicApi.dicCodeMajorFirstDirListGet,
      'dicCodeMajorFirstDirList',
      'loadingDicCodeMajorFirstDirList',
    ),
    dicCodeRegionItsAddressGet: load(
      basicApi.dicCodeRegionItsAddressGet,
      'dicCodeRegionItsAddress',
      'loadingDicCodeRegionItsAddress',
    ),
    dicCodeTimeAskReasonListGet: load(
      basicApi.dicCodeTimeAskReasonListGet,
      'dicCodeTimeAskReasonList',
      'loadingDicCodeTimeAskReasonList',
    ),
    dicIdTypesGet: load(basicApi.sysDicIdTypesGet, 'dicIdTypes', 'loadingDicIdTypes'),
    importResultGet: act(basicApi.sysImportResultGet),
  },
});
