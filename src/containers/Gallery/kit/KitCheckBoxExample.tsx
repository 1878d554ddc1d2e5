import Checkbox from '@ant-design/react-native/es/checkbox';
import List from '@ant-design/react-native/es/list';
import { ScrollView, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { showAlert } from '../../../components/showAlert';
import { color, type } from '../../../components/theme';
import { useKitIcons } from './useKitIcons';

const { CheckboxItem } = Checkbox;

const DEGREES = ['Ph.D.', 'Bachelor', 'College diploma'];
export default function KitCheckBoxExample() {
  useKitIcons();
  return (
    <ScrollView>
      <List renderHeader="CheckboxItem demo">
        {[
          ...DEGREES.map((label) => (
            <CheckboxItem key={label} onChange={() => showAlert(label)}>
              {label}
            </CheckboxItem>
          )),
          <CheckboxItem key="disabled" disabled defaultChecked>
            <View>
              <AppText>Undergraduate</AppText>
              <AppText style={{ fontSize: type.small, color: color.label }}>Auxiliary text</AppText>
            </View>
          </CheckboxItem>,
        ]}
      </List>
    </ScrollView>
  );
}
