import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { space } from '../../components/theme';

/** Keeps a screen's buttons in reach of the thumb. */
export function Footer({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: bottom + space(4) }]}>{children}</View>;
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: space(4), paddingTop: space(3), gap: space(2) },
});
