import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { isOn } from '../../components/form/flags';
import { ticks } from '../../components/ticks';
import { showFailure } from '../../components/toast';
import { read } from '../../helpers/read';
import { wait } from '../../helpers/store';

const PAUSE = 1000;
/** A task that takes longer may never be reported as done, and the sheet must not wait for it for ever. */
const PATIENCE = 60 * 60_000;

/** Waits until a service has done long work, and tells whether it has. A failure is told to the person. */
export async function waitForTask(taskId: unknown): Promise<boolean> {
  const end = ticks() + PATIENCE;
  for (;;) {
    await wait(PAUSE);
    const task = await read(basic.basicImportResultGet({ taskId }));
    if (!task) return false;
    if (isOn(task.data?.isFinished)) return true;
    if (ticks() > end) {
      showFailure('服务器还没有算完薪酬表，请稍后重新打开查看');
      return false;
    }
  }
}
