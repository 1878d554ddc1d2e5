import { reloadAppAsync } from 'expo';
import { useEffect } from 'react';
import { Platform } from 'react-native';

let wasDrawn = false;

/**
 * Android draws the client anew, from its launch on, where letters or the display change their size, which some phones do by
 * themselves. Expo's modules would not notice: no camera and no album would open again. So they begin anew too. While
 * somebody develops the client, each change of its code would count as such.
 */
export function useWholeRestart() {
  useEffect(() => {
    if (wasDrawn && Platform.OS === 'android' && !__DEV__) void reloadAppAsync();
    wasDrawn = true;
  }, []);
}
