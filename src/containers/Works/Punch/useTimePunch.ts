import { useFocusEffect } from '@react-navigation/native';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { Punch, PunchContext } from '@vorund/korvo-time-model/lib/records/punch';
import { useCallback, useState } from 'react';
import { whileBusy } from '../../../components/toast';
import { perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { useUser } from '../../../helpers/session';
import { inSession, wait } from '../../../helpers/store';
import { abnormal, geoLocText, type Judgement, judgeIsNormal, OUTSIDE } from './punchPlace';
import { lookAround, useOwnPlace } from './useOwnPlace';
import { useReturn } from './useReturn';

interface PunchKind {
  /** From anywhere, and so marked. */
  isOutside: boolean;
  /** What the punch is unless the current shift asks for another: 10 in, 11 out. */
  punchTypeId: number;
}

/** A punch waits no longer for its place. */
const PATIENCE_MS = 10_000;

/** Knows whether the employee may punch here and now, and does it. */
export function useTimePunch() {
  const { session } = useUser();
  const [context, setContext] = useState<PunchContext>();
  const [hasFailed, setFailed] = useState(false);
  const { place, bssid = null, isLost, locateAgain, forget } = useOwnPlace();
  const isUnknown = hasFailed && !context;

  const loadContext = useCallback(async () => {
    setFailed(false);
    // What an earlier shift asked for is not to be sent.
    setContext(undefined);
    const answer = await read<PunchContext>({
      action: time.myTimeContextGet(),
      audit: { methodName: '获取环境信息', content: '手机端: 获取环境信息' },
    });
    if (answer) setContext(answer.data ?? {});
    else setFailed(true);
  }, []);

  // A punch may have changed what the current shift asks for.
  useFocusEffect(useCallback(() => void loadContext(), [loadContext]));
  // After a while away another shift may have begun, and the phone may be elsewhere.
  useReturn(
    useCallback(() => {
      forget();
      void loadContext();
    }, [forget, loadContext]),
  );

  function judge(): Judgement {
    if (isLost) return abnormal(OUTSIDE);
    if (!context) return isUnknown ? abnormal('未能获取上班组信息') : { isNormal: false };
    return place ? judgeIsNormal(context, place, bssid) : { isNormal: false };
  }

  /** A punch from outside may be sent before the position is known: it waits for one, though not for long. */
  async function findPlace() {
    if (place || isLost) return { place, bssid };
    const around = await inSession(Promise.race([lookAround(), wait(PATIENCE_MS)]));
    return { bssid, ...around?.found };
  }

  /** Covers the screen at once: nothing else takes the second of two taps, as each tells another time. */
  const punch = (kind: PunchKind) => whileBusy('请稍候', () => sendPunch(kind));

  /** Gives when and where, once the service has it. */
  async function sendPunch({ isOutside, punchTypeId: usualTypeId }: PunchKind) {
    const now = new Date();
    const { place, bssid } = await findPlace();
    const enoId = session?.enoId;
    const punchTypeId = context?.currShift?.punchTypeId || usualTypeId;
    const record: Punch = {
      enoId,
      workgroupId: context?.workgroup?.id,
      punchTypeId,
      punchTime: now.toISOString(),
      geoLoc: geoLocText(place),
      bbsid: bssid,
    };
    const methodName = isOutside ? '外勤打卡' : '打卡';
    const send = isOutside ? time.myTimePunchOutside : time.myTimePunch;
    const answer = await perform({
      action: send({ punch: record }),
      audit: {
        uiOperationId: 2,
        methodName,
        content: `手机端: 雇佣号${enoId}${methodName}, 打卡类型${punchTypeId},时间${now.getTime()}`,
      },
    });
    return answer && { time: now, place };
  }

  function retry() {
    if (isUnknown) void loadContext();
    if (isLost) locateAgain();
  }

  return {
    context,
    place,
    ...judge(),
    isLost,
    retry: isUnknown || isLost ? retry : undefined,
    punch,
  };
}
