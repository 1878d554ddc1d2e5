import { download, openFile } from '../files';
import type { Picture } from './types';

/** A browser has no album: the picture becomes a download. Gives the status of the answer. */
export async function savePicture({ url, fileName }: Picture): Promise<number> {
  const { status, uri } = await download({ filePath: url });
  if (status === 200) await openFile(uri, fileName);
  return status;
}

export async function newestPhotos(_count: number): Promise<string[]> {
  throw new Error('A browser has no album.');
}
