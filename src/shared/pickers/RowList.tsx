import { useState } from 'react';
import { Dimensions } from 'react-native';
import { CHOICE_ROW_HEIGHT } from '../../components/list/ChoiceRow';
import { EmptyList } from '../../components/list/EmptyList';
import { LongList, type LongListProps } from '../../components/list/LongList';
import { Divider, ListFooter } from '../../components/Spacers';

interface Props<Row> extends LongListProps<Row> {
  /** The row that is to be seen when the list opens. */
  opensAt?: number;
}

const ROWS_ABOVE = 6;

/** The scrolling list of a picker. */
export function RowList<Row>({ opensAt = 0, ...props }: Props<Row>) {
  // A list waits to be scrolled before it draws the rows above, and one that fits on the screen never is.
  const isLong = (props.data?.length ?? 0) * CHOICE_ROW_HEIGHT > Dimensions.get('window').height;
  const [first] = useState(isLong ? Math.max(0, opensAt - ROWS_ABOVE) : 0);
  return (
    <LongList
      initialScrollIndex={first}
      getItemLayout={(_, index) => ({ index, length: CHOICE_ROW_HEIGHT, offset: index * CHOICE_ROW_HEIGHT })}
      ListHeaderComponent={Divider}
      ListFooterComponent={ListFooter}
      ListEmptyComponent={EmptyList}
      {...props}
    />
  );
}
