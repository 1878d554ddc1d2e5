import { defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, expApi, hrApi, payrollApi } from '@vorund/korvo-ws-api';

const state = {
  elementList: [] as Json[],
  loadingElementList: false,
  elementVars: [] as Json[],
  loadingElementVars: false,
  enoViewColList: [] as Json[],
  loadingEnoViewColListGet: false,
  expensePropertyCols: [] as Json[],
  loadingExpensePropertyCols: false,
  orgList: [] as Json[],
  loadingOrgListGet: false,
  expensePropertyCodes: [] as Json[],
  loadingExpensePropertyCodes: false,
  tableList: [] as Json[],
  loadingTableList: false,
  tableColumns: [] as Json[],
  loadingTableColumns: false,
};

/** The names that a formula editor offers. */
export const formula = defineModel('formula', '公式', {
  state,
  effects: {
    elementListGetByProc: load(payrollApi.elementListGetByProc, 'elementList', 'loadingElementList', {
      also: 'effectDate',
    }),
    elementVarsGet: load(payrollApi.elementVarsGet, 'elementVars', 'loadingElementVars'),
    sysEnoViewColListGet: load(basicApi.sysEnoViewColListGet, 'enoViewColList', 'loadingEnoViewColListGet'),
    expenseSetupPropertyColsGet: load(
      expApi.expenseSetupPropertyColsGet,
      'expensePropertyCols',
      'loadingExpensePropertyCols',
    ),
    orgListGet: load(hrApi.orgListGet, 'orgList', 'loadingOrgListGet', { fields: 'sessionId' }),
    sysCodeRowsGet: load(basicApi.sysCodeRowsGet, 'expensePropertyCodes', 'loadingExpensePropertyCodes'),
    sysTableListGet: load(basicApi.sysTableListGet, 'tableList', 'loadingTableList'),
    sysTableColumnsGet: load(basicApi.sysTableColumnsGet, 'tableColumns', 'loadingTableColumns'),
  },
});
