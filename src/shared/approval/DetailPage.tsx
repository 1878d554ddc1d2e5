import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Postil } from '@vorund/korvo-exp-model/lib/records/approval';
import { type ReactNode, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { ListFooter } from '../../components/Spacers';
import { ApprovalFlowView } from './ApprovalFlowView';
import { PostilRows } from './PostilRows';
import { noteProgress } from './transactions';

interface Props {
  request?: AfRequest | null;
  /** What the approvers have said to it. */
  postils?: Postil[] | null;
  children: ReactNode;
}

/** An application to read, and how far it has come. */
export function DetailPage({ request, postils, children }: Props) {
  useEffect(() => {
    if (request) noteProgress(request);
  }, [request]);

  return (
    <ScrollView>
      {children}
      <PostilRows postils={postils} />
      <ApprovalFlowView afRequest={request} />
      <ListFooter />
    </ScrollView>
  );
}
