import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { IconEmpty } from './icons';
import { TextButton } from './TextButton';
import { color, type } from './theme';

interface Props {
  text?: string;
  onAdd?(): void;
  /** For a list that could not be read. */
  onRetry?(): void;
}

export function EmptyList({ text = '居然一个也没有', onAdd, onRetry }: Props) {
  return (
    <View style={styles.box}>
      <IconEmpty width={125} height={125} />
      <AppText style={styles.text}>{text}</AppText>
      {onRetry && <TextButton title="重试" onPress={onRetry} />}
      {onAdd && <TextButton title="添加" onPress={() => onAdd()} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', paddingTop: 100 },
  text: { marginTop: 15, fontSize: type.body, fontWeight: '500', color: color.label },
});
