import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ask } from '../components/ask';
import { isPerforming } from '../helpers/perform';

interface Question {
  title: string;
  message: string;
}

/** Who goes back while a form is being sent could not take it back by giving it up. */
const SENT = { title: '请稍候', message: '已经发出的内容不会撤回，还没有保存的将丢失' };

interface Leave {
  /** What leaving would lose; nothing when it loses nothing. */
  question?: Question;
  /** Saves. Gives nothing when that fails, and the screen stays. Missing where one can only go on or give up. */
  save?(): Promise<unknown>;
  /** What is done on the way out. Where it gives false the screen stays. */
  close?(): Promise<unknown>;
  /** Asked of who goes back again while that takes long. It ends without them. */
  closing?: Question;
}

/** One way out of a screen, whatever the person uses for it. Gives what leaves without asking. */
export function useLeave({ question, save, close, closing }: Leave) {
  const navigation = useNavigation();
  const state = useRef<'closing' | 'left'>(undefined);
  const closeQuestion = useRef<() => void>(undefined);
  useEffect(() => {
    state.current = undefined;
    return () => {
      state.current = 'left';
      // Asked while the screen was saving, it would save once more when that has been done.
      closeQuestion.current?.();
    };
  }, []);

  /** Another screen may be in sight by now: that one stays. */
  function goBack() {
    if (state.current !== 'closing' || !navigation.isFocused()) return;
    state.current = 'left';
    navigation.goBack();
  }

  /** Further presses while the screen still closes do nothing, or ask whether to wait. */
  async function leave() {
    if (state.current) return;
    state.current = 'closing';
    try {
      if (close && (await close()) === false) return;
      goBack();
    } finally {
      if (state.current === 'closing') {
        state.current = undefined;
        closeQuestion.current?.();
      }
    }
  }

  function askWhetherToWait({ title, message }: Question, does = goBack) {
    closeQuestion.current = ask(title, message, { text: '继续等待' }, { text: '直接返回', does });
  }

  useEffect(() =>
    navigation.addListener('beforeRemove', (event) => {
      if (state.current === 'left' || !(question || close)) return;
      // The session has ended, and with it what could be saved.
      if (event.data.action.type === 'RESET') return;
      event.preventDefault();
      if (state.current) return closing && askWhetherToWait(closing);
      if (!question) return void leave();
      // Once it has failed, the form's own question is due.
      if (!close && isPerforming())
        return askWhetherToWait(SENT, () => (isPerforming() ? void leave() : navigation.goBack()));
      const { title, message } = question;
      if (!save) {
        const giveUp = { text: '放弃', isDanger: true, does: () => void leave() };
        closeQuestion.current = ask(title, message, { text: '继续编辑' }, giveUp);
        return;
      }
      const saveAndLeave = async () => {
        if (await save()) await leave();
      };
      closeQuestion.current = ask(
        title,
        message,
        { text: '保存', does: () => void saveAndLeave() },
        { text: '继续编辑' },
        { text: '不保存，直接返回', isDanger: true, does: () => void leave() },
      );
    }),
  );
  return leave;
}
