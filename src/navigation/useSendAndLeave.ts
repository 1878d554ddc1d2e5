import { useId } from 'react';
import { type Performance, perform } from '../helpers/perform';
import { useLeave } from './useLeave';

export const NOT_SENT = { title: '放弃编辑内容？', message: '还没有提交的内容将丢失' };

interface Sending {
  /** Going back from it asks first while it is edited. */
  form?: { isEdited: boolean };
  onSent?(): void;
}

/**
 * Sends what a screen was opened for, and leaves the screen once the service has it. After a failure everything stays.
 * If it may have arrived all the same, the next press asks before sending again, even when the form has been changed.
 */
export function useSendAndLeave({ form, onSent }: Sending = {}) {
  const { leave } = useLeave({ question: form?.isEdited ? NOT_SENT : undefined });
  const screen = useId();
  return async (performance: Performance) => {
    if (!(await perform(performance, screen))) return;
    await leave();
    onSent?.();
  };
}
