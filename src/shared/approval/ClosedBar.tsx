import { StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { BottomBar } from '../../components/BottomBar';
import { color, rowHeight } from '../../components/theme';

/** Stands where one would decide, and says why one can't. */
export const ClosedBar = ({ reason }: { reason: string }) => (
  <BottomBar>
    <AppText role="status" style={styles.reason}>
      {reason}
    </AppText>
  </BottomBar>
);

const styles = StyleSheet.create({
  reason: { flex: 1, lineHeight: rowHeight, textAlign: 'center', color: color.label },
});
