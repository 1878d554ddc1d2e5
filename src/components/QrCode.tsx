import { View } from 'react-native';
import { Later, later } from './Later';
import { color } from './theme';

const code = later(async () => ({ default: (await import('./drawings')).Code }));

interface Props {
  /** What a reader of the code gets. */
  text: string;
  /** What the code is for, where it cannot be seen. */
  label: string;
  size?: number;
}

export const QrCode = ({ text, label, size = 160 }: Props) => (
  <View accessible accessibilityRole="image" accessibilityLabel={label} style={{ width: size, height: size }}>
    <Later piece={code} props={{ value: text, size, color: color.text, backgroundColor: color.surface }} />
  </View>
);
