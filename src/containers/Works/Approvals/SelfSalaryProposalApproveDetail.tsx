import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { OwnComments } from '../../../shared/approval/OwnComments';
import { readSalaryProposal, salaryProposalRows } from './salaryProposal';

export default function SelfSalaryProposalApproveDetail({
  route,
}: ScreenProps<'SelfSalaryProposalApproveDetail'>) {
  return (
    <Loaded load={() => readSalaryProposal(route.params.id)}>
      {(proposal) => (
        <DetailPage request={proposal.request}>
          <Divider />
          <ReadRows rows={salaryProposalRows(proposal)} />
          <OwnComments request={proposal.request} />
        </DetailPage>
      )}
    </Loaded>
  );
}
