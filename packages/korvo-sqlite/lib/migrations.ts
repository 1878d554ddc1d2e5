import type { Storage } from './storage';

const table = (name: string, columns: string) =>
  `CREATE TABLE IF NOT EXISTS ${name} (id INTEGER PRIMARY KEY AUTOINCREMENT, ${columns})`;

/** Run at every start. */
const TABLES = [
  table('Tb_SysInfo', 'dbVersion INTEGER, dbTime DATETIME'),
  table(
    'Tb_Chat',
    `myJid CHAR(100), companyJid CHAR(100), chatId CHAR(100), type CHAR(20), withJid CHAR(100), title CHAR(100),
    message TEXT, timestamp DATETIME, stickyOnTopTimestamp DATETIME, dbTime DATETIME`,
  ),
  table(
    'Tb_Message',
    `myJid CHAR(100), companyJid CHAR(100), messageId CHAR(100), type CHAR(20), xmlns CHAR(100), fromJid CHAR(100),
    fromBareJid CHAR(100), fromPid INTEGER, toJid CHAR(100), toPid INTEGER, body TEXT, timestamp DATETIME,
    attachmentJson TEXT, attachmentType CHAR(100), eventJson TEXT, eventXmlns CHAR(100), html TEXT, isRead INTEGER,
    dbTime DATETIME`,
  ),
  // What was written here and has not reached the server yet, in order.
  table('Tb_Outbox', 'myJid CHAR(100), companyJid CHAR(100), messageId CHAR(100)'),
  // Every message is looked up before it is saved.
  'CREATE INDEX IF NOT EXISTS Ix_Message ON Tb_Message (myJid, companyJid, messageId)',
];

/** The version of a database is the number of the last of these that it has seen; the first has number 1. */
const STEPS = [
  `INSERT OR IGNORE INTO Tb_SysInfo (id, dbVersion, dbTime)
    VALUES (1, 1, strftime('%Y-%m-%dT%H:%M:%fZ', 'now'))`,
];

const plain = (statements: string[]) => statements.map((sql) => ({ sql }));

export async function migrate(storage: Storage) {
  await storage.write(plain(TABLES));
  const [info] = await storage.query({ sql: 'SELECT * FROM Tb_SysInfo' });
  await storage.write(plain(STEPS.slice(Number(info?.dbVersion ?? 0))));
}
