import { useState } from 'react';
import { Button, Image, ScrollView, View } from 'react-native';
import { newestPhotos } from '../../../platform/album';

export default function HostPhotoAlbumExample() {
  const [photos, setPhotos] = useState<string[]>([]);

  async function load() {
    try {
      const found = await newestPhotos(20);
      console.log(found);
      setPhotos(found);
    } catch (error) {
      console.log('[HostPhotoAlbumExample]', error);
    }
  }

  return (
    <View style={{ flex: 1 }}>
      <Button title="Load Images" onPress={load} />
      <ScrollView>
        {photos.map((uri) => (
          <Image key={uri} source={{ uri }} style={{ width: 300, height: 100 }} />
        ))}
      </ScrollView>
    </View>
  );
}
