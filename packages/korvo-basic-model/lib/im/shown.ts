import type { Database } from '@vorund/korvo-sqlite';
import { handleError, type Tools } from '@vorund/korvo-util';
import type { ChatMessage, Conversation } from '../records/chat';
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
import { chatDatabase } from './settings';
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

const shown = ({ select }: Store) => select(({ im }): Lists => im);

const show = (store: Store, { chats, messages }: Lists) =>
  store.put({ type: 'updateState', payload: { chats: withUnreadCounts(chats, messages), messages } });

/**
 * The database follows the store, in order, and nobody waits for it. What it cannot keep, as in a browser's second
 * window, is shown all the same.
 */
const keep = (write: (database: Database) => Promise<unknown>) =>
  void chatDatabase().then(write).catch(handleError);

/** Shows what was kept before, followed by what has arrived until it is read, and nothing of anybody else's. */
export async function showSaved(store: Store) {
  const own = ownJids(store);
  const isOwn = isOf(own);

  function showAfter(saved: Lists) {
    const { chats, messages } = shown(store);
    show(store, {
      chats: lastOfEach([...saved.chats, ...chats.filter(isOwn)]),
      messages: [...saved.messages, ...newTo(saved.messages, messages.filter(isOwn))],
    });
  }

  showAfter({ chats: [], messages: [] });
  const database = await chatDatabase();
  const chats = await readChatsFromSQLite(database, own);
  const messages = await readMessagesFromSQLite(database, own);
  if (isOwn(ownJids(store))) showAfter({ chats, messages });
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
  keep((database) => saveMessages(database, added, changed, isOutgoing));
}

export function showAsRead(store: Store, chat: ConversationKey) {
  const { chats, messages } = shown(store);
  show(store, { chats, messages: withRead(messages, chat) });
  keep((database) => markRead(database, chat));
}
