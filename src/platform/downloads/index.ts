import { Directory, Paths } from 'expo-file-system';

/** Downloads of one session share a folder, so that they can go together. */
export const cacheFolder = (session: string) => new Directory(Paths.cache, 'downloads', session);

/** Where the libraries leave a copy of every photo that passes through them, be it of an identity card. */
const PHOTOS = ['ImagePicker', 'ImageManipulator'];

/** What a session has downloaded and photographed goes with it. */
export async function disposeDownloads(session: string) {
  const photos = PHOTOS.map((name) => new Directory(Paths.cache, name));
  for (const folder of [cacheFolder(session), ...photos]) if (folder.exists) folder.delete();
}
