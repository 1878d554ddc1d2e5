import { View } from 'react-native';
import { SortControl } from '../../../components/list/SortControl';
import { color } from '../../../components/theme';

const ITEMS = [
  { key: 'pno', title: '工号' },
  { key: 'name', title: '姓名' },
];

export default function SortControlExample() {
  return (
    <View style={{ backgroundColor: color.surface }}>
      <SortControl items={ITEMS} onChange={(key) => console.log('handleSortControlChange', key)} />
    </View>
  );
}
