import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { AppText } from '../AppText';
import { Button } from '../Button';
import { besideKeyboard } from '../besideKeyboard';
import { KeyboardAwareContainer } from '../KeyboardAwareContainer';
import { color, space, type } from '../theme';
import { LargeInput } from './LargeInput';

interface Props {
  heading?: string;
  note?: string;
  placeholder: string;
  value: string;
  onChange(value: string): void;
  /** A number, which people paste with blanks in it. */
  isNumber?: boolean;
  autoFocus?: boolean;
  __ref?(input: TextInput | null): void;
  /** What the button does with it. */
  action: string;
  disabled?: boolean;
  onSubmit(): void;
  /** Stands at the right end of the input. */
  children?: ReactNode;
}

/** A page for one thing to type. */
export function InputPage(props: Props) {
  const { heading, note, placeholder, value, onChange, isNumber, autoFocus = true, children } = props;
  const { action, disabled, onSubmit } = props;
  return (
    <KeyboardAwareContainer>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content} {...besideKeyboard}>
        {heading && (
          <AppText accessibilityRole="header" style={styles.heading}>
            {heading}
          </AppText>
        )}
        {note && <AppText style={styles.note}>{note}</AppText>}
        <LargeInput
          __ref={props.__ref}
          autoFocus={autoFocus}
          placeholder={placeholder}
          keyboardType={isNumber ? 'number-pad' : undefined}
          value={value}
          onChangeText={(text) => onChange(text ?? '')}
        >
          {children}
        </LargeInput>
        <Button title={action} disabled={disabled} onPress={onSubmit} style={{ marginTop: space(8) }} />
      </ScrollView>
    </KeyboardAwareContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  content: { paddingHorizontal: space(6), paddingTop: space(6), paddingBottom: space(10) },
  heading: { marginBottom: space(2), fontSize: type.large, fontWeight: '600' },
  note: { marginBottom: space(4), color: color.label },
});
