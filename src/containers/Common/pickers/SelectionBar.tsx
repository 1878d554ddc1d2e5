import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '../../../components/AppText';
import { Button } from '../../../components/Button';
import { color, space } from '../../../components/theme';

interface Props {
  /** Who or what is chosen, shown beside the button. */
  text: string;
  title: string;
  disabled: boolean;
  onPress(): void;
}

/** Stays under the list while several are chosen. */
export function SelectionBar({ text, title, disabled, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: space(2) + bottom }]}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.names}>
        <AppText>{text}</AppText>
      </ScrollView>
      <Button title={title} disabled={disabled} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: space(3),
    paddingHorizontal: space(4),
    paddingTop: space(2),
    backgroundColor: color.surface,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  names: { alignItems: 'center' },
});
