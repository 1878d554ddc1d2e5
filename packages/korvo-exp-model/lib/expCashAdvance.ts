import { act, defineModel, type Json, load, own, succeeded } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { CashAdvance, LoanFlow } from './records/application';

export const expCashAdvance = defineModel('expCashAdvance', '预支单', {
  state: {
    auditPassedList: [] as Json[],
    auditFailedList: [] as Json[],
    suspendedList: [] as Json[],
    detail: null as CashAdvance | null,
    loanFlowsList: [] as LoanFlow[],
    balance: null as number | null,
    toPayList: [] as Json[],
  },
  effects: {
    mySuspendedListGet: load(expApi.cashAdvanceMySuspendedListGet, 'suspendedList'),
    auditPassedListGet: load(expApi.cashAdvanceAuditPassedListGet, 'auditPassedList'),
    auditFailedListGet: load(expApi.cashAdvanceAuditFailedListGet, 'auditFailedList'),
    toPayListGet: load(expApi.cashAdvanceToPayListGet, 'toPayList'),
    detailGet: load(expApi.cashAdvanceDetailGet, 'detail', { flag: false }),
    approve: act(expApi.cashAdvanceApprove),
    deny: act(expApi.cashAdvanceDeny),
    approveAndForward: act(expApi.cashAdvanceApproveAndForward),
    repayCancel: act(expApi.cashAdvanceRepayCancel),
    loanFlowsGet: load(expApi.cashAdvanceLoanFlowsGet, 'loanFlowsList', { flag: 'loadingLoanFlowList' }),
    repay: own('sessionId pid repayDate repayAmount', async ({ payload, call, settle }) => {
      const answer = await call(expApi.cashAdvanceRepay);
      if (succeeded(answer)) payload.onSuccess?.(payload.pid);
      else settle(answer);
    }),
    paidSet: act(expApi.cashAdvancePaidSet),
    balanceGet: load(expApi.cashAdvanceBalanceGet, 'balance', { flag: false, otherwise: 0 }),
    approvalDetailGet: load(expApi.cashAdvanceApprovalDetailGet, 'detail', { flag: false }),
  },
});
