import { StyleSheet } from 'react-native';
import { AppText } from '../AppText';
import { color, space, type } from '../theme';

/** Says in small letters, on the ground between groups, what stands below. */
export const Caption = ({ text }: { text?: string }) => (
  <AppText accessibilityRole="header" style={styles.caption}>
    {text}
  </AppText>
);

const styles = StyleSheet.create({
  caption: { padding: space(4), paddingBottom: space(2), fontSize: type.small, color: color.label },
});
