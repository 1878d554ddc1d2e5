import { rmSync } from 'node:fs';
import { Database } from 'node-sqlite3-wasm';
import type { Options, Row, Write } from './index';

/** A file opened by path, for desktops and tests. It belongs to one process at a time. */
export const file =
  (path: string): Options['platform'] =>
  async () => {
    // A process that was killed leaves its lock behind; its unfinished transaction is undone all the same.
    rmSync(`${path}.lock`, { recursive: true, force: true });
    const database = new Database(path);

    function run({ sql, rows }: Write) {
      const statement = database.prepare(sql);
      try {
        for (const row of rows) statement.run(row);
      } finally {
        statement.finalize();
      }
    }

    return {
      async write(writes) {
        database.exec('BEGIN');
        try {
          writes.forEach(run);
          database.exec('COMMIT');
        } catch (error) {
          database.exec('ROLLBACK');
          throw error;
        }
      },
      query: async (sql, params) => database.all(sql, params) as Row[],
    };
  };
