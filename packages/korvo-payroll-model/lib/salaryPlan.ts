/*
 * Holds the state of salary plans and binds each service call about them to an effect. The two
 * `load` effects name the state key that takes their answer; the `act` ones name none, so a
 * changed plan does not show in the lists until they are read again.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { unknownFailure } from './salaryPlanHelpers';

/** These answers say nothing about the session, and whatever is thrown is told alike. */
const apart = { unchecked: true, failureOf: unknownFailure };

/**
 * `apart` is spread behind an effect's own `flag`, which survives only as long as `apart` has no
 * `flag` itself.
 */
export const salaryPlan = defineModel('salaryPlan', '薪酬计划', {
  state: {
    salaryPlanList: [] as Json[],
    salaryPlanDetailList: [] as Json[],
    showSealed: false,
    showInvalid: false,
    tabActiveKey: 'basicInfo',
  },
  flags: 'model',
  lateFlags: true,
  effects: {
    seal: act(payrollApi.salaryPlanSeal, apart),
    unseal: act(payrollApi.salaryPlanUnSeal, { flag: 'loadingSalaryPlanUnSeal', ...apart }),
    list: load(payrollApi.salaryPlanListGet, 'salaryPlanList', {
      flag: 'loadingSalaryPlanListGet',
      ...apart,
    }),
    delete: act(payrollApi.salaryPlanDelete, apart),
    update: act(payrollApi.salaryPlanUpdate, apart),
    add: act(payrollApi.salaryPlanAdd, apart),
    detailListGet: load(payrollApi.salaryPlanDetailListGet, 'salaryPlanDetailList', apart),
    detailDelete: act(payrollApi.salaryPlanDetailDelete, apart),
    detailUpdate: act(payrollApi.salaryPlanDetailUpdate, apart),
    detailAdd: act(payrollApi.salaryPlanDetailAdd, apart),
  },
});
