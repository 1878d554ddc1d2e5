import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { ChatMessage } from '@vorund/korvo-basic-model/lib/records/chat';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useReadAgain } from '../../components/list/changes';
import { useLatest } from '../../components/useLatest';
import { read } from '../../helpers/read';

/**
 * Whether each approval that a notice tells of still waits for the user. The service is asked again when another notice
 * comes, or something has changed; one that it was not asked about, or a service that fails, leaves the question open.
 */
export function useWaitingApprovals(notices: ChatMessage[]) {
  const [answer, setAnswer] = useState<{ waits?: Map<string | undefined, boolean> }>();
  const latest = useLatest();
  // One comes back from an approval long after the drawing that it was opened from.
  const current = useRef(notices);
  current.current = notices;

  const load = useCallback(async () => {
    const asked = current.current.map(({ event }) => event?.msgId);
    await latest(read(basic.afRequestMySuspendedMsgIdListGet()), (told) => {
      const waiting = new Set([told?.data ?? []].flat().map(String));
      setAnswer({ waits: told && new Map(asked.map((msgId) => [msgId, waiting.has(String(msgId))])) });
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
