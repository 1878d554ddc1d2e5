import { memo, type ReactNode, type Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';

type Draw<T> = (info: ListRenderItemInfo<T>) => ReactNode;

export interface LongListProps<T> extends Omit<FlatListProps<T>, 'renderItem'> {
  ref?: Ref<FlatList<T>>;
  renderItem: Draw<T>;
}

/** The one that is seen, and three above and below it. */
const SCREENS_DRAWN = 7;

/** A list that may grow long. While scrolling brings new rows, those that stand already are not drawn again. */
export const LongList = <T,>({ renderItem, ...props }: LongListProps<T>) => (
  <FlatList
    windowSize={SCREENS_DRAWN}
    {...props}
    renderItem={(info) => <Row info={info} draw={renderItem as Draw<unknown>} extra={props.extraData} />}
  />
);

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
