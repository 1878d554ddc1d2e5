import { Fragment, type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { SegmentedFilter } from '../components/list/SegmentedFilter';
import { type Period, PeriodFilter } from './PeriodFilter';

interface WorkTab {
  key: string;
  title: string;
  /** Its list looks back over the period that was chosen. */
  hasPeriod?: boolean;
}

interface Props<T extends WorkTab> {
  tabs: T[];
  activeKey: string;
  onChange(key: string): void;
  period: Period;
  onPeriodChange(period: Period): void;
  /** Draws the list of a tab. */
  children(tab: T): ReactElement;
}

/** What waits, and what is done. Only the tab in sight has its list, so that opening a tab reads it anew. */
export function WorkTabs<T extends WorkTab>(props: Props<T>) {
  // Choosing the same period again reads its list again.
  const [choices, setChoices] = useState(0);
  function choose(period: Period) {
    setChoices(choices + 1);
    props.onPeriodChange(period);
  }
  return (
    <SegmentedFilter {...props}>
      {props.tabs.map(
        (tab) =>
          tab.key === props.activeKey && (
            <View key={tab.key} style={{ flex: 1 }}>
              {tab.hasPeriod && <PeriodFilter value={props.period} onChange={choose} />}
              <Fragment key={choices}>{props.children(tab)}</Fragment>
            </View>
          ),
      )}
    </SegmentedFilter>
  );
}
