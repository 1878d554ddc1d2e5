import { spawnSync } from 'node:child_process';
import { run } from './prepare.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

const find = () =>
  NAMES.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);

/** The system's own Chromium, installed if need be; nothing when Playwright brings its own. */
export function chromium() {
  const found = find();
  if (found) return found;
  console.log('Installing Chromium ...');
  if (process.getuid?.() === 0 && run('apt-get', ['update']) && run('apt-get', ['install', '-y', 'chromium']))
    return find();
  run('npx', ['playwright', 'install', 'chromium']);
}
