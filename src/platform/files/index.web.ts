import type { Download, DownloadOptions, OpenFile, StoredFile } from './types';

/** A browser lists its downloads, and opens them from there. */
export const opensFiles = true;

/** A page cannot see what the browser has downloaded. */
export const findFile = (_file: StoredFile): string | undefined => undefined;

/**
 * A browser that cannot save a file shows it in place of the client, as one of its pages. Only pictures and PDFs are what
 * they seem there: in anything else that somebody attached, scripts would run and find the session.
 */
const harmless = (file: Blob) =>
  /^(image\/\w+|application\/pdf)$/.test(file.type)
    ? file
    : file.slice(0, file.size, 'application/octet-stream');

export const download = ({ filePath }: StoredFile, { onProgress }: DownloadOptions = {}) =>
  new Promise<Download>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('GET', filePath ?? '');
    request.responseType = 'blob';
    request.onprogress = ({ loaded, total }) => onProgress?.(loaded, total);
    request.onload = () =>
      resolve({ status: request.status, uri: URL.createObjectURL(harmless(request.response)) });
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
