import { takeTurns } from '@vorund/korvo-sqlite';
import { handleError, type Tools } from '@vorund/korvo-util';
import type { ChatMessage, Conversation } from '../records/chat';
import { markRead, readChatsFromSQLite, readMessagesFromSQLite, saveMessages } from './database';
import { type ConversationKey, withMessages, withRead, withUnreadCounts } from './lists';
import { chatDatabase } from './settings';
import { ChatObjectWithNewMessage } from './stanzas';

export type Store = Pick<Tools, 'put' | 'select'>;

interface Lists {
  chats: Conversation[];
  messages: ChatMessage[];
}

/** Whose messages the store shows, and of which company. */
export const ownJids = ({ select }: Store): { myJid: string; companyJid: string } =>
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
    const known = new Set(
      store.select(({ im }) => im.messages).map((message: ChatMessage) => message.messageId),
    );
    const added = arrived.filter((message) => {
      const isNew = !known.has(message.messageId) && ChatObjectWithNewMessage(message);
      known.add(message.messageId);
      return isNew;
    });
    if (added.length === 0) return;
    await chatDatabase()
      .then((database) => saveMessages(database, added, isOutgoing))
      .catch(handleError);
    const { myJid, companyJid } = ownJids(store);
    const own = added.filter((message) => message.myJid === myJid && message.companyJid === companyJid);
    const { chats, messages } = store.select(({ im }): Lists => im);
    show(store, { chats: withMessages(chats, own), messages: [...messages, ...own] });
  });

export const readAndShow = (store: Store, chat: ConversationKey) =>
  inTurn(async () => {
    const { chats, messages } = store.select(({ im }): Lists => im);
    show(store, { chats, messages: withRead(messages, chat) });
    await markRead(await chatDatabase(), chat);
  });
