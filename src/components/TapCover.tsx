import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const STEP_MS = 50;
const STEPS = 7;

/**
 * Lies over whatever appears, goes or moves. The second of two taps on "确定" would press the button that comes there, and
 * one on "删除" the next record: so none counts until `top` has been the same for a while. What appears first, in place of
 * nothing, can be pressed at once.
 */
export function TapCover({ top }: { top: unknown }) {
  const [resting, setResting] = useState(top);

  useEffect(() => {
    let steps = 0;
    // In steps, as a client that was held up has yet to come to the taps of that time.
    const timer = setInterval(() => {
      if (++steps < STEPS) return;
      clearInterval(timer);
      setResting(top);
    }, STEP_MS);
    return () => clearInterval(timer);
  }, [top]);

  return resting === top || resting === undefined ? null : (
    <View collapsable={false} style={StyleSheet.absoluteFill} />
  );
}
