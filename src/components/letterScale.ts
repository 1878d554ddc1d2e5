import { PixelRatio } from 'react-native';
import { largestLetters } from './theme';

/** How many times larger the phone draws letters than they are given here. */
export const letterScale = Math.min(Math.max(1, PixelRatio.getFontScale()), largestLetters.text);
