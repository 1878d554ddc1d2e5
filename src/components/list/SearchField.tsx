import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { ClearableInput } from '../form/ClearableInput';
import { IconSearch } from '../icons';
import { TextButton } from '../TextButton';
import { color, radius, space, touch } from '../theme';

interface Props {
  value: string;
  onChange(text: string): void;
  onFocus?(): void;
  /** For a search that the service does when the text is complete. */
  onSubmit?(): void;
  autoFocus?: boolean;
}

/** The field alone: `useNameSearch` finds rows with it. */
export function SearchField({ value, onChange, onFocus, onSubmit, autoFocus }: Props) {
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  return (
    <View style={styles.bar}>
      <View style={[styles.field, isFocused && styles.focused]}>
        <IconSearch />
        <ClearableInput
          isFramed
          __ref={(element) => {
            input.current = element;
          }}
          value={value}
          onChangeText={(text) => onChange(text ?? '')}
          onSubmitEditing={onSubmit}
          autoFocus={autoFocus}
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          placeholder="搜索"
          accessibilityLabel="搜索"
          returnKeyType="search"
        />
      </View>
      {isFocused && <TextButton title="收起" onPress={() => input.current?.blur()} textStyle={styles.fold} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: space(4),
    paddingVertical: space(2),
    backgroundColor: color.surface,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(2),
    height: touch,
    paddingHorizontal: space(3),
    borderRadius: radius,
    backgroundColor: color.ground,
  },
  focused: { boxShadow: `inset 0 0 0 2px ${color.blue}` },
  fold: { marginLeft: space(3) },
});
