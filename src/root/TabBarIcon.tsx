import { StyleSheet, View } from 'react-native';
import { AppText } from '../components/AppText';
import * as Icons from '../components/icons';
import { color } from '../components/theme';
import { stageLabel } from '../config/appConfig';

const ICONS = {
  Channels: [Icons.IconTabChannel, Icons.IconTabChannelSelected],
  Works: [Icons.IconTabWork, Icons.IconTabWorkSelected],
  My: [Icons.IconTabMy, Icons.IconTabMySelected],
};

export const TAB_ICON_SIZE = 22;

interface Props {
  routeName: keyof typeof ICONS;
  focused: boolean;
  hasUnread: boolean;
}

export function TabBarIcon({ routeName, focused, hasUnread }: Props) {
  const Icon = ICONS[routeName][focused ? 1 : 0];
  return (
    <View>
      <Icon width={TAB_ICON_SIZE} />
      {routeName === 'Channels' && hasUnread && <View style={styles.dot} />}
      {routeName === 'Works' && <AppText style={styles.stage}>{stageLabel()}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: color.red,
  },
  stage: { position: 'absolute', left: 26, top: 0, width: 60, fontSize: 10, color: color.red },
});
