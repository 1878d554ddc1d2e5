import { isValidElement, type ReactNode } from 'react';
import { Platform, StyleSheet, Text, type TextProps } from 'react-native';
import { color, largestLetters, lineHeightOf, type } from './theme';

/**
 * React Native measures a text that names no font in another one than the phones of Xiaomi, OPPO and others draw it in, and
 * the end of "2026-02-25" is cut off. Newer ones do so with any font of theirs: hence the client brings its own for Android.
 */
export const fontFamily = Platform.OS === 'android' ? 'Roboto' : 'System';

const base = { fontFamily, fontSize: type.body, color: color.text };

/** A browser would keep a web address in one piece, and push it off the screen. */
const shrinks = { minWidth: 0 };

export function AppText({ style, children, ...props }: TextProps) {
  const { fontSize = type.body, flex, flexShrink } = StyleSheet.flatten(style) ?? {};
  const lineHeight = lineHeightOf(fontSize);
  return (
    <Text
      maxFontSizeMultiplier={largestLetters.text}
      {...props}
      style={[base, { lineHeight }, flex || flexShrink ? shrinks : undefined, style]}
    >
      {readable(children)}
    </Text>
  );
}

/** A service may send a record in place of a text. It is left out, as React would fail the whole screen over it. */
function readable(child: ReactNode): ReactNode {
  if (typeof child !== 'object' || child === null || isValidElement(child)) return child;
  if (!Array.isArray(child)) return null;
  return child.every((one) => readable(one) === one) ? child : child.map(readable);
}
