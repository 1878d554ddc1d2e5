/*
 * Follows a person's own cash advances: the unsettled and settled ones, the balance, the loan
 * movements and one detail, with repayment as the one change. The operation built here carries its
 * name and field list like a function with properties, so `load` can take it beside those of
 * `expApi`.
 */
import { act, defineModel, type Json, load, type Operation } from '@vorund/korvo-util';
import { expApi, request } from '@vorund/korvo-ws-api';
import type { CashAdvance, LoanFlow } from './records/application';

/** The service's client lacks this operation. */
const settledListGet: Operation<'sessionId'> = Object.assign(
  ({ sessionId }: { sessionId?: unknown } = {}) =>
    request(`${expApi.getHost()}/myCashAdvance/settledListGet`, { sessionId }),
  { operation: 'myCashAdvanceSettledListGet', fields: ['sessionId' as const] },
);

/**
 * A null `balance` means no figure, which differs from a balance of 0; an answer without data
 * leaves it null.
 */
export const myCashAdvance = defineModel('myCashAdvance', '我的预支借款', {
  state: {
    unsettledList: [] as Json[],
    settledList: null as Json,
    balance: null as number | null,
    loanFlows: [] as LoanFlow[],
    myDetail: null as CashAdvance | null,
  },
  effects: {
    unsettledListGet: load(expApi.myCashAdvanceUnsettledListGet, 'unsettledList'),
    settledListGet: load(settledListGet, 'settledList'),
    balanceGet: load(expApi.myCashAdvanceBalanceGet, 'balance'),
    loanFlowsGet: load(expApi.myCashAdvanceLoanFlowsGet, 'loanFlows'),
    repay: act(expApi.myCashAdvanceRepay, { flag: 'loadingRepay' }),
    detailGet: load(expApi.myCashAdvanceDetailGet, 'myDetail', { flag: false }),
  },
});
