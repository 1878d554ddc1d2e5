import { reloadAppAsync } from 'expo';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

let wasDrawn = false;

/**
 * Android draws the client anew, from its launch on, where letters or the display change their size, which some phones do by
 * themselves. Expo's modules would not notice: no camera and no album would open again. So they begin anew too.
 */
export function useWholeRestart() {
  // The effect also runs again where somebody changes the client's code under it.
  const isNew = useRef(true);
  useEffect(() => {
    if (isNew.current && wasDrawn && Platform.OS === 'android') void reloadAppAsync();
    isNew.current = false;
    wasDrawn = true;
  }, []);
}
