/*
 * Binds the service calls about salary proposals to effects and keeps what they read. One list
 * call serves three state lists: the status that was asked for decides which of them takes the
 * answer.
 */
import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import type { SalaryProposal } from './records/request';

/**
 * A Map compares keys without converting them, so the text '0' finds no list where the number 0
 * does.
 */
const LIST_OF_STATUS = new Map<unknown, string>([
  [0, 'pendingApproval'],
  [1, 'unApproved'],
  [2, 'approved'],
]);

export const salaryProposal = defineModel('salaryProposal', '薪金建议', {
  state: {
    pendingApproval: [] as Json[],
    approved: [] as Json[],
    unApproved: [] as Json[],
    loadingSalaryProposalListGet: false,
    ratifiedCols: [] as Json[],
    loadingSalaryProposalSubmit: false,
    proposalDetail: {} as SalaryProposal,
  },
  flags: 'model',
  lateFlags: true,
  effects: {
    submit: act(payrollApi.salaryProposalSubmit),
    deny: act(payrollApi.salaryProposalDeny),
    approve: act(payrollApi.salaryProposalApprove),
    approveAndForward: act(payrollApi.salaryProposalApproveAndForward),
    cancel: act(payrollApi.salaryProposalCancel),
    listGet: act(payrollApi.salaryProposalListGet, {
      // The result is an action for the model's own `updateState`. For a status outside the map it
      // is undefined, and all three lists stay as they were.
      store: (proposals, { statusId }) => {
        const list = LIST_OF_STATUS.get(statusId);
        return list ? { type: 'updateState', payload: { [list]: proposals } } : undefined;
      },
    }),
    linesGet: act(absent('salaryProposalLinesGet', 'proposalId')),
    detailGet: load(payrollApi.salaryProposalDetailGet, 'proposalDetail'),
    ratifiedColsGet: load(absent('salaryProposalRatifiedColsGet'), 'ratifiedCols'),
    myDetailGet: act(payrollApi.salaryProposalMyDetailGet),
  },
});
