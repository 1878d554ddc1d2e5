import { StyleSheet, View } from 'react-native';
import { TabBar } from '../TabBar';
import { TabPages, type TabsProps } from '../TabPages';
import { color } from '../theme';

/** Switches between views of a list or a record. */
export const SegmentedFilter = (props: TabsProps) => (
  <View style={styles.screen}>
    <TabBar {...props} style={styles.bar} />
    <TabPages {...props} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
});
