import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  state: { index: number; routes: { key: string }[] };
  children: ReactNode;
}

const MOVING_MS = 350;

/**
 * While a screen slides away, taps already reach the one below it: the second of two on a picker's "确定" would press
 * the button that stands there. So none counts until the screens have come to rest.
 */
export function TapGuard({ state, children }: Props) {
  const top = state.routes[state.index].key;
  const [resting, setResting] = useState(top);

  useEffect(() => {
    const timer = setTimeout(() => setResting(top), MOVING_MS);
    return () => clearTimeout(timer);
  }, [top]);

  return (
    <>
      {children}
      {resting !== top && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </>
  );
}
