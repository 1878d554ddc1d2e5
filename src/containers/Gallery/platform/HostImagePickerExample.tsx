import { launchImageLibraryAsync, UIImagePickerControllerQualityType } from 'expo-image-picker';
import { type ReactNode, useState } from 'react';
import { Image, PixelRatio, Pressable, StyleSheet, Text, View } from 'react-native';
import { choosePhoto } from '../../../shared/files/choosePhoto';

const LIMITS = { title: 'Select a Photo', quality: 1, maxWidth: 500, maxHeight: 500 };

export default function HostImagePickerExample() {
  const [photo, setPhoto] = useState<string>();
  const [video, setVideo] = useState<string>();

  async function pickPhoto() {
    const chosen = await choosePhoto(LIMITS);
    console.log('Response = ', chosen);
    if (chosen) setPhoto(chosen.uri);
  }

  /** From the album only: the application has no right to the microphone. */
  async function pickVideo() {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'videos',
      videoQuality: UIImagePickerControllerQualityType.Medium,
    });
    console.log('Response = ', assets);
    if (assets) setVideo(assets[0].uri);
  }

  return (
    <View style={styles.screen}>
      <Circle onPress={pickPhoto}>
        {photo ? <Image source={{ uri: photo }} style={styles.circle} /> : <Text>Select a Photo</Text>}
      </Circle>
      <Circle onPress={pickVideo}>
        <Text>Select a Video</Text>
      </Circle>
      {video && <Text style={styles.address}>{video}</Text>}
    </View>
  );
}

const Circle = ({ onPress, children }: { onPress(): void; children: ReactNode }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={[styles.circle, styles.box]}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: '#F5FCFF' },
  circle: { width: 150, height: 150, borderRadius: 75 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1 / PixelRatio.get(),
    borderColor: '#9B9B9B',
  },
  address: { margin: 8, textAlign: 'center' },
});
