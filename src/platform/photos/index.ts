import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { v4 as uuid } from 'uuid';

/** A picture on this device, as a JPEG. */
export interface Photo {
  uri: string;
  fileName: string;
  type: string;
  width: number;
  height: number;
  /** In bytes. */
  fileSize: number;
}

export interface PhotoLimits {
  /** In pixels. */
  maxWidth?: number;
  maxHeight?: number;
  /** From 0 to 1. */
  quality?: number;
  /** The person may cut the picture, where the device can. */
  canCrop?: boolean;
}

/** Only browsers on phones pass a picture straight from the camera. */
export const hasCamera = Platform.OS !== 'web' || 'capture' in document.createElement('input');

const SOURCES = { camera: launchCameraAsync, album: launchImageLibraryAsync };

/** A new picture or one of the album; nothing when the person thinks better of it. */
export async function getPhoto(source: keyof typeof SOURCES, limits: PhotoLimits) {
  const { assets } = await SOURCES[source]({ mediaTypes: 'images', allowsEditing: limits.canCrop });
  const [chosen] = assets ?? [];
  return chosen && limit(chosen, limits);
}

interface Chosen {
  uri: string;
  fileName?: string | null;
  width: number;
  height: number;
}

/** Phones take pictures of many megabytes, some in a format of their own, with the place where they were taken. */
async function limit({ uri, fileName, width, height }: Chosen, limits: PhotoLimits): Promise<Photo> {
  const { maxWidth = width, maxHeight = height, quality = 0.9 } = limits;
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  const context = ImageManipulator.manipulate(uri);
  if (scale < 1) context.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });
  const image = await context.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  for (const used of [context, image]) used.release();
  return {
    uri: saved.uri,
    fileName: fileName ? `${fileName.replace(/\.\w+$/, '')}.jpg` : uuid(),
    type: 'image/jpeg',
    width: saved.width,
    height: saved.height,
    fileSize: (await (await fetch(saved.uri)).arrayBuffer()).byteLength,
  };
}
