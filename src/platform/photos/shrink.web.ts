import type { shrink as onPhone } from './shrink';

/** The browser's own canvas is many times faster than the library's. */
export const shrink: typeof onPhone = async (uri, width, quality) => {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = Math.round((width / picture.width) * picture.height);
  const pen = canvas.getContext('2d');
  if (pen) pen.imageSmoothingQuality = 'high';
  pen?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!pen || !jpeg) throw new Error('The picture is too large for this browser.');
  URL.revokeObjectURL(uri);
  return { uri: URL.createObjectURL(jpeg), width: canvas.width, height: canvas.height };
};
