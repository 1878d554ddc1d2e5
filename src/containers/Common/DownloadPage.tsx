import { useNavigation } from '@react-navigation/native';
import { handleError } from '@vorund/korvo-util';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '../../components/AppText';
import { Button } from '../../components/Button';
import { showAlert } from '../../components/showAlert';
import { color, space, type } from '../../components/theme';
import { showErrorToast, showSuccess } from '../../components/toast';
import { download, opensFiles } from '../../platform/files';
import type { DownloadOptions, StoredFile } from '../../platform/files/types';
import { fileIcon } from './fileIcon';
import { ViewerHeader } from './pickers/ModalHeader';

interface Props {
  file: StoredFile;
  options: DownloadOptions;
  /** What to say when the service answers with another status than 200. */
  failureOf(status: number): string;
  onSaved?(uri: string): void;
  /** Where files can be opened, the page closes and this follows. */
  open(uri: string): Promise<unknown>;
}

const STEP = 5;

/** Where the progress stands until a download begins, and again after one that failed. */
const BEFORE = -1;

/** Downloads a file when asked to. The download goes on when the page is closed. */
export function DownloadPage({ file, options, failureOf, onSaved, open }: Props) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [percent, setPercent] = useState(BEFORE);
  const FileIcon = fileIcon(file.fileName);

  /** The last step is taken when the answer is known to be good. */
  function onProgress(bytes: number, total: number) {
    const steps = total > 0 ? Math.floor((bytes / total) * (100 / STEP)) : 0;
    setPercent(Math.min(steps * STEP, 100 - STEP));
  }

  async function fetchFile() {
    if (!file.filePath) throw new Error('文件没有下载地址');
    const { status, uri } = await download(file, { ...options, onProgress });
    if (status !== 200) return showAlert(failureOf(status));
    setPercent(100);
    showSuccess('已保存');
    onSaved?.(uri);
    if (!opensFiles) return;
    navigation.goBack();
    await open(uri);
  }

  async function start() {
    setPercent(0);
    await fetchFile().catch((error) => handleError(error, showErrorToast));
    setPercent((reached) => (reached === 100 ? reached : BEFORE));
  }

  return (
    <View style={styles.screen}>
      <ViewerHeader title={file.fileName} onPressClose={navigation.goBack} />
      <View style={styles.file}>
        {FileIcon && <FileIcon width={80} height={80} />}
        <AppText style={styles.name}>{file.fileName}</AppText>
      </View>
      <View style={[styles.foot, { paddingBottom: bottom + space(10) }]}>
        {percent === BEFORE && <Button title="继续下载" onPress={start} />}
        {percent === 100 && <AppText style={styles.done}>下载完成</AppText>}
        {percent !== BEFORE && percent < 100 && (
          <>
            <ActivityIndicator color={color.label} />
            <View
              accessibilityRole="progressbar"
              aria-label="下载进度"
              aria-valuenow={percent}
              style={styles.track}
            >
              <View style={[styles.bar, { width: `${percent}%` }]} />
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  file: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space(4), padding: space(6) },
  name: { fontSize: type.title, textAlign: 'center' },
  foot: { minHeight: 120, paddingHorizontal: space(6), gap: space(4) },
  done: { textAlign: 'center', color: color.green },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: color.line },
  bar: { height: 6, borderRadius: 3, backgroundColor: color.blue },
});
