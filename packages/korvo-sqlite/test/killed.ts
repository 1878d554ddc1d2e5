import { file } from '../lib/file';
import { SQLite, type Value } from '../lib/index';

/** Writes so much that it reaches the file before the end, and dies over it. */
const rows: Value[][] = Array.from({ length: 20_000 }, (_, i) => [String(i), 'x'.repeat(200)]);
Object.defineProperty(rows, 19_000, { get: () => process.kill(process.pid, 'SIGKILL') });

const [path, sql] = process.argv.slice(2);
void SQLite({ platform: file(path) }).excuteAll([{ sql, rows }]);
