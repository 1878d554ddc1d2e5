import { getStorage } from '@vorund/korvo-util';
import { useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { openFile } from '../../platform/files';
import { DownloadPage } from './DownloadPage';

/** Downloads a file that goes when the session ends, and opens it. */
export default function FileDownloadCacheModal({ route }: ScreenProps<'FileDownloadCacheModal'>) {
  const { file } = route.params;
  const { sessionId } = useUser();
  return (
    <DownloadPage
      file={file}
      options={{ session: sessionId ?? undefined }}
      failureOf={() => '下载失败'}
      onSaved={(uri) => getStorage().setItemAsync(`${sessionId}-${file.fileId}`, uri)}
      open={(uri) => openFile(uri, file.fileName)}
    />
  );
}
