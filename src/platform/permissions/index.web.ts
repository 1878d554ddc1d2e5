import { showAlert } from '../../components/showAlert';

/** A browser asks when the camera is first used, so it is switched on and off again. */
export async function requestCameraPermission(): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch {
    showAlert('无法访问相机', '没有可用的相机，或浏览器不允许本网站使用相机。');
    return false;
  }
}

/** A position that cannot be had for another reason is no refusal. */
export async function requestLocationPermission(): Promise<boolean> {
  const isAllowed = await new Promise<boolean>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      { maximumAge: Number.POSITIVE_INFINITY },
    ),
  );
  if (!isAllowed) showAlert('无法定位', '浏览器不允许本网站获取位置。');
  return isAllowed;
}
