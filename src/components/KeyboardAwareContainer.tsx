import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Keyboard, StyleSheet, TextInput, View, type ViewProps } from 'react-native';

interface Props {
  /** What stays free between the input and the keyboard. */
  offset?: number;
  animatedAuration?: number;
  children?: ReactNode;
}

/** Moves its content up when the keyboard would cover the input that is typed into. */
export function KeyboardAwareContainer({ offset = 20, animatedAuration = 500, children }: Props) {
  const shift = useRef(new Animated.Value(0)).current;
  const frame = useRef<View>(null);
  const content = useRef<View>(null);
  const keyboardTop = useRef<number>(undefined);
  const goal = useRef(0);

  function moveTo(toValue: number) {
    if (toValue === goal.current) return;
    goal.current = toValue;
    Animated.timing(shift, { toValue, duration: animatedAuration, useNativeDriver: true }).start();
  }

  /** Measures as if the content had not moved: it may have, when the keyboard grows or another input gets the focus. */
  function clear() {
    const top = keyboardTop.current;
    // A browser keeps the input in sight itself, and never tells of a keyboard.
    if (top === undefined || !content.current) return;
    const input = TextInput.State.currentlyFocusedInput();
    if (!input) return;
    input.measureLayout(content.current, (_left, y, _width, height) =>
      frame.current?.measureInWindow((_x, start) => {
        const free = top - (start + y + height);
        moveTo(free < 0 ? free - offset : 0);
      }),
    );
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: what it uses never changes
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      // On Android the keyboard's height leaves out the bar below it.
      keyboardTop.current = endCoordinates.screenY;
      clear();
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      keyboardTop.current = undefined;
      moveTo(0);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return (
    <View ref={frame} style={styles.box} collapsable={false}>
      <Animated.View style={[styles.box, { transform: [{ translateY: shift }] }]}>
        <View ref={content} style={styles.box} collapsable={false} onFocus={clear} {...whileTyping(clear)}>
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/** A long text grows line by line, down to the keyboard and behind it. */
const whileTyping = (onChange: () => void) => ({ onChange }) as ViewProps;

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
