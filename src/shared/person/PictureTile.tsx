import type { Picture } from '@vorund/korvo-hr-model/lib/records/person';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAdd, IconCloseFill, IconFileImage } from '../../components/icons';
import { color, radius, space } from '../../components/theme';
import { StoredImage } from '../StoredImage';

/** Two side by side. */
const useSize = () => ({ width: (useWindowDimensions().width - space(4 + 3 + 4)) / 2, height: 103 });

interface Props {
  picture: Picture;
  onPress(): void;
  onRemove?(): void;
}

export function PictureTile({ picture, onPress, onRemove }: Props) {
  const size = useSize();
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={picture.name}
        onPress={onPress}
        style={({ pressed }) => [styles.tile, size, pressed && { opacity: 0.75 }]}
      >
        <StoredImage path={picture.path} style={size} fallback={<IconFileImage width={40} />} />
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
}

export const AddTile = ({ what, onPress }: { what: string; onPress(): void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`添加${what}`}
    onPress={onPress}
    style={[styles.tile, styles.add, useSize()]}
  >
    <IconAdd width={32} />
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius,
    backgroundColor: color.ground,
  },
  remove: { position: 'absolute', top: 0, left: 0, borderRadius: 12, backgroundColor: color.surface },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: color.faint, backgroundColor: color.surface },
});
