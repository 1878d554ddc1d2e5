import { StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { color, radius, space, type } from '../../components/theme';

/** What a piece of work asks of the user. */
export const ActionTag = ({ title }: { title: string }) => <AppText style={styles.tag}>{title}</AppText>;

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: space(3),
    paddingVertical: space(1),
    borderRadius: radius,
    overflow: 'hidden',
    fontSize: type.small,
    fontWeight: '600',
    color: color.blue,
    backgroundColor: color.blueFaint,
  },
});
