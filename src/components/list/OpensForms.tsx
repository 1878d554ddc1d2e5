import { cloneElement, type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { useOutdated } from './changes';

/** Shorter waits are not shown: for an answer, and for what is read after it. */
const BLINK_MS = 800;

/**
 * Stands round controls that pass on the record as it is shown, to a form or with a decision. While a change is on its
 * way or being read they take no press: the old record would overwrite it. If that reading has failed, a press reads again.
 */
export function OpensForms({ children, style }: Pick<ViewProps, 'style'> & { children: ReactNode }) {
  const { outdated, readAgain } = useOutdated();
  const isReading = outdated === 'reading';
  const hasFailed = outdated === 'failed';
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isReading) return;
    const timer = setTimeout(() => setSlow(true), BLINK_MS);
    return () => {
      clearTimeout(timer);
      setSlow(false);
    };
  }, [isReading]);
  return (
    <View
      style={[style, (isSlow || hasFailed) && { opacity: 0.5 }]}
      pointerEvents={isReading ? 'none' : 'auto'}
    >
      {children}
      {hasFailed && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="重试"
          onPress={readAgain}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const nothing = () => {};

/** The same for a control in the header, which stands outside. */
export function useWhenCurrent(control?: ReactElement<{ onPress?(): void }>) {
  const { outdated, readAgain } = useOutdated();
  if (!control || !outdated) return control;
  if (outdated === 'failed') return cloneElement(control, { onPress: readAgain });
  return <View pointerEvents="none">{cloneElement(control, { onPress: nothing })}</View>;
}
