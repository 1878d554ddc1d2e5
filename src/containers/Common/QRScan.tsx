import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { color, space, type } from '../../components/theme';
import { showFailure } from '../../components/toast';
import type { ScreenProps } from '../../navigation/routes';
import { CameraView } from '../../platform/camera';

const FRAME = 200;

/** Reads one code with the camera, goes back, and hands its text over. */
export default function QRScan({ navigation, route }: ScreenProps<'QRScan'>) {
  const { height } = useWindowDimensions();

  function finish(text: string) {
    // The camera goes on while the screen slides away.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    route.params?.onScan?.(text);
  }

  return (
    <View style={styles.screen}>
      <CameraView
        style={StyleSheet.absoluteFill}
        facing="back"
        flash="auto"
        barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
        onBarcodeScanned={({ data }) => finish(data)}
        onMountError={() => showFailure('无法打开相机')}
      />
      <View style={[styles.shade, { height: (height - FRAME - 64) / 3 }]} />
      <View style={styles.row}>
        <View style={[styles.shade, styles.fill]} />
        <View style={styles.frame}>
          {CORNERS.map((corner) => (
            <View key={Object.keys(corner).join()} style={[styles.corner, corner]} />
          ))}
          <View style={styles.line} />
        </View>
        <View style={[styles.shade, styles.fill]} />
      </View>
      <View style={[styles.shade, styles.fill]}>
        <AppText style={styles.hint}>将二维码放入框内</AppText>
      </View>
    </View>
  );
}

const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3 },
  { top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3 },
  { bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3 },
  { bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3 },
];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.text },
  fill: { flex: 1 },
  shade: { backgroundColor: color.shade },
  row: { flexDirection: 'row', height: FRAME },
  frame: { width: FRAME },
  corner: { position: 'absolute', width: space(6), height: space(6), borderColor: color.surface },
  line: { height: 2, backgroundColor: color.green },
  hint: {
    marginTop: space(5),
    textAlign: 'center',
    fontSize: type.title,
    fontWeight: 'bold',
    color: color.surface,
  },
});
