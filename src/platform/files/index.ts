import { File, Paths } from 'expo-file-system';
// Only the older interface tells the status of the answer.
import { createDownloadResumable, FileSystemSessionType } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import { NativeModules, Platform } from 'react-native';
import { v4 as uuid } from 'uuid';
import { cacheFolder } from '../downloads';
import { fileTypeOf, safeName } from './names';
import type { Download, DownloadOptions, OpenFile, StoredFile } from './types';

/** Whether files can be looked at once they are on the device. */
export const opensFiles = Platform.OS === 'android';

/** A file without an id of its own lies directly in the download folder. */
const placeOf = ({ fileId, fileName }: StoredFile) =>
  new File(Paths.document, 'Download', ...(fileId ? [safeName(fileId)] : []), safeName(fileName));

const cachePlaceOf = ({ fileId, fileName }: StoredFile, session: string) =>
  new File(cacheFolder(session), `${safeName(fileId)}.${safeName(fileTypeOf(fileName) || fileName)}`);

/** Where the file lies if it has been downloaded before. */
export function findFile(file: StoredFile): string | undefined {
  const place = placeOf(file);
  return place.exists ? place.uri : undefined;
}

/** The file takes its name only when it is whole, so that a broken one is never opened. */
export async function download(file: StoredFile, options: DownloadOptions = {}): Promise<Download> {
  const { headers, session, onProgress } = options;
  // Else an iPhone waits for days, and in silence, until there is a network.
  const sessionType = FileSystemSessionType.FOREGROUND;
  const place = session ? cachePlaceOf(file, session) : placeOf(file);
  const part = new File(Paths.cache, uuid());
  try {
    const task = createDownloadResumable(
      file.filePath ?? '',
      part.uri,
      { headers, sessionType },
      (progress) => onProgress?.(progress.totalBytesWritten, progress.totalBytesExpectedToWrite),
    );
    const status = (await task.downloadAsync().catch(noAnswer))?.status ?? 0;
    if (status === 200) {
      makeFolderOf(place);
      // A file object goes along when it is moved, and `part` must not.
      await new File(part.uri).move(place, { overwrite: true });
    }
    return { status, uri: place.uri };
  } finally {
    if (part.exists) part.delete();
  }
}

/** An iPhone's own words would show the address, and with it the session. */
function noAnswer(): never {
  throw new Error('Failed to fetch');
}

const makeFolderOf = (file: File) => file.parentDirectory.create({ intermediates: true, idempotent: true });

/** Keeps a copy of a file that is on the device already. */
export async function keepCopy(uri: string, file: StoredFile): Promise<string> {
  const place = placeOf(file);
  makeFolderOf(place);
  await new File(uri).copy(place, { overwrite: true });
  return place.uri;
}

/** Native modules of the application take a path, not an address. */
export const pathOf = (uri: string) => decodeURIComponent(uri.replace(/^file:\/\//, ''));

const GRANT_READ = 1;

/** Hands a file to an application that can show it. */
export const openFile: OpenFile = async (uri) => {
  const { NativeFileReaderModule } = NativeModules;
  if (NativeFileReaderModule) return NativeFileReaderModule.startFileReaderActivityFromRN(pathOf(uri));
  const { contentUri: data, type } = new File(uri);
  await startActivityAsync('android.intent.action.VIEW', { data, type, flags: GRANT_READ }).catch((error) => {
    throw /No Activity/.test(error.message) ? new Error('手机上没有能打开此文件的应用') : error;
  });
};

/** Shows a file within the application, where it has what that needs. */
export const previewFile: OpenFile = (uri) => {
  const { NativeFilePreviewModule } = NativeModules;
  return NativeFilePreviewModule ? NativeFilePreviewModule.preview(pathOf(uri)) : openFile(uri);
};
