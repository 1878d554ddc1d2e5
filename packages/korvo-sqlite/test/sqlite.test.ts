import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { temporaryFile } from '../../test/temporaryFile';
import { file } from '../lib/file';
import { SQLite } from '../lib/index';

const INSERT = 'INSERT INTO Tb_Message (messageId, body) VALUES (?, ?)';
const COUNT = { sql: 'SELECT count(*) AS count FROM Tb_Message' };

test('a database gets its tables at the first start and keeps its version at the later ones', async () => {
  const path = temporaryFile();
  const info = { sql: 'SELECT id, dbVersion FROM Tb_SysInfo' };
  for (let start = 0; start < 2; start++) {
    expect(await SQLite({ platform: file(path) }).excuteQuery(info)).toEqual([{ id: 1, dbVersion: 1 }]);
  }
  await SQLite({ platform: file(path) }).excute({ sql: 'UPDATE Tb_SysInfo SET dbVersion = 9' });
  expect(await SQLite({ platform: file(path) }).excuteQuery(info)).toEqual([{ id: 1, dbVersion: 9 }]);
});

test('statements that belong together are kept together or not at all, and values stay out of the log', async () => {
  const log: string[] = [];
  const database = SQLite({ platform: file(':memory:'), onLog: (line) => log.push(line) });
  const body = `'); DROP TABLE Tb_Message; --"`;
  const broken = [
    { sql: INSERT, params: ['1', body] },
    { sql: 'INSERT INTO Nowhere VALUES (?)', params: [body] },
  ];
  await expect(database.excuteAll(broken)).rejects.toThrow('Nowhere');
  expect(await database.excuteQuery(COUNT)).toEqual([{ count: 0 }]);

  await database.excute({ sql: INSERT, params: ['1', body] });
  expect(await database.excuteQuery({ sql: 'SELECT body FROM Tb_Message' })).toEqual([{ body }]);
  expect(log.join()).toContain(`[DB EXCUTE SQL SUCCESS][${INSERT}]`);
  expect(log.join()).not.toContain('DROP');
});

test('an application that is killed while it writes finds the database as it was before', async () => {
  const path = temporaryFile();
  await SQLite({ platform: file(path) }).excute({ sql: INSERT, params: ['before', ''] });
  const killed = join(import.meta.dirname, 'killed.ts');
  const { status } = spawnSync('node', ['--import', 'tsx', killed, path]);
  expect(status).toBe(9);
  const database = SQLite({ platform: file(path) });
  expect(await database.excuteQuery({ sql: 'SELECT messageId FROM Tb_Message' })).toEqual([
    { messageId: 'before' },
  ]);
  await database.excute({ sql: INSERT, params: ['after', ''] });
  expect(await database.excuteQuery(COUNT)).toEqual([{ count: 2 }]);
});
