import { useId } from 'react';
import { answerTo } from '../../components/ask';
import { useLeave } from '../../navigation/useLeave';
import { EVENT_KINDS } from './eventKinds';
import { type OwnEvent, saveDraft, submitEvent } from './ownEvents';

const QUESTION = { title: '是否保存草稿？', message: '不保存草稿将丢失编辑内容' };

interface DraftedEntry extends Pick<OwnEvent, 'eventType' | 'subject'> {
  /** Whether leaving would lose something. */
  isEdited: boolean;
  /** What was entered, as it is kept. */
  entry(): object;
  /** What a new draft would cost, if anything. */
  loss?: string;
}

/** The ways out of what an employee enters. Where the service fails, the screen stays with all that was entered. */
export function useDraftedEntry({ eventType, subject, isEdited, entry, loss }: DraftedEntry) {
  const screen = useId();
  const save = async () =>
    (!loss || (await isAccepted(loss))) && saveDraft({ eventType, subject, entry: entry() });
  const { saveAndLeave, leaveAfter } = useLeave({ question: isEdited ? QUESTION : undefined, save });
  async function submission() {
    const whole = await EVENT_KINDS[eventType].toSubmit(entry());
    return whole && { eventType, subject, entry: whole };
  }
  return {
    saveAndLeave,
    submitAndLeave: () => leaveAfter(() => submitEvent(submission, screen)),
  };
}

async function isAccepted(loss: string) {
  const save = { text: '保存', isDanger: true };
  return (await answerTo('保存草稿？', loss, { text: '取消' }, save)) === save.text;
}
