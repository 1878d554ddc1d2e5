import { useStore } from '../../helpers/store';

/** What the chat holds, for screens. */
export const useChat = <K extends 'chats' | 'messages' | 'waiting'>(part: K) =>
  useStore(({ im }) => im[part]);
