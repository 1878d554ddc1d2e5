import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Id } from '@vorund/korvo-util';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconCheckboxSelected, IconCheckboxUnselected } from '../../../components/icons';
import { letterScale } from '../../../components/letterScale';
import { PressableRow } from '../../../components/list/PressableRow';
import { color, type } from '../../../components/theme';

export const CANDIDATE_HEIGHT = 64 * letterScale;

interface Props {
  employee: Employee;
  isChosen: boolean;
  onPress(enoId: Id): void;
}

/** An employee who can be added to a pay sheet, with the sheet that they are on so far. */
export const CandidateRow = memo(({ employee, isChosen, onPress }: Props) => {
  const { fullname, orgName, paySheetName, primaryEnoId } = employee;
  const Mark = isChosen ? IconCheckboxSelected : IconCheckboxUnselected;
  return (
    <PressableRow
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      onPress={() => onPress(primaryEnoId as Id)}
      style={styles.row}
    >
      <Mark width={22} />
      <View style={styles.words}>
        <AppText numberOfLines={1}>{fullname}</AppText>
        <AppText numberOfLines={1} style={styles.small}>
          {[orgName, paySheetName].filter(Boolean).join('　')}
        </AppText>
      </View>
    </PressableRow>
  );
});

const styles = StyleSheet.create({
  row: { height: CANDIDATE_HEIGHT },
  words: { flex: 1 },
  small: { fontSize: type.small, color: color.label },
});
