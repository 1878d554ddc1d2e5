import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../../components/AppText';
import { IconDownFill, IconOrgFill, IconRight } from '../../../../components/icons';
import { letterScale } from '../../../../components/letterScale';
import { color, rowHeight, space } from '../../../../components/theme';
import type { OrgRow } from '../../../../shared/organisation/orgRows';

export const OUTLINE_ROW_HEIGHT = rowHeight * letterScale;

const INDENT = 15;

interface Props extends OrgRow {
  isClosed: boolean;
  isAdded?: boolean;
  onToggle(unit: OrgTreeUnit): void;
  /** Without it the whole row opens and closes. */
  onPress?(unit: OrgTreeUnit): void;
}

/** One unit in the organisation tree. */
export const OutlineRow = memo((props: Props) => {
  const { unit, level, hasUnitsBelow, isClosed, isAdded, onToggle, onPress } = props;
  const isTop = !unit.parentObjectId;
  const arrow = (
    <View style={[styles.arrow, isClosed && styles.closed]}>{hasUnitsBelow && <IconDownFill />}</View>
  );
  const content = (
    <>
      {!isTop && <IconOrgFill width={20} />}
      <AppText numberOfLines={2} style={[styles.name, isAdded && { color: color.label }]}>
        {unit.objectName}
      </AppText>
    </>
  );
  const indent = { paddingLeft: space(2) + level * INDENT };

  if (!onPress)
    return (
      <Pressable
        accessibilityRole="button"
        aria-expanded={hasUnitsBelow ? !isClosed : undefined}
        onPress={() => onToggle(unit)}
        style={({ pressed }) => [styles.row, indent, pressed && hasUnitsBelow && styles.pressed]}
      >
        {arrow}
        {content}
      </Pressable>
    );
  return (
    <View style={[styles.row, indent]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${isClosed ? '展开' : '收起'}${unit.objectName}`}
        disabled={!hasUnitsBelow}
        hitSlop={{ left: space(2) }}
        onPress={() => onToggle(unit)}
        style={styles.toggle}
      >
        {arrow}
      </Pressable>
      <Pressable
        accessibilityRole={isTop ? undefined : 'button'}
        disabled={isTop}
        onPress={() => onPress(unit)}
        style={({ pressed }) => [styles.unit, pressed && styles.pressed]}
      >
        {content}
        {!isTop && <IconRight />}
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: OUTLINE_ROW_HEIGHT,
    paddingRight: space(4),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
  arrow: { width: 36, alignItems: 'center' },
  closed: { transform: [{ rotate: '-90deg' }] },
  toggle: { height: '100%', justifyContent: 'center' },
  unit: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  name: { flex: 1, marginLeft: space(2) },
});
