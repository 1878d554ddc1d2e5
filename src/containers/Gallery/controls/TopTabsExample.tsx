import { useState } from 'react';
import { SegmentedFilter } from '../../../components/list/SegmentedFilter';
import { NumberedRows } from './NumberedRows';

export const TABS = [
  { key: '1', title: '待审计' },
  { key: '2', title: '通过' },
  { key: '3', title: '未通过' },
];

export default function TopTabsExample() {
  const [activeKey, setActiveKey] = useState('1');
  return (
    <SegmentedFilter tabs={TABS} activeKey={activeKey} onChange={setActiveKey}>
      <NumberedRows />
      <NumberedRows />
      <NumberedRows />
    </SegmentedFilter>
  );
}
