import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import type { TabsProps } from './TabPages';
import { color, largestLetters, rowHeight, space } from './theme';

interface Props extends Omit<TabsProps, 'initialActiveKey' | 'children'> {
  style?: StyleProp<ViewStyle>;
  /** The side of the pages, where a line marks the active tab. */
  pagesAt?: 'top' | 'bottom';
}

export const TabBar = ({ tabs = [], activeKey, onChange, style, pagesAt = 'bottom' }: Props) => (
  <View role="tablist" style={[styles.bar, style]}>
    {tabs.map(({ key, title }, index) => {
      const isActive = key === activeKey;
      return (
        <Pressable
          key={key}
          role="tab"
          aria-selected={isActive}
          onPress={() => onChange?.(key, index)}
          style={({ pressed }) => [styles.tab, pressed && { opacity: 0.6 }]}
        >
          <View style={styles.content}>
            <AppText
              numberOfLines={1}
              maxFontSizeMultiplier={largestLetters.bars}
              style={isActive ? styles.active : { color: color.label }}
            >
              {title}
            </AppText>
            {isActive && <View style={[styles.line, { [pagesAt]: 0 }]} />}
          </View>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: rowHeight },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space(1) },
  active: { color: color.blue, fontWeight: '600' },
  line: { position: 'absolute', width: 32, height: 3, borderRadius: 2, backgroundColor: color.blue },
});
