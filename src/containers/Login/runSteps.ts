import { type EffectAction, succeeded } from '@vorund/korvo-util';
import { hideBusy, showBusy, showErrorToast } from '../../components/toast';
import { run } from '../../helpers/store';
import { noteScreen } from '../../navigation/navigation';

/**
 * Runs one action after the other under one waiting toast, and gives the toast's key to whoever goes on from there.
 * Gives nothing after a failure, which the person has then read, or to a screen that was left meanwhile.
 */
export async function runSteps(...steps: EffectAction[]): Promise<number | undefined> {
  const waiting = showBusy('请稍候');
  const isStillHere = noteScreen();
  for (const step of steps) {
    const answer = await run(step);
    if (succeeded(answer) && isStillHere()) continue;
    hideBusy(waiting);
    return succeeded(answer) ? undefined : void showErrorToast(answer);
  }
  return waiting;
}
