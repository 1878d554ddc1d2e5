import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { IconAdd, IconCloseFill, IconDefaultAvatarMale } from './icons';
import { TapCover } from './TapCover';
import { color, space, touch, type } from './theme';

export interface EmployeeChipsProps {
  dataSource?: object[] | null;
  /** The members of a record that hold its id and its name. */
  idKey?: string;
  nameKey?: string;
  /** Who they are to the form. */
  title?: string;
  readonly?: boolean;
  onAdd?(): void;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of record has an id of its own type
  onDeleteItem?(id: any): void;
}

/** People, four to a line. */
export function EmployeeChips(props: EmployeeChipsProps) {
  const { dataSource = [], idKey = 'id', nameKey = 'name', title = '', readonly = false } = props;
  const { onAdd, onDeleteItem } = props;
  if (!Array.isArray(dataSource)) return null;
  return (
    <View style={styles.chips}>
      {(dataSource as Record<string, string>[]).map(({ [idKey]: id, [nameKey]: name }) => (
        <View key={id} style={styles.cell}>
          <IconDefaultAvatarMale width={AVATAR} />
          <AppText style={styles.name}>{name}</AppText>
          {!readonly && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`移除${name}`}
              onPress={() => onDeleteItem?.(id)}
              style={styles.remove}
            >
              <IconCloseFill fill={color.label} />
            </Pressable>
          )}
        </View>
      ))}
      {!readonly && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`添加${title}`}
          onPress={() => onAdd?.()}
          style={styles.cell}
        >
          <View style={styles.add}>
            <IconAdd />
          </View>
        </Pressable>
      )}
      <TapCover top={dataSource.length} />
    </View>
  );
}

const AVATAR = 36;

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space(3) },
  cell: {
    width: '25%',
    minHeight: touch,
    paddingTop: space(1),
    paddingRight: space(1),
  },
  name: { marginTop: space(1), fontSize: type.small, color: color.label },
  remove: {
    position: 'absolute',
    top: -space(2),
    left: AVATAR - space(3),
    width: touch,
    height: touch,
    paddingTop: space(2),
  },
  add: {
    width: AVATAR - 2,
    height: AVATAR - 2,
    borderRadius: AVATAR / 2,
    borderWidth: 1,
    borderColor: color.line,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
