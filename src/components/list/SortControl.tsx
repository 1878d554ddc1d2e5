import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { RadioGroup, type RadioItem } from '../form/RadioGroup';
import { color, space, type } from '../theme';

interface Props {
  items?: RadioItem[];
  value?: string;
  onChange?(key: string): void;
}

/** The order of a list. */
export const SortControl = (props: Props) => (
  <View style={styles.line}>
    <AppText style={styles.label}>排序</AppText>
    <RadioGroup label="排序" isSmall {...props} style={styles.items} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingLeft: space(4) },
  label: { fontSize: type.small, color: color.label },
  items: { flex: 1 },
});
