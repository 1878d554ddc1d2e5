import { useState } from 'react';
import { Button, Image, Modal, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { GestureViewer } from 'react-native-gesture-image-viewer';
import { SafeAreaView } from 'react-native-safe-area-context';
import { color } from '../../../components/theme';
import { ICON, SCREENS } from '../samples';

export default function ZoomImageViewerExample() {
  const [isShown, setShown] = useState(false);
  return (
    <>
      <Button title="Show" onPress={() => setShown(true)} />
      <Modal transparent visible={isShown}>
        <SafeAreaView edges={['bottom']} style={styles.page}>
          {/* What lies over the screens on a phone is reached by no gesture of theirs. */}
          <GestureHandlerRootView style={styles.page}>
            <Pictures />
          </GestureHandlerRootView>
          <Button title="Close" onPress={() => setShown(false)} />
        </SafeAreaView>
      </Modal>
    </>
  );
}

function Pictures() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {size.height > 0 && (
        <GestureViewer
          {...size}
          data={[ICON, SCREENS]}
          dismiss={{ enabled: false }}
          backdropStyle={styles.page}
          renderItem={(uri) => (
            <Image source={{ uri }} resizeMode="contain" style={{ width: '100%', height: '100%' }} />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.ground } });
