import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { OpensForms } from '../../components/list/OpensForms';
import { WorkCard } from '../../components/list/WorkCard';
import { showFailure } from '../../components/toast';
import { prettyTimestamp } from '../../helpers/prettyTime';
import { EVENT_KINDS } from './eventKinds';
import { contentOf } from './ownChanges';
import { submitEvent } from './ownEvents';

interface Props {
  /** An entry opens the newest draft of its kind. Another one can only be submitted. */
  draft: WorkEvent & { canOpen?: boolean };
}

/** A draft, to go on with or to submit as it is. */
export function DraftCard({ draft }: Props) {
  const { eventType, subject, abstractStr, timeInsert, canOpen } = draft;
  const kind = eventType && EVENT_KINDS[eventType];

  async function submit() {
    if (!eventType || !kind) return;
    const kept = contentOf(draft);
    if (!kept) return showFailure('草稿内容无法读取，请重新填报');
    await submitEvent(async () => {
      const entry = await kind.toSubmit(kept);
      return entry && { eventType, subject, abstractStr, entry, ...kind.withDraft };
    }, `${eventType} ${timeInsert}`);
  }

  return (
    <OpensForms>
      <WorkCard
        title={kind?.title}
        time={prettyTimestamp(timeInsert)}
        summary={abstractStr}
        onPress={canOpen ? kind?.open : undefined}
        act={kind && { title: '提交', does: submit }}
      />
    </OpensForms>
  );
}
