import { useId } from 'react';
import { type Performance, perform } from '../helpers/perform';
import { useLeave } from './useLeave';

export const NOT_SENT = { title: '放弃编辑内容？', message: '还没有提交的内容将丢失' };

interface Sending {
  /** Who goes back with something typed is asked. */
  form?: { isEdited: boolean };
  onSent?(): void;
}

/**
 * Sends what a screen was opened for, and leaves it once the service has it. Else everything stays, and where it may have
 * arrived all the same, the next press asks first, whatever has been changed in the form.
 */
export function useSendAndLeave({ form, onSent }: Sending = {}) {
  const leave = useLeave({ question: form?.isEdited ? NOT_SENT : undefined });
  const screen = useId();
  return async (performance: Performance) => {
    if (!(await perform(performance, screen))) return;
    await leave();
    onSent?.();
  };
}
