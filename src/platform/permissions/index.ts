import { Camera } from 'expo-camera';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { Platform } from 'react-native';
import { showAlert } from '../../components/showAlert';
import { APP_NAME } from '../../config/settings';

type Refusal = [title: string, message: string];

const REFUSED: Refusal = ['无访问权限', `请到系统设置中设置${APP_NAME}的应用权限`];

const CAMERA_REFUSED: Refusal =
  Platform.OS === 'ios'
    ? ['无法访问相机', `请在iPhone的“设置-隐私-相机”选项中，允许${APP_NAME}访问你的相机。`]
    : REFUSED;

/** Asks for the camera where need be, and says how to allow it when it is refused. */
export async function requestCameraPermission(): Promise<boolean> {
  const { granted } = await Camera.requestCameraPermissionsAsync();
  if (!granted) showAlert(...CAMERA_REFUSED);
  return granted;
}

/** The same for the device's exact position. */
export async function requestLocationPermission(): Promise<boolean> {
  const { granted, android, ios } = await requestForegroundPermissionsAsync();
  const isExact = granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';
  if (!isExact) showAlert(...REFUSED);
  return isExact;
}
