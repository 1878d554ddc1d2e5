import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type KeyboardTypeOptions, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ClearableInput } from '../../components/ClearableInput';
import { KeyboardAwareContainer } from '../../components/KeyboardAwareContainer';
import { color, space, type } from '../../components/theme';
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
      <ScrollView
        style={styles.screen}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.field}>
          <ClearableInput
            autoFocus
            value={value}
            onChangeText={(text) => setValue(text ?? '')}
            placeholder={current || placeholder}
            keyboardType={keyboardType}
            style={styles.input}
          />
        </View>
        <Button title="保存" disabled={!value && !current} onPress={save} />
      </ScrollView>
    </KeyboardAwareContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  content: { padding: space(6), gap: space(6) },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: color.line,
  },
  input: { fontSize: type.title },
});
