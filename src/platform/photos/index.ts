import { getPendingResultAsync, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { v4 as uuid } from 'uuid';
import { type Size, shrink } from './shrink';

/** A picture on this device, as a JPEG. */
export interface Photo extends Size {
  uri: string;
  fileName: string;
  type: string;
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

/** Android may end the client while the camera or the album is open. What was chosen then is given once. */
export async function takeLeftPhoto(): Promise<Chosen | undefined> {
  const result = await getPendingResultAsync().catch(() => null);
  return result && 'assets' in result ? result.assets?.[0] : undefined;
}

const SOURCES = { camera: launchCameraAsync, album: launchImageLibraryAsync };
export type PhotoSource = keyof typeof SOURCES | Chosen;

/**
 * Until Android 10 Google's services show the photos, where a phone has them. Cut off from Google, they only say that
 * something went wrong.
 */
const avoidsGoogle = Platform.OS === 'android' && Platform.Version < 30;

/**
 * A new picture, one of the album or one that was left; nothing when the person thinks better of it. Making it small can
 * take a second: `whileWorking` does that, and shows it.
 */
export async function getPhoto(
  source: PhotoSource,
  limits: PhotoLimits,
  whileWorking: (work: () => Promise<Photo>) => Promise<Photo>,
) {
  const options = { mediaTypes: 'images', allowsEditing: limits.canCrop, legacy: avoidsGoogle } as const;
  const chosen = typeof source === 'object' ? source : (await SOURCES[source](options)).assets?.[0];
  if (!chosen) return;
  return whileWorking(() => limit(chosen, limits));
}

interface Chosen extends Size {
  uri: string;
  fileName?: string | null;
}

/** Phones take pictures of many megabytes, some in a format of their own, with the place where they were taken. */
async function limit({ uri, fileName, width, height }: Chosen, limits: PhotoLimits): Promise<Photo> {
  const { maxWidth = width, maxHeight = height, quality = 0.9 } = limits;
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  const saved = await shrink(uri, Math.round(width * scale), quality);
  return {
    uri: saved.uri,
    fileName: fileName ? `${fileName.replace(/\.\w+$/, '')}.jpg` : uuid(),
    type: 'image/jpeg',
    width: saved.width,
    height: saved.height,
    fileSize: (await (await fetch(saved.uri)).blob()).size,
  };
}
