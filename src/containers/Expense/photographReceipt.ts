import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { hideBusy, showBusy } from '../../components/toast';
import { perform, writeAudit } from '../../helpers/perform';
import { wait } from '../../helpers/store';
import type { ReceiptFile } from '../../navigation/params/expense';
import { uploadOf } from '../../shared/files/addPhoto';
import { choosePhoto } from '../../shared/files/choosePhoto';

const PAUSE_MS = 3000;

/** Photographs a receipt and has it read. Gives nothing when there is none, of which the person knows the reason. */
export async function photographReceipt({ isAudited = false } = {}): Promise<ReceiptFile | undefined> {
  const photo = await choosePhoto({ title: '选择发票', maxWidth: 800 });
  if (!photo) return;
  const busy = showBusy('正在识别...');
  try {
    if (isAudited)
      writeAudit({ uiOperationId: 92, methodName: '发票文件上传', content: '手机端：发票文件上传' });
    await wait(PAUSE_MS);
    const fileId = (await perform({ action: uploadOf(photo) }))?.data?.id;
    if (!fileId) return;
    const read = await perform({
      action: exp.receiptRecognizeApply({ receiptImgIds: [fileId] }),
      audit: {
        uiOperationId: 2,
        methodName: '发票文件识别',
        content: `手机端：发票文件识别, 发票ids ${fileId}`,
      },
    });
    if (read) return { ...photo, fileId, isReceiptImg: 1 };
  } finally {
    hideBusy(busy);
  }
}
