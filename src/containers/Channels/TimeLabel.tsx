import { StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { color, space, type } from '../../components/theme';

/** Above what was said or told then. */
export const TimeLabel = ({ time }: { time: string }) => <AppText style={styles.time}>{time}</AppText>;

const styles = StyleSheet.create({
  time: {
    marginTop: space(4),
    textAlign: 'center',
    fontSize: type.small,
    color: color.label,
  },
});
