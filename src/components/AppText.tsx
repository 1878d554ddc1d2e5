import { Text, type TextProps } from 'react-native';
import { color, type } from './theme';

const base = { fontFamily: 'System', fontSize: type.body, color: color.text };

export function AppText({ style, ...props }: TextProps) {
  return <Text {...props} style={[base, style]} />;
}
