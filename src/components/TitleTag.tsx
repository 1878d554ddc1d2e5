import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';
import { AppText } from './AppText';

interface Props {
  title?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A small coloured word beside a title. */
export const TitleTag = ({ title, color, style }: Props) => (
  <View style={{ margin: 4, alignItems: 'center', justifyContent: 'center' }}>
    <AppText style={[{ fontSize: 11, color }, style]}>{title}</AppText>
  </View>
);
