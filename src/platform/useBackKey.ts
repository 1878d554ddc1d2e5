import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** What the key of an Android phone does in place of closing the screen; nothing where it may close it. */
export function useBackKey(onBack?: () => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  const isFocused = useIsFocused();
  const isTaken = isFocused && Boolean(onBack);

  useEffect(() => {
    if (!isTaken) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current?.();
      return true;
    });
    return () => key.remove();
  }, [isTaken]);
}
