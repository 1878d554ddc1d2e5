import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A finger that swipes presses nothing. */
export function useSwipeAlone(_row: RefObject<View | null>) {}
