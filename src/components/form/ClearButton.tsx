import { Pressable, type ViewStyle } from 'react-native';
import { keepsFocus } from '../keepsFocus';
import { IconCloseFill } from '../marks';
import { touch } from '../theme';

export const CLEAR_PLACE: ViewStyle = {
  width: touch,
  height: touch,
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: -10,
};

/** Empties the field that it stands in. */
export const ClearButton = ({ onPress }: { onPress(): void }) => (
  <Pressable {...keepsFocus} accessibilityLabel="清除" onPress={onPress} style={CLEAR_PLACE} tabIndex={-1}>
    <IconCloseFill />
  </Pressable>
);
