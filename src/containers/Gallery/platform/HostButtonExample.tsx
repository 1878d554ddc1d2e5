import { Button, View } from 'react-native';
import { showAlert } from '../../../components/showAlert';

export default function HostButtonExample() {
  return (
    <View style={{ marginTop: 20, backgroundColor: 'lavender' }}>
      <Button
        title="点我"
        color="#841584"
        accessibilityLabel="Learn more about this purple button"
        onPress={() => showAlert('123')}
      />
    </View>
  );
}
