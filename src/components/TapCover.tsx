import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const MOVING_MS = 350;

/**
 * While something slides in or away, taps already reach what lies below it: the second of two on "确定" would press the
 * button that stands there, and one on "删除" the next record. So none counts until what is on top has come to rest.
 */
export function TapCover({ top }: { top: unknown }) {
  const [resting, setResting] = useState(top);

  useEffect(() => {
    const timer = setTimeout(() => setResting(top), MOVING_MS);
    return () => clearTimeout(timer);
  }, [top]);

  return resting === top ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
