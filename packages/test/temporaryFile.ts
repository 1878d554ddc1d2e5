import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';

/** Where a test can keep a database. Windows may refuse to remove the folder while the database is open. */
export function temporaryFile() {
  const folder = mkdtempSync(join(tmpdir(), 'chat-'));
  onTestFinished(() => rm(folder, { recursive: true }).catch(() => {}));
  return join(folder, 'chat.sqlite');
}
