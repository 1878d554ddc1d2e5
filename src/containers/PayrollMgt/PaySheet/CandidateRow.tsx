import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Id } from '@vorund/korvo-util';
import { memo } from 'react';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconCheckboxSelected, IconCheckboxUnselected } from '../../../components/icons';
import { color, space, type } from '../../../components/theme';

export const CANDIDATE_HEIGHT = 64 * Math.max(1, PixelRatio.getFontScale());

interface Props {
  employee: Employee;
  isChosen: boolean;
  onPress(enoId: Id): void;
}

/** Somebody who can be put on a pay sheet, and the one that pays them so far. */
export const CandidateRow = memo(({ employee, isChosen, onPress }: Props) => {
  const { fullname, orgName, paySheetName, primaryEnoId } = employee;
  const Mark = isChosen ? IconCheckboxSelected : IconCheckboxUnselected;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      onPress={() => onPress(primaryEnoId as Id)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Mark width={22} />
      <View style={styles.words}>
        <AppText numberOfLines={1}>{fullname}</AppText>
        <AppText numberOfLines={1} style={styles.small}>
          {[orgName, paySheetName].filter(Boolean).join('　')}
        </AppText>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CANDIDATE_HEIGHT,
    paddingHorizontal: space(4),
    gap: space(3),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
  words: { flex: 1 },
  small: { fontSize: type.small, color: color.label },
});
