import type { Json } from '@vorund/korvo-util';

/** One row of the conversation list. */
export interface Conversation {
  id?: number;
  /** The signed-in person's chat identity. */
  myJid: string;
  companyJid: string;
  type: ChatType;
  /** The other person, or the company that sends the notices. */
  withJid: string;
  title: string;
  /** What was said last. */
  message: string;
  timestamp: string;
  unreadCount: number;
}

export type ChatType = 'chat' | NoticeType;
export type NoticeType = 'pay-advice' | 'af-notify' | 'notify' | 'imail-notify';

/** A message between two people ("chat") or a notice from a service ("headline"). */
export interface ChatMessage {
  id?: number;
  myJid: string;
  companyJid: string;
  messageId: string;
  type: string;
  xmlns: string;
  fromJid: string;
  fromBareJid: string;
  toJid: string;
  timestamp: string;
  body: string;
  html: string;
  event?: ChatEvent | null;
  /** Tells the kind of notice, see `eventName`. */
  eventXmlns?: string;
  isRead: number;
}

/** What a service tells with a notice. Which members there are depends on its kind. */
export interface ChatEvent {
  xmlns: string;
  subject?: string;
  id?: string;
  sessionId?: string;
  deviceCode?: string;
  enoId?: string;
  periodId?: string;
  /** The pay advance batch, for the advice of a pay advance. */
  pabId?: string;
  advicePage?: Json;
  afRequestId?: string;
  transId?: string;
  fromName?: string;
  toName?: string;
  statusId?: string;
  statusName?: string;
  approvalModuleId?: string;
  msgId?: string;
  type?: string;
  imailId?: string;
  fromPid?: string;
  fromJid?: string;
  summary?: string;
  pid?: string;
}
