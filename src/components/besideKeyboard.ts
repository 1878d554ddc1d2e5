import { Platform } from 'react-native';

/**
 * For what scrolls: a press counts while the keyboard is up, and a drag puts it away, with nothing left behind it. In a
 * browser the page's own moves would do so too, such as those of a list that a search makes shorter.
 */
export const besideKeyboard = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
} as const;
