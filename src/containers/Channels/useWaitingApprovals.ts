import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { now } from '@vorund/korvo-basic-model/lib/im/clock';
import type { ChatMessage } from '@vorund/korvo-basic-model/lib/records/chat';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useReadAgain } from '../../components/list/changes';
import { useLatest } from '../../components/useLatest';
import { read } from '../../helpers/read';

/** A notice may be quicker than its request. After so long, the service knows both. */
const SETTLED_MS = 60_000;

/**
 * Whether each approval that a notice tells of still waits for the user. The service is asked again when another notice
 * comes, or something has changed. The question stays open for a notice that it doesn't know yet, and for all when the
 * reading fails.
 */
export function useWaitingApprovals(notices: ChatMessage[]) {
  const [answer, setAnswer] = useState<{ waits?: Map<string | undefined, boolean> }>();
  const latest = useLatest();
  // `load` is also called from older renders, and is to see the newest notices.
  const current = useRef(notices);
  current.current = notices;

  const load = useCallback(async () => {
    const asked = current.current;
    const isSettled = ({ timestamp }: ChatMessage) => now().getTime() - Date.parse(timestamp) > SETTLED_MS;
    await latest(read(basic.afRequestMySuspendedMsgIdListGet()), (told) => {
      const waiting = new Set([told?.data ?? []].flat().map(String));
      const isWaiting = ({ event }: ChatMessage) => waiting.has(String(event?.msgId));
      setAnswer((last) => {
        const known = asked.filter(
          (notice) => isWaiting(notice) || isSettled(notice) || last?.waits?.has(notice.event?.msgId),
        );
        return { waits: told && new Map(known.map((notice) => [notice.event?.msgId, isWaiting(notice)])) };
      });
    });
  }, [latest]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: notices are never taken back, only added
  useEffect(() => void load(), [load, notices.length]);
  useReadAgain(load);

  return {
    isLoading: !answer,
    hasFailed: answer !== undefined && !answer.waits,
    waits: (msgId: string) => answer?.waits?.get(msgId),
    load,
  };
}
