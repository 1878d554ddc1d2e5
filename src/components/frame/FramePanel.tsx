import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Boundary } from '../Boundary';
import { EmptyList } from '../list/EmptyList';
import { color, radius, space } from '../theme';
import { closeTopFrame } from './frames';
import { useFocus } from './useHold';

interface Props {
  kind: 'sheet' | 'dialog';
  label?: string;
  content: ReactElement;
}

const RISE = 240;

/** One frame with the shade around it. */
export function FramePanel({ kind, label, content }: Props) {
  const insets = useSafeAreaInsets();
  const panel = useRef<View>(null);
  const [shown] = useState(() => new Animated.Value(0));
  useFocus(panel);

  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(shown, { toValue: 1, duration: 200, useNativeDriver }).start();
  }, [shown]);

  const isSheet = kind === 'sheet';
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <View style={[StyleSheet.absoluteFill, isSheet ? styles.low : styles.middle]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: shown }]} />
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={isSheet ? closeTopFrame : undefined}
      />
      <Animated.View
        style={[
          styles.panel,
          isSheet ? styles.sheet : styles.dialog,
          { marginTop: insets.top + space(4) },
          isSheet ? { paddingBottom: insets.bottom, transform: [{ translateY: rise }] } : { opacity: shown },
        ]}
      >
        <View
          ref={panel}
          role="dialog"
          aria-modal
          aria-label={label}
          accessibilityViewIsModal
          tabIndex={-1}
          style={styles.content}
        >
          <Boundary instead={(retry) => <EmptyList text="没能打开" onRetry={retry} />}>{content}</Boundary>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  low: { justifyContent: 'flex-end', alignItems: 'center' },
  middle: { justifyContent: 'center', alignItems: 'center' },
  shade: { backgroundColor: color.shade },
  panel: { flexShrink: 1, overflow: 'hidden', backgroundColor: color.surface },
  sheet: {
    width: '100%',
    // The column that the client is at a desk.
    maxWidth: 640,
    borderTopLeftRadius: radius * 1.5,
    borderTopRightRadius: radius * 1.5,
  },
  dialog: { width: '84%', maxWidth: 360, marginBottom: space(4), borderRadius: radius * 1.5 },
  content: { flexShrink: 1, outlineWidth: 0 },
});
