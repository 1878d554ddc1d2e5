import type { Id } from '@vorund/korvo-util';
import type { ReactElement } from 'react';
import { ListFooter } from '../Spacers';
import { Loaded } from './Loaded';
import { LongList } from './LongList';

interface Props<T> {
  /** Gives nothing when the reading fails. */
  load(): Promise<T[] | undefined>;
  idOf(item: T): Id | undefined;
  renderItem(item: T): ReactElement | null;
}

/** Pieces of work. */
export const WorkList = <T,>({ load, idOf, renderItem }: Props<T>) => (
  <Loaded load={load}>
    {(items, again) => (
      <LongList
        data={items}
        again={again}
        keyExtractor={(item) => String(idOf(item))}
        renderItem={({ item }) => renderItem(item)}
        ListFooterComponent={ListFooter}
      />
    )}
  </Loaded>
);
