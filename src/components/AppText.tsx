import { StyleSheet, Text, type TextProps } from 'react-native';
import { color, lineHeightOf, type } from './theme';

const base = { fontFamily: 'System', fontSize: type.body, color: color.text };

export function AppText({ style, ...props }: TextProps) {
  const { fontSize = type.body } = StyleSheet.flatten(style) ?? {};
  return <Text {...props} style={[base, { lineHeight: lineHeightOf(fontSize) }, style]} />;
}
