import { act, defineModel, type Id, type Json, own, succeeded } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { paySheetCacheReducers } from './paySheetCacheReducers';
import type { Column, GridRow } from './records/paySheet';

const state = {
  paySheetPeriod: {} as Json,
  paySheet: {} as Json,
  pcDisplayStyle: [] as Column[],
  serverDisplayStyle: [] as Column[],
  payRows: [] as GridRow[],
  enoIds: [] as (Id | undefined)[],
  editPayRow: {} as Partial<GridRow>,
  loadingPaySheetCacheOpen: false,
  loadingPaySheetCacheRefresh: false,
  loadingPaySheetCachePaySheetGet: false,
  loadingPaySheetCacheElementPipeFormulaSet: false,
  loadingPaySheetCacheSave: false,
  loadingPaySheetCacheCalulate: false,
  loadingPaySheetCacheEnosAdd: false,
  loadingPaySheetCacheEmployeeListGet: false,
  selectElement: {},
  openData: {},
  headerColumns: [],
  negativeWithNetpayPayRow: [],
  refreshPaySheet: [],
  enoPaySetLoading: false,
  showElementListGetLoading: false,
  payRowsGetLoading: false,
  showElementsAddLoading: false,
  paySheetSetLoading: false,
  showElementsDeleteLoading: false,
  loadElementVarAdd: false,
  loadElementVarSet: false,
  loadShowElementAdd: false,
  commentUpdateLoading: false,
  loadingCalcCErnByNetPay: false,
  isErrorCalulateValue: false,
  isNegativeWithNetpay: false,
  isAllZeroWithGrossEarn: true,
  errMsg: '',
};

export type PaySheetCache = typeof state;

