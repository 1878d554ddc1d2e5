import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';

/** What belongs to any record of the HR service, named by its type ("eno", "org" ...) and its id. */
export const hrObject = defineModel('hrObject', '对象', {
  state: {
    salaryList: [] as Json[],
    salaryQueryList: [] as Json[],
    labelList: [] as Json[],
    allLabelList: [] as Json[],
    attachmentList: [] as Json[],
    loadingSalaryList: false,
    loadingSalaryQuery: false,
    loadingLabelList: false,
    loadingAllLabelList: false,
    loadingAttachmentList: false,
    attachmentAdding: false,
    attachmentDeleting: false,
    loadingSalaryBatchChange: false,
    loadingSalaryBatcShChangeBack: false,
  },
  lateFlags: true,
  effects: {
    salaryListGet: load(hrApi.hrObjectSalaryListGet, 'salaryList', { otherwise: [] }),
    salaryAdd: act(hrApi.hrObjectSalaryAdd),
    salaryUpdate: act(hrApi.hrObjectSalaryUpdate),
    salaryChange: act(hrApi.hrObjectSalaryChange),
    salaryChangeBack: act(hrApi.hrObjectSalaryChangeBack),
    salaryBatchUpdate: act(hrApi.hrObjectSalaryBatchUpdate, { flag: 'loadingSalaryBatchUpdate' }),
    salaryBatchChange: act(hrApi.hrObjectSalaryBatchChange, { flag: 'loadingSalaryBatchChange' }),
    salaryBatchChangeBack: act(hrApi.hrObjectSalaryBatchChangeBack, {
      flag: 'loadingSalaryBatcShChangeBack',
    }),
    salaryQuery: load(hrApi.hrObjectSalaryQuery, 'salaryQueryList', { flag: 'loadingSalaryQuery' }),
    allLabelListGet: load(hrApi.hrObjectAllLabelListGet, 'allLabelList'),
    labelListGet: load(hrApi.hrObjectLabelListGet, 'labelList'),
    labelAdd: act(hrApi.hrObjectLabelAdd),
    labelDelete: act(hrApi.hrObjectLabelDelete),
    labelInactiveSet: act(hrApi.hrObjectLabelInactiveSet),
    labelActiveSet: act(hrApi.hrObjectLabelActiveSet, { also: 'effectDate' }),
    attachmentListGet: load(hrApi.hrObjectAttachmentListGet, 'attachmentList'),
    attachmentAdd: act(hrApi.hrObjectAttachmentAdd, { flag: 'attachmentAdding' }),
    attachmentDelete: act(hrApi.hrObjectAttachmentDelete, { flag: 'attachmentDeleting' }),
    budgetListGet: act(hrApi.hrObjectBudgetListGet, { flag: 'budgetListGeting' }),
    budgetAdd: act(hrApi.hrObjectBudgetAdd, { flag: 'budgetAdding' }),
    budgetUpdate: act(hrApi.hrObjectBudgetUpdate, {
      flag: 'budgetUpdateing',
      also: 'objectTypeId objectId',
    }),
    budgetChange: act(hrApi.hrObjectBudgetChange, { flag: 'budgetChangeing' }),
    budgetChangeBack: act(hrApi.hrObjectBudgetChangeBack, { flag: 'budgetChangeBacking' }),
  },
});
