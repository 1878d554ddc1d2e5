import type { ChatMessage, Conversation } from '../records/chat';
import { chatTypeOf } from './events';

/** What the person has open. From the address book it is known by its peer alone. */
export type Focus = Pick<Conversation, 'myJid' | 'companyJid' | 'type' | 'withJid'>;

/** A message of the open conversation arrives read. Notices name another company than their conversation may. */
export function isOpen(focus: Focus | null, message: ChatMessage) {
  if (!focus?.companyJid || !message.companyJid) return false;
  return (
    focus.myJid === message.myJid &&
    focus.withJid === message.fromBareJid &&
    focus.type === chatTypeOf(message)
  );
}

const key = (type: string | undefined, withJid: string) => `${type} ${withJid}`;

/** Unread messages count in both directions: the archive brings also what was written on another device. */
export function withUnreadCounts(chats: Conversation[], messages: ChatMessage[]): Conversation[] {
  const counts = new Map<string, number>();
  for (const message of messages) {
    if (message.isRead) continue;
    const type = chatTypeOf(message);
    for (const jid of [message.fromBareJid, message.toJid]) {
      counts.set(key(type, jid), (counts.get(key(type, jid)) ?? 0) + 1);
    }
  }
  return chats.map((chat) => ({ ...chat, unreadCount: counts.get(key(chat.type, chat.withJid)) ?? 0 }));
}

/** The messages once their conversation has been opened. */
export const withRead = (messages: ChatMessage[], { type, withJid }: Focus) =>
  messages.map((message) =>
    !message.isRead &&
    (message.fromBareJid === withJid || message.toJid === withJid) &&
    chatTypeOf(message) === type
      ? { ...message, isRead: 1 }
      : message,
  );
