import { spawnSync } from 'node:child_process';
import { run } from './prepare.mjs';

const find = () => spawnSync('which', ['prosody'], { encoding: 'utf8' }).stdout?.trim();

/** A real chat server to try the client against, installed if need be; nothing where that takes other rights. */
export function prosody() {
  const found = find();
  if (found) return found;
  console.log('Installing Prosody ...');
  if (process.getuid?.() === 0 && run('apt-get', ['update']) && run('apt-get', ['install', '-y', 'prosody']))
    return find();
}
