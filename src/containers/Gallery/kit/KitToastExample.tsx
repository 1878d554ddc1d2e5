import { View } from 'react-native';
import { Button } from '../../../components/Button';
import { hideBusy, showBusy, showSuccess } from '../../../components/toast';

function load() {
  const busy = showBusy('正在加载...');
  setTimeout(() => {
    showSuccess('成功');
    hideBusy(busy);
  }, 3000);
}

export default function KitToastExample() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Button title="loading" onPress={load} />
    </View>
  );
}
