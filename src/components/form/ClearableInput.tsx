import { useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontFamily } from '../AppText';
import { color, largestLetters, lineHeightOf, touch, type } from '../theme';
import { CLEAR_PLACE, ClearButton } from './ClearButton';
import { plainNumber } from './numbers';

interface Props extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  value?: string | number | null;
  /** Receives what was typed without the blanks at its ends, and null when the clear button empties the input. */
  onChangeText?(text: string | null): void;
  /** The form has put the value in by itself: what is typed takes its place. */
  isOffered?: boolean;
  __ref?(input: TextInput | null): void;
  /** What stands around it shows that it has the focus. */
  isFramed?: boolean;
}

/** Numbers that count something, unlike those of a phone or an account. */
const COUNTING = ['decimal-pad', 'numeric', 'numbers-and-punctuation'];
const ZERO = /^0+(\.0*)?$/;

/** Set to many countries, a phone has a comma in the place of the point on these keyboards. */
const lacksPoint = (keyboard: string) => Platform.OS !== 'web' && /^(decimal-pad|numeric)$/.test(keyboard);

export function ClearableInput({
  value,
  onChangeText,
  isOffered,
  __ref,
  isFramed,
  style,
  editable = true,
  // What is written in Latin letters are addresses and ids. A phone would begin them with a capital.
  autoCapitalize = 'none',
  ...props
}: Props) {
  const [isEditing, setEditing] = useState(false);
  /** What has been typed since the input got the focus. */
  const [typed, setTyped] = useState<string>();
  const text = value == null ? '' : String(value);
  const { keyboardType = 'default', placeholder, secureTextEntry } = props;
  const isCount = COUNTING.includes(keyboardType);
  // 600 typed into "0.00" is 600. Selecting the text would not do: an iPhone selects nothing in an input that
  // opens with the keyboard, and Android selects anew when the input changes its width.
  const isReplaceable = isOffered || (isCount && ZERO.test(text));
  const givesWay = isEditing && editable && typed === undefined && isReplaceable;
  // Blanks at the ends belong to nothing, and some letters are kept as capitals. What was typed stays in sight meanwhile: a
  // keyboard that writes Chinese puts in once more what was changed before a word is chosen.
  const isTyped = typed?.trim().toUpperCase() === text.toUpperCase();
  const shown = givesWay ? '' : isEditing && isTyped ? typed : text;
  const { fontSize = type.body } = StyleSheet.flatten(style) ?? {};
  // In lines of its own height, a browser writes Chinese characters lower than the title beside them.
  const line = Platform.OS === 'web' && { lineHeight: lineHeightOf(fontSize) };
  // iOS has a clear button of its own.
  const hasButton = Platform.OS !== 'ios' && editable;
  const isClearable = hasButton && isEditing && text !== '';

  function take(given: string) {
    const isNumber = isCount || /^(number|phone)-pad$/.test(keyboardType);
    const meant = isNumber ? plainNumber(given, lacksPoint(keyboardType)) : given;
    setTyped(meant);
    onChangeText?.(secureTextEntry ? meant : meant.trim());
  }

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
        value={shown}
        placeholder={givesWay ? text : placeholder}
        onChangeText={take}
        // Deleting in an input that looks empty changes no text. Android has its clear button for that: it reports this key
        // also when some keyboards merely open.
        onKeyPress={
          givesWay && Platform.OS !== 'android'
            ? ({ nativeEvent }) => nativeEvent.key === 'Backspace' && take('')
            : undefined
        }
        onFocus={(event) => {
          setTyped(undefined);
          setEditing(true);
          props.onFocus?.(event);
        }}
        onBlur={(event) => {
          setEditing(false);
          props.onBlur?.(event);
        }}
        style={[styles.input, line, style]}
      />
      {isClearable && <ClearButton onPress={() => onChangeText?.(null)} />}
      {/* Else the lines would break anew when the focus goes, and what is pressed below them would move away. */}
      {hasButton && !isClearable && props.multiline && <View style={CLEAR_PLACE} />}
    </View>
  );
}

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
});
