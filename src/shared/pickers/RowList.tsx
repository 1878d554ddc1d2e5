import { useState } from 'react';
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
  const [first] = useState(Math.max(0, opensAt - ROWS_ABOVE));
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
