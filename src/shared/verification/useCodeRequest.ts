import { userActions } from '@vorund/korvo-basic-model/lib/userActions';
import { succeeded } from '@vorund/korvo-util';
import { useEffect, useRef, useState } from 'react';
import { showErrorToast } from '../../components/toast';
import { run } from '../../helpers/store';

const SECONDS_AFTER_CODE = 60;
const SECONDS_AFTER_FAILURE = 10;

/** What a code is for, where that is not signing in. */
type Purpose = 'wechat_unbind' | 'alipay_unbind';

/** Asks for an SMS code, and makes the person wait before the next one. */
export function useCodeRequest(type?: Purpose) {
  const [token, setToken] = useState<string | null>(null);
  const [code, setCode] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [seconds, setSeconds] = useState(0);
  const end = useRef(0);

  function wait(duration: number) {
    end.current = Date.now() + duration * 1000;
    setSeconds(duration);
  }

  useEffect(() => {
    if (seconds === 0) return;
    const tick = setTimeout(() => {
      // A phone stops the client's timers while the person looks for the message.
      const left = Math.round((end.current - Date.now()) / 1000);
      setSeconds(Math.max(0, Math.min(left, seconds - 1)));
    }, 1000);
    return () => clearTimeout(tick);
  }, [seconds]);

  async function request(mobile: string) {
    setBusy(true);
    const answer = await run(userActions.userMobileVerificationInfoGet({ type, mobile }));
    setBusy(false);
    if (!succeeded(answer)) {
      wait(SECONDS_AFTER_FAILURE);
      return showErrorToast(answer);
    }
    wait(SECONDS_AFTER_CODE);
    setToken(answer.data?.token ?? null);
    // The message may come, and be typed, before a slow answer. What stood there before is out of date.
    setCode((typed) => answer.data?.code || (typed === code ? '' : typed));
  }

  return { token, code, setCode, isBusy, seconds, request };
}
