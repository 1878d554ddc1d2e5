import type { ComponentProps } from 'react';
import { AppText } from '../AppText';
import { ClearableInput } from './ClearableInput';
import { FormRow, type FormRowProps, placeholderFor } from './FormRow';

type InputProps = ComponentProps<typeof ClearableInput>;

interface Props
  extends FormRowProps,
    Pick<InputProps, 'value' | 'isOffered' | 'autoFocus' | 'autoCapitalize' | 'secureTextEntry'> {
  editable?: boolean;
  /** Stands before the text, such as "￥". */
  sign?: string;
  /** Stands after the text, such as "元". */
  unit?: string;
  placeholder?: string;
  textInputStyle?: InputProps['style'];
  textInputKeyboardType?: InputProps['keyboardType'];
  /** Receives the text as typed, and null when it is cleared. */
  onChange?: InputProps['onChangeText'];
}

/** A short text. */
export function TextInputRow(props: Props) {
  const { title, align = 'left', required, placeholder = placeholderFor('type', required) } = props;
  const {
    sign,
    unit,
    value,
    isOffered,
    editable,
    autoFocus,
    autoCapitalize,
    secureTextEntry,
    textInputStyle,
    textInputKeyboardType,
    onChange,
  } = props;
  return (
    <FormRow {...props}>
      {sign && <AppText>{sign}</AppText>}
      <ClearableInput
        accessibilityLabel={title}
        {...{ value, isOffered, editable, autoFocus, autoCapitalize, secureTextEntry, placeholder }}
        keyboardType={textInputKeyboardType}
        onChangeText={onChange}
        style={[align !== 'left' && { textAlign: 'right' }, textInputStyle]}
      />
      {unit && <AppText>{unit}</AppText>}
    </FormRow>
  );
}
