import { useRoute } from '@react-navigation/native';
import { type ReactNode, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { followers } from './followers';
import { keyInSight } from './inSight';
import { color, radius, space } from './theme';

interface Work {
  text: string;
  /** The key of its route. */
  screen?: string;
}

const { follow, tellAll } = followers();
let works: Work[] = [];

function change(next: Work[]) {
  works = next;
  tellAll();
}

/** Covers the screen in sight until what this gives is called. */
export function cover(text: string) {
  const mine: Work = { text, screen: keyInSight() };
  change([...works, mine]);
  return () => change(works.filter((work) => work !== mine));
}

const isBusy = (key?: string) => works.some(({ screen }) => screen === key);

/** Whether the screen in sight is covered. */
export const isCovered = () => isBusy(keyInSight());

/** A screen, which takes no presses while the service works for it. The way back in the header stays free. */
export function Coverable({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const work = useSyncExternalStore(follow, () => works.findLast(({ screen }) => screen === key));
  return (
    // A slow phone hands over the second of two taps as one on what lay there before the cover was drawn.
    <View style={styles.screen} onStartShouldSetResponderCapture={() => isBusy(key)}>
      {children}
      {work && (
        <View style={styles.cover} accessibilityRole="progressbar" accessibilityLabel={work.text}>
          <View style={styles.box}>
            <ActivityIndicator color={color.surface} size="large" />
            <AppText style={styles.text}>{work.text}</AppText>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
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
