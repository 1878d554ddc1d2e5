import type { Database } from '@vorund/korvo-sqlite';
import { handleError, type Tools } from '@vorund/korvo-util';
import type { ChatMessage, Conversation } from '../records/chat';
import { now } from './clock';
import { markRead, readChatsFromSQLite, readMessagesFromSQLite, saveMessages } from './database';
import {
  type ConversationKey,
  isOf,
  lastOfEach,
  newTo,
  type Owner,
  withRead,
  withUnreadCounts,
} from './lists';
import type { Lock } from './lock';
import { chatDatabase, lockOf } from './settings';
import { ChatObjectWithNewMessage } from './stanzas';

export type Store = Pick<Tools, 'put' | 'select'>;

interface Lists {
  chats: Conversation[];
  messages: ChatMessage[];
}

/** Whose messages the store shows, and of which company. */
export const ownJids = ({ select }: Store): Owner =>
  select(({ user }) => ({
    myJid: user?.session?.user?.jid ?? '',
    companyJid: user?.session?.company?.jid ?? '',
  }));

const secretOf = ({ select }: Store): string | undefined =>
  select(({ user }) => user?.session?.user?.jidPassword);

const shown = ({ select }: Store) => select(({ im }): Lists => im);

const show = (store: Store, { chats, messages }: Lists) =>
  store.put({ type: 'updateState', payload: { chats: withUnreadCounts(chats, messages), messages } });

/**
 * The database follows the store, in order, and nobody waits for it. What it cannot keep, as in a browser's second
 * window, is shown all the same.
 */
const keep = (store: Store, write: (database: Database, lock?: Lock) => Promise<unknown>) =>
  void Promise.all([chatDatabase(), lockOf(secretOf(store))])
    .then((tools) => write(...tools))
    .catch(handleError);

/** The conversations opened since the database began to hand over its messages, which come as they were before. */
let opened: ConversationKey[] = [];

/** Shows what was kept before, followed by what has arrived until it is read, and nothing of anybody else's. */
export async function showSaved(store: Store) {
  const own = ownJids(store);
  const isOwn = isOf(own);

  function showAfter(saved: Lists) {
    const { chats, messages } = shown(store);
    // Some may have been read since. What the archive repeats comes unread.
    const newest = new Map(messages.map((message) => [message.messageId, message]));
    show(store, {
      chats: lastOfEach([...saved.chats, ...chats.filter(isOwn)]),
      messages: [
        ...saved.messages.map((message) =>
          message.isRead ? message : (newest.get(message.messageId) ?? message),
        ),
        ...newTo(saved.messages, messages.filter(isOwn)),
      ],
    });
  }

  showAfter({ chats: [], messages: [] });
  const lock = await lockOf(secretOf(store));
  const database = await chatDatabase();
  const chats = await readChatsFromSQLite(database, own, lock);
  opened = [];
  const messages = await readMessagesFromSQLite(database, own, lock);
  if (isOwn(ownJids(store))) showAfter({ chats, messages: opened.reduce(withRead, messages) });
}

/** Shows and keeps what the store doesn't have yet. */
export function showAndSave(store: Store, arrived: ChatMessage[], isOutgoing?: boolean) {
  const { chats, messages } = shown(store);
  const added = newTo(messages, arrived.filter(ChatObjectWithNewMessage));
  if (added.length === 0) return;
  const changed = lastOfEach(added.flatMap((message) => ChatObjectWithNewMessage(message) ?? []));
  const isOwn = isOf(ownJids(store));
  show(store, {
    chats: lastOfEach([...chats, ...changed.filter(isOwn)]),
    messages: [...messages, ...added.filter(isOwn)],
  });
  keep(store, (database, lock) => saveMessages(database, added, changed, { isOutgoing, lock }));
}

/** What is said now comes after all that was said in the conversation, whatever the clocks say. */
export function timeAfter(store: Store, withJid: string) {
  const times = shown(store)
    .messages.filter(
      ({ type, toJid, fromBareJid }) => type === 'chat' && [toJid, fromBareJid].includes(withJid),
    )
    .map(({ timestamp }) => Date.parse(timestamp));
  return new Date(times.reduce((latest, time) => Math.max(latest, time || 0), now().getTime())).toISOString();
}

export function showAsRead(store: Store, chat: ConversationKey) {
  const { chats, messages } = shown(store);
  opened.push(chat);
  show(store, { chats, messages: withRead(messages, chat) });
  keep(store, (database) => markRead(database, chat));
}
