import { useState } from 'react';
import { Modal, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { showAlert } from '../../../components/showAlert';

export default function HostModalExample() {
  const [isShown, setShown] = useState(false);
  const toggle = () => setShown((now) => !now);

  function close() {
    setShown(false);
    showAlert('Modal has been closed.');
  }

  return (
    <View style={styles.screen}>
      <Modal animationType="slide" transparent={false} visible={isShown} onRequestClose={close}>
        <View style={styles.screen}>
          <Text>Hello World!</Text>
          <Touch text="Hide Modal" onPress={toggle} />
        </View>
      </Modal>
      <Touch text="Show Modal" onPress={toggle} />
    </View>
  );
}

const Touch = ({ text, onPress }: { text: string; onPress(): void }) => (
  <TouchableHighlight accessibilityRole="button" underlayColor="lightgrey" onPress={onPress}>
    <Text style={styles.touch}>{text}</Text>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  screen: { padding: 22 },
  touch: { paddingVertical: 12 },
});
