import { type EffectAction, succeeded } from '@vorund/korvo-util';
import { showErrorToast, whileBusy } from '../../components/toast';
import { run } from '../../helpers/store';
import { noteScreen } from '../../navigation/navigation';

/** Runs one action after the other, and then `goOn`: not after a failure, which is shown, nor once the screen was left. */
export const runSteps = (steps: EffectAction[], goOn: () => unknown) =>
  whileBusy('请稍候', async () => {
    const isStillHere = noteScreen();
    for (const step of steps) {
      const answer = await run(step);
      if (!succeeded(answer)) return showErrorToast(answer);
      if (!isStillHere()) return;
    }
    await goOn();
  });
