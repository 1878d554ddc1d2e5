import type { EffectAction } from '@vorund/korvo-util';
import { noteChange } from '../../components/list/changes';
import { showAlert } from '../../components/showAlert';
import { whileBusy } from '../../components/toast';
import type { Performance } from '../../helpers/perform';
import { whilePerforming } from '../../helpers/underway';
import { noteScreen } from '../../navigation/navigation';

interface ReadThenSend<T, R> {
  busy: string;
  /** What the service has by now. Nothing after a failure, which the person has been told. */
  read(): Promise<T | undefined>;
  /**
   * The change to send, or why there is none: it would take back what a colleague has changed meanwhile. The reason is read
   * on another screen once the person has left this one.
   */
  decide(now: T, isStillHere: boolean): EffectAction | string;
  /** Mostly `perform`. */
  send(performance: Performance): Promise<R>;
}

/**
 * For what a colleague may have changed since the screen read it. The change is sent even if the person leaves the screen
 * meanwhile; if it is not, they are told wherever they are.
 */
export function readThenSend<T, R>({ busy, read, decide, send }: ReadThenSend<T, R>) {
  const isStillHere = noteScreen();
  return whilePerforming(async () => {
    const now = await whileBusy(busy, read);
    if (now === undefined) {
      // Who has left takes it for done.
      if (!isStillHere()) showAlert('未完成：未能读取记录', '请重新打开后再操作');
      return;
    }
    const change = decide(now, isStillHere());
    if (typeof change !== 'string') return send({ busy, action: change, isStillHere });
    noteChange();
    showAlert('未完成：记录已经变化', change);
  });
}
