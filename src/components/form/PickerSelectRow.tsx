import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { IconDownFill } from '../icons';
import { color, space } from '../theme';
import { FormRow, type FormRowProps, placeholderFor } from './FormRow';

interface PickerSelectRowProps extends FormRowProps {
  /** A text, a number, or a record of which `showKey` is shown. */
  value?: unknown;
  showKey?: string;
  /** Stands before the value. */
  contentIcon?: ReactElement;
  placeholder?: string;
  disabled?: boolean;
  disabledText?: string;
  onPress?(): void;
}

/** A value that is chosen elsewhere. */
export function PickerSelectRow({
  disabled = false,
  disabledText = '不可选',
  onPress,
  ...props
}: PickerSelectRowProps) {
  const { value, showKey = 'name', align = 'left', required } = props;
  const shown = textOf(value, showKey);
  const text = disabled ? disabledText : (shown ?? props.placeholder ?? placeholderFor('choose', required));
  const ink = disabled || shown === undefined ? color.placeholder : color.text;
  return (
    <FormRow {...props} form={disabled ? undefined : props.form} onPress={disabled ? undefined : onPress}>
      {props.contentIcon && <View style={styles.icon}>{props.contentIcon}</View>}
      <AppText style={[styles.value, { color: ink }, align !== 'left' && { textAlign: 'right' }]}>
        {text}
      </AppText>
      {!disabled && <IconDownFill style={styles.arrow} fill={shown ? color.label : color.placeholder} />}
    </FormRow>
  );
}

/** Only a text counts as a record's name. */
function textOf(value: unknown, showKey: string): string | undefined {
  if (typeof value === 'number') return String(value);
  const text = value && typeof value === 'object' ? (value as Record<string, unknown>)[showKey] : value;
  return typeof text === 'string' ? text : undefined;
}

const styles = StyleSheet.create({
  icon: { marginRight: space(2) },
  value: { flex: 1, paddingVertical: space(2) },
  arrow: { marginLeft: space(2) },
});
