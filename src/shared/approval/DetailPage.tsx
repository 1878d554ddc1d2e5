import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Postil } from '@vorund/korvo-exp-model/lib/records/approval';
import { type ReactNode, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import { Divider, ListFooter } from '../../components/Spacers';
import { ApprovalFlowView } from './ApprovalFlowView';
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
      {postils && postils.length > 0 && (
        <>
          <Divider />
          <FormFieldRow title="批注" value="" />
          {postils.map(({ poster, postil }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they are read whole, and one approver may say a thing twice
            <FormFieldRow key={place} titleWidth={0} value={`${poster}: ${postil}`} />
          ))}
        </>
      )}
      <ApprovalFlowView afRequest={request} />
      <ListFooter />
    </ScrollView>
  );
}
