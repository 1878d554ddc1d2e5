import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { PressableCard } from '../../components/list/PressableCard';
import { color, space, type } from '../../components/theme';

interface Props {
  title: string;
  /** The title wraps unless it is held to a number of lines. */
  titleLines?: number;
  detail?: string;
  /** What pressing the card does, at its right end. */
  mark: ReactElement;
  /** Only where one card of several is taken. */
  isSelected?: boolean;
  onPress(): void;
}

/** A company, an invitation or a role that can be pressed. */
export function Card({ title, titleLines, detail, mark, isSelected, onPress }: Props) {
  return (
    <PressableCard
      accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View style={styles.texts}>
        <AppText numberOfLines={titleLines}>{title}</AppText>
        {detail && <AppText style={styles.detail}>{detail}</AppText>}
      </View>
      {mark}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingVertical: space(3),
    gap: space(3),
    borderWidth: 1,
    borderColor: color.surface,
  },
  selected: { borderColor: color.blue },
  texts: { flex: 1, gap: space(1) },
  detail: { fontSize: type.small, color: color.label },
});
