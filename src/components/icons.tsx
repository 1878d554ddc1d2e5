import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { color } from './theme';

interface IconProps {
  width?: number;
  height?: number;
  fill?: string;
  style?: StyleProp<TextStyle>;
}

type Glyph = ComponentProps<typeof Ionicons>['name'];

/** One family draws every icon; the names are the client's own. */
function icon(glyph: Glyph, ink: string = color.label, size = 24) {
  return ({ width, height, fill = ink, style }: IconProps) => (
    <Ionicons aria-hidden name={glyph} size={width ?? height ?? size} color={fill} style={style} />
  );
}

export type Icon = ReturnType<typeof icon>;

export const IconBack = icon('chevron-back', color.text);

export const IconTabChannel = icon('chatbubble-ellipses-outline', '#888888');
export const IconTabChannelSelected = icon('chatbubble-ellipses');
export const IconTabWork = icon('grid-outline', '#888888');
export const IconTabWorkSelected = icon('grid');
export const IconTabMy = icon('person-outline', '#888888');
export const IconTabMySelected = icon('person');

export const IconUpdate = icon('rocket-outline', color.blue);
export const IconCloseFill = icon('close-circle', color.placeholder, 18);
export const IconCheckboxSelected = icon('checkbox', color.blue);
export const IconCheckboxUnselected = icon('square-outline');
export const IconEmpty = icon('file-tray-outline', '#CDD4D9', 125);
export const IconCheck = icon('checkmark', color.blue);
