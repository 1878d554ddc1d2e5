import { getStorage } from '@vorund/korvo-util';
import { nameOfSession, useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { openFile } from '../../platform/files';
import { DownloadPage } from './DownloadPage';

/** Downloads a file that goes when the session ends, and opens it. */
export default function FileDownloadCacheModal({ route }: ScreenProps<'FileDownloadCacheModal'>) {
  const { file } = route.params;
  const session = nameOfSession(useUser().sessionId);
  return (
    <DownloadPage
      file={file}
      options={{ session }}
      failureOf={() => '下载失败'}
      onSaved={(uri) => getStorage().setItemAsync(`${session}-${file.fileId}`, uri)}
      open={(uri) => openFile(uri, file.fileName)}
    />
  );
}
