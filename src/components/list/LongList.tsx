import { memo, type ReactNode, type Ref, useState } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo, Platform } from 'react-native';
import { Boundary } from '../Boundary';
import { besideKeyboard } from '../besideKeyboard';

type Draw<T> = (info: ListRenderItemInfo<T>) => ReactNode;

export interface LongListProps<T> extends Omit<FlatListProps<T>, 'renderItem'> {
  ref?: Ref<FlatList<T>>;
  renderItem: Draw<T>;
  /** Reads the rows again when the list is pulled down. */
  again?(): Promise<unknown>;
}

/** The one that is seen, and three above and below it. */
const SCREENS_DRAWN = 7;

const nothing = () => null;

/**
 * A list that may grow long. While scrolling brings new rows, those that stand already are not drawn again. A row that
 * cannot be drawn is left out.
 */
export function LongList<T>({ renderItem, again, ...props }: LongListProps<T>) {
  const [isPulled, setPulled] = useState(false);
  // A browser has no such gesture, and would draw an inverted list upside down.
  const pull =
    Platform.OS !== 'web' &&
    again &&
    (() => {
      setPulled(true);
      void again().finally(() => setPulled(false));
    });
  return (
    <FlatList
      {...besideKeyboard}
      windowSize={SCREENS_DRAWN}
      refreshing={isPulled}
      onRefresh={pull || undefined}
      {...props}
      renderItem={(info) => (
        <Boundary of={info.item} instead={nothing}>
          <Row info={info} draw={renderItem as Draw<unknown>} extra={props.extraData} />
        </Boundary>
      )}
    />
  );
}

interface RowProps {
  info: ListRenderItemInfo<unknown>;
  /** A screen that is drawn again brings another one. */
  draw: Draw<unknown>;
  extra: unknown;
}

const Row = memo(
  ({ info, draw }: RowProps) => draw(info),
  (before, now) =>
    before.draw === now.draw &&
    before.extra === now.extra &&
    before.info.item === now.info.item &&
    before.info.index === now.info.index,
);
