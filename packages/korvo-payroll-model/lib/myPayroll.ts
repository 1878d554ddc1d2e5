import { defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import type { PayAdvice, PaySlip } from './records/myPayroll';

export const myPayroll = defineModel('myPayroll', '我的薪酬', {
  state: {
    myPayrollList: [] as PaySlip[],
    myPayrollDetail: {} as PayAdvice,
    myPayrollEnoPabAdvicePage: null as Json,
    myPayrollEnoPeriodAdvicePage: null as Json,
  },
  effects: {
    listGet: load(payrollApi.myPayrollListGet, 'myPayrollList', { flag: 'lodingMyPayrollList' }),
    detailGet: load(payrollApi.myPayrollDetailGet, 'myPayrollDetail'),
    enoPabAdvicePageGet: load(payrollApi.myPayrollEnoPabAdvicePageGet, 'myPayrollEnoPabAdvicePage'),
    enoPeriodAdvicePageGet: load(payrollApi.myPayrollEnoPeriodAdvicePageGet, 'myPayrollEnoPeriodAdvicePage'),
  },
});
