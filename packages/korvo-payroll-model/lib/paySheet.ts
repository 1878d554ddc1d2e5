import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const paySheet = defineModel('paySheet', '薪酬表设置', {
  state: {
    paySheetList: [] as Json[],
    paySheetDetail: [] as Json,
    paySheetHistoryList: [] as Json[],
    paySheetHistoryDetail: [] as Json,
    loadingPaySheetCreate: false,
    loadingPaySheetGet: false,
    loadingPaySheetHistoryGet: false,
  },
  flags: 'model',
  lateFlags: true,
  effects: {
    get: load(payrollApi.paySheetGet, 'paySheetDetail', { also: 'effectDate' }),
    listGet: load(payrollApi.paySheetListGet, 'paySheetList', { also: 'effectDate' }),
    create: act(payrollApi.paySheetCreate),
    drop: act(payrollApi.paySheetDrop),
    elementMoveOut: act(payrollApi.paySheetElementMoveOut),
    save: act(payrollApi.paySheetSave),
    saveBySetUp: act(payrollApi.paySheetSaveBySetUp, { also: 'dateFrom' }),
    saveFormula: act(payrollApi.paySheetSaveFormula),
    historyGet: load(payrollApi.paySheetHistoryGet, 'paySheetHistoryList'),
    historyDetailGet: load(payrollApi.paySheetHistoryDetailGet, 'paySheetHistoryDetail'),
    update: act(payrollApi.paySheetUpdate, { also: 'effectDate' }),
    change: act(absent('paySheetChange', 'paySheet effectDate')),
    changeBack: act(absent('paySheetChangeBack', 'objectId effectDate')),
    savePcDisplayStyle: act(payrollApi.paySheetSavePcDisplayStyle, { also: 'dateFrom' }),
    saveAdviceStyle: act(payrollApi.paySheetSaveAdviceStyle, { also: 'dateFrom' }),
    saveBankPayStyle: act(absent('paySheetSaveBankPayStyle', 'paySheetObjectId style dateFrom')),
    isFirstPeriod: act(payrollApi.paySheetIsFirstPeriod),
  },
});
