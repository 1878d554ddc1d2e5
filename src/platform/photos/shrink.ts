import { deleteAsync } from 'expo-file-system/legacy';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface Size {
  width: number;
  height: number;
}

/** Makes a JPEG of a picture, as wide as asked for. The height follows: what a phone tells of it may lie on its side. */
export async function shrink(uri: string, width: number, quality: number): Promise<Size & { uri: string }> {
  const context = ImageManipulator.manipulate(uri).resize({ width });
  const image = await context.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  for (const used of [context, image]) used.release();
  // The library's copy of the whole picture, up to ten megabytes, would stay until the person signs out.
  void deleteAsync(uri, { idempotent: true });
  return saved;
}
