// The newer interface would ask for the right to read the album too.
import { getAssetsAsync, requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { download, keepCopy } from '../files';
import type { Picture } from './types';

/** Keeps the picture beside the downloads and in the album. Gives the status of the answer. */
export async function savePicture({ url, fileName, isLocal }: Picture): Promise<number> {
  const { status, uri } = isLocal
    ? { status: 200, uri: await keepCopy(url, { fileName }) }
    : await download({ filePath: url, fileName });
  if (status !== 200) return status;
  await saveToLibraryAsync(uri);
  return status;
}

/** The addresses of the album's newest photos. */
export async function newestPhotos(count: number): Promise<string[]> {
  await requestPermissionsAsync(false, ['photo']);
  const { assets } = await getAssetsAsync({ first: count, mediaType: 'photo' });
  return assets.map(({ uri }) => uri);
}
