import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { color } from './theme';

/** Large shapes need less contrast than text, and look muddy with it. */
export const iconColor = { ...color, green: '#1B9E63', orange: '#D9780F' };

interface IconProps {
  width?: number;
  height?: number;
  fill?: string;
  style?: StyleProp<TextStyle>;
}

type Glyph = ComponentProps<typeof Ionicons>['name'];

/** One family draws every icon; the names are the client's own. */
export function icon(glyph: Glyph, ink: string = iconColor.label, size = 24) {
  return Object.assign(
    ({ width, height, fill = ink, style }: IconProps) => (
      <Ionicons aria-hidden name={glyph} size={width ?? height ?? size} color={fill} style={style} />
    ),
    { ink },
  );
}

export type Icon = ReturnType<typeof icon>;
