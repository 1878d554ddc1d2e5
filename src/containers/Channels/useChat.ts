import type { ChatMessage, Conversation } from '@vorund/korvo-basic-model/lib/records/chat';
import { useSelector } from 'react-redux';

interface State {
  im: { chats: Conversation[]; messages: ChatMessage[]; waiting: string[] };
}

/** What the chat holds, for screens. */
export const useChat = <K extends keyof State['im']>(part: K) => useSelector(({ im }: State) => im[part]);
