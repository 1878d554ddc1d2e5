import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconRight } from '../../components/icons';
import { letterScale } from '../../components/letterScale';
import { PressableRow } from '../../components/list/PressableRow';
import { PersonAvatar } from '../../components/PersonAvatar';
import { color, space, type } from '../../components/theme';
import { navigation } from '../../navigation/navigation';

/** Every row has room for two lines in the size of letters that the person has set. */
export const EMPLOYEE_ROW_HEIGHT = 68 * letterScale;

/** Leads to all that is kept about one employee. */
export const EmployeeRow = ({ employee }: { employee: Employee }) => {
  const { fullname, pno, orgName, genderId } = employee;
  return (
    <PressableRow onPress={() => navigation.navigate('Person', { person: employee })} style={styles.row}>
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
    </PressableRow>
  );
};

const styles = StyleSheet.create({
  row: { height: EMPLOYEE_ROW_HEIGHT },
  lines: { flex: 1 },
  line: { flexDirection: 'row', gap: space(3) },
  small: { fontSize: type.small, color: color.label },
  unit: { flex: 1 },
});
