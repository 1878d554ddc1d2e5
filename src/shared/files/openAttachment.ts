import { handleError } from '@vorund/korvo-util';
import { showErrorToast } from '../../components/toast';
import { filepath } from '../../helpers/records';
import { navigation } from '../../navigation/navigation';
import { findFile, openFile } from '../../platform/files';
import type { StoredFile } from '../../platform/files/types';

/** Opens the file if it is on the device, else the page that downloads it. */
export function openAttachment({ filePath, fileName, fileId }: StoredFile, sessionId?: string | null) {
  const stored = findFile({ fileId, fileName });
  if (stored) return void openFile(stored).catch((error) => handleError(error, showErrorToast));
  const file = { filePath: filepath(filePath, sessionId), fileName, fileId };
  navigation.navigate('FileDownloadModal', { file });
}
