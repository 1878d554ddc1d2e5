import { useId } from 'react';
import { answerTo } from '../../components/ask';
import { useOnePress } from '../../components/useOnePress';
import { useLeave } from '../../navigation/useLeave';
import { type OwnEvent, saveDraft, submitEvent } from './ownEvents';

const QUESTION = { title: '是否保存草稿？', message: '不保存草稿将丢失编辑内容' };

interface Entry {
  /** Whether leaving would lose something. */
  isEdited: boolean;
  /** What is kept as a draft. */
  draft(): OwnEvent;
  /** What goes to the company. */
  submission(): OwnEvent | Promise<OwnEvent | undefined>;
  /** What a new draft would cost, if anything. */
  loss?: string;
}

/** The ways out of what an employee enters. Where the service fails, the screen stays with all that was entered. */
export function useDraftedEntry({ isEdited, draft, submission, loss }: Entry) {
  const screen = useId();
  const inOnePress = useOnePress<void>();
  const save = async () => (!loss || (await isAccepted(loss))) && saveDraft(draft());
  const { leave, saveAndLeave } = useLeave({ question: isEdited ? QUESTION : undefined, save });
  return {
    saveAndLeave,
    submitAndLeave: () =>
      inOnePress(async () => {
        if (await submitEvent(submission, screen)) await leave();
      }),
  };
}

async function isAccepted(loss: string) {
  const save = { text: '保存', isDanger: true };
  return (await answerTo('保存草稿？', loss, { text: '取消' }, save)) === save.text;
}
