import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { read } from '../../helpers/read';
import { wait } from '../../helpers/store';

const PAUSE = 1000;

/**
 * Waits until a service has done long work, and tells whether it has. A failure is told to the person; who stops waiting
 * leaves the service at work.
 */
export async function waitForTask(taskId: unknown, stop?: AbortSignal): Promise<boolean> {
  for (;;) {
    await wait(PAUSE);
    if (stop?.aborted) return false;
    const task = await read(basic.basicImportResultGet({ taskId }));
    if (!task || stop?.aborted) return false;
    if (Number(task.data?.isFinished) === 1) return true;
  }
}
