import { NOTICE_TITLES } from '@vorund/korvo-basic-model/lib/im/events';
import type { Conversation, NoticeType } from '@vorund/korvo-basic-model/lib/records/chat';
import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import dayjs from 'dayjs';
import { newestFirst } from './chronology';
import { NOTICE_KINDS } from './noticeKinds';

/** The rows of the list: what was said, and the notices to come. */
export function conversationsOf(chats: Conversation[], session?: Session | null): Conversation[] {
  const { jid = '', regTime = '' } = session?.company ?? {};
  const missing = (Object.keys(NOTICE_KINDS) as NoticeType[]).flatMap((type) => {
    const { intro } = NOTICE_KINDS[type];
    if (!intro || chats.some((chat) => chat.type === type)) return [];
    return {
      type,
      title: NOTICE_TITLES[type],
      message: intro,
      myJid: session?.user?.jid ?? '',
      companyJid: jid,
      withJid: jid,
      timestamp: regTime,
      unreadCount: 0,
    };
  });
  return newestFirst([...chats, ...missing], ({ timestamp }) => dayjs(timestamp).valueOf());
}
