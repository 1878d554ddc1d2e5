import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../../components/AppText';
import { IconClose } from '../../../../components/icons';
import { PressableCard } from '../../../../components/list/PressableCard';
import { color, space, touch, type } from '../../../../components/theme';

interface Props {
  title?: string | null;
  lines: string[];
  /** Missing where there is nothing but to read. */
  open?(): void;
  remove?(): void;
}

/** One course or qualification. */
export const EducationCard = ({ title, lines, open, remove }: Props) => (
  <View>
    <PressableCard
      accessibilityRole={open && 'button'}
      disabled={!open}
      onPress={open}
      style={[styles.card, remove && styles.removable]}
    >
      <AppText style={styles.title}>{title}</AppText>
      {lines.map((line) => (
        <AppText key={line} style={styles.line}>
          {line}
        </AppText>
      ))}
    </PressableCard>
    {remove && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`删除${title ?? ''}`}
        onPress={remove}
        style={styles.remove}
      >
        <IconClose width={20} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginTop: space(3), paddingVertical: space(3), gap: space(1) },
  removable: { paddingRight: touch },
  title: { fontWeight: '600' },
  line: { fontSize: type.small, color: color.label },
  remove: {
    position: 'absolute',
    top: space(3),
    right: space(3),
    width: touch,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
