import type { Options, Row, Value } from './index';

/** What is used of the phone's SQLite module, which also serves the browser. */
interface PhoneSQLite {
  openDatabaseAsync(name: string): Promise<{
    withTransactionAsync(task: () => Promise<void>): Promise<void>;
    prepareAsync(sql: string): Promise<{
      executeAsync(values: Value[]): Promise<{ changes: number; lastInsertRowId: number }>;
      finalizeAsync(): Promise<void>;
    }>;
    getAllAsync<T>(sql: string, params: Value[]): Promise<T[]>;
  }>;
}

export const phone =
  (sqlite: PhoneSQLite): Options['platform'] =>
  async () => {
    const database = await sqlite.openDatabaseAsync('korvo_new.sqlite');

    async function run(sql: string, rows: Value[][]) {
      const statement = await database.prepareAsync(sql);
      try {
        const ids: number[] = [];
        for (const row of rows) {
          const { changes, lastInsertRowId } = await statement.executeAsync(row);
          ids.push(changes && lastInsertRowId);
        }
        return ids;
      } finally {
        await statement.finalizeAsync();
      }
    }

    return {
      async write(writes) {
        const ids: number[][] = [];
        await database.withTransactionAsync(async () => {
          for (const { sql, rows } of writes) ids.push(await run(sql, rows));
        });
        return ids;
      },
      query: (sql, params) => database.getAllAsync<Row>(sql, params),
    };
  };
