import type { Options, Row, Value, Write } from './index';

/** What is used of the phone's SQLite module, which also serves the browser. */
interface PhoneSQLite {
  openDatabaseAsync(name: string): Promise<{
    withTransactionAsync(task: () => Promise<void>): Promise<void>;
    prepareAsync(sql: string): Promise<{
      executeAsync(values: Value[]): Promise<unknown>;
      finalizeAsync(): Promise<void>;
    }>;
    getAllAsync<T>(sql: string, params: Value[]): Promise<T[]>;
  }>;
}

export const phone =
  (sqlite: PhoneSQLite): Options['platform'] =>
  async () => {
    const database = await sqlite.openDatabaseAsync('korvo_new.sqlite');

    async function run({ sql, rows }: Write) {
      const statement = await database.prepareAsync(sql);
      try {
        for (const row of rows) await statement.executeAsync(row);
      } finally {
        await statement.finalizeAsync();
      }
    }

    return {
      write: (writes) =>
        database.withTransactionAsync(async () => {
          for (const write of writes) await run(write);
        }),
      query: (sql, params) => database.getAllAsync<Row>(sql, params),
    };
  };
