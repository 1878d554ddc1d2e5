import { defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import type { PayAdvice, PaySlip } from './records/myPayroll';

const state = {
  myPayrollList: [] as PaySlip[],
  lodingMyPayrollList: false,
  myPayrollDetail: {} as PayAdvice,
  loadingMyPayrollDetail: false,
  myPayrollEnoPabAdvicePage: null as Json,
  loadingMyPayrollEnoPabAdvicePage: false,
  myPayrollEnoPeriodAdvicePage: null as Json,
  loadingMyPayrollEnoPeriodAdvicePage: false,
};

export const myPayroll = defineModel('myPayroll', '我的薪酬', {
  state,
  effects: {
    listGet: load(payrollApi.myPayrollListGet, 'myPayrollList', 'lodingMyPayrollList'),
    detailGet: load(payrollApi.myPayrollDetailGet, 'myPayrollDetail', 'loadingMyPayrollDetail'),
    enoPabAdvicePageGet: load(
      payrollApi.myPayrollEnoPabAdvicePageGet,
      'myPayrollEnoPabAdvicePage',
      'loadingMyPayrollEnoPabAdvicePage',
    ),
    enoPeriodAdvicePageGet: load(
      payrollApi.myPayrollEnoPeriodAdvicePageGet,
      'myPayrollEnoPeriodAdvicePage',
      'loadingMyPayrollEnoPeriodAdvicePage',
    ),
  },
});
