import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useRef } from 'react';
import { type FocusEvent, Platform, Pressable, StyleSheet, View } from 'react-native';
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

/** A keyboard reaches what is still covered. What is pressed in a browser has the focus too. */
const isByKeyboard = ({ target }: FocusEvent) =>
  Platform.OS !== 'web' || (target as unknown as Element).matches(':focus-visible');

let open: Swipeable | null = null;

/**
 * One row is open at a time, and none when one comes back to the list. Hundreds are scrolled past for each that is swiped,
 * so what lies under a row is plain.
 */
export function SwipeRow({ actions, children }: Props) {
  const row = useRef<View>(null);
  useSwipeAlone(row);
  const swipeable = useRef<Swipeable>(null);
  const close = () => swipeable.current?.close();

  function closeOther() {
    if (open !== swipeable.current) open?.close();
    open = swipeable.current;
  }
  const navigation = useContext(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener('blur', () => {
        if (open === swipeable.current) open?.close();
      }),
    [navigation],
  );

  const offers: Action[] = [{ text: '取消', does: () => {} }, ...actions];
  return (
    <Swipeable
      ref={swipeable}
      onSwipeableWillOpen={closeOther}
      friction={2}
      rightThreshold={40}
      enableTrackpadTwoFingerGesture
      renderRightActions={() => (
        <View style={styles.actions}>
          {offers.map(({ text, does, isDanger }, place) => (
            <Pressable
              key={text}
              accessibilityRole="button"
              onFocus={(event) => isByKeyboard(event) && swipeable.current?.openRight()}
              onBlur={close}
              onPress={() => {
                does();
                close();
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
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { minWidth: space(18), justifyContent: 'center', padding: space(2) },
  text: { color: color.surface, textAlign: 'center' },
});
