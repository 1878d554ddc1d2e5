import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconRight } from '../../components/icons';
import { PersonAvatar } from '../../components/PersonAvatar';
import { color, space, type } from '../../components/theme';
import { navigation } from '../../navigation/navigation';

/** Every row has room for two lines in the size of letters that the person has set. */
export const EMPLOYEE_ROW_HEIGHT = 68 * Math.max(1, PixelRatio.getFontScale());

/** Leads to all that is kept about one employee. */
export const EmployeeRow = ({ employee }: { employee: Employee }) => {
  const { fullname, pno, orgName, genderId } = employee;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate('Person', { person: employee })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <PersonAvatar genderId={genderId} width={44} />
      <View style={styles.lines}>
        <AppText numberOfLines={1}>{fullname}</AppText>
        <View style={styles.line}>
          <AppText style={styles.small}>工号：{pno}</AppText>
          <AppText numberOfLines={1} style={[styles.small, styles.unit]}>
            部门：{orgName}
          </AppText>
        </View>
      </View>
      <IconRight />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: EMPLOYEE_ROW_HEIGHT,
    paddingHorizontal: space(4),
    gap: space(3),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
  lines: { flex: 1 },
  line: { flexDirection: 'row', gap: space(3) },
  small: { fontSize: type.small, color: color.label },
  unit: { flex: 1 },
});
