import { spawnSync } from 'node:child_process';
import { run } from './prepare.mjs';

const find = (names) =>
  names.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);

/** Where one of these programs is. The first is installed as a system package if need be and allowed. */
export function systemProgram(...names) {
  const found = find(names);
  if (found || process.getuid?.() !== 0) return found;
  console.log(`Installing ${names[0]} ...`);
  if (run('apt-get', ['update']) && run('apt-get', ['install', '-y', names[0]])) return find(names);
}
