import {
  Pressable,
  StyleSheet,
  Text,
  TouchableHighlight,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from 'react-native';
import { showAlert } from '../../../components/showAlert';
import { color, space } from '../../../components/theme';

const press = () => showAlert('You tapped the button');
const hold = () => showAlert('You long-pressed the button');

const target = (name: string) => (
  <View style={styles.target}>
    <Text style={styles.name}>{name}</Text>
  </View>
);

export default function HostTouchFeedbackExample() {
  return (
    <View style={styles.column}>
      <TouchableHighlight onPress={press} underlayColor="white">
        {target('TouchableHighlight')}
      </TouchableHighlight>
      <TouchableOpacity onPress={press}>{target('TouchableOpacity')}</TouchableOpacity>
      <Pressable onPress={press} android_ripple={{ foreground: true }}>
        {target('Pressable with a ripple')}
      </Pressable>
      <TouchableWithoutFeedback onPress={press}>
        {target('TouchableWithoutFeedback')}
      </TouchableWithoutFeedback>
      <TouchableHighlight onPress={press} onLongPress={hold} underlayColor="white">
        {target('Touchable with Long Press')}
      </TouchableHighlight>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 60, gap: 30 },
  target: { width: 260, alignItems: 'center', backgroundColor: color.blue },
  name: { padding: space(5), color: color.surface },
});
