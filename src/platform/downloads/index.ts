import { Directory, Paths } from 'expo-file-system';

/** Downloads of one session share a folder, so that they can go together. */
export const cacheFolder = (session: string) => new Directory(Paths.cache, 'downloads', session);

export async function disposeDownloads(session: string) {
  const folder = cacheFolder(session);
  if (folder.exists) folder.delete();
}
