import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { AppText } from '../AppText';
import { HeaderTextButton } from '../HeaderButtons';
import { color, headerHeight, radius, space, touch, type } from '../theme';
import { WHEEL_HEIGHT, WheelColumn } from './WheelColumn';
import { standing, type WheelRows, type WheelValue } from './wheelRows';

interface Props {
  title?: string;
  rows: WheelRows;
  start: WheelValue[];
  /** The choice may be taken back. */
  canClear: boolean;
  onCancel(): void;
  onDone(chosen: WheelValue[]): void;
}

/** Columns to turn. Each offers what those before it leave possible. */
export function Wheel({ title, rows, start, canClear, onCancel, onDone }: Props) {
  // A 31st is remembered while the months turn past February.
  const [wanted, setWanted] = useState(start);
  const { columns, chosen } = standing(rows, wanted);
  const turn = (column: number, value: WheelValue) =>
    setWanted((now) => chosen.map((stands, place) => (place === column ? value : (now[place] ?? stands))));
  const finish = () => (chosen.length ? onDone(chosen) : onCancel());
  const keys = {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return;
      // Else it would also press the row that opened the wheel, which gets the focus back.
      event.preventDefault();
      finish();
    },
  } as ViewProps;

  return (
    <>
      <View style={styles.header}>
        <HeaderTextButton title="取消" onPress={onCancel} />
        {canClear && <HeaderTextButton title="清空" onPress={() => onDone([])} />}
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <HeaderTextButton title="确定" isMain onPress={finish} />
      </View>
      <View style={styles.columns} {...keys}>
        <View style={styles.middle} />
        {columns.map(({ rows, at }, place) => (
          <WheelColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            key={place}
            label={title}
            rows={rows}
            at={at}
            onTurn={(next) => turn(place, rows[next].value)}
          />
        ))}
        {columns.length === 0 && <AppText style={styles.empty}>没有可选的内容</AppText>}
        <View style={[styles.veil, { top: 0 }]} />
        <View style={[styles.veil, { bottom: 0 }]} />
      </View>
    </>
  );
}

const BESIDE_MIDDLE = (WHEEL_HEIGHT - touch) / 2;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: headerHeight,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  title: { flex: 1, fontSize: type.title, fontWeight: '600', textAlign: 'center' },
  columns: {
    flexDirection: 'row',
    height: WHEEL_HEIGHT,
    marginHorizontal: space(4),
    marginVertical: space(2),
  },
  middle: {
    position: 'absolute',
    top: BESIDE_MIDDLE,
    width: '100%',
    height: touch,
    borderRadius: radius,
    backgroundColor: color.ground,
  },
  veil: {
    position: 'absolute',
    width: '100%',
    height: BESIDE_MIDDLE,
    backgroundColor: color.surface,
    opacity: 0.6,
    pointerEvents: 'none',
  },
  empty: { flex: 1, alignSelf: 'center', color: color.label, textAlign: 'center' },
});
