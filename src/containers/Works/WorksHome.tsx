import { View } from 'react-native';
import { AppText } from '../../components/AppText';

export default function WorksHome() {
  return (
    <View>
      <AppText accessibilityRole="header">工作</AppText>
    </View>
  );
}
