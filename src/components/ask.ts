import ActionSheet from '@ant-design/react-native/es/action-sheet';
import Modal from '@ant-design/react-native/es/modal';
import { color } from './theme';

/** A word that does something; nothing where it is not offered. The last one destroys when it is marked. */
interface Offer {
  text: string;
  does?(): void;
  isDanger?: boolean;
}

/** Offers what can be done with a thing. "取消" comes last. */
export function offer(...offers: (Offer | false | undefined)[]) {
  const shown = offers.filter((one): one is Offer => Boolean(one));
  const danger = shown.findIndex(({ isDanger }) => isDanger);
  ActionSheet.showActionSheetWithOptions(
    {
      options: [...shown.map(({ text }) => text), '取消'],
      cancelButtonIndex: shown.length,
      ...(danger >= 0 && { destructiveButtonIndex: danger }),
    },
    (choice) => shown[choice]?.does?.(),
  );
}

/** A question with a few answers. */
export const ask = (title: string, message: string | undefined, ...answers: Offer[]) =>
  void Modal.alert(
    title,
    message,
    answers.map(({ text, does, isDanger }) => ({
      text,
      onPress: does,
      style: isDanger ? { color: color.red } : undefined,
    })),
  );

/** Asks before something is gone for good. */
export const askToDelete = (name: string | undefined, does: () => void) =>
  ask(`确定删除 ${name ?? ''} 吗？`, undefined, { text: '取消' }, { text: '删除', isDanger: true, does });
