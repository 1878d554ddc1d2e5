import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClearableInput } from '../../components/form/ClearableInput';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { color, rowHeight, space } from '../../components/theme';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';

/** Edits one line of text. */
export default function TextEdit({ navigation, route }: ScreenProps<'TextEdit'>) {
  const { placeholder = '请输入', required, onDone, ...params } = route.params ?? {};
  const [text, setText] = useState(params.text ?? '');

  function finish() {
    if (!onDone) return;
    onDone(text);
    navigation.goBack();
  }

  const isComplete = !required || text !== '';
  useHeader({ right: isComplete ? <HeaderTextButton title="确定" onPress={finish} /> : undefined });

  return (
    <View style={styles.screen}>
      <View style={styles.row}>
        <ClearableInput
          autoFocus
          value={text}
          onChangeText={(changed) => setText(changed ?? '')}
          placeholder={placeholder}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 15, backgroundColor: color.ground },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight,
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
  },
});
