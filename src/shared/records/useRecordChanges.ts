import { useRoute } from '@react-navigation/native';
import type { EffectAction } from '@vorund/korvo-util';
import { perform } from '../../helpers/perform';

/** After a change both this screen and the one that opened it read their records anew. */
export function useRecordChanges() {
  const { onDone } = (useRoute().params ?? {}) as { onDone?(): unknown };
  return (again: () => Promise<void>) => {
    const changed = () => {
      onDone?.();
      return again();
    };
    /** Gives whether the service has done it. */
    const change = async (busy: string, action: EffectAction) => {
      const answer = await perform({ action, busy });
      if (answer) await changed();
      return Boolean(answer);
    };
    return { changed, change };
  };
}

export type RecordChanges = ReturnType<ReturnType<typeof useRecordChanges>>;
