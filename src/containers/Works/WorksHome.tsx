import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconTile } from '../../components/IconTile';
import { MenuRow } from '../../components/list/MenuRow';
import { Divider, ListFooter } from '../../components/Spacers';
import { color, space } from '../../components/theme';
import { useUser } from '../../helpers/session';
import { openEntry } from '../../shared/menu/openEntry';
import { type Entry, managementOf, SELF_SERVICE, SHORTCUTS } from './homeEntries';

const ICON = 24;

export default function WorksHome() {
  const { session } = useUser();
  const hasProducts = Boolean(session?.availableProducts?.length);
  const management = managementOf(session);

  return (
    <ScrollView>
      <Divider />
      <View style={styles.grid}>
        {SHORTCUTS.map((entry) => (
          <Tile key={entry.title} entry={entry} perRow={3} />
        ))}
      </View>
      <Divider />
      {SELF_SERVICE.map(({ FilledIcon, ...entry }) => {
        const Icon = hasProducts ? FilledIcon : entry.Icon;
        return (
          <MenuRow
            key={entry.title}
            icon={<Icon width={ICON} />}
            title={entry.title}
            onPress={() => openEntry(entry)}
          />
        );
      })}
      {management.length > 0 && (
        <>
          <AppText accessibilityRole="header" style={styles.heading}>
            企业管理应用
          </AppText>
          <View style={styles.grid}>
            {management.map((entry) => (
              <Tile key={entry.title} entry={entry} perRow={2} />
            ))}
          </View>
        </>
      )}
      <ListFooter />
    </ScrollView>
  );
}

const Tile = ({ entry, perRow }: { entry: Entry; perRow: number }) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => openEntry(entry)}
    style={({ pressed }) => [styles.tile, { width: `${100 / perRow}%` }, pressed && styles.pressed]}
  >
    <IconTile Icon={entry.Icon} />
    <AppText numberOfLines={1}>{entry.title}</AppText>
  </Pressable>
);

const styles = StyleSheet.create({
  heading: { padding: space(4), paddingBottom: space(2), color: color.label },
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: color.surface },
  tile: { height: 92, alignItems: 'center', justifyContent: 'center', gap: space(1) },
  pressed: { backgroundColor: color.ground },
});
