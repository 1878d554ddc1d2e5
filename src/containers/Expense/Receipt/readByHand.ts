import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Receipt, Recognition } from '@vorund/korvo-exp-model/lib/records/receipt';
import { type Id, succeeded } from '@vorund/korvo-util';
import { showFailure, showSuccess, whileBusy } from '../../../components/toast';
import { writeAudit } from '../../../helpers/audit';
import { readList } from '../../../helpers/read';
import { run, wait } from '../../../helpers/store';
import { audit, READ } from '../audit';

const PERIOD_MS = 6000;
const TRIES = 10;

/** Has people read a receipt that the service read badly. Gives nothing when they take too long, or nobody waits any more. */
export async function readByHand(requestId: Id, isWanted: () => boolean): Promise<Receipt | undefined> {
  const requestIds = [requestId];
  return whileBusy('正在识别...', async () => {
    writeAudit(audit(READ, '发票人工识别', `对识别请求 ${requestId} 人工识别`));
    const applied = await run(exp.receiptRecognizeAdvanceApply({ requestIds }));
    if (!succeeded(applied)) return void showFailure('识别失败');
    for (let tries = 0; tries < TRIES; tries++) {
      await wait(PERIOD_MS);
      if (!isWanted()) return;
      const [result] =
        (await readList<Recognition>(
          {
            action: exp.receiptRecognizeDataGet({ requestIds }),
            audit: audit(READ, '获取发票识别数据', `获取识别请求 ${requestId} 发票识别数据`),
          },
          { isQuiet: true },
        )) ?? [];
      if (!isWanted()) return;
      if (result?.receipt && Number(result.status) > 1) {
        showSuccess('识别成功');
        return result.receipt;
      }
    }
    showFailure('识别超时');
  });
}
