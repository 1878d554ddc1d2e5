import { FlatList, type FlatListProps } from 'react-native';
import { EmptyList } from '../../../components/EmptyList';
import { Divider, ListFooter } from '../../../components/Spacers';

/** The scrolling list of a picker. A tap reaches its row at once, also while the keyboard is open. */
export const RowList = <Row,>(props: FlatListProps<Row>) => (
  <FlatList
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    ListHeaderComponent={Divider}
    ListFooterComponent={ListFooter}
    ListEmptyComponent={EmptyList}
    {...props}
  />
);
