import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color, space } from './theme';

interface Props {
  /** One below the other. */
  isStacked?: boolean;
  children: ReactNode;
}

/** Stays under a scrolling page: what there is to do, always in reach of the thumb. */
export function BottomBar({ isStacked, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, !isStacked && styles.line, { paddingBottom: space(2) + bottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: space(2),
    paddingHorizontal: space(4),
    paddingTop: space(2),
    backgroundColor: color.surface,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  line: { flexDirection: 'row' },
});
