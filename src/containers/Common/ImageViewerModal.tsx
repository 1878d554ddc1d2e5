import { StyleSheet, View } from 'react-native';
import { Later, later } from '../../components/Later';
import { color } from '../../components/theme';
import type { ScreenProps } from '../../navigation/routes';
import { ViewerHeader } from './pickers/ModalHeader';

const gallery = later(() => import('./Gallery'));

export default function ImageViewerModal({ navigation, route }: ScreenProps<'ImageViewerModal'>) {
  const { urls, index } = route.params;
  return (
    <View style={styles.screen}>
      <ViewerHeader title="图片" onPressClose={navigation.goBack} />
      <Later piece={gallery} props={{ pictures: urls, index, onDismiss: navigation.goBack }} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.surface } });
