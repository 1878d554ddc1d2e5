import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { AppText } from '../AppText';
import type { Figure } from './figure';

const SIZE = 100;
const WIDTH = 16;
const PULLED = 6;
const GAP = 1;
const RADIUS = (SIZE - WIDTH - PULLED) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

interface Props {
  figures: Figure[];
  highlighted?: number;
  title: string;
}

/** The shares of a whole, from the top on. */
export function Ring({ figures, highlighted, title }: Props) {
  const whole = figures.reduce((sum, { value }) => sum + value, 0) || 1;
  let start = 0;
  return (
    <>
      <Svg aria-hidden viewBox={`0 0 ${SIZE} ${SIZE}`} width="100%" height="100%">
        {figures.map(({ label, value, color }, place) => {
          const share = (value / whole) * LENGTH;
          const offset = -start;
          start += share;
          return (
            value > 0 && (
              <Circle
                key={label}
                cx={SIZE / 2}
                cy={SIZE / 2}
                r={RADIUS}
                fill="none"
                stroke={color}
                strokeWidth={place === highlighted ? WIDTH + PULLED : WIDTH}
                strokeDasharray={[Math.max(share - GAP, GAP), LENGTH]}
                strokeDashoffset={offset}
                transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
              />
            )
          );
        })}
      </Svg>
      <View style={styles.middle}>
        <AppText style={styles.title}>{title}</AppText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: '24%',
    pointerEvents: 'none',
  },
  title: { textAlign: 'center', fontWeight: '600' },
});
