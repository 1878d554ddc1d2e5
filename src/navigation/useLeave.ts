import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ask } from '../components/ask';
import { isCovered } from '../components/busy';
import { isAwaited } from './awaitHere';

interface Question {
  title: string;
  message: string;
}

/** Leaving does not take back what is being sent. */
const SENT = { title: '请稍候', message: '已经发出的内容不会撤回，还没有保存的将丢失' };

interface Leave {
  /** Asked before leaving; missing while nothing would be lost. A function tells at that moment. */
  question?: Question | (() => Question | undefined);
  /** Saves. If it gives nothing, it has failed and the screen stays. Without it one can only go on or give up. */
  save?(): Promise<unknown>;
  /** Runs on the way out. If it gives false the screen stays. A function that it gives runs on the screen below. */
  close?(): Promise<unknown>;
  /** Asked when the person goes back again while `close` runs, which goes on either way. */
  closing?: Question;
}

/** Governs every way out of a screen: the header's, the phone's and the browser's. What it gives does not ask. */
export function useLeave({ question, save, close, closing }: Leave) {
  const navigation = useNavigation();
  const state = useRef<'closing' | 'left'>(undefined);
  const isSaving = useRef(false);
  const closeQuestion = useRef<() => void>(undefined);
  useEffect(() => {
    state.current = undefined;
    return () => {
      state.current = 'left';
      // Left open, the question could still save once more.
      closeQuestion.current?.();
    };
  }, []);

  /** Not if another screen has opened meanwhile: it would close that one. */
  function goBack() {
    if (state.current !== 'closing' || !navigation.isFocused()) return false;
    state.current = 'left';
    navigation.goBack();
    return true;
  }

  /** Further presses while the screen still closes do nothing, or ask whether to wait. */
  async function leave() {
    if (state.current) return;
    state.current = 'closing';
    try {
      const next = close && (await close());
      if (next !== false && goBack() && typeof next === 'function') next();
    } finally {
      if (state.current === 'closing') {
        state.current = undefined;
        closeQuestion.current?.();
      }
    }
  }

  /**
   * Leaves the screen once `task` has done what it is for. If it gives nothing, the screen stays. Further presses meanwhile
   * do nothing.
   */
  async function leaveAfter(task?: () => Promise<unknown>) {
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      if (await task?.()) await leave();
    } finally {
      isSaving.current = false;
    }
  }

  const saveAndLeave = () => leaveAfter(save);

  /** True from the press on, also while something is read before it is sent. */
  const isSending = () => isSaving.current || (!close && isCovered());

  function askWhetherToWait({ title, message }: Question, does: () => void = goBack) {
    closeQuestion.current = ask(title, message, { text: '继续等待' }, { text: '直接返回', does });
  }

  useEffect(() =>
    navigation.addListener('beforeRemove', (event) => {
      if (state.current === 'left' || isAwaited() || !(question || close)) return;
      // The session has ended: nothing can be saved any more.
      if (event.data.action.type === 'RESET') return;
      event.preventDefault();
      if (state.current) return closing && askWhetherToWait(closing);
      const asked = typeof question === 'function' ? question() : question;
      if (!asked) return void leave();
      // If sending has failed by the time of the answer, going back asks the form's own question.
      if (isSending())
        return askWhetherToWait(SENT, () => (isSending() ? void leave() : navigation.goBack()));
      const { title, message } = asked;
      if (!save) {
        const giveUp = { text: '放弃', isDanger: true, does: () => void leave() };
        closeQuestion.current = ask(title, message, { text: '继续编辑' }, giveUp);
        return;
      }
      closeQuestion.current = ask(
        title,
        message,
        { text: '保存', does: () => void saveAndLeave() },
        { text: '继续编辑' },
        { text: '不保存，直接返回', isDanger: true, does: () => void leave() },
      );
    }),
  );
  return { leave, saveAndLeave, leaveAfter };
}
