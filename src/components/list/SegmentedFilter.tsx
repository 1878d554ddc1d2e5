import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { TabBar } from '../TabBar';
import { TabPages, type TabsProps } from '../TabPages';
import { color, largestLetters, space } from '../theme';

/** Switches between views of a list or a record. */
export const SegmentedFilter = (props: TabsProps) => (
  <View style={styles.screen}>
    <TabBar
      {...props}
      style={styles.bar}
      renderTab={(title, isActive) => (
        <View style={styles.tab}>
          <AppText
            numberOfLines={1}
            maxFontSizeMultiplier={largestLetters.bars}
            style={isActive ? styles.active : { color: color.label }}
          >
            {title}
          </AppText>
          {isActive && <View style={styles.underline} />}
        </View>
      )}
    />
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
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space(1) },
  active: { color: color.blue, fontWeight: '600' },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 32,
    height: 3,
    borderRadius: 2,
    backgroundColor: color.blue,
  },
});
