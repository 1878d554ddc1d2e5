import type { ReactElement } from 'react';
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
export const WorkTabs = <T extends WorkTab>({ period, onPeriodChange, children, ...tabs }: Props<T>) => (
  <SegmentedFilter {...tabs}>
    {tabs.tabs.map(
      (tab) =>
        tab.key === tabs.activeKey && (
          <View key={tab.key} style={{ flex: 1 }}>
            {tab.hasPeriod ? (
              <PeriodFilter value={period} onChange={onPeriodChange}>
                {children(tab)}
              </PeriodFilter>
            ) : (
              children(tab)
            )}
          </View>
        ),
    )}
  </SegmentedFilter>
);
