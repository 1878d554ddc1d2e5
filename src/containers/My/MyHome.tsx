import { View } from 'react-native';
import { AppText } from '../../components/AppText';

export default function MyHome() {
  return (
    <View>
      <AppText accessibilityRole="header">我的</AppText>
    </View>
  );
}
