import { useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { keyInSight } from './inSight';
import { color, radius, space } from './theme';

interface Work {
  text: string;
  /** The key of its route. */
  screen?: string;
}

const listeners = new Set<() => void>();
let works: Work[] = [];

function change(next: Work[]) {
  works = next;
  for (const tell of listeners) tell();
}

/** Covers the screen in sight until what this gives is called. */
export function cover(text: string) {
  const mine: Work = { text, screen: keyInSight() };
  change([...works, mine]);
  return () => change(works.filter((work) => work !== mine));
}

/**
 * Whether the screen in sight is covered. On a slow phone, the second of two taps may reach a button before the cover is
 * drawn: what must not be done twice, and does more than send one thing, asks this first.
 */
export const isCovered = () => works.some(({ screen }) => screen === keyInSight());

const subscribe = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};

/** Lies over a screen while the service works for it. The way back in the header stays free. */
export function BusyCover() {
  const { key } = useRoute();
  const work = useSyncExternalStore(subscribe, () => works.findLast(({ screen }) => screen === key));
  if (!work) return null;
  return (
    <View style={styles.cover} accessibilityRole="progressbar" accessibilityLabel={work.text}>
      <View style={styles.box}>
        <ActivityIndicator color={color.surface} size="large" />
        <AppText style={styles.text}>{work.text}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    gap: space(3),
    paddingVertical: space(4),
    paddingHorizontal: space(6),
    borderRadius: radius,
    backgroundColor: color.text,
  },
  text: { color: color.surface },
});
