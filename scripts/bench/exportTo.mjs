import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { env, fail } from '../prepare.mjs';

/** Makes the browser bundle of an application and gives its folder. */
export function exportTo(project, folder) {
  const target = resolve(folder);
  const { status } = spawnSync(`npx expo export -p web --output-dir "${target}"`, {
    shell: true,
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...env, CI: '1', EXPO_PUBLIC_STAGE: '' },
  });
  if (status !== 0) fail(`${project} could not be bundled.`);
  return target;
}
