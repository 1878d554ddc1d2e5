import { defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, expApi, hrApi, payrollApi } from '@vorund/korvo-ws-api';

/** The names that a formula editor offers. */
export const formula = defineModel('formula', '公式', {
  state: {
    elementList: [] as Json[],
    elementVars: [] as Json[],
    enoViewColList: [] as Json[],
    expensePropertyCols: [] as Json[],
    orgList: [] as Json[],
    expensePropertyCodes: [] as Json[],
    tableList: [] as Json[],
    tableColumns: [] as Json[],
  },
  effects: {
    elementListGetByProc: load(payrollApi.elementListGetByProc, 'elementList', { also: 'effectDate' }),
    elementVarsGet: load(payrollApi.elementVarsGet, 'elementVars'),
    sysEnoViewColListGet: load(basicApi.sysEnoViewColListGet, 'enoViewColList', {
      flag: 'loadingEnoViewColListGet',
    }),
    expenseSetupPropertyColsGet: load(expApi.expenseSetupPropertyColsGet, 'expensePropertyCols'),
    orgListGet: load(hrApi.orgListGet, 'orgList', { flag: 'loadingOrgListGet', fields: 'sessionId' }),
    sysCodeRowsGet: load(basicApi.sysCodeRowsGet, 'expensePropertyCodes'),
    sysTableListGet: load(basicApi.sysTableListGet, 'tableList'),
    sysTableColumnsGet: load(basicApi.sysTableColumnsGet, 'tableColumns'),
  },
});
