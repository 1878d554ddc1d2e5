import type { ReactElement, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Loaded } from '../../components/list/Loaded';
import { ListFooter } from '../../components/Spacers';
import { RecordHeader } from './RecordHeader';
import { useIsOwn } from './useIsOwn';
import { type RecordChanges, useRecordChanges } from './useRecordChanges';

interface Props<T> {
  /** Gives nothing when the reading fails. */
  load(): Promise<T | undefined>;
  /** Stands in the header. Not for people in their own records. */
  control?(loaded: T, changes: RecordChanges): ReactElement | false;
  /** What an empty list offers. Not for people in their own records. */
  onAdd?(changes: RecordChanges): void;
  children(loaded: T, changes: RecordChanges): ReactNode;
}

/** Records that the company keeps about somebody: only those that were read for this person, by this screen. */
export function RecordPage<T extends object>({ load, control, onAdd, children }: Props<T>) {
  const changesOf = useRecordChanges();
  const isOwn = useIsOwn();
  return (
    <Loaded load={load} onAdd={isOwn || !onAdd ? undefined : (again) => onAdd(changesOf(again))}>
      {(loaded, again) => {
        const changes = changesOf(again);
        return (
          <ScrollView>
            <RecordHeader>{control?.(loaded, changes)}</RecordHeader>
            {children(loaded, changes)}
            <ListFooter />
          </ScrollView>
        );
      }}
    </Loaded>
  );
}
