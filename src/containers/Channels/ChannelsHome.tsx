import { View } from 'react-native';
import { AppText } from '../../components/AppText';

export default function ChannelsHome() {
  return (
    <View>
      <AppText accessibilityRole="header">频道</AppText>
    </View>
  );
}
