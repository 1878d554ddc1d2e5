import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from './AppText';
import { space, type } from './theme';

interface Props {
  title?: string;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A small coloured word beside a title. */
export const TitleTag = ({ title, color, style }: Props) => (
  <AppText style={[{ flexShrink: 0, marginLeft: space(1), fontSize: type.small, color }, style]}>
    {title}
  </AppText>
);
