import { isSame } from '@vorund/korvo-util';
import { useEffect, useRef } from 'react';
import { closeFrames } from '../components/frame/frames';
import { whileBusy } from '../components/toast';
import { useUser } from '../helpers/session';
import { loadScreens } from '../navigation/loadScreens';
import { startAt } from '../navigation/navigation';

/** A session can get another role or company at the service. Nothing that was open belongs to that one. */
export function useOtherRole() {
  const { sessionId, session } = useUser();
  const known = useRef({ sessionId, session });
  useEffect(() => {
    const before = known.current;
    known.current = { sessionId, session };
    if (!session || sessionId !== before.sessionId || !before.session?.roleId) return;
    if (isSame([session.cid, session.roleId], [before.session.cid, before.session.roleId])) return;
    closeFrames();
    void (session.cid && session.roleId ? beginAnew() : chooseAnew());
  }, [sessionId, session]);
}

async function beginAnew() {
  startAt('App');
  (await loadScreens()).postLoginFlow();
}

async function chooseAnew() {
  startAt('LoginByPhoneNumber');
  const { selectMyCompany } = await loadScreens();
  await whileBusy('请稍候', selectMyCompany);
}
