import { type Database, takeTurns } from '@vorund/korvo-sqlite';
import { handleError, type Tools } from '@vorund/korvo-util';
import type { ChatMessage, Conversation } from '../records/chat';
import { markRead, readChatsFromSQLite, readMessagesFromSQLite, saveMessages } from './database';
import { type ConversationKey, merged, withRead, withUnreadCounts } from './lists';
import { chatDatabase } from './settings';
import { ChatObjectWithNewMessage } from './stanzas';

export type Store = Pick<Tools, 'put' | 'select'>;

interface Lists {
  chats: Conversation[];
  messages: ChatMessage[];
}

type Owned = Pick<ChatMessage, 'myJid' | 'companyJid'>;

/** Whose messages the store shows, and of which company. */
export const ownJids = ({ select }: Store): Owned =>
  select(({ user }) => ({
    myJid: user?.session?.user?.jid ?? '',
    companyJid: user?.session?.company?.jid ?? '',
  }));

const show = (store: Store, { chats, messages }: Lists) =>
  store.put({ type: 'updateState', payload: { chats: withUnreadCounts(chats, messages), messages } });

/** One change after the other, so that each begins with what the one before left in the store. */
const inTurn = takeTurns();

/**
 * The database follows the store, in order, and nobody waits for it. What it cannot keep, as in a browser's second
 * window, is shown all the same.
 */
const keep = (write: (database: Database) => Promise<unknown>) =>
  void chatDatabase().then(write).catch(handleError);

/** Shows what was kept before, unless somebody else has signed in meanwhile. */
export const showSaved = (store: Store) =>
  inTurn(async () => {
    const { myJid, companyJid } = ownJids(store);
    const lists: Lists = { chats: [], messages: [] };
    try {
      const database = await chatDatabase();
      lists.chats = await readChatsFromSQLite(database, myJid, companyJid);
      lists.messages = await readMessagesFromSQLite(database, myJid, companyJid);
    } catch (error) {
      handleError(error);
    }
    const now = ownJids(store);
    if (now.myJid === myJid && now.companyJid === companyJid) show(store, lists);
  });

/** Shows and keeps what the store doesn't have yet. */
export const showAndSave = (store: Store, arrived: ChatMessage[], isOutgoing?: boolean) =>
  inTurn(async () => {
    const { chats, messages } = store.select(({ im }): Lists => im);
    const known = new Set(messages.map(({ messageId }) => messageId));
    const added: ChatMessage[] = [];
    const changed: Conversation[] = [];
    for (const message of arrived) {
      const chat = ChatObjectWithNewMessage(message);
      if (!chat || known.has(message.messageId)) continue;
      known.add(message.messageId);
      added.push(message);
      changed.push(chat);
    }
    if (added.length === 0) return;
    const own = ownJids(store);
    const isOwn = (row: Owned) => row.myJid === own.myJid && row.companyJid === own.companyJid;
    show(store, {
      chats: merged(chats, changed.filter(isOwn)),
      messages: [...messages, ...added.filter(isOwn)],
    });
    keep((database) => saveMessages(database, added, merged([], changed), isOutgoing));
  });

export const showAsRead = (store: Store, chat: ConversationKey) =>
  inTurn(async () => {
    const { chats, messages } = store.select(({ im }): Lists => im);
    show(store, { chats, messages: withRead(messages, chat) });
    keep((database) => markRead(database, chat));
  });
