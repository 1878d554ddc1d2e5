/*
 * Reads expense records and report lines into lists, and splits and merges expenses. `split` and
 * `merge` go through `load` because their answers are kept, in `splitReturn` and `mergeReturn`.
 */
import { defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';

export const expense = defineModel('expense', '费用', {
  state: {
    recordsList: [] as Json[],
    reportLines: [] as Json[],
    splitReturn: [] as Json[],
    mergeReturn: [] as Json[],
  },
  flags: 'effect',
  effects: {
    recordsGet: load(expApi.expenseRecordsGet, 'recordsList', { also: 'propertyId' }),
    reportLinesGet: load(expApi.expenseReportLinesGet, 'reportLines'),
    split: load(expApi.expenseSplit, 'splitReturn'),
    merge: load(expApi.expenseMerge, 'mergeReturn'),
  },
});
