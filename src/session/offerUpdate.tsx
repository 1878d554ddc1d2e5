import { View } from 'react-native';
import { AppText } from '../components/AppText';
import { ask } from '../components/ask';
import { IconUpdate } from '../components/icons';
import { color, space, type } from '../components/theme';
import { showHint } from '../components/toast';
import { appConfig } from '../config/appConfig';
import { updateActions, type VersionInfo } from '../helpers/models';
import { read } from '../helpers/read';
import { loadScreens } from '../navigation/loadScreens';
import { navigation } from '../navigation/navigation';

/** Tells of another version of the application, if there is one. Failures stay silent. */
export async function offerUpdate() {
  const info = (await read(updateActions.updateCheckVersion(), { isQuiet: true }))?.data;
  if (info?.version && info.version !== appConfig.VERSION) showUpdate(info);
}

/** Looks for another version for a person who has asked, and reads whatever comes of it. */
export async function lookForUpdate() {
  const answer = await read({ action: updateActions.updateCheckVersion(), busy: '正在查询' });
  if (!answer) return;
  const info = answer.data ?? {};
  if (info.version === appConfig.VERSION) showHint('当前已是最新版本');
  else showUpdate(info);
}

function showUpdate({ version, packageFileName }: VersionInfo) {
  ask(
    '发现新版本',
    <View style={{ alignItems: 'center', gap: space(2) }}>
      <AppText style={{ color: color.label, fontSize: type.small }}>版本：{version}</AppText>
      <IconUpdate width={180} height={180} />
    </View>,
    { text: '放弃', isDanger: true },
    { text: '立即更新', does: () => void downloadPackage(packageFileName) },
  );
}

/** Opened from outside any screen: the dialog outlives the one that it was shown over, which may be the very first. */
export async function downloadPackage(fileName?: string) {
  await loadScreens();
  const filePath = `${appConfig.PM_HOST}/platform/app/public/download?appId=5`;
  navigation.navigate('FileDownloadModal', {
    file: { filePath, fileName, fileId: 'apk' },
    action: 'install',
  });
}
