import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { color, radius, space, touch, type } from '../theme';
import type { Figure } from './figure';

interface Props {
  figures: Figure[];
  /** The place of the bar that stands out until another is pressed. */
  highlighted?: number;
}

/** A bar for each figure, one below the other. */
export function BarChart({ figures, highlighted }: Props) {
  const [pressed, setPressed] = useState(highlighted);
  const greatest = Math.max(...figures.map(({ value }) => value));
  return (
    <View>
      {figures.map(({ label, value, text, color: ink = color.faint }, place) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: two may have one name
          key={place}
          accessibilityRole="button"
          aria-selected={place === pressed}
          onPress={() => setPressed(place)}
          style={styles.row}
        >
          <AppText style={styles.label}>{label}</AppText>
          <View style={styles.track}>
            <View
              style={[
                styles.bar,
                {
                  width: greatest > 0 ? `${(Math.max(0, value) / greatest) * 100}%` : 0,
                  backgroundColor: place === pressed ? color.blue : ink,
                },
              ]}
            />
          </View>
          <AppText style={styles.text}>{text}</AppText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space(2), minHeight: touch },
  label: { width: '26%', fontSize: type.small, color: color.label },
  track: { flex: 1 },
  bar: { height: space(4), minWidth: 2, borderRadius: radius / 4 },
  text: { minWidth: '22%', fontSize: type.small, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
