// The newer interface would ask for the right to read the album too.
import { getAssetsAsync, requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { download, keepCopy } from '../files';
import { fileTypeOf } from '../files/names';
import type { Picture } from './types';

/** No album takes a picture whose name does not say of what type it is. An iPhone's camera gives none at all. */
const typed = (name?: string) => (fileTypeOf(name) ? name : `${name || 'picture'}.jpg`);

/** Keeps the picture beside the downloads and in the album. Gives the status of the answer. */
export async function savePicture({ url, isLocal, ...picture }: Picture): Promise<number> {
  const fileName = typed(picture.fileName);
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
