import { Platform } from 'react-native';
import { showAlert } from '../components/showAlert';
import { APP_NAME } from '../config/settings';

type Refusal = [title: string, message: string];

const IN_SETTINGS: Refusal = ['无访问权限', `请到系统设置中设置${APP_NAME}的应用权限`];

const CAMERA_REFUSED = Platform.select<Refusal>({
  ios: ['无法访问相机', `请在iPhone的“设置-隐私-相机”选项中，允许${APP_NAME}访问你的相机。`],
  web: ['无法访问相机', '没有可用的相机，或浏览器不允许本网站使用相机。'],
  default: IN_SETTINGS,
});

const LOCATION_REFUSED = Platform.select<Refusal>({
  web: ['无法定位', '浏览器不允许本网站获取位置。'],
  default: IN_SETTINGS,
});

/** Asks for the camera where need be, and says how to allow it when it is refused. */
export async function requestCameraPermission(): Promise<boolean> {
  const { Camera } = await import('expo-camera');
  const { granted } = await Camera.requestCameraPermissionsAsync();
  if (!granted) showAlert(...CAMERA_REFUSED);
  return granted;
}

/** The same for the device's exact position. */
export async function requestLocationPermission(): Promise<boolean> {
  const { requestForegroundPermissionsAsync } = await import('expo-location');
  const { granted, android } = await requestForegroundPermissionsAsync();
  const isExact = granted && android?.accuracy !== 'coarse';
  if (!isExact) showAlert(...LOCATION_REFUSED);
  return isExact;
}
