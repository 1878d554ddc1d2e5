import { rmSync } from 'node:fs';
import { Database } from 'node-sqlite3-wasm';
import type { Platform, Row } from './storage';

/** A file opened by path, for desktops and tests. It belongs to one process at a time. */
export const file =
  (path: string): Platform =>
  async () => {
    // A process that was killed leaves its lock behind; its unfinished transaction is undone all the same.
    rmSync(`${path}.lock`, { recursive: true, force: true });
    const database = new Database(path);
    return {
      async write(statements) {
        database.exec('BEGIN');
        try {
          for (const { sql, params } of statements) database.run(sql, params);
          database.exec('COMMIT');
        } catch (error) {
          database.exec('ROLLBACK');
          throw error;
        }
      },
      query: async ({ sql, params }) => database.all(sql, params) as Row[],
    };
  };
