import type { Picture } from '../../platform/album/types';
import type { StoredFile } from '../../platform/files/types';

export type ModalParams = {
  ImageViewerModal: {
    urls: Picture[];
    /** Of the picture that is shown first. */
    index?: number;
  };
  FileDownloadModal: { file: StoredFile; action?: 'install' };
  FileDownloadCacheModal: { file: StoredFile };
  /** Shows the page of a release; the version is its title, and `fileName` that of the package. */
  AndroidUpdateModal: { filePath: string; fileName?: string; version?: string };
};
