import type { Download, DownloadOptions, OpenFile, StoredFile } from './types';

/** A browser lists its downloads, and opens them from there. */
export const opensFiles = true;

/** A page cannot see what the browser has downloaded. */
export const findFile = (_file: StoredFile): string | undefined => undefined;

export const download = ({ filePath }: StoredFile, { onProgress }: DownloadOptions = {}) =>
  new Promise<Download>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('GET', filePath ?? '');
    request.responseType = 'blob';
    request.onprogress = ({ loaded, total }) => onProgress?.(loaded, total);
    request.onload = () => resolve({ status: request.status, uri: URL.createObjectURL(request.response) });
    request.onerror = () => reject(new Error('Failed to fetch'));
    request.send();
  });

/** Hands what was downloaded to the browser, which keeps it under its name. */
export const openFile: OpenFile = async (uri, name = 'file') => {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(uri), 60_000);
};

export const previewFile = openFile;
