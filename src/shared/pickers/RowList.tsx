import { useState } from 'react';
import { Dimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CHOICE_ROW_HEIGHT } from '../../components/list/ChoiceRow';
import { EmptyList } from '../../components/list/EmptyList';
import { LongList, type LongListProps } from '../../components/list/LongList';
import { Divider, ListFooter } from '../../components/Spacers';
import { headerHeight } from '../../components/theme';

interface Props<Row> extends LongListProps<Row> {
  /** The row that is to be seen when the list opens. */
  opensAt?: number;
}

const ROWS_ABOVE = 6;

/** The scrolling list of a picker. */
export function RowList<Row>({ opensAt = 0, ...props }: Props<Row>) {
  const { top } = useSafeAreaInsets();
  // A list waits to be scrolled before it draws the rows above, and one that fits below its header never is.
  const page = Dimensions.get('window').height - top - headerHeight;
  const isLong = (props.data?.length ?? 0) * CHOICE_ROW_HEIGHT > page;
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
