import type { Platform, Row, Value } from './storage';

/** What is used of the phone's SQLite module, which also serves the browser. */
interface PhoneSQLite {
  openDatabaseAsync(name: string): Promise<{
    withTransactionAsync(task: () => Promise<void>): Promise<void>;
    runAsync(sql: string, params: Value[]): Promise<unknown>;
    getAllAsync<T>(sql: string, params: Value[]): Promise<T[]>;
  }>;
}

export const phone =
  (sqlite: PhoneSQLite): Platform =>
  async () => {
    const database = await sqlite.openDatabaseAsync('korvo_new.sqlite');
    return {
      write: (statements) =>
        database.withTransactionAsync(async () => {
          for (const { sql, params = [] } of statements) await database.runAsync(sql, params);
        }),
      query: ({ sql, params = [] }) => database.getAllAsync<Row>(sql, params),
    };
  };
