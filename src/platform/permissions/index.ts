import { Camera } from 'expo-camera';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { requestPermissionsAsync } from 'expo-media-library/legacy';
import { Platform } from 'react-native';
import { APP_NAME } from '../../config/settings';
import type { Refusal } from './types';

const REFUSED: Refusal = ['无访问权限', `请到系统设置中设置${APP_NAME}的应用权限`];

/** The settings then say that the position is allowed. */
const ROUGH: Refusal = ['需要精确位置', `请到系统设置中，为${APP_NAME}的定位权限打开“精确位置”`];

const CAMERA_REFUSED: Refusal =
  Platform.OS === 'ios'
    ? ['无法访问相机', `请在iPhone的“设置-隐私-相机”选项中，允许${APP_NAME}访问你的相机。`]
    : REFUSED;

/** Asks for the camera where need be. Gives nothing when it may be used. */
export async function requestCamera(): Promise<Refusal | undefined> {
  const { granted } = await Camera.requestCameraPermissionsAsync();
  return granted ? undefined : CAMERA_REFUSED;
}

/** Until Android 10 the camera's own application needed a place to leave its pictures. */
const needsAlbum = Platform.OS === 'android' && Platform.Version < 29;

/** The same for a picture from the camera. */
export const requestPhoto = async () => (await requestCamera()) ?? (needsAlbum ? requestAlbum() : undefined);

/** The same for the album, to write only. */
export async function requestAlbum(): Promise<Refusal | undefined> {
  const { granted } = await requestPermissionsAsync(true);
  return granted ? undefined : REFUSED;
}

/** The same for the device's exact position. */
export async function requestPosition(): Promise<Refusal | undefined> {
  const { granted, android, ios } = await requestForegroundPermissionsAsync();
  if (!granted) return REFUSED;
  return android?.accuracy === 'coarse' || ios?.accuracy === 'reduced' ? ROUGH : undefined;
}
