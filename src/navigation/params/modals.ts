/** A file that a service keeps: `filePath` serves it, `fileName` is what people call it. */
export interface DownloadFile {
  filePath?: string;
  fileName?: string;
  fileId?: string;
}

export type ModalParams = {
  FileDownloadModal: { file: DownloadFile; action?: 'install' };
};
