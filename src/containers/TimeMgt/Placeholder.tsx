import { View } from 'react-native';
import { AppText } from '../../components/AppText';
import { space } from '../../components/theme';
import type { ScreenProps } from '../../navigation/routes';

/** Keeps the place of a screen that is still to come. */
export default ({ route }: ScreenProps<'TimeQuerySettle'>) => (
  <View style={{ padding: space(4) }}>
    <AppText>{route.name}</AppText>
  </View>
);
