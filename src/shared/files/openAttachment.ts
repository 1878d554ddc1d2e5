import { handleError } from '@vorund/korvo-util';
import { showErrorToast } from '../../components/toast';
import { fileAddress } from '../../helpers/fileAddress';
import { navigation } from '../../navigation/navigation';
import { findFile, openFile } from '../../platform/files';
import type { StoredFile } from '../../platform/files/types';

/** Opens the file if it is on the device, else the page that downloads it. */
export function openAttachment({ filePath, fileName, fileId }: StoredFile) {
  const stored = findFile({ fileId, fileName });
  if (stored) return void openFile(stored).catch((error) => handleError(error, showErrorToast));
  const file = { filePath: fileAddress(filePath), fileName, fileId };
  navigation.navigate('FileDownloadModal', { file });
}
