import { Platform } from 'react-native';

/**
 * For scroll views with inputs: a tap counts while the keyboard is up, and a drag closes the keyboard. Not so in a
 * browser, where a list that a search makes shorter counts as dragged.
 */
export const besideKeyboard = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
} as const;
