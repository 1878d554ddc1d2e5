import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from '../AppText';
import { IconRight } from '../icons';
import { color, space } from '../theme';
import { FormRow, type FormRowProps, placeholderFor } from './FormRow';

interface Props extends FormRowProps {
  value?: string | number | null;
  /** Takes the place of the value and its icon. */
  renderValue?(): ReactElement;
  placeholder?: string;
  contentIcon?: ReactElement;
  contentStyle?: StyleProp<TextStyle>;
  onPress?(): void;
  showArrow?: boolean;
  /** Where others have an arrow: without one, the value still ends in line with theirs. */
  besideArrows?: boolean;
}

/** Shows a value, and opens another screen when it can be pressed. */
export function FormFieldRow(props: Props) {
  const { value, renderValue, placeholder, contentIcon, contentStyle, onPress, showArrow = true } = props;
  const { align = 'left', required, besideArrows = false } = props;
  const hasArrow = Boolean(onPress && showArrow);
  const hasValue = value != null;
  return (
    <FormRow {...props}>
      {renderValue ? (
        renderValue()
      ) : (
        <>
          {contentIcon}
          <AppText
            style={[
              styles.value,
              align !== 'left' && { textAlign: 'right' },
              hasValue ? contentStyle : { color: color.placeholder },
            ]}
          >
            {hasValue ? value : (placeholder ?? placeholderFor('show', required))}
          </AppText>
        </>
      )}
      {(hasArrow || besideArrows) && <IconRight style={[styles.arrow, !hasArrow && styles.unseen]} />}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, paddingVertical: space(2) },
  arrow: { marginLeft: space(2), marginRight: -space(1) },
  unseen: { opacity: 0 },
});
