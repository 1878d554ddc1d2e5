import { migrate } from './migrations';
import { takeTurns } from './turns';

export { takeTurns } from './turns';

export type Value = string | number | null;
export type Row = Record<string, Value>;

interface Statement {
  sql: string;
  params?: Value[];
}

/** One statement, run once for each list of values. */
export interface Write {
  sql: string;
  rows: Value[][];
}

/** The open file, as a back-end offers it. */
export interface Storage {
  /** Keeps everything or nothing. */
  write(writes: Write[]): Promise<void>;
  query(sql: string, params: Value[]): Promise<Row[]>;
}

export interface Options {
  /** Opens the file: one of `phone` and `file`. */
  platform(): Promise<Storage>;
  onLog?(text: string): void;
}

export type Database = ReturnType<typeof SQLite>;

const TAG = '[@vorund/korvo-sqlite/lib/index]';

const asJson = (error: unknown) => JSON.stringify(error instanceof Error ? error.message : error);

/** Opens the chat database and brings its tables up to date. What is asked of it before waits for that. */
export function SQLite({ platform, onLog = () => {} }: Options) {
  const inTurn = takeTurns();

  /** Values stay out of the log: they are what people wrote. */
  async function logged<T>(statements: string[], run: Promise<T>): Promise<T> {
    try {
      const result = await run;
      for (const sql of statements) onLog(`${TAG}[DB EXCUTE SQL SUCCESS][${sql}]`);
      return result;
    } catch (error) {
      for (const sql of statements) onLog(`${TAG}[DB EXCUTE SQL ERROR][${sql}][${asJson(error)}]`);
      throw error;
    }
  }

  const logging = (storage: Storage): Storage => ({
    write: (writes) =>
      logged(
        writes.map(({ sql }) => sql),
        storage.write(writes),
      ),
    query: (sql, params) => logged([sql], storage.query(sql, params)),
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
  const excuteAll = (writes: Write[]) => inTurn(async () => (await opened).write(writes));

  return {
    excuteAll,
    excute: ({ sql, params = [] }: Statement) => excuteAll([{ sql, rows: [params] }]),
    excuteQuery: <T extends object = Row>({ sql, params = [] }: Statement) =>
      inTurn(async () => (await (await opened).query(sql, params)) as T[]),
  };
}
