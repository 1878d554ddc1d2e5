import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Loaded } from '../../components/list/Loaded';
import { OpensForms } from '../../components/list/OpensForms';
import { ListFooter } from '../../components/Spacers';
import { type Control, RecordHeader } from './RecordHeader';
import { useIsOwn } from './useIsOwn';

interface Props<T> {
  /** Gives nothing when the reading fails. */
  load(): Promise<T | undefined>;
  /** Stands in the header. Not for people in their own records. */
  control?(loaded: T): Control;
  /** What an empty list offers. Not for people in their own records. */
  onAdd?(): void;
  children(loaded: T): ReactNode;
}

/** Records that the company keeps about somebody: only those that were read for this person, by this screen. */
export function RecordPage<T extends object>({ load, control, onAdd, children }: Props<T>) {
  const isOwn = useIsOwn();
  return (
    <Loaded load={load} onAdd={isOwn ? undefined : onAdd}>
      {(loaded) => (
        <ScrollView>
          <RecordHeader>{control?.(loaded)}</RecordHeader>
          <OpensForms>{children(loaded)}</OpensForms>
          <ListFooter />
        </ScrollView>
      )}
    </Loaded>
  );
}
