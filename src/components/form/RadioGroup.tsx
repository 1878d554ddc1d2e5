import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../AppText';
import { IconRadioSelected, IconRadioUnselected } from '../icons';
import { space, touch, type } from '../theme';

export interface RadioItem {
  key: string;
  title: string;
}

interface Props {
  /** What is chosen here, for those who hear the screen. */
  label: string;
  items?: RadioItem[];
  value?: string;
  onChange?(key: string): void;
  /** Over a list, where four have to fit in one line on a small phone. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One of a few, all in sight. */
export const RadioGroup = ({ label, items = [], value, onChange, isSmall, style }: Props) => (
  <View role="radiogroup" aria-label={label} style={[styles.group, style]}>
    {items.map(({ key, title }) => (
      <Pressable
        key={key}
        accessibilityRole="radio"
        aria-checked={key === value}
        onPress={() => onChange?.(key)}
        style={({ pressed }) => [styles.item, pressed && { opacity: 0.6 }]}
      >
        {key === value ? <IconRadioSelected width={20} /> : <IconRadioUnselected width={20} />}
        <AppText style={isSmall ? styles.small : styles.title}>{title}</AppText>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: space(4),
    columnGap: space(3),
  },
  item: { flexDirection: 'row', alignItems: 'center', minHeight: touch },
  title: { marginLeft: space(2) },
  small: { marginLeft: space(1), fontSize: type.small },
});
