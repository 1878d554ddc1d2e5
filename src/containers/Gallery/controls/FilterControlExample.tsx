import { useState } from 'react';
import { View } from 'react-native';
import { RadioGroup } from '../../../components/form/RadioGroup';
import { color } from '../../../components/theme';

const ITEMS = [
  { key: 'all', title: '全部' },
  { key: 'a', title: '条件A' },
  { key: 'b', title: '条件B' },
];

export default function FilterControlExample() {
  const [value, setValue] = useState('all');
  return (
    <View style={{ backgroundColor: color.surface }}>
      <RadioGroup label="筛选" items={ITEMS} value={value} onChange={setValue} />
    </View>
  );
}
