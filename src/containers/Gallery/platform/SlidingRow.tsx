import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { color, space } from '../../../components/theme';

const BUTTON_WIDTH = 75;

export interface SlidingRowProps {
  text: string;
  /** How far it opens to the right, and to the left. */
  toRight?: number;
  toLeft?: number;
  /** Slides a little after a while, to show that it can. */
  isPreviewed?: boolean;
  onOpen?(): void;
  onDelete(): void;
}

/** A row whose front slides sideways from what lies below it. */
export function SlidingRow(props: SlidingRowProps) {
  const { text, toRight = BUTTON_WIDTH, toLeft = 2 * BUTTON_WIDTH, isPreviewed, onOpen, onDelete } = props;
  const shift = useRef(new Animated.Value(0)).current;
  const place = useRef(0);

  function slideTo(toValue: number) {
    place.current = toValue;
    Animated.timing(shift, { toValue, duration: 200, useNativeDriver: false }).start(
      ({ finished }) => finished && toValue !== 0 && onOpen?.(),
    );
  }

  useEffect(() => {
    if (!isPreviewed) return;
    const slide = (toValue: number, delay: number) =>
      Animated.timing(shift, { toValue, delay, duration: 300, useNativeDriver: false });
    const preview = Animated.sequence([slide(-40, 3000), slide(0, 500)]);
    preview.start();
    return () => preview.stop();
  }, [isPreviewed, shift]);

  const within = (x: number) => Math.max(-toLeft, Math.min(toRight, x));
  const pan = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({ translationX }) => shift.setValue(within(place.current + translationX)))
    .onEnd(({ translationX }) => {
      const x = within(place.current + translationX);
      slideTo(x > toRight / 2 ? toRight : x < -toLeft / 2 ? -toLeft : 0);
    });

  return (
    <View style={styles.back}>
      <Text style={styles.left}>Left</Text>
      <Action text="Close" ground={color.blue} onPress={() => slideTo(0)} />
      <Action text="Delete" ground={color.red} onPress={onDelete} />
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.front, { transform: [{ translateX: shift }] }]}>
          <TouchableHighlight
            underlayColor="#AAA"
            onPress={() => console.log('You touched me')}
            style={styles.touch}
          >
            <Text>{text}</Text>
          </TouchableHighlight>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const Action = ({ text, ground, onPress }: { text: string; ground: string; onPress(): void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.action, { backgroundColor: ground }]}
  >
    <Text style={{ color: color.surface }}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  back: { flexDirection: 'row', alignItems: 'center', height: 50, backgroundColor: '#DDD' },
  left: { flex: 1, paddingLeft: space(4) },
  action: { width: BUTTON_WIDTH, height: '100%', alignItems: 'center', justifyContent: 'center' },
  front: StyleSheet.absoluteFill,
  touch: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.surface,
    borderBottomWidth: 1,
    borderColor: color.line,
  },
});
