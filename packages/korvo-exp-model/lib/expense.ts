import { defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';

export const expense = defineModel('expense', '费用', {
  state: {
    recordsList: [] as Json[],
    reportLines: [] as Json[],
    splitReturn: [] as Json[],
    mergeReturn: [] as Json[],
  },
  effects: {
    recordsGet: load(expApi.expenseRecordsGet, 'recordsList', {
      flag: 'loadingRecordsGet',
      also: 'propertyId',
    }),
    reportLinesGet: load(expApi.expenseReportLinesGet, 'reportLines', { flag: 'loadingReportLinesGet' }),
    split: load(expApi.expenseSplit, 'splitReturn', { flag: 'loadingSplit' }),
    merge: load(expApi.expenseMerge, 'mergeReturn', { flag: 'loadingMerge' }),
  },
});
