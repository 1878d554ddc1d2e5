import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Recognition } from '@vorund/korvo-exp-model/lib/records/receipt';
import { whileBusy } from '../../components/toast';
import { writeAudit } from '../../helpers/audit';
import { read, readList } from '../../helpers/read';
import { wait } from '../../helpers/store';
import { awaitHere } from '../../navigation/awaitHere';
import { navigation, noteScreen } from '../../navigation/navigation';
import type { Routes } from '../../navigation/routes';
import { uploadOf } from '../../shared/files/addPhoto';
import { choosePhoto } from '../../shared/files/choosePhoto';
import { ADD, audit, UPLOAD } from './audit';

const PAUSE_MS = 3000;

type Photographed = Pick<Routes['SelfReceiptPhoto'], 'files' | 'recognition'>;

interface Asked extends Omit<Routes['SelfReceiptPhoto'], keyof Photographed> {
  isAudited?: boolean;
}

/**
 * Photographs a receipt, has it read, and opens what was read for the person to look through. Until then nothing is kept
 * that anybody sees: after a failure, whatever has arrived, they just take another photo.
 */
export async function photographReceipt({ isAudited = false, ...params }: Asked = {}) {
  const isWanted = noteScreen();
  const photographed = await awaitHere(takeAndRead(isAudited, isWanted));
  if (photographed && isWanted()) navigation.navigate('SelfReceiptPhoto', { ...photographed, ...params });
}

async function takeAndRead(isAudited: boolean, isWanted: () => boolean) {
  const photo = await choosePhoto({ title: '选择发票', maxWidth: 800 });
  if (!photo) return;
  return whileBusy('正在识别...', async (): Promise<Photographed | undefined> => {
    if (isAudited) writeAudit(audit(UPLOAD, '发票文件上传'));
    await wait(PAUSE_MS);
    if (!isWanted()) return;
    const fileId = (await read(uploadOf(photo)))?.data?.id;
    if (!fileId || !isWanted()) return;
    const recognitions = await readList<Recognition>({
      action: exp.receiptRecognizeApply({ receiptImgIds: [fileId] }),
      audit: audit(ADD, '发票文件识别', `发票文件识别, 发票ids ${fileId}`),
    });
    return recognitions && { files: [{ ...photo, fileId, isReceiptImg: 1 }], recognition: recognitions[0] };
  });
}
