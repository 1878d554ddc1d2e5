import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../components/theme';
import { WebView } from '../../components/webPage';
import type { ScreenProps } from '../../navigation/routes';
import { downloadPackage } from '../../session/offerUpdate';
import { ViewerHeader } from './pickers/ModalHeader';

/** Shows the page of a release. Where it leads to a package, the service's own is downloaded in its stead. */
export default function AndroidUpdateModal({ navigation, route }: ScreenProps<'AndroidUpdateModal'>) {
  const { filePath, fileName, version } = route.params;
  const isLeaving = useRef(false);

  function follow(url: string) {
    if (isLeaving.current || !url.includes('.apk')) return;
    isLeaving.current = true;
    navigation.goBack();
    downloadPackage(fileName);
  }

  return (
    <View style={styles.screen}>
      <ViewerHeader title={version} onPressClose={navigation.goBack} />
      <WebView url={filePath} onNavigate={follow} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.surface } });
