import { useState } from 'react';
import { Platform, Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontFamily } from '../AppText';
import { IconCloseFill } from '../marks';
import { color, largestLetters, lineHeightOf, touch, type } from '../theme';

interface Props extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  value?: string | number | null;
  /** Receives the text exactly as typed, and null when the clear button empties the input. */
  onChangeText?(text: string | null): void;
  __ref?(input: TextInput | null): void;
  /** What stands around it shows that it has the focus. */
  isFramed?: boolean;
}

/**
 * What a phone puts into the numbers that it offers, or that are copied from its contacts: blanks, and marks that nobody sees.
 * React Native has Android take them in a field for numbers too.
 */
const SPACING = /[\s\u202a-\u202e]/g;

export function ClearableInput({
  value,
  onChangeText,
  __ref,
  isFramed,
  style,
  editable = true,
  // What is written in Latin letters are addresses and ids. A phone would begin them with a capital.
  autoCapitalize = 'none',
  ...props
}: Props) {
  const [isEditing, setEditing] = useState(false);
  const text = value == null ? '' : String(value);
  const { fontSize = type.body } = StyleSheet.flatten(style) ?? {};
  // In lines of its own height, a browser writes Chinese characters lower than the title beside them.
  const line = Platform.OS === 'web' && { lineHeight: lineHeightOf(fontSize) };
  // iOS has a clear button of its own.
  const hasButton = Platform.OS !== 'ios' && editable;
  const isClearable = hasButton && isEditing && text !== '';
  const isPlainNumber = Platform.OS !== 'web' && /^(number|phone)-pad$/.test(props.keyboardType ?? '');
  return (
    <View style={[styles.box, isEditing && !isFramed && styles.editing]}>
      <TextInput
        ref={__ref}
        clearButtonMode="while-editing"
        autoCapitalize={autoCapitalize}
        // An iPhone would put words that it knows in the place of ids. Android is told nothing: else Google's keyboard
        // writes no Chinese.
        autoCorrect={Platform.OS === 'android' ? undefined : false}
        placeholderTextColor={color.placeholder}
        maxFontSizeMultiplier={largestLetters.text}
        {...props}
        editable={editable}
        value={text}
        onChangeText={isPlainNumber ? (given) => onChangeText?.(given.replace(SPACING, '')) : onChangeText}
        onFocus={(event) => {
          setEditing(true);
          props.onFocus?.(event);
        }}
        onBlur={(event) => {
          setEditing(false);
          props.onBlur?.(event);
        }}
        style={[styles.input, line, style]}
      />
      {isClearable && (
        <Pressable
          {...keepsFocus}
          accessibilityLabel="清除"
          onPress={() => onChangeText?.(null)}
          style={styles.clear}
          tabIndex={-1}
        >
          <IconCloseFill />
        </Pressable>
      )}
      {/* Else the lines would break anew when the focus goes, and what is pressed below them would move away. */}
      {hasButton && !isClearable && props.multiline && <View style={styles.clear} />}
    </View>
  );
}

/** For what is pressed while typing. In a browser the input would lose the focus, and a phone's keyboard would close. */
export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() };

const styles = StyleSheet.create({
  box: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  editing: { boxShadow: `inset 0 -2px 0 ${color.blue}` },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: touch,
    // Android would begin the text further right than the values of other rows.
    padding: 0,
    fontFamily,
    fontSize: type.body,
    color: color.text,
    // A browser draws its own ring at any width unless the line is a plain one.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center', marginRight: -10 },
});
