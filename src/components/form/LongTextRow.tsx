import type { ComponentProps } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { lineHeightOf, space, type } from '../theme';
import { ClearableInput } from './ClearableInput';
import { FormRow, type FormRowProps, placeholderFor } from './FormRow';

type InputProps = ComponentProps<typeof ClearableInput>;

interface Props extends FormRowProps, Pick<InputProps, 'value'> {
  editable?: boolean;
  placeholder?: string;
  textInputStyle?: InputProps['style'];
  /** Receives the text as typed, and null when it is cleared. */
  onChange?: InputProps['onChangeText'];
}

/** A long text, under its title. */
export function LongTextRow(props: Props) {
  const { title, required, value, editable, textInputStyle, onChange } = props;
  const { placeholder = placeholderFor('type', required) } = props;
  return (
    <FormRow {...props} stacked>
      <ClearableInput
        multiline
        accessibilityLabel={title}
        {...{ value, editable, placeholder }}
        onChangeText={onChange}
        style={[styles.input, textInputStyle]}
      />
    </FormRow>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: 2 * lineHeightOf(type.body),
    lineHeight: lineHeightOf(type.body),
    textAlignVertical: 'top',
    // The last line keeps off the one that marks the input.
    paddingBottom: space(1),
    // Grows with its text, as it does by itself on a phone.
    fieldSizing: 'content',
  } as TextStyle,
});
