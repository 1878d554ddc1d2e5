import { Pressable, StyleSheet } from 'react-native';
import { IconMinusCircleFill } from '../icons';
import { touch } from '../theme';
import { HeadingRow } from './HeadingRow';

interface Props {
  title: string;
  /** Missing where the last one has to stay. */
  onRemove?(): void;
}

/** Names one of several groups of rows, and takes it away. */
export const RemovableHeading = ({ title, onRemove }: Props) => (
  <HeadingRow title={title}>
    {onRemove && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`删除${title}`}
        onPress={onRemove}
        style={styles.remove}
      >
        <IconMinusCircleFill />
      </Pressable>
    )}
  </HeadingRow>
);

const styles = StyleSheet.create({
  remove: { width: touch, height: touch, alignItems: 'flex-end', justifyContent: 'center' },
});
