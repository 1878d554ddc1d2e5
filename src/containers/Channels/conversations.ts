import { NOTICE_TITLES } from '@vorund/korvo-basic-model/lib/im/events';
import type { Conversation, NoticeType } from '@vorund/korvo-basic-model/lib/records/chat';
import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import dayjs from 'dayjs';
import { newestFirst } from './chronology';

/** Always in the list, and what they say before the first notice. */
const EXPECTED: [NoticeType, string][] = [
  ['af-notify', '与审批相关的提醒通知都在这里，例如请假审批、费用报销审批等等'],
  ['pay-advice', '有薪酬相关的提醒通知都在这里，例如发薪通知'],
  ['notify', '企业的各种通知放在这里，例如已加入企业通知、工作提醒通知等'],
];

/** The rows of the list: what was said, and the notices to come, which are as old as the company. */
export function conversationsOf(chats: Conversation[], session?: Session | null): Conversation[] {
  const { jid = '', regTime = '' } = session?.company ?? {};
  const missing = EXPECTED.filter(([type]) => !chats.some((chat) => chat.type === type));
  const rows = missing.map(([type, message]) => ({
    type,
    title: NOTICE_TITLES[type],
    message,
    myJid: session?.user?.jid ?? '',
    companyJid: jid,
    withJid: jid,
    timestamp: regTime,
    unreadCount: 0,
  }));
  return newestFirst([...chats, ...rows], ({ timestamp }) => dayjs(timestamp).valueOf());
}
