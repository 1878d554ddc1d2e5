import type { Picture } from '@vorund/korvo-hr-model/lib/records/person';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconAdd, IconCloseFill, IconFileImage } from '../../components/icons';
import { color, radius, space } from '../../components/theme';
import { StoredImage } from '../StoredImage';

interface Props {
  picture: Picture;
  onPress(): void;
  onRemove?(): void;
}

export const PictureTile = ({ picture, onPress, onRemove }: Props) => (
  <View style={styles.place}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={picture.name}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && { opacity: 0.75 }]}
    >
      <StoredImage path={picture.path} style={styles.picture} fallback={<IconFileImage width={40} />} />
    </Pressable>
    {onRemove && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`删除${picture.name ?? ''}`}
        hitSlop={10}
        onPress={onRemove}
        style={styles.remove}
      >
        <IconCloseFill width={24} />
      </Pressable>
    )}
  </View>
);

/** Two side by side. */
export const PictureGrid = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>{children}</View>
);

export const AddTile = ({ what, onPress }: { what: string; onPress(): void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`添加${what}`}
    onPress={onPress}
    style={[styles.place, styles.tile, styles.add]}
  >
    <IconAdd width={32} />
  </Pressable>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: space(3) },
  place: { width: '48%' },
  picture: { width: '100%', height: '100%' },
  tile: {
    aspectRatio: 5 / 3,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius,
    backgroundColor: color.ground,
  },
  remove: { position: 'absolute', top: 0, left: 0, borderRadius: 12, backgroundColor: color.surface },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: color.faint, backgroundColor: color.surface },
});
