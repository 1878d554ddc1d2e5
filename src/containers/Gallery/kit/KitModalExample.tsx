import Button from '@ant-design/react-native/es/button';
import Modal from '@ant-design/react-native/es/modal';
import Provider from '@ant-design/react-native/es/provider';
import Toast from '@ant-design/react-native/es/toast';
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { kitTheme } from '../../../components/kitTheme';
import { space } from '../../../components/theme';

const OPEN = 'showModal';
const CLOSE = 'close modal';
const MESSAGE = 'Hello Toast in Modal now works';

export default function KitModalExample() {
  const [isShown, setShown] = useState(false);
  const { height } = useWindowDimensions();
  const close = () => setShown(false);
  return (
    <Provider theme={kitTheme}>
      <View style={{ padding: space(4) }}>
        <Button onPress={() => setShown(true)}>{OPEN}</Button>
        <Modal
          transparent={false}
          visible={isShown}
          animationType="slide-up"
          onRequestClose={() => {
            close();
            return true;
          }}
          onClose={close}
        >
          <View style={{ minHeight: height, padding: space(5), gap: space(4) }}>
            <Text style={{ textAlign: 'center' }}>Content...</Text>
            <Text style={{ textAlign: 'center' }}>Content...</Text>
            <Button type="primary" onPress={() => Toast.info(MESSAGE)}>
              {MESSAGE}
            </Button>
            <Button type="primary" onPress={close}>
              {CLOSE}
            </Button>
          </View>
        </Modal>
      </View>
    </Provider>
  );
}
