import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type KeyboardTypeOptions, ScrollView, StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { besideKeyboard } from '../../components/besideKeyboard';
import { LargeInput } from '../../components/form/LargeInput';
import { KeyboardAwareContainer } from '../../components/KeyboardAwareContainer';
import { color, space } from '../../components/theme';
import { showFailure } from '../../components/toast';

interface Props {
  /** What the record holds now. */
  current?: string;
  placeholder: string;
  keyboardType?: KeyboardTypeOptions;
  validate(value: string, callback: (fault?: string) => void): void;
  onDone?(value: string): void;
}

/** The page of one number that must be right. An emptied input still shows the number that it had. */
export function NumberEdit({ current, placeholder, keyboardType, validate, onDone }: Props) {
  const navigation = useNavigation();
  const [value, setValue] = useState(current ?? '');

  const save = () =>
    validate(value, (fault) => {
      if (fault) return showFailure(fault);
      if (!onDone) return;
      onDone(value);
      navigation.goBack();
    });

  return (
    <KeyboardAwareContainer>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content} {...besideKeyboard}>
        <LargeInput
          autoFocus
          value={value}
          onChangeText={(text) => setValue(text ?? '')}
          placeholder={current || placeholder}
          keyboardType={keyboardType}
        />
        <Button title="保存" disabled={!value && !current} onPress={save} />
      </ScrollView>
    </KeyboardAwareContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  content: { padding: space(6), gap: space(6) },
});
