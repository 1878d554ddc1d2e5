import { Platform } from 'react-native';
import { ask } from '../../components/ask';
import { showFailure, showHint, whileBusy } from '../../components/toast';
import { mayUse } from '../../helpers/mayUse';
import { inSession } from '../../helpers/store';
import {
  getPhoto,
  hasCamera,
  type Photo,
  type PhotoLimits,
  type PhotoSource,
  takeLeftPhoto,
} from '../../platform/photos';

export interface Wanted extends PhotoLimits {
  title: string;
  /** In bytes. */
  maxSize?: number;
}

/** From the camera or the album. Nothing when there is none, of which the person knows the reason. */
export const choosePhoto = (wanted: Wanted) =>
  inSession(hasCamera ? askWhence(wanted) : take('album', wanted));

async function askWhence(wanted: Wanted) {
  const left = await takeLeftPhoto();
  return new Promise<Photo | undefined>((resolve) => {
    const from = (source: PhotoSource) => () => void take(source, wanted).then(resolve);
    ask(
      wanted.title,
      undefined,
      ...(left ? [{ text: '刚才的照片', does: from(left) }] : []),
      { text: '拍照', does: from('camera') },
      { text: '选择照片', does: from('album') },
      { text: '取消', does: () => resolve(undefined) },
    );
  });
}

async function take(source: PhotoSource, { maxSize = Infinity, ...limits }: Wanted) {
  if (source === 'camera' && !(await mayUse('photo'))) return;
  const get = () => getPhoto(source, limits, (work) => whileBusy('请稍候', work));
  try {
    // An iPhone closes the album first, and then fetches the picture from the cloud, for as long as that takes.
    const photo = await whileBusy(Platform.OS === 'ios' ? '请稍候' : undefined, get);
    if (!photo || photo.fileSize <= maxSize) return photo;
    showHint('图片太大，请重新选择');
  } catch (error) {
    console.log('[choosePhoto]', error);
    showFailure('图片无法读取');
  }
}
