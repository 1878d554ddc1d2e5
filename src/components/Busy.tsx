import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { color } from './theme';

/** Stands where content will be. */
export const Busy = () => (
  <View style={styles.box}>
    <ActivityIndicator color={color.label} />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.ground },
});
