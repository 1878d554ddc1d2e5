import { Pressable, StyleSheet } from 'react-native';
import { AppText } from '../AppText';
import { IconCheckboxSelected, IconCheckboxUnselected } from '../marks';
import { color, space, touch } from '../theme';

interface Props {
  label: string;
  checked: boolean;
  onChange(checked: boolean): void;
}

export const CheckBox = ({ label, checked, onChange }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={() => onChange(!checked)}
    style={({ pressed }) => [styles.box, pressed && { opacity: 0.6 }]}
  >
    {checked ? <IconCheckboxSelected width={20} /> : <IconCheckboxUnselected width={20} />}
    <AppText style={styles.label}>{label}</AppText>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', minHeight: touch, gap: space(2) },
  label: { color: color.label },
});
