import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabBar } from './TabBar';
import { TabPages, type TabsProps } from './TabPages';
import { color } from './theme';

/** Switches between the pages of a screen, within reach of the thumb. */
export function BottomTabs(props: TabsProps) {
  const insets = useSafeAreaInsets();
  // The tabs leave room for the phone's own bar, so the pages need not.
  const aboveTabs = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <SafeAreaInsetsContext value={aboveTabs}>
        <TabPages {...props} />
      </SafeAreaInsetsContext>
      <TabBar {...props} pagesAt="top" style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.line },
});
