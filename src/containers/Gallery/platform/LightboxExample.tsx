import { Image, Pressable } from 'react-native';
import type { ScreenProps } from '../../../navigation/routes';
import { SCREENS } from '../samples';

export default function LightboxExample({ navigation }: ScreenProps<'LightboxExample'>) {
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel="放大图片"
      onPress={() => navigation.navigate('ImageViewerModal', { urls: [{ url: SCREENS }] })}
    >
      <Image source={{ uri: SCREENS }} resizeMode="contain" style={{ height: 300 }} />
    </Pressable>
  );
}
