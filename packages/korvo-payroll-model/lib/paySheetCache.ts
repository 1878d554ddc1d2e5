import { act, defineModel, own, succeeded } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { onPayload } from './onPayload';
import { gridOperations, replaceRow } from './paySheetCacheReducers';
import { type PaySheetCache, paySheetCacheState } from './paySheetCacheState';

export const paySheetCache = defineModel('paySheetCache', '薪酬表缓存', {
  state: paySheetCacheState,
  flags: 'model',
  lateFlags: true,
  reducers: onPayload<PaySheetCache>({
    ...gridOperations,
    editPayRows: (state, { payRow }) => replaceRow(state, payRow),
    setEditPayRowEmpty: (state) => ({ ...state, editPayRow: {} }),
    updatePaySheet: (state, { paySheet }) => ({ ...state, paySheet }),
    updatePaySheetPeriod: (state, { paySheetPeriod }) => ({ ...state, paySheetPeriod }),
  }),
  effects: {
    open: act(payrollApi.paySheetCacheOpen),
    refresh: act(payrollApi.paySheetCacheRefresh),
    prevPeriodDataListGet: act(payrollApi.paySheetCachePrevPeriodDataListGet),
    balanceDataListGet: act(payrollApi.paySheetCacheBalanceDataListGet),
    paySheetPeriodGet: act(payrollApi.paySheetCachePaySheetPeriodGet),
    paySheetGet: own('sessionId paySheetPeriodId', async ({ call, put, settle }) => {
      const answer = await call(payrollApi.paySheetCachePaySheetGet);
      const emptied = { paySheet: [], pcDisplayStyle: [], serverDisplayStyle: [] };
      put({ type: 'updateState', payload: succeeded(answer) ? { paySheet: answer.data } : emptied });
      settle(answer);
    }),
    paySheetSet: act(payrollApi.paySheetCachePaySheetSet),
    enoIDsGet: act(payrollApi.paySheetCacheEnoIDsGet),
    enoAdd: act(payrollApi.paySheetCacheEnoAdd),
    enoDelete: act(payrollApi.paySheetCacheEnoDelete),
    enosDelete: act(payrollApi.paySheetCacheEnosDelete, {
      store: (_, { enoIds }) => ({ type: 'deletePayRowsEno', payload: { enoIds } }),
    }),
    enosAdd: act(payrollApi.paySheetCacheEnosAdd),
    employeeListGet: act(payrollApi.paySheetCacheEmployeeListGet),
    procElementListGet: act(payrollApi.paySheetCacheProcElementListGet, { flag: false }),
    showElementListGet: act(payrollApi.paySheetCacheShowElementListGet),
    showElementAdd: act(payrollApi.paySheetCacheShowElementAdd),
    showElementsAdd: act(payrollApi.paySheetCacheShowElementsAdd),
    showElementDelete: act(payrollApi.paySheetCacheShowElementDelete),
    showElementsDelete: act(payrollApi.paySheetCacheShowElementsDelete),
    commentUpdate: act(payrollApi.paySheetCacheCommentUpdate),
    elementVarAdd: act(payrollApi.paySheetCacheElementVarAdd, {
      also: 'index',
      store: (returnData, { elementId, col, index }) => ({
        type: 'addElementVar',
        payload: { elementId, col, index, returnData },
      }),
    }),
    elementVarDelete: act(payrollApi.paySheetCacheElementVarDelete),
    elementVarSet: act(payrollApi.paySheetCacheElementVarSet, {
      also: 'colId',
      store: (_, { elementId, colId, col }) => ({
        type: 'setElementVar',
        payload: { elementId, colId, name: col.nameConcept },
      }),
    }),
    payRowsGet: act(payrollApi.paySheetCachePayRowsGet, {
      store: (payRows) => ({ type: 'setPayRowsAndEnoIds', payload: { payRows } }),
    }),
    elementSet: act(payrollApi.paySheetCacheElementSet, {
      store: (_, { element: { id, name } }) => ({ type: 'setElement', payload: { elementId: id, name } }),
    }),
    elementPipeFormulaSet: act(payrollApi.paySheetCacheElementPipeFormulaSet),
    enoPayGet: act(payrollApi.paySheetCacheEnoPayGet),
    enoPaySet: act(payrollApi.paySheetCacheEnoPaySet),
    balanceEnoPaySet: act(payrollApi.paySheetCacheBalanceEnoPaySet),
    calcErnByNetPay: act(payrollApi.paySheetCacheCalcErnByNetPay, { also: 'netPay' }),
    errListGet: act(payrollApi.paySheetCacheErrListGet),
    save: act(payrollApi.paySheetCacheSave),
    close: act(payrollApi.paySheetCacheClose),
    removeColumnData: act(payrollApi.paySheetCacheRemoveColumnData),
    import: act(payrollApi.paySheetCacheImport, { also: 'elementIds' }),
    importElement: act(payrollApi.paySheetCacheImportElement),
    calulate: act(payrollApi.paySheetCacheCalulate),
  },
});
