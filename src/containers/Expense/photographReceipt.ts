import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { whileBusy } from '../../components/toast';
import { writeAudit } from '../../helpers/audit';
import { read } from '../../helpers/read';
import { wait } from '../../helpers/store';
import { awaitHere } from '../../navigation/awaitHere';
import { navigation, noteScreen } from '../../navigation/navigation';
import type { ReceiptFile } from '../../navigation/params/expense';
import type { Routes } from '../../navigation/routes';
import { uploadOf } from '../../shared/files/addPhoto';
import { choosePhoto } from '../../shared/files/choosePhoto';

const PAUSE_MS = 3000;

interface Asked extends Omit<Routes['SelfReceiptPhoto'], 'files'> {
  isAudited?: boolean;
}

/**
 * Photographs a receipt, has it read, and opens what was read for the person to look through. Until then nothing is kept
 * that anybody sees: after a failure, whatever has arrived, they just take another photo.
 */
export async function photographReceipt({ isAudited = false, ...params }: Asked = {}) {
  const isWanted = noteScreen();
  const file = await awaitHere(takeAndRead(isAudited, isWanted));
  if (file && isWanted()) navigation.navigate('SelfReceiptPhoto', { files: [file], ...params });
}

async function takeAndRead(isAudited: boolean, isWanted: () => boolean) {
  const photo = await choosePhoto({ title: '选择发票', maxWidth: 800 });
  if (!photo) return;
  return whileBusy('正在识别...', async (): Promise<ReceiptFile | undefined> => {
    if (isAudited)
      writeAudit({ uiOperationId: 92, methodName: '发票文件上传', content: '手机端：发票文件上传' });
    await wait(PAUSE_MS);
    if (!isWanted()) return;
    const fileId = (await read(uploadOf(photo)))?.data?.id;
    if (!fileId || !isWanted()) return;
    const recognized = await read({
      action: exp.receiptRecognizeApply({ receiptImgIds: [fileId] }),
      audit: {
        uiOperationId: 2,
        methodName: '发票文件识别',
        content: `手机端：发票文件识别, 发票ids ${fileId}`,
      },
    });
    return recognized && { ...photo, fileId, isReceiptImg: 1 };
  });
}
