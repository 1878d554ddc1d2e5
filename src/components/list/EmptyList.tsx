import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { IconEmpty } from '../marks';
import { color, space } from '../theme';
import { OpensForms } from './OpensForms';

interface Props {
  text?: string;
  onAdd?(): void;
  /** For a list that could not be read. */
  onRetry?(): void;
  /** What else there is to do. */
  children?: ReactNode;
}

export function EmptyList({ text = '居然一个也没有', onAdd, onRetry, children }: Props) {
  return (
    <View style={styles.box}>
      <IconEmpty />
      <AppText style={styles.text}>{text}</AppText>
      {onRetry && <Button title="重试" kind="plain" onPress={onRetry} style={styles.button} />}
      {onAdd && (
        <OpensForms style={styles.button}>
          <Button title="添加" kind="plain" onPress={() => onAdd()} />
        </OpensForms>
      )}
      {children && <View style={styles.button}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  // What stands under it keeps to the foot of the screen.
  box: { flexGrow: 1, width: '100%', alignItems: 'center', paddingTop: 100 },
  text: { marginTop: space(3), color: color.label },
  button: { minWidth: 120, marginTop: space(4) },
});
