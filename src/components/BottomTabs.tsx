import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from './AppText';
import { TabBar } from './TabBar';
import { TabPages, type TabsProps } from './TabPages';
import { color, largestLetters, space } from './theme';

/** Switches between the pages of a screen, within reach of the thumb. */
export function BottomTabs(props: TabsProps) {
  const insets = useSafeAreaInsets();
  // The tabs keep the pages clear of the phone's own bar.
  const aboveTabs = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <SafeAreaInsetsContext value={aboveTabs}>
        <TabPages {...props} />
      </SafeAreaInsetsContext>
      <TabBar
        {...props}
        style={styles.bar}
        renderTab={(title, isActive) => (
          <View style={styles.tab}>
            {isActive && <View style={styles.overline} />}
            <AppText
              numberOfLines={1}
              maxFontSizeMultiplier={largestLetters.bars}
              style={isActive ? styles.active : { color: color.label }}
            >
              {title}
            </AppText>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  active: { color: color.blue, fontWeight: '600' },
  overline: {
    position: 'absolute',
    top: 0,
    width: 32,
    height: 3,
    borderRadius: 2,
    backgroundColor: color.blue,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space(1) },
});
