import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

const MOVING_MS = 350;

/** When the newest cover went, by the clock of the taps. */
let wentAt = 0;

// A busy browser hands over a tap long after it was made. Then it presses nothing either.
globalThis.addEventListener?.(
  'click',
  (tap) => {
    if (tap.timeStamp >= wentAt) return;
    tap.stopPropagation();
    tap.preventDefault();
  },
  true,
);

/**
 * Lies over whatever appears, goes or moves. The second of two taps on "确定" would press the button that comes there, and
 * one on "删除" the next record: so none counts until `top` has been the same for a while. What appears first, in place of
 * nothing, can be pressed at once.
 */
export function TapCover({ top }: { top: unknown }) {
  const [resting, setResting] = useState(top);
  const isMoving = resting !== top && resting !== undefined;

  useEffect(() => {
    if (!isMoving) return setResting(top);
    const timer = setTimeout(() => {
      setResting(top);
      if (Platform.OS === 'web') wentAt = new Event('').timeStamp;
    }, MOVING_MS);
    return () => clearTimeout(timer);
  }, [top, isMoving]);

  return isMoving && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
