import { takeTurns } from '@vorund/korvo-sqlite';
import type { Tools } from '@vorund/korvo-util';
import type { ChatMessage } from '../records/chat';
import { markRead, readChatsFromSQLite, readMessagesFromSQLite, saveMessages } from './database';
import { type Focus, withRead, withUnreadCounts } from './lists';
import { chatDatabase } from './settings';

export type Store = Pick<Tools, 'put' | 'select'>;

/** Whose messages the store shows, and of which company. */
export const ownJids = ({ select }: Store): { myJid: string; companyJid: string } =>
  select(({ user }) => ({
    myJid: user?.session?.user?.jid ?? '',
    companyJid: user?.session?.company?.jid ?? '',
  }));

/** One change after the other, so that each begins with what the one before left in the store. */
const inTurn = takeTurns();

/**
 * Changes the messages in the store, and the conversations with them. The store is the only one to hold them all:
 * reading them again for each new one would take longer with every message. Nothing is shown to the next person.
 */
async function show(store: Store, change: (messages: ChatMessage[]) => ChatMessage[]) {
  const { myJid, companyJid } = ownJids(store);
  const chats = await readChatsFromSQLite(await chatDatabase(), myJid, companyJid);
  const now = ownJids(store);
  if (now.myJid !== myJid || now.companyJid !== companyJid) return;
  const messages = change(store.select(({ im }) => im.messages));
  store.put({ type: 'updateState', payload: { chats: withUnreadCounts(chats, messages), messages } });
}

/** Shows what earlier sessions left. */
export const showSaved = (store: Store) =>
  inTurn(async () => {
    const { myJid, companyJid } = ownJids(store);
    const messages = await readMessagesFromSQLite(await chatDatabase(), myJid, companyJid);
    await show(store, () => messages);
  });

export const saveAndShow = (store: Store, messages: ChatMessage[], isOutgoing?: boolean) =>
  inTurn(async () => {
    const added = await saveMessages(await chatDatabase(), messages, isOutgoing);
    const { myJid, companyJid } = ownJids(store);
    const own = added.filter((message) => message.myJid === myJid && message.companyJid === companyJid);
    await show(store, (shown) => [...shown, ...own]);
  });

export const readAndShow = (store: Store, chat: Focus) =>
  inTurn(async () => {
    await markRead(await chatDatabase(), chat);
    await show(store, (shown) => withRead(shown, chat));
  });
