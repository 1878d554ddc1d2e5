import { takeTurns } from '@vorund/korvo-util/lib/turns';
import { migrate } from './migrations';
import type { Platform, Row, Statement, Storage } from './storage';

export type { Row, Statement } from './storage';

interface Options {
  /** One of `phone` and `file`. */
  platform: Platform;
  onLog?(text: string): void;
}

export type Database = ReturnType<typeof SQLite>;

const TAG = '[@vorund/korvo-sqlite/lib/index]';

const asJson = (error: unknown) => JSON.stringify(error instanceof Error ? error.message : error);

/** Opens the chat database and brings its tables up to date. What is asked of it before waits for that. */
export function SQLite({ platform, onLog = () => {} }: Options) {
  const inTurn = takeTurns();

  /** Values stay out of the log: they are what people wrote. */
  async function logged<T>(statements: Statement[], run: Promise<T>): Promise<T> {
    try {
      const result = await run;
      for (const { sql } of statements) onLog(`${TAG}[DB EXCUTE SQL SUCCESS][${sql}]`);
      return result;
    } catch (error) {
      for (const { sql } of statements) onLog(`${TAG}[DB EXCUTE SQL ERROR][${sql}][${asJson(error)}]`);
      throw error;
    }
  }

  const logging = (storage: Storage): Storage => ({
    write: (statements) => logged(statements, storage.write(statements)),
    query: (statement) => logged([statement], storage.query(statement)),
  });

  const opened = inTurn(async () => {
    try {
      const storage = logging(await platform());
      onLog(`${TAG}[DB OPENED]`);
      await migrate(storage).catch(() => {});
      return storage;
    } catch (error) {
      onLog(`${TAG}[DB OPEN ERROR][${asJson(error)}]`);
      throw error;
    }
  });
  opened.catch(() => {});

  /** Several statements in one transaction. */
  const excuteAll = (statements: Statement[]) => inTurn(async () => (await opened).write(statements));

  return {
    excuteAll,
    excute: (statement: Statement) => excuteAll([statement]),
    excuteQuery: <T extends object = Row>(statement: Statement) =>
      inTurn(async () => (await (await opened).query(statement)) as T[]),
  };
}
