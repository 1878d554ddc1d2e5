import { act, defineModel, type Json, load, type Operation } from '@vorund/korvo-util';
import { expApi, request } from '@vorund/korvo-ws-api';
import type { CashAdvance, LoanFlow } from './records/application';

const state = {
  loadingUnsettledList: false,
  unsettledList: [] as Json[],
  loadingSettledList: false,
  settledList: null as Json,
  loadingBalance: false,
  balance: null as number | null,
  loadingLoanFlows: false,
  loanFlows: [] as LoanFlow[],
  loadingRepay: false,
  myDetail: null as CashAdvance | null,
};

/** The service's client lacks this operation. */
const settledListGet: Operation<'sessionId'> = Object.assign(
  ({ sessionId }: { sessionId?: unknown } = {}) =>
    request(`${expApi.getHost()}/myCashAdvance/settledListGet`, { sessionId }),
  { operation: 'myCashAdvanceSettledListGet', fields: ['sessionId' as const] },
);

export const myCashAdvance = defineModel('myCashAdvance', '我的预支借款', {
  state,
  effects: {
    unsettledListGet: load(expApi.myCashAdvanceUnsettledListGet, 'unsettledList', 'loadingUnsettledList'),
    settledListGet: load(settledListGet, 'settledList', 'loadingSettledList'),
    balanceGet: load(expApi.myCashAdvanceBalanceGet, 'balance', 'loadingBalance'),
    loanFlowsGet: load(expApi.myCashAdvanceLoanFlowsGet, 'loanFlows', 'loadingLoanFlows'),
    repay: act(expApi.myCashAdvanceRepay, 'loadingRepay'),
    detailGet: load(expApi.myCashAdvanceDetailGet, 'myDetail'),
  },
});
