import { Button, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '../../../navigation/routes';

export default function HostSafeAreaExample({ navigation }: ScreenProps<'HostSafeAreaExample'>) {
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: 'palegoldenrod' }}>
      <Text>Hello World!</Text>
      <Button title="Dismiss" onPress={navigation.goBack} />
    </SafeAreaView>
  );
}
