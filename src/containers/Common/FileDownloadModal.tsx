import { showAlert } from '../../components/showAlert';
import { appConfig } from '../../config/appConfig';
import type { ScreenProps } from '../../navigation/routes';
import { openFile } from '../../platform/files';
import { installPackage } from '../../platform/installer';
import { DownloadPage } from './DownloadPage';

const OPTIONS = { headers: { Referer: appConfig.BASE_HOST } };

/** Downloads a file to stay on the device, and opens or installs it. */
export default function FileDownloadModal({ route }: ScreenProps<'FileDownloadModal'>) {
  const { file, action } = route.params;
  const installs = action === 'install';
  return (
    <DownloadPage
      file={file}
      options={OPTIONS}
      failureOf={(status) => (installs ? `${status}下载失败，请从首页扫码下载新版本` : `${status} 下载失败 `)}
      open={(uri) => (installs ? install(uri) : openFile(uri, file.fileName))}
    />
  );
}

async function install(uri: string) {
  if (await installPackage(uri)) return;
  showAlert('安装包未通过校验', '新版本没有安装，请从首页扫码下载。');
}
