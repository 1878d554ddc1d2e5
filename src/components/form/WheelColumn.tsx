import { memo, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { AppText } from '../AppText';
import { space, touch } from '../theme';
import { ticks } from '../ticks';
import type { WheelRow } from './wheelRows';

/** Rows above and below the one in the middle. */
const AROUND = 2;
export const WHEEL_HEIGHT = touch * (2 * AROUND + 1);

/**
 * With Android 10, vivo's and OPPO's phones throw a list to and fro that is to come to rest on a row far away. There it
 * goes no further than to the next one when the finger lets go.
 */
const isThrownAbout =
  Platform.OS === 'android' && Platform.Version < 30 && /vivo|oppo/i.test(Platform.constants.Manufacturer);

interface Props {
  label?: string;
  rows: WheelRow[];
  /** The row in the middle. */
  at: number;
  onTurn(at: number): void;
}

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -10, PageDown: 10 };

/** One column of a wheel: a list that comes to rest on a row. What stands in the middle is what is chosen. */
export function WheelColumn({ label, rows, at, onTurn }: Props) {
  const box = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const shown = useRef({ at: -1, rows });
  /** Where the list is being moved to; until it is there, what it passes is nobody's choice. */
  const goal = useRef<number>(undefined);
  const typed = useRef({ text: '', time: 0 });

  function moveTo(next: number, animated: boolean) {
    goal.current = next;
    list.current?.scrollTo({ y: next * touch, animated });
  }

  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { at, rows };
    if (before.at !== at) moveTo(at, before.at >= 0 && isSame(before.rows, rows));
  });

  function turn(next: number) {
    const place = Math.min(Math.max(next, 0), rows.length - 1);
    if (place !== at) onTurn(place);
  }

  function follow(offset: number) {
    const place = Math.min(Math.max(Math.round(offset / touch), 0), rows.length - 1);
    if (goal.current !== undefined) {
      if (place === goal.current) goal.current = undefined;
      return;
    }
    if (place === shown.current.at) return;
    shown.current = { at: place, rows };
    onTurn(place);
  }

  function press({ nativeEvent: { pageY } }: GestureResponderEvent) {
    box.current?.measureInWindow((_, top) => turn(at + Math.floor((pageY - top) / touch) - AROUND));
  }

  /** Digits lead to the row that begins with them. */
  function type(digit: string) {
    const now = ticks();
    const text = now - typed.current.time < 1000 ? typed.current.text + digit : digit;
    typed.current = { text, time: now };
    const place = rows.findIndex((row) => row.label.startsWith(text));
    if (place >= 0) turn(place);
  }

  const keys = {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      const { key } = event;
      if (STEPS[key]) turn(at + STEPS[key]);
      else if (/^\d$/.test(key)) type(key);
      else return;
      event.preventDefault();
    },
  } as ViewProps;

  const release = () => {
    goal.current = undefined;
  };

  return (
    <View
      ref={box}
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={rows.length - 1}
      aria-valuenow={at}
      aria-valuetext={rows[at].label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turn(at + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onTouchStart={release}
      {...({ onWheel: release } as ViewProps)}
      {...keys}
      style={styles.column}
    >
      <ScrollView
        ref={list}
        style={styles.list}
        contentContainerStyle={styles.rows}
        contentOffset={{ x: 0, y: at * touch }}
        // Each has its own place: Android would add up what it cuts off an interval, and rest between two rows.
        snapToOffsets={rows.map((_, place) => place * touch)}
        disableIntervalMomentum={isThrownAbout}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        nestedScrollEnabled
        tabIndex={-1}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        // Only now does a phone know how far the list can scroll.
        onContentSizeChange={() => moveTo(shown.current.at, false)}
      >
        <Pressable accessible={false} tabIndex={-1} onPress={press}>
          <Rows rows={rows} />
        </Pressable>
      </ScrollView>
    </View>
  );
}

const isSame = (some: WheelRow[], others: WheelRow[]) =>
  some.length === others.length && some.every(({ label }, place) => label === others[place].label);

/** Two hundred years are drawn once, and not for every row that passes. */
const Rows = memo(
  ({ rows }: Pick<Props, 'rows'>) =>
    rows.map(({ value, label }) => (
      <View key={value} style={styles.row}>
        <AppText numberOfLines={1} style={styles.label}>
          {label}
        </AppText>
      </View>
    )),
  (before, now) => isSame(before.rows, now.rows),
);

/** How a browser lets a list rest on its rows. */
const snap = { scrollSnapType: 'y mandatory', overflowAnchor: 'none' } as object;
const stop = { scrollSnapAlign: 'center' } as object;

const styles = StyleSheet.create({
  column: { flex: 1, height: WHEEL_HEIGHT },
  list: { flex: 1, ...snap },
  rows: { paddingVertical: touch * AROUND },
  row: { height: touch, paddingHorizontal: space(1), justifyContent: 'center', ...stop },
  label: { textAlign: 'center', userSelect: 'none' },
});
