import { type RefObject, useEffect } from 'react';
import { BackHandler, Keyboard, type View } from 'react-native';
import { closeTopFrame } from './frames';

/** While a frame is open the key of the phone closes it, and not the screen below. */
export function useHold(isOpen: boolean, _screens: RefObject<View | null>) {
  useEffect(() => {
    if (!isOpen) return;
    Keyboard.dismiss();
    const key = BackHandler.addEventListener('hardwareBackPress', closeTopFrame);
    return () => key.remove();
  }, [isOpen]);
}

export function useFocus(_frame: RefObject<View | null>) {}
