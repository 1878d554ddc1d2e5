import { defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';

const state = {
  loadingRecordsGet: false,
  loadingReportLinesGet: false,
  loadingSplit: false,
  loadingMerge: false,
  recordsList: [] as Json[],
  reportLines: [] as Json[],
  splitReturn: [] as Json[],
  mergeReturn: [] as Json[],
};

export const expense = defineModel('expense', '费用', {
  state,
  effects: {
    recordsGet: load(expApi.expenseRecordsGet, 'recordsList', 'loadingRecordsGet', {
      also: 'propertyId',
    }),
    reportLinesGet: load(expApi.expenseReportLinesGet, 'reportLines', 'loadingReportLinesGet'),
    split: load(expApi.expenseSplit, 'splitReturn', 'loadingSplit'),
    merge: load(expApi.expenseMerge, 'mergeReturn', 'loadingMerge'),
  },
});
