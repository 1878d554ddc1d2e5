import type { Database, Row, Write } from '@vorund/korvo-sqlite';
import { words } from '@vorund/korvo-util';
import type { ChatMessage, Conversation } from '../records/chat';
import { eventNamespaces } from './events';
import type { ConversationKey } from './lists';
import { parsed } from './stanzas';

const CHAT = words('myJid companyJid type withJid title message timestamp dbTime');
const MESSAGE = words(`
  myJid companyJid messageId type xmlns fromJid fromBareJid toJid timestamp body eventJson eventXmlns html isRead dbTime
`);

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

function writeChatToSQLite(chats: Conversation[]): Write {
  const dbTime = new Date().toISOString();
  const rows = chats.map((chat) => ({ dbTime, ...chat }));
  return insert('REPLACE', 'Tb_Chat', CHAT, 4, rows);
}

function writeMessageToSQLite(messages: ChatMessage[]): Write {
  const dbTime = new Date().toISOString();
  const rows = messages.map((message) => ({
    eventJson: message.event && JSON.stringify(message.event),
    dbTime,
    ...message,
  }));
  return insert('IGNORE', 'Tb_Message', MESSAGE, 3, rows);
}

/** Keeps messages with what their conversations became: all of it or nothing. */
export const saveMessages = (
  database: Database,
  messages: ChatMessage[],
  chats: Conversation[],
  isOutgoing = false,
) =>
  database.excuteAll([
    writeChatToSQLite(chats),
    writeMessageToSQLite(messages),
    {
      sql: 'INSERT INTO Tb_Outbox (myJid, companyJid, messageId) VALUES (?, ?, ?)',
      rows: isOutgoing
        ? messages.map(({ myJid, companyJid, messageId }) => [myJid, companyJid, messageId])
        : [],
    },
  ]);

export const markRead = (database: Database, { myJid, companyJid, withJid, type }: ConversationKey) =>
  database.excuteAll(
    ['fromBareJid', 'toJid'].map((peer) => ({
      sql: `UPDATE Tb_Message SET isRead = 1
        WHERE myJid = ? AND companyJid = ? AND ${peer} = ? AND eventXmlns = ? AND isRead = 0`,
      rows: eventNamespaces(type).map((xmlns) => [myJid, companyJid, withJid, xmlns]),
    })),
  );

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
  database.excuteAll([
    {
      sql: 'DELETE FROM Tb_Outbox WHERE myJid = ? AND messageId = ?',
      rows: messageIds.map((messageId) => [myJid, messageId]),
    },
  ]);
