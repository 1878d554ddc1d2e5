import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from './theme';

interface Props {
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A spinner in place of the content while it loads. */
export function LoadingView({ loading = false, style, children }: Props) {
  if (loading !== true) return <>{children}</>;
  return (
    <View style={[styles.box, style]} accessibilityRole="progressbar" accessibilityLabel="正在加载">
      <ActivityIndicator color="black" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.ground },
});
