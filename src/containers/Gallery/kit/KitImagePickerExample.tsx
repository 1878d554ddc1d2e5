import { useEffect, useState } from 'react';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked, which a browser's build can tell
import { PermissionsAndroid, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { v4 as uuid } from 'uuid';
import { AppText } from '../../../components/AppText';
import { color, space } from '../../../components/theme';
import { navigation } from '../../../navigation/navigation';
import { choosePhoto } from '../../../shared/files/choosePhoto';
import { AddTile, PictureGrid, PictureTile } from '../../../shared/person/PictureTile';
import { ICON } from '../samples';

const SIX = [2121, 2122, 2123, 2124, 2125, 2126].map((id) => ({ id: String(id), path: ICON }));

/** Newer systems choose pictures themselves, and grant nobody else to read all of them. */
const asks = Platform.OS === 'android' && Platform.Version < 33;

const TEXT = '需要访问相册';

export default function KitImagePickerExample() {
  const [isGranted, setGranted] = useState(!asks);

  useEffect(() => {
    if (!asks) return;
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    PermissionsAndroid.request(PERMISSIONS.READ_EXTERNAL_STORAGE, {
      title: TEXT,
      message: TEXT,
      buttonPositive: '确定',
    }).then((answer) => setGranted(answer === RESULTS.GRANTED), console.warn);
  }, []);

  if (!isGranted) return <AppText>需要访问相册的权限</AppText>;
  return (
    <ScrollView contentContainerStyle={{ gap: space(5) }}>
      <Pictures initial={SIX} />
      <Pictures initial={[]} />
    </ScrollView>
  );
}

function Pictures({ initial }: { initial: typeof SIX }) {
  const [pictures, setPictures] = useState(initial);

  function change(next: typeof pictures) {
    console.log(next);
    setPictures(next);
  }

  async function add() {
    const photo = await choosePhoto({ title: '选择图片' });
    if (photo) change([...pictures, { id: uuid(), path: photo.uri }]);
  }

  return (
    <View style={styles.pictures}>
      <PictureGrid>
        {pictures.map((picture) => (
          <PictureTile
            key={picture.id}
            picture={picture}
            onPress={() => navigation.navigate('ImageViewerModal', { urls: [{ url: picture.path }] })}
            onRemove={() => change(pictures.filter((one) => one !== picture))}
          />
        ))}
        <AddTile what="图片" onPress={add} />
      </PictureGrid>
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: { padding: space(4), backgroundColor: color.surface },
});
