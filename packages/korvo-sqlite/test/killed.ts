import { file } from '../lib/file';
import { SQLite } from '../lib/index';

const sql = `INSERT INTO Tb_Message (body)
  WITH RECURSIVE n(i) AS (VALUES (1) UNION ALL SELECT i + 1 FROM n WHERE i < 20000) SELECT printf('%200d', i) FROM n`;

/** Writes so much that it reaches the file before the end, and dies over it. */
void SQLite({ platform: file(process.argv[2]) }).excuteAll([
  { sql },
  {
    sql,
    get params() {
      return process.exit(9);
    },
  },
]);
