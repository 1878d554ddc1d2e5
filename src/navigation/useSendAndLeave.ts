import type { EffectAction } from '@vorund/korvo-util';
import { useRef } from 'react';
import { type Performance, perform } from '../helpers/perform';
import { noteScreen } from './navigation';
import { useLeave } from './useLeave';

export const NOT_SENT = { title: '放弃编辑内容？', message: '还没有提交的内容将丢失' };

/** These differ from form to form, though the same is sent. */
const OWN_TO_FORM = new Set(['submitTime', '_uid']);

const nameOf = (action: EffectAction) =>
  JSON.stringify(action, (key, value) => (OWN_TO_FORM.has(key) ? undefined : value));

interface Sending {
  /** Going back from it asks first while it is edited. */
  form?: { isEdited: boolean };
  onSent?(): void;
}

/**
 * Sends what a screen was opened for, and leaves the screen once the service has it. After a failure everything stays.
 * If it may have arrived all the same, the next press asks before sending again: here even when the form has been changed,
 * and in a form that was opened anew when it sends the same.
 */
export function useSendAndLeave({ form, onSent }: Sending = {}) {
  const { leave } = useLeave({ question: form?.isEdited ? NOT_SENT : undefined });
  const thing = useRef<string>(undefined);
  return async (performance: Performance) => {
    thing.current ??= nameOf(performance.action);
    const { isStillHere = noteScreen() } = performance;
    if (!(await perform(performance, thing.current)) || !isStillHere()) return;
    await leave();
    onSent?.();
  };
}
