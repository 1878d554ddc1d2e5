import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { StoredFile } from '@vorund/korvo-basic-model/lib/uploadFile';
import { type EffectAction, succeeded } from '@vorund/korvo-util';
import { Platform } from 'react-native';
import { showErrorToast, showHint, whileBusy } from '../../components/toast';
import { run } from '../../helpers/store';
import { awaitHere } from '../../navigation/awaitHere';
import type { Photo } from '../../platform/photos';
import { choosePhoto, type Wanted } from './choosePhoto';

/** An iPhone cuts out squares alone, always does, and leaves a black bar above a head that is moved to the upper edge. */
const canCrop = Platform.OS !== 'ios';

/** For a copy of a document: its small print stays legible. As large as a good camera takes it, it would be refused. */
export const DOCUMENT: Wanted = {
  title: '选择图片',
  canCrop,
  quality: 0.5,
  maxWidth: 2400,
  maxHeight: 2400,
  maxSize: 2_097_152,
};
/** For the picture of a person, which is shown small. */
export const PORTRAIT: Wanted = {
  title: '选择图片',
  canCrop,
  quality: 0.3,
  maxWidth: 1000,
  maxHeight: 1000,
};

/** Keeps a photo with the service, for the signed-in only. */
export const uploadOf = ({ uri, type, fileName }: Photo): EffectAction<StoredFile> =>
  basic.ossFileUpload({ file: { uri, type, name: fileName }, isPublicRead: 0 });

/**
 * Lets the person choose a photo for the screen in sight, and uploads it. Gives the record that the service made of it;
 * nothing when there is none, of which they know the reason. `failed` takes the place of the service's own words.
 */
export const addPhoto = (wanted: Wanted, failed?: string) => awaitHere(chooseAndUpload(wanted, failed));

async function chooseAndUpload(wanted: Wanted, failed?: string): Promise<StoredFile | undefined> {
  const photo = await choosePhoto(wanted);
  if (!photo) return;
  const answer = await whileBusy('正在上传', () => run(uploadOf(photo)));
  if (succeeded(answer)) return answer.data ?? void showHint('上传失败');
  if (failed) showHint(failed);
  else showErrorToast(answer);
}
