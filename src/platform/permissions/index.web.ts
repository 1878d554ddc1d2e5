import type { Refusal } from './types';

/** A browser asks when the camera is first used, so it is switched on and off again. */
export async function requestCamera(): Promise<Refusal | undefined> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
  } catch {
    return ['无法访问相机', '没有可用的相机，或浏览器不允许本网站使用相机。'];
  }
}

/** The phone's own camera takes the picture, and its browser asks for nothing. */
export const requestPhoto = async (): Promise<Refusal | undefined> => undefined;

/** A picture becomes a download, for which nothing is asked. */
export const requestAlbum = requestPhoto;

/** A position that cannot be had for another reason is no refusal. */
export const requestPosition = () =>
  new Promise<Refusal | undefined>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(undefined),
      ({ code, PERMISSION_DENIED }) =>
        resolve(code === PERMISSION_DENIED ? ['无法定位', '浏览器不允许本网站获取位置。'] : undefined),
      { maximumAge: Number.POSITIVE_INFINITY },
    ),
  );
