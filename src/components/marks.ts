import { iconColor as color, icon } from './icon';

// Apart from the other icons, as every launch loads these.
export const IconBack = icon('chevron-back', color.text);
export const IconCheckFill = icon('checkmark-circle', color.green);
export const IconCloseFill = icon('close-circle', color.placeholder, 18);
export const IconCheckboxSelected = icon('checkbox', color.blue);
export const IconCheckboxUnselected = icon('square-outline');
export const IconRight = icon('chevron-forward', color.placeholder, 18);
export const IconEmpty = icon('file-tray-outline', color.faint, 72);
