import type { Database, Row, Write } from '@vorund/korvo-sqlite';
import type { ChatMessage, Conversation } from '../records/chat';
import { eventNamespaces } from './events';
import type { Focus } from './lists';
import { ChatObjectWithNewMessage, parsed } from './stanzas';

const CHAT = ['myJid', 'companyJid', 'type', 'withJid', 'title', 'message', 'timestamp', 'dbTime'];
const MESSAGE = [
  ...['myJid', 'companyJid', 'messageId', 'type', 'xmlns', 'fromJid', 'fromBareJid', 'toJid', 'timestamp'],
  ...['body', 'eventJson', 'eventXmlns', 'html', 'isRead', 'dbTime'],
];

/** Writes rows that their first columns, `keys` of them, tell apart; one that is there already keeps its id. */
function insert(
  rule: 'REPLACE' | 'IGNORE',
  table: string,
  columns: string[],
  keys: number,
  records: object[],
) {
  const isSame = columns.slice(0, keys).map((column, i) => `${column} = ?${i + 1}`);
  return {
    sql: `INSERT OR ${rule} INTO ${table} (id, ${columns}) VALUES (
      (SELECT id FROM ${table} WHERE ${isSame.join(' AND ')}), ${columns.map((_, i) => `?${i + 1}`)})`,
    rows: records.map((record) => columns.map((column) => (record as Row)[column] ?? '')),
  };
}

export const writeChatToSQLite = (chats: Conversation[]): Write => {
  const dbTime = new Date().toISOString();
  return insert(
    'REPLACE',
    'Tb_Chat',
    CHAT,
    4,
    chats.map((chat) => ({ ...chat, dbTime })),
  );
};

export const writeMessageToSQLite = (messages: ChatMessage[]): Write => {
  const dbTime = new Date().toISOString();
  const rows = messages.map((message) => ({
    ...message,
    eventJson: message.event && JSON.stringify(message.event),
    dbTime,
  }));
  return insert('IGNORE', 'Tb_Message', MESSAGE, 3, rows);
};

/** Keeps messages and what their conversations become, all or none. Gives those that were not there yet. */
export async function saveMessages(database: Database, messages: ChatMessage[], isOutgoing = false) {
  /** A conversation shows the message that was saved last. */
  const chats = new Map<string, Conversation>();
  const kept = messages.filter((message) => {
    const chat = ChatObjectWithNewMessage(message);
    if (chat) chats.set([chat.companyJid, chat.type, chat.withJid].join(' '), chat);
    return chat;
  });
  const [ids] = await database.excuteAll([
    writeMessageToSQLite(kept),
    writeChatToSQLite([...chats.values()]),
    {
      sql: 'INSERT INTO Tb_Outbox (myJid, companyJid, messageId) VALUES (?, ?, ?)',
      rows: isOutgoing ? kept.map(({ myJid, companyJid, messageId }) => [myJid, companyJid, messageId]) : [],
    },
  ]);
  return kept.flatMap((message, i) => (ids[i] ? [{ ...message, id: ids[i] }] : []));
}

export async function markRead(database: Database, { myJid, companyJid, withJid, type }: Focus) {
  const rows = eventNamespaces(type).map((xmlns) => [myJid, companyJid, withJid, xmlns]);
  await database.excuteAll(
    ['fromBareJid', 'toJid'].map((peer) => ({
      sql: `UPDATE Tb_Message SET isRead = 1
        WHERE myJid = ? AND companyJid = ? AND ${peer} = ? AND eventXmlns = ? AND isRead = 0`,
      rows,
    })),
  );
}

export const readChatsFromSQLite = (database: Database, myJid: string, companyJid: string) =>
  database.excuteQuery<Conversation>({
    sql: 'SELECT * FROM Tb_Chat WHERE myJid = ? AND companyJid = ?',
    params: [myJid, companyJid],
  });

export async function readMessagesFromSQLite(database: Database, myJid: string, companyJid: string) {
  const rows = await database.excuteQuery<ChatMessage & { eventJson: string }>({
    sql: 'SELECT * FROM Tb_Message WHERE myJid = ? AND companyJid = ? ORDER BY id',
    params: [myJid, companyJid],
  });
  return rows.map(({ eventJson, ...row }): ChatMessage => ({ ...row, event: parsed(eventJson) }));
}

/** What the person wrote and the server has not confirmed, in order. */
export const readOutbox = (database: Database, myJid: string) =>
  database.excuteQuery<ChatMessage>({
    sql: `SELECT Tb_Message.* FROM Tb_Outbox JOIN Tb_Message USING (myJid, companyJid, messageId)
      WHERE myJid = ? ORDER BY Tb_Outbox.id`,
    params: [myJid],
  });

export const removeFromOutbox = (database: Database, myJid: string, messageIds: string[]) =>
  database.excute({
    sql: 'DELETE FROM Tb_Outbox WHERE myJid = ? AND messageId IN (SELECT value FROM json_each(?))',
    params: [myJid, JSON.stringify(messageIds)],
  });