export const paySheetCache = defineModel('paySheetCache', '薪酬表缓存', {
  state,
  reducers: paySheetCacheReducers,
  effects: {
    open: act(payrollApi.paySheetCacheOpen, 'loadingPaySheetCacheOpen'),
    refresh: act(payrollApi.paySheetCacheRefresh, 'loadingPaySheetCacheRefresh'),
    prevPeriodDataListGet: act(
      payrollApi.paySheetCachePrevPeriodDataListGet,
      'loadingPaySheetCachePrevPeriodDataListGet',
    ),
    balanceDataListGet: act(
      payrollApi.paySheetCacheBalanceDataListGet,
      'loadingPaySheetCacheBalanceDataListGet',
    ),
    paySheetPeriodGet: act(
      payrollApi.paySheetCachePaySheetPeriodGet,
      'loadingPaySheetCachePaySheetPeriodGet',
    ),
    paySheetGet: own(
      'sessionId paySheetPeriodId',
      async ({ call, put, settle }) => {
        const answer = await call(payrollApi.paySheetCachePaySheetGet);
        const emptied = { paySheet: [], pcDisplayStyle: [], serverDisplayStyle: [] };
        put({ type: 'updateState', payload: succeeded(answer) ? { paySheet: answer.data } : emptied });
        settle(answer);
      },
      'loadingPaySheetCachePaySheetGet',
    ),
    paySheetSet: act(payrollApi.paySheetCachePaySheetSet, 'loadingPaySheetCachePaySheetSet'),
    enoIDsGet: act(payrollApi.paySheetCacheEnoIDsGet, 'loadingPaySheetCacheEnoIDsGet'),
    enoAdd: act(payrollApi.paySheetCacheEnoAdd, 'loadingPaySheetCacheEnoAdd'),
    enoDelete: act(payrollApi.paySheetCacheEnoDelete, 'loadingPaySheetCacheEnoDelete'),
    enosDelete: act(payrollApi.paySheetCacheEnosDelete, 'loadingPaySheetCacheEnosDelete', {
      store: (_, { enoIds }) => ({ type: 'deletePayRowsEno', payload: { enoIds } }),
    }),
    enosAdd: act(payrollApi.paySheetCacheEnosAdd, 'loadingPaySheetCacheEnosAdd'),
    employeeListGet: act(payrollApi.paySheetCacheEmployeeListGet, 'loadingPaySheetCacheEmployeeListGet'),
    procElementListGet: act(payrollApi.paySheetCacheProcElementListGet),
    showElementListGet: act(
      payrollApi.paySheetCacheShowElementListGet,
      'loadingPaySheetCacheShowElementListGet',
    ),
    showElementAdd: act(payrollApi.paySheetCacheShowElementAdd, 'loadingPaySheetCacheShowElementAdd'),
    showElementsAdd: act(payrollApi.paySheetCacheShowElementsAdd, 'loadingPaySheetCacheShowElementsAdd'),
    showElementDelete: act(
      payrollApi.paySheetCacheShowElementDelete,
      'loadingPaySheetCacheShowElementDelete',
    ),
    showElementsDelete: act(
      payrollApi.paySheetCacheShowElementsDelete,
      'loadingPaySheetCacheShowElementsDelete',
    ),
    commentUpdate: act(payrollApi.paySheetCacheCommentUpdate, 'loadingPaySheetCacheCommentUpdate'),
    elementVarAdd: act(payrollApi.paySheetCacheElementVarAdd, 'loadingPaySheetCacheElementVarAdd', {
      also: 'index',
      store: (returnData, { elementId, col, index }) => ({
        type: 'addElementVar',
        payload: { elementId, col, index, returnData },
      }),
    }),
    elementVarDelete: act(payrollApi.paySheetCacheElementVarDelete, 'loadingPaySheetCacheElementVarDelete'),
    elementVarSet: act(payrollApi.paySheetCacheElementVarSet, 'loadingPaySheetCacheElementVarSet', {
      also: 'colId',
      store: (_, { elementId, colId, col }) => ({
        type: 'setElementVar',
        payload: { elementId, colId, name: col.nameConcept },
      }),
    }),
    payRowsGet: act(payrollApi.paySheetCachePayRowsGet, 'loadingPaySheetCachePayRowsGet', {
      store: (payRows) => ({ type: 'setPayRowsAndEnoIds', payload: { payRows } }),
    }),
    elementSet: act(payrollApi.paySheetCacheElementSet, 'loadingPaySheetCacheElementSet', {
      store: (_, { element: { id, name } }) => ({ type: 'setElement', payload: { elementId: id, name } }),
    }),
    elementPipeFormulaSet: act(
      payrollApi.paySheetCacheElementPipeFormulaSet,
      'loadingPaySheetCacheElementPipeFormulaSet',
    ),
    enoPayGet: act(payrollApi.paySheetCacheEnoPayGet, 'loadingPaySheetCacheEnoPayGet'),
    enoPaySet: act(payrollApi.paySheetCacheEnoPaySet, 'loadingPaySheetCacheEnoPaySet'),
    balanceEnoPaySet: act(payrollApi.paySheetCacheBalanceEnoPaySet, 'loadingPaySheetCacheBalanceEnoPaySet'),
    calcErnByNetPay: act(payrollApi.paySheetCacheCalcErnByNetPay, 'loadingPaySheetCacheCalcErnByNetPay', {
      also: 'netPay',
    }),
    errListGet: act(payrollApi.paySheetCacheErrListGet, 'loadingPaySheetCacheErrListGet'),
    save: act(payrollApi.paySheetCacheSave, 'loadingPaySheetCacheSave'),
    close: act(payrollApi.paySheetCacheClose, 'loadingPaySheetCacheClose'),
    removeColumnData: act(payrollApi.paySheetCacheRemoveColumnData, 'loadingPaySheetCacheRemoveColumnData'),
    import: act(payrollApi.paySheetCacheImport, 'loadingPaySheetCacheImport', { also: 'elementIds' }),
    importElement: act(payrollApi.paySheetCacheImportElement, 'loadingPaySheetCacheImportElement'),
    calulate: act(payrollApi.paySheetCacheCalulate, 'loadingPaySheetCacheCalulate'),
  },
});
