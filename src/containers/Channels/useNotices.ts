import { chatTypeOf } from '@vorund/korvo-basic-model/lib/im/events';
import type { NoticeType } from '@vorund/korvo-basic-model/lib/records/chat';
import { useMemo } from 'react';
import { newestFirst } from './chronology';
import { useChat } from './useChat';

/** What the services told, the newest first. */
export function useNotices(type: NoticeType) {
  const messages = useChat('messages');
  return useMemo(() => {
    const notices = messages.filter((message) => message.event && chatTypeOf(message) === type);
    return newestFirst(notices, ({ timestamp }) => Date.parse(timestamp));
  }, [messages, type]);
}
