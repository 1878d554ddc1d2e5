import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ListFooter } from '../../components/Spacers';
import { ApprovalFlowView } from './ApprovalFlowView';

interface Props {
  request?: AfRequest | null;
  children: ReactNode;
}

/** An application to read, and how far it has come. */
export const DetailPage = ({ request, children }: Props) => (
  <ScrollView>
    {children}
    <ApprovalFlowView afRequest={request} />
    <ListFooter />
  </ScrollView>
);
