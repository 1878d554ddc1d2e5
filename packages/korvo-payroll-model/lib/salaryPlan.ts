import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { unknownFailure } from './salaryPlanHelpers';

const state = {
  salaryPlanList: [] as Json[],
  salaryPlanDetailList: [] as Json[],
  showSealed: false,
  showInvalid: false,
  tabActiveKey: 'basicInfo',
};

/** These answers say nothing about the session, and whatever is thrown is told alike. */
const apart = { unchecked: true, failureOf: unknownFailure };

export const salaryPlan = defineModel('salaryPlan', '薪酬计划', {
  state,
  effects: {
    seal: act(payrollApi.salaryPlanSeal, 'loadingSalaryPlanSeal', apart),
    unseal: act(payrollApi.salaryPlanUnSeal, 'loadingSalaryPlanUnSeal', apart),
    list: load(payrollApi.salaryPlanListGet, 'salaryPlanList', 'loadingSalaryPlanListGet', apart),
    delete: act(payrollApi.salaryPlanDelete, 'loadingSalaryPlanDelete', apart),
    update: act(payrollApi.salaryPlanUpdate, 'loadingSalaryPlanUpdate', apart),
    add: act(payrollApi.salaryPlanAdd, 'loadingSalaryPlanAdd', apart),
    detailListGet: load(
      payrollApi.salaryPlanDetailListGet,
      'salaryPlanDetailList',
      'loadingSalaryPlanDetailListGet',
      apart,
    ),
    detailDelete: act(payrollApi.salaryPlanDetailDelete, 'loadingSalaryPlanDetailDelete', apart),
    detailUpdate: act(payrollApi.salaryPlanDetailUpdate, 'loadingSalaryPlanDetailUpdate', apart),
    detailAdd: act(payrollApi.salaryPlanDetailAdd, 'loadingSalaryPlanDetailAdd', apart),
  },
});
