import { type ReactElement, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Swipeable from 'react-native-gesture-handler/Swipeable';
import { AppText } from '../AppText';
import { color, space } from '../theme';
import { useSwipeAlone } from './useSwipeAlone';

interface Action {
  text: string;
  does(): void;
  isDanger?: boolean;
}

interface Props {
  /** What a swipe to the left uncovers, after "取消". */
  actions: Action[];
  children: ReactElement;
}

/** Hundreds are scrolled past for each that is swiped, so what lies under a row is plain. */
export function SwipeRow({ actions, children }: Props) {
  const row = useRef<View>(null);
  const frame = useRef<View>(null);
  const swipe = useRef<Swipeable>(null);
  useSwipeAlone(row, frame, swipe);
  const offers: Action[] = [{ text: '取消', does: () => {} }, ...actions];
  return (
    <View ref={frame}>
      <Swipeable
        ref={swipe}
        friction={2}
        rightThreshold={40}
        enableTrackpadTwoFingerGesture
        renderRightActions={(_shown, _drag, swipeable) => (
          <View style={styles.actions}>
            {offers.map(({ text, does, isDanger }, place) => (
              <Pressable
                key={text}
                accessibilityRole="button"
                onPress={() => {
                  does();
                  swipeable.close();
                }}
                style={[
                  styles.action,
                  { backgroundColor: isDanger ? color.red : place === 0 ? color.label : color.blue },
                ]}
              >
                <AppText style={styles.text}>{text}</AppText>
              </Pressable>
            ))}
          </View>
        )}
      >
        <View ref={row}>{children}</View>
      </Swipeable>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { minWidth: space(18), justifyContent: 'center', padding: space(2) },
  text: { color: color.surface, textAlign: 'center' },
});
