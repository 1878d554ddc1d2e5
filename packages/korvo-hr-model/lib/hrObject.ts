import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';

const state = {
  salaryList: [] as Json[],
  loadingSalaryList: false,
  salaryQueryList: [] as Json[],
  loadingSalaryQuery: false,
  labelList: [] as Json[],
  loadingLabelList: false,
  allLabelList: [] as Json[],
  loadingAllLabelList: false,
  attachmentList: [] as Json[],
  loadingAttachmentList: false,
  attachmentAdding: false,
  attachmentDeleting: false,
  loadingSalaryBatchChange: false,
  loadingSalaryBatcShChangeBack: false,
};

/** What belongs to any record of the HR service, named by its type ("eno", "org" ...) and its id. */
export const hrObject = defineModel('hrObject', '对象', {
  state,
  effects: {
    salaryListGet: load(hrApi.hrObjectSalaryListGet, 'salaryList', 'loadingSalaryList', { otherwise: [] }),
    salaryAdd: act(hrApi.hrObjectSalaryAdd),
    salaryUpdate: act(hrApi.hrObjectSalaryUpdate),
    salaryChange: act(hrApi.hrObjectSalaryChange),
    salaryChangeBack: act(hrApi.hrObjectSalaryChangeBack),
    salaryBatchUpdate: act(hrApi.hrObjectSalaryBatchUpdate, 'loadingSalaryBatchUpdate'),
    salaryBatchChange: act(hrApi.hrObjectSalaryBatchChange, 'loadingSalaryBatchChange'),
    salaryBatchChangeBack: act(hrApi.hrObjectSalaryBatchChangeBack, 'loadingSalaryBatcShChangeBack'),
    salaryQuery: load(hrApi.hrObjectSalaryQuery, 'salaryQueryList', 'loadingSalaryQuery'),
    allLabelListGet: load(hrApi.hrObjectAllLabelListGet, 'allLabelList', 'loadingAllLabelList'),
    labelListGet: load(hrApi.hrObjectLabelListGet, 'labelList', 'loadingLabelList'),
    labelAdd: act(hrApi.hrObjectLabelAdd),
    labelDelete: act(hrApi.hrObjectLabelDelete),
    labelInactiveSet: act(hrApi.hrObjectLabelInactiveSet),
    labelActiveSet: act(hrApi.hrObjectLabelActiveSet, undefined, { also: 'effectDate' }),
    attachmentListGet: load(hrApi.hrObjectAttachmentListGet, 'attachmentList', 'loadingAttachmentList'),
    attachmentAdd: act(hrApi.hrObjectAttachmentAdd, 'attachmentAdding'),
    attachmentDelete: act(hrApi.hrObjectAttachmentDelete, 'attachmentDeleting'),
    budgetListGet: act(hrApi.hrObjectBudgetListGet, 'budgetListGeting'),
    budgetAdd: act(hrApi.hrObjectBudgetAdd, 'budgetAdding'),
    budgetUpdate: act(hrApi.hrObjectBudgetUpdate, 'budgetUpdateing'),
    budgetChange: act(hrApi.hrObjectBudgetChange, 'budgetChangeing'),
    budgetChangeBack: act(hrApi.hrObjectBudgetChangeBack, 'budgetChangeBacking'),
  },
});
