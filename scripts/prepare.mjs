import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';

/** Expo neither asks the net for anything nor reports to it. */
export const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/** Runs a command to its end, and gives whether it went well. On Windows, only a shell finds `npm` and `npx`. */
export function run(command, extra = {}) {
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env: { ...env, ...extra } });
  return status === 0;
}

/** Installs the packages when they are missing or older than the lock file. An old Node would fail on them later. */
export function installPackages() {
  const { node } = JSON.parse(readFileSync('package.json', 'utf8')).engines;
  const least = node.replace('>=', '');
  if (process.versions.node.localeCompare(least, 'en', { numeric: true }) < 0)
    fail(`This is Node ${process.versions.node}; ${least} or newer is needed.`);
  const installed = 'node_modules/.package-lock.json';
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages ...');
  if (!run('npm ci --include=dev --loglevel=error')) fail('The packages could not be installed.');
}

export function fail(reason) {
  console.error(reason);
  process.exit(1);
}
