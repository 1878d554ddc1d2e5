import type { ReactElement } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TabsProps } from './TabPages';
import { rowHeight } from './theme';

interface Props extends Omit<TabsProps, 'initialActiveKey' | 'children'> {
  style?: StyleProp<ViewStyle>;
  /** Fills a tab. */
  renderTab(title: string, isActive: boolean): ReactElement;
}

export const TabBar = ({ tabs = [], activeKey, onChange, style, renderTab }: Props) => (
  <View role="tablist" style={[styles.bar, style]}>
    {tabs.map(({ key, title }, index) => (
      <Pressable
        key={key}
        role="tab"
        aria-selected={key === activeKey}
        onPress={() => onChange?.(key, index)}
        style={({ pressed }) => [styles.tab, pressed && { opacity: 0.6 }]}
      >
        {renderTab(title, key === activeKey)}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: rowHeight },
});
