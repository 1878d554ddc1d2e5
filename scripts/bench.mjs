import { execSync } from 'node:child_process';
import { installPackages } from './prepare.mjs';

installPackages();
// These need the packages.
const { benchLaunch } = await import('./bench/launch.mjs');
const { benchScreens } = await import('./bench/screens.mjs');

/** Bundled as the application is: tsx burdens each function that an effect makes. */
function measured(script) {
  const options = '--bundle --platform=node --external:node-sqlite3-wasm';
  const bundle = execSync(`npx esbuild scripts/bench/${script}.ts ${options}`);
  return JSON.parse(execSync('node -', { input: bundle, encoding: 'utf8' }));
}

const results = [
  ...(await benchLaunch()),
  ...(await benchScreens()),
  { name: 'run an effect, beside the network', unit: 'µs', ...measured('effects'), limit: 2 },
  ...measured('chat').map((line) => ({ unit: 'ms', ...line })),
];

/** Each line compares with a floor that was measured in the same run. */
for (const { name, unit, is, floor, limit } of results) {
  const ratio = is / floor;
  const verdict = ratio <= limit ? 'good' : 'TOO MUCH';
  console.log(
    `${name}: ${is.toFixed(1)} ${unit}, floor ${floor.toFixed(1)}, ${ratio.toFixed(2)} times (at most ${limit}): ${verdict}`,
  );
}
process.exit(results.every(({ is, floor, limit }) => is / floor <= limit) ? 0 : 1);
