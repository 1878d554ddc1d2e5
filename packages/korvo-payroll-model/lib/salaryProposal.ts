import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import type { SalaryProposal } from './records/request';

const state = {
  pendingApproval: [] as Json[],
  approved: [] as Json[],
  unApproved: [] as Json[],
  loadingSalaryProposalListGet: false,
  ratifiedCols: [] as Json[],
  loadingSalaryProposalSubmit: false,
  proposalDetail: {} as SalaryProposal,
};

const LIST_OF_STATUS = new Map<unknown, string>([
  [0, 'pendingApproval'],
  [1, 'unApproved'],
  [2, 'approved'],
]);

export const salaryProposal = defineModel('salaryProposal', '薪金建议', {
  state,
  effects: {
    submit: act(payrollApi.salaryProposalSubmit, 'loadingSalaryProposalSubmit'),
    deny: act(payrollApi.salaryProposalDeny, 'loadingSalaryProposalDeny'),
    approve: act(payrollApi.salaryProposalApprove, 'loadingSalaryProposalApprove'),
    approveAndForward: act(
      payrollApi.salaryProposalApproveAndForward,
      'loadingSalaryProposalApproveAndForward',
    ),
    cancel: act(payrollApi.salaryProposalCancel, 'loadingSalaryProposalCancel'),
    listGet: act(payrollApi.salaryProposalListGet, 'loadingSalaryProposalListGet', {
      store: (proposals, { statusId }) => {
        const list = LIST_OF_STATUS.get(statusId);
        return list ? { type: 'updateState', payload: { [list]: proposals } } : undefined;
      },
    }),
    linesGet: act(absent('salaryProposalLinesGet', 'proposalId'), 'loadingSalaryProposalLinesGet'),
    detailGet: load(payrollApi.salaryProposalDetailGet, 'proposalDetail', 'loadingSalaryProposalDetailGet'),
    ratifiedColsGet: load(
      absent('salaryProposalRatifiedColsGet'),
      'ratifiedCols',
      'loadingSalaryProposalRatifiedColsGet',
    ),
    myDetailGet: act(payrollApi.salaryProposalMyDetailGet, 'loadingSalaryProposalMyDetailGet'),
  },
});
