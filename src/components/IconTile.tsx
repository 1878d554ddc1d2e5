import { StyleSheet, View } from 'react-native';
import type { Icon } from './icons';
import { radius } from './theme';

const SIZE = 44;

/** An icon on a faint ground of its own colour, so that icons of any shape look equally large. */
export const IconTile = ({ Icon }: { Icon: Icon }) => (
  <View style={[styles.tile, { backgroundColor: `${Icon.ink}1A` }]}>
    <Icon width={24} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    width: SIZE,
    height: SIZE,
    borderRadius: radius + 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
