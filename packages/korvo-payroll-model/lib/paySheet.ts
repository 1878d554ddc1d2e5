import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

const state = {
  paySheetList: [] as Json[],
  paySheetDetail: [] as Json,
  paySheetHistoryList: [] as Json[],
  paySheetHistoryDetail: [] as Json,
  loadingPaySheetCreate: false,
  loadingPaySheetGet: false,
  loadingPaySheetHistoryGet: false,
};

export const paySheet = defineModel('paySheet', '薪酬表设置', {
  state,
  effects: {
    get: load(payrollApi.paySheetGet, 'paySheetDetail', 'loadingPaySheetGet', { also: 'effectDate' }),
    listGet: load(payrollApi.paySheetListGet, 'paySheetList', 'loadingPaySheetListGet', {
      also: 'effectDate',
    }),
    create: act(payrollApi.paySheetCreate, 'loadingPaySheetCreate'),
    drop: act(payrollApi.paySheetDrop, 'loadingPaySheetDrop'),
    elementMoveOut: act(payrollApi.paySheetElementMoveOut, 'loadingPaySheetElementMoveOut'),
    save: act(payrollApi.paySheetSave, 'loadingPaySheetSave'),
    saveBySetUp: act(payrollApi.paySheetSaveBySetUp, 'loadingPaySheetSaveBySetUp', { also: 'dateFrom' }),
    saveFormula: act(payrollApi.paySheetSaveFormula, 'loadingPaySheetSaveFormula'),
    historyGet: load(payrollApi.paySheetHistoryGet, 'paySheetHistoryList', 'loadingPaySheetHistoryGet'),
    historyDetailGet: load(
      payrollApi.paySheetHistoryDetailGet,
      'paySheetHistoryDetail',
      'loadingPaySheetHistoryDetailGet',
    ),
    update: act(payrollApi.paySheetUpdate, 'loadingPaySheetUpdate', { also: 'effectDate' }),
    change: act(absent('paySheetChange', 'paySheet effectDate'), 'loadingPaySheetChange'),
    changeBack: act(absent('paySheetChangeBack', 'objectId effectDate'), 'loadingPaySheetChangeBack'),
    savePcDisplayStyle: act(payrollApi.paySheetSavePcDisplayStyle, 'loadingPaySheetSavePcDisplayStyle', {
      also: 'dateFrom',
    }),
    saveAdviceStyle: act(payrollApi.paySheetSaveAdviceStyle, 'loadingPaySheetSaveAdviceStyle', {
      also: 'dateFrom',
    }),
    saveBankPayStyle: act(
      absent('paySheetSaveBankPayStyle', 'paySheetObjectId style dateFrom'),
      'loadingPaySheetSaveBankPayStyle',
    ),
    isFirstPeriod: act(payrollApi.paySheetIsFirstPeriod, 'loadingPaySheetIsFirstPeriod'),
  },
});
