import { ScrollView } from 'react-native';
import { ListFooter } from '../../../components/Spacers';
import { RecordView } from '../../../shared/records/RecordView';
import type { HeldForm } from './heldKind';

interface Props<R extends object> extends Pick<HeldForm<R>, 'groupsOf'> {
  record: R;
}

/** One record to read, on a page of its own. */
export const WholeRecord = <R extends object>({ record, groupsOf }: Props<R>) => (
  <ScrollView>
    <RecordView record={record} groups={groupsOf?.(record) ?? []} />
    <ListFooter />
  </ScrollView>
);
