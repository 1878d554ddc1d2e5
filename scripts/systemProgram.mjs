import { spawnSync } from 'node:child_process';
import { run } from './prepare.mjs';

/** Where one of these programs is. */
export const findProgram = (...names) =>
  names.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);

/** The same. The first is installed as a system package if need be and allowed. */
export function systemProgram(...names) {
  const found = findProgram(...names);
  if (found || process.getuid?.() !== 0) return found;
  console.log(`Installing ${names[0]} ...`);
  if (run('apt-get update') && run(`apt-get install -y ${names[0]}`)) return findProgram(...names);
}
