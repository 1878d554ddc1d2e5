import { useId } from 'react';
import { useLeave } from '../../navigation/useLeave';
import { type OwnEvent, saveDraft, submitEvent } from './ownEvents';

const QUESTION = { title: '是否保存草稿？', message: '不保存草稿将丢失编辑内容' };

interface Entry {
  /** Whether leaving would lose something. */
  isEdited: boolean;
  /** What is kept as a draft. */
  draft(): OwnEvent;
  /** What goes to the company. */
  submission(): OwnEvent;
}

/** The ways out of what an employee enters. Where the service fails, the screen stays with all that was entered. */
export function useDraftedEntry({ isEdited, draft, submission }: Entry) {
  const screen = useId();
  const save = () => saveDraft(draft());
  const { leave, saveAndLeave } = useLeave({ question: isEdited ? QUESTION : undefined, save });
  return {
    saveAndLeave,
    submitAndLeave: async () => {
      if (await submitEvent(submission(), screen)) await leave();
    },
  };
}
