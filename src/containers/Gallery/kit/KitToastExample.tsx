import { View } from 'react-native';
import { Button } from '../../../components/Button';
import { showSuccess, whileBusy } from '../../../components/toast';
import { wait } from '../../../helpers/store';

async function load() {
  await whileBusy('正在加载...', () => wait(3000));
  showSuccess('成功');
}

export default function KitToastExample() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Button title="loading" onPress={load} />
    </View>
  );
}
