import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Dimensions, Keyboard, StyleSheet, TextInput } from 'react-native';

interface Props {
  /** What stays free between the input and the keyboard. */
  offset?: number;
  animatedAuration?: number;
  children?: ReactNode;
}

/** Moves its content up when the keyboard would cover the input that is typed into. */
export function KeyboardAwareContainer({ offset = 20, animatedAuration = 500, children }: Props) {
  const shift = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const moveTo = (toValue: number) =>
      Animated.timing(shift, { toValue, duration: animatedAuration, useNativeDriver: true }).start();

    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, top, _width, height) => {
        const free = Dimensions.get('window').height - endCoordinates.height - (top + height);
        if (free < 0) moveTo(free - offset);
      });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => moveTo(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [shift, offset, animatedAuration]);

  return (
    <Animated.View style={[styles.box, { transform: [{ translateY: shift }] }]}>{children}</Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
