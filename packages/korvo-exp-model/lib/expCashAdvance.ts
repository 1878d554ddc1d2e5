import { act, defineModel, type Json, load, own, succeeded } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { CashAdvance, LoanFlow } from './records/application';

const state = {
  loadingAuditPassedList: false,
  loadingAuditFailedList: false,
  loadingSuspendedList: false,
  auditPassedList: [] as Json[],
  auditFailedList: [] as Json[],
  suspendedList: [] as Json[],
  detail: null as CashAdvance | null,
  loadingLoanFlowList: false,
  loanFlowsList: [] as LoanFlow[],
  balance: null as number | null,
  loadingToPayList: false,
  toPayList: [] as Json[],
};

export const expCashAdvance = defineModel('expCashAdvance', '预支单', {
  state,
  effects: {
    mySuspendedListGet: load(expApi.cashAdvanceMySuspendedListGet, 'suspendedList', 'loadingSuspendedList'),
    auditPassedListGet: load(
      expApi.cashAdvanceAuditPassedListGet,
      'auditPassedList',
      'loadingAuditPassedList',
    ),
    auditFailedListGet: load(
      expApi.cashAdvanceAuditFailedListGet,
      'auditFailedList',
      'loadingAuditFailedList',
    ),
    toPayListGet: load(expApi.cashAdvanceToPayListGet, 'toPayList', 'loadingToPayList'),
    detailGet: load(expApi.cashAdvanceDetailGet, 'detail'),
    approve: act(expApi.cashAdvanceApprove),
    deny: act(expApi.cashAdvanceDeny),
    approveAndForward: act(expApi.cashAdvanceApproveAndForward),
    repayCancel: act(expApi.cashAdvanceRepayCancel),
    loanFlowsGet: load(expApi.cashAdvanceLoanFlowsGet, 'loanFlowsList', 'loadingLoanFlowList'),
    repay: own('sessionId pid repayDate repayAmount', async ({ payload, call, settle }) => {
      const answer = await call(expApi.cashAdvanceRepay);
      settle(answer, succeeded(answer) ? payload.pid : undefined);
    }),
    paidSet: act(expApi.cashAdvancePaidSet),
    balanceGet: load(expApi.cashAdvanceBalanceGet, 'balance', undefined, { otherwise: 0 }),
    approvalDetailGet: load(expApi.cashAdvanceApprovalDetailGet, 'detail'),
  },
});
