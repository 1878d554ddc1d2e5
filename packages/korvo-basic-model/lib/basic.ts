import { act, defineModel, type Id, type Json, load, own } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { DicRow, IdType, Region, TimeAskReason } from './records/dictionary';
import { codeTableNames, dicTableNames } from './tableNames';
import { keepTable, readTable, readTables, type Tables } from './tableRows';

/** An embedding host may provide it; a phone provides none. */
const { CONFIG = {} } = globalThis as { CONFIG?: Record<string, string | undefined> };

/** The id is quoted in an expression that the service evaluates, so it must not end the quotation. */
const ofBaseClass = (id?: Id) => (id ? `element_base_class_id=='${String(id).replace(/['\\]/g, '')}'` : '');

export const basic = defineModel('basic', '基础', {
  state: {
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
    dic: {} as Tables,
    code: {} as Tables,
    locationList: [] as Json[],
    menu: null as Json,
    dataTypeList: [] as Json[],
    elementBaseClassList: [] as DicRow[],
    elementClassList: [] as DicRow[],
    UIModuleList: [] as Json[],
    regionList: [] as Region[],
    regionMruList: [] as Region[],
    dicCodeProvinceList: [] as Region[],
    dicCodeSchoolListInProvince: [] as DicRow[],
    dicCodeMajorClassList: [] as DicRow[],
    dicCodeMajorFirstDirList: [] as DicRow[],
    dicCodeRegionItsAddress: [] as Region[],
    dicCodeTimeAskReasonList: [] as TimeAskReason[],
    dicIdTypes: [] as IdType[],
  },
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
    dataTypeListGet: load(basicApi.sysDataTypeListGet, 'dataTypeList'),
    codeMajorClassListGet: act(basicApi.dicCodeMajorClassListGet),
    codeMajorFirstDirList: act(basicApi.dicCodeMajorFirstDirListGet),
    fetchAllDic: own('sessionId', readTables(basicApi.sysDicRowsGet, dicTableNames, 'updateDic'), {
      flag: 'loadingAllDic',
    }),
    fetchAllCode: own('sessionId', readTables(basicApi.sysStdCodeRowsGet, codeTableNames, 'updateCode'), {
      flag: 'loadingAllCode',
    }),
    locationList: load(basicApi.sysLocationListGet, 'locationList'),
    menu: act(basicApi.sysMenuGet, { flag: 'loadingMenu' }),
    regionListGet: load(basicApi.dicCodeListGet, 'regionList'),
    dicCodeProvinceListGet: load(basicApi.dicCodeProvinceListGet, 'dicCodeProvinceList'),
    regionChildListGet: act(basicApi.dicCodeChildListGet),
    regionMruListGet: load(basicApi.dicCodeMruListGet, 'regionMruList'),
    elementBaseClassListGet: load(basicApi.sysListDicIdName, 'elementBaseClassList', {
      fields: 'sessionId',
      sends: () => ({ tableName: 'dic_element_base_class' }),
    }),
    elementClassListGet: load(basicApi.sysListDicIdName, 'elementClassList', {
      fields: 'sessionId elementBaseClassId',
      sends: ({ elementBaseClassId }) => ({
        tableName: 'dic_element_class',
        filter: ofBaseClass(elementBaseClassId),
      }),
    }),
    exportToExcel: act(basicApi.exportExportToExcel),
    filesSave: act(basicApi.sysFilesSave),
    filesDelete: act(basicApi.sysFilesSave, {
      sends: ({ files }) => ({
        files: Array.from(files, (file: object) => ({ ...file, operation: 'Delete' })),
      }),
    }),
    UIModuleListGet: load(basicApi.sysUIModuleListGet, 'UIModuleList'),
    dicCodeSchoolSearch: act(basicApi.dicCodeSchoolSearch),
    dicCodeSchoolListInProvinceGet: load(
      basicApi.dicCodeSchoolListInProvinceGet,
      'dicCodeSchoolListInProvince',
    ),
    dicCodeMajorSearch: act(basicApi.dicCodeMajorSearch),
    dicCodeMajorClassListGet: load(basicApi.dicCodeMajorClassListGet, 'dicCodeMajorClassList'),
    dicCodeMajorFirstDirList: load(basicApi.dicCodeMajorFirstDirListGet, 'dicCodeMajorFirstDirList'),
    dicCodeRegionItsAddressGet: load(basicApi.dicCodeRegionItsAddressGet, 'dicCodeRegionItsAddress'),
    dicCodeTimeAskReasonListGet: load(basicApi.dicCodeTimeAskReasonListGet, 'dicCodeTimeAskReasonList'),
    dicIdTypesGet: load(basicApi.sysDicIdTypesGet, 'dicIdTypes'),
    importResultGet: act(basicApi.sysImportResultGet),
  },
});
