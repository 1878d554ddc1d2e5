import type { Database, Row, Statement } from '@vorund/korvo-sqlite';
import { words } from '@vorund/korvo-util';
import type { ChatMessage, Conversation } from '../records/chat';
import { eventNamespaces } from './events';
import type { ConversationKey, Owner } from './lists';
import type { Lock } from './lock';
import { parsed } from './stanzas';

const CHAT = words('myJid companyJid type withJid title message timestamp dbTime');
const MESSAGE = words(`
  myJid companyJid messageId type xmlns fromJid fromBareJid toJid timestamp body eventJson eventXmlns html isRead dbTime
`);
const OUTBOX = words('myJid companyJid messageId');

/** What people read. The other columns tell messages apart. */
const TEXTS = words('message body eventJson html') as (keyof Row)[];

/** A row as it is read; nothing when it was kept under another lock. */
function opened<T extends object>(given: T, lock?: Lock): T[] {
  if (!lock) return [given];
  const row = { ...given } as Row;
  for (const column of TEXTS) {
    if (!(column in row)) continue;
    const text = lock.open(String(row[column] ?? ''));
    if (text === undefined) return [];
    row[column] = text;
  }
  return [row as T];
}

/** Writes records that their first columns, `keys` of them, tell apart; one that is there already keeps its id. */
function insert(
  rule: 'REPLACE' | 'IGNORE',
  table: string,
  columns: string[],
  keys: number,
  records: object[],
  lock?: Lock,
): Statement {
  const keptValue = (record: Row, column: string) => {
    const value = record[column] ?? '';
    return lock && TEXTS.includes(column) ? lock.close(String(value)) : value;
  };
  const values = columns.map((_, i) => `record ->> ${i}`);
  const isSame = columns.slice(0, keys).map((column, i) => `${column} = ${values[i]}`);
  return {
    // Unless it is materialized, each record is written out and read again for every column.
    sql: `INSERT OR ${rule} INTO ${table} (id, ${columns})
      WITH records AS MATERIALIZED (SELECT value AS record FROM json_each(?))
      SELECT (SELECT id FROM ${table} WHERE ${isSame.join(' AND ')}), ${values} FROM records`,
    params: [
      JSON.stringify(records.map((record) => columns.map((column) => keptValue(record as Row, column)))),
    ],
  };
}

function writeChatToSQLite(chats: Conversation[], lock?: Lock) {
  const dbTime = new Date().toISOString();
  const records = chats.map((chat) => ({ dbTime, ...chat }));
  return insert('REPLACE', 'Tb_Chat', CHAT, 4, records, lock);
}

function writeMessageToSQLite(messages: ChatMessage[], lock?: Lock) {
  const dbTime = new Date().toISOString();
  const records = messages.map((message) => ({
    eventJson: message.event && JSON.stringify(message.event),
    dbTime,
    ...message,
  }));
  return insert('IGNORE', 'Tb_Message', MESSAGE, 3, records, lock);
}

/** Nearly all rows are the person's own, and are met faster in their order than in that of an index. */
const MESSAGES = 'Tb_Message NOT INDEXED';

/** Keeps messages with what their conversations became: all of it or nothing. */
export const saveMessages = (
  database: Database,
  messages: ChatMessage[],
  chats: Conversation[],
  { isOutgoing, lock }: { isOutgoing?: boolean; lock?: Lock } = {},
) =>
  database.excuteAll([
    writeChatToSQLite(chats, lock),
    writeMessageToSQLite(messages, lock),
    insert('IGNORE', 'Tb_Outbox', OUTBOX, 3, isOutgoing ? messages : []),
  ]);

export const markRead = (database: Database, { myJid, companyJid, withJid, type }: ConversationKey) =>
  database.excute({
    sql: `UPDATE ${MESSAGES} SET isRead = 1 WHERE myJid = ? AND companyJid = ? AND ? IN (fromBareJid, toJid)
      AND eventXmlns IN (SELECT value FROM json_each(?)) AND isRead = 0`,
    params: [myJid, companyJid, withJid, JSON.stringify(eventNamespaces(type))],
  });

export async function readChatsFromSQLite(database: Database, { myJid, companyJid }: Owner, lock?: Lock) {
  const rows = await database.excuteQuery<Conversation>({
    sql: 'SELECT * FROM Tb_Chat WHERE myJid = ? AND companyJid = ?',
    params: [myJid, companyJid],
  });
  return rows.flatMap((row) => opened(row, lock));
}

export async function readMessagesFromSQLite(database: Database, { myJid, companyJid }: Owner, lock?: Lock) {
  const rows = await database.excuteQuery<ChatMessage & { eventJson: string }>({
    sql: `SELECT * FROM ${MESSAGES} WHERE myJid = ? AND companyJid = ? ORDER BY id`,
    params: [myJid, companyJid],
  });
  return rows
    .flatMap((row) => opened(row, lock))
    .map(({ eventJson, ...row }): ChatMessage => ({ ...row, event: parsed(eventJson) }));
}

/** What the person wrote and the server has not confirmed, in order. */
export async function readOutbox(database: Database, myJid: string, lock?: Lock) {
  const rows = await database.excuteQuery<ChatMessage>({
    sql: `SELECT Tb_Message.* FROM Tb_Outbox JOIN Tb_Message USING (myJid, companyJid, messageId)
      WHERE myJid = ? ORDER BY Tb_Outbox.id`,
    params: [myJid],
  });
  return rows.flatMap((row) => opened(row, lock));
}

export const removeFromOutbox = (database: Database, myJid: string, messageIds: string[]) =>
  database.excute({
    sql: 'DELETE FROM Tb_Outbox WHERE myJid = ? AND messageId IN (SELECT value FROM json_each(?))',
    params: [myJid, JSON.stringify(messageIds)],
  });
