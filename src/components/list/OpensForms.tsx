import { type ReactNode, useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { useIsOutdated } from './Loaded';

/** What nobody notices. */
const BLINK_MS = 400;

/** Records that are handed to forms. None can be pressed while a change is being read: the form would undo it. */
export function OpensForms({ children, style }: Pick<ViewProps, 'style'> & { children: ReactNode }) {
  const isOutdated = useIsOutdated();
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isOutdated) return;
    const timer = setTimeout(() => setSlow(true), BLINK_MS);
    return () => {
      clearTimeout(timer);
      setSlow(false);
    };
  }, [isOutdated]);
  return (
    <View style={[style, isSlow && { opacity: 0.5 }]} pointerEvents={isOutdated ? 'none' : 'auto'}>
      {children}
    </View>
  );
}
