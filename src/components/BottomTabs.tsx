import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppText } from './AppText';
import { TabBar } from './TabBar';
import { TabPages, type TabsProps } from './TabPages';
import { color, space } from './theme';

/** Switches between the pages of a screen, within reach of the thumb. */
export const BottomTabs = (props: TabsProps) => (
  <SafeAreaView edges={['bottom']} style={styles.screen}>
    <TabPages {...props} />
    <TabBar
      {...props}
      style={styles.bar}
      renderTab={(title, isActive) => (
        <View style={[styles.tab, isActive && { backgroundColor: color.blue }]}>
          <AppText numberOfLines={1} style={isActive && { color: color.surface }}>
            {title}
          </AppText>
        </View>
      )}
    />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space(1) },
});
