import { useState } from 'react';
import { BottomTabs } from '../../../components/BottomTabs';
import { NumberedRows } from './NumberedRows';
import { TABS } from './TopTabsExample';

export default function BottomTabsExample() {
  const [activeKey, setActiveKey] = useState('1');
  return (
    <BottomTabs tabs={TABS} activeKey={activeKey} initialActiveKey="2" onChange={setActiveKey}>
      <NumberedRows first="第一列" />
      <NumberedRows first="第二列" />
      <NumberedRows first="第三列" />
    </BottomTabs>
  );
}
