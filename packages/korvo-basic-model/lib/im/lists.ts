import type { ChatMessage, Conversation } from '../records/chat';
import { chatTypeOf } from './events';

/** Whose a row is, and in which company. */
export type Owner = Pick<ChatMessage, 'myJid' | 'companyJid'>;

export const isOf =
  ({ myJid, companyJid }: Owner) =>
  (row: Owner) =>
    row.myJid === myJid && row.companyJid === companyJid;

/** What tells one conversation from another. */
export type ConversationKey = Pick<Conversation, 'myJid' | 'companyJid' | 'type' | 'withJid'>;

/** A message of the open conversation arrives read. Their companies need not be the same. */
export function isOpen(focus: ConversationKey | null, message: ChatMessage) {
  if (!focus?.companyJid || !message.companyJid) return false;
  return (
    focus.myJid === message.myJid &&
    focus.withJid === message.fromBareJid &&
    focus.type === chatTypeOf(message)
  );
}

/** Each conversation once, as it was last. */
export const lastOfEach = (chats: Conversation[]) => [
  ...new Map(chats.map((chat) => [`${chat.companyJid} ${chat.type} ${chat.withJid}`, chat])).values(),
];

/** What has arrived and is not among the messages, each once. */
export function newTo(messages: ChatMessage[], arrived: ChatMessage[]) {
  const known = new Set(messages.map(({ messageId }) => messageId));
  return arrived.filter(({ messageId }) => !known.has(messageId) && known.add(messageId));
}

/**
 * Only what others have sent counts: the archive also brings what the person wrote on another device. A conversation that
 * has as many unread messages as before stays the same object.
 */
export function withUnreadCounts(chats: Conversation[], messages: ChatMessage[]): Conversation[] {
  const counts = new Map<string, number>();
  for (const message of messages) {
    if (message.isRead) continue;
    const key = `${chatTypeOf(message)} ${message.fromBareJid}`;
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  return chats.map((chat) => {
    const unreadCount = counts.get(`${chat.type} ${chat.withJid}`) ?? 0;
    return chat.unreadCount === unreadCount ? chat : { ...chat, unreadCount };
  });
}

/** The messages once their conversation has been opened. */
export const withRead = (messages: ChatMessage[], { type, withJid }: ConversationKey) =>
  messages.map((message) =>
    !message.isRead &&
    (message.fromBareJid === withJid || message.toJid === withJid) &&
    chatTypeOf(message) === type
      ? { ...message, isRead: 1 }
      : message,
  );
