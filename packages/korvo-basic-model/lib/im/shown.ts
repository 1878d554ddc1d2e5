import { takeTurns } from '@vorund/korvo-sqlite';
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

/**
 * Keeps and shows what the store doesn't have yet. Without a database, as in a browser's second window, it is shown
 * all the same.
 */
export const saveAndShow = (store: Store, arrived: ChatMessage[], isOutgoing?: boolean) =>
  inTurn(async () => {
    const known = new Set(store.select(({ im }): Lists => im).messages.map(({ messageId }) => messageId));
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
    await chatDatabase()
      .then((database) => saveMessages(database, added, merged([], changed), isOutgoing))
      .catch(handleError);
    const own = ownJids(store);
    const isOwn = (row: Owned) => row.myJid === own.myJid && row.companyJid === own.companyJid;
    const { chats, messages } = store.select(({ im }): Lists => im);
    show(store, {
      chats: merged(chats, changed.filter(isOwn)),
      messages: [...messages, ...added.filter(isOwn)],
    });
  });

export const readAndShow = (store: Store, chat: ConversationKey) =>
  inTurn(async () => {
    const { chats, messages } = store.select(({ im }): Lists => im);
    show(store, { chats, messages: withRead(messages, chat) });
    await markRead(await chatDatabase(), chat);
  });
