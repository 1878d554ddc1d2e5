import { Loaded } from '../../components/Loaded';
import { Divider } from '../../components/Spacers';
import type { ScreenProps } from '../../navigation/routes';
import { DetailPage } from './DetailPage';
import { OwnComments } from './OwnComments';
import { ReadRows } from './ReadRows';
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
