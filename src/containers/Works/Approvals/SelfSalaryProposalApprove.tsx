import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { readSalaryProposal, salaryProposalRows } from './salaryProposal';

export default function SelfSalaryProposalApprove({ route }: ScreenProps<'SelfSalaryProposalApprove'>) {
  const { id, onDone } = route.params;
  return (
    <Loaded load={() => readSalaryProposal(id)}>
      {(proposal) => {
        const { requestId, requestStepId } = proposal.request ?? {};
        const decision = { proposalId: proposal.id, requestId, requestStepId };
        return (
          <ApprovalPage
            request={proposal.request}
            approve={(comment) => ({ action: payroll.salaryProposalApprove({ ...decision, comment }) })}
            deny={(comment) => ({ action: payroll.salaryProposalDeny({ ...decision, comment }) })}
            forward={(comment) => (forwardUserId) => ({
              action: payroll.salaryProposalApproveAndForward({ ...decision, forwardUserId, comment }),
            })}
            busy="正在提交"
            done="已提交"
            onDone={onDone}
          >
            <Divider />
            <ReadRows rows={salaryProposalRows(proposal)} />
          </ApprovalPage>
        );
      }}
    </Loaded>
  );
}
