import { StyleSheet, View } from 'react-native';
import { color } from '../../components/theme';
import type { ScreenProps } from '../../navigation/routes';
import { PictureViewer } from './PictureViewer';
import { ViewerHeader } from './pickers/ModalHeader';

export default function ImageViewerModal({ navigation, route }: ScreenProps<'ImageViewerModal'>) {
  const { urls, index } = route.params;
  return (
    <View style={styles.screen}>
      <ViewerHeader title="图片" onPressClose={navigation.goBack} />
      <PictureViewer pictures={urls} index={index} onDismiss={navigation.goBack} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.surface } });
