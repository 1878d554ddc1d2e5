import { readFileSync, rmSync } from 'node:fs';
import { installPackages, run } from './prepare.mjs';
import { systemProgram } from './systemProgram.mjs';

/** Playwright empties its own folder when it starts. */
const RESULTS = {
  unit: 'dist/test/unit.json',
  phone: 'dist/test/phone.json',
  journeys: 'dist/test/journeys.json',
};

installPackages();
const chatServer = systemProgram('prosody');
rmSync('dist/test', { recursive: true, force: true });

const types = run('npx tsc --noEmit');
const lint = run('npx biome check .');
const unit = run(`npx vitest run --reporter=default --reporter=json --outputFile.json=${RESULTS.unit}`);
const phone = run(`npx jest --config=phone/jest.config.js --silent --json --outputFile=${RESULTS.phone}`);
const journeys = run('npx playwright test --reporter=line,json', {
  PLAYWRIGHT_JSON_OUTPUT_NAME: RESULTS.journeys,
});

const inNode = ({ numPassedTests, numFailedTests }) => [numPassedTests, numFailedTests];
const asOne = (isGood) => ({ passed: Number(isGood), failed: Number(!isGood) });
const results = {
  types: asOne(types),
  lint: asOne(lint),
  unit: count(unit, RESULTS.unit, inNode),
  phone: count(phone, RESULTS.phone, inNode),
  journeys: count(journeys, RESULTS.journeys, ({ stats }) => [
    stats.expected + stats.flaky,
    stats.unexpected,
  ]),
};
const total = (key) => Object.values(results).reduce((sum, result) => sum + result[key], 0);
for (const [name, { failed }] of Object.entries(results)) if (failed) console.log(`Failed: ${name}`);
if (!chatServer)
  console.log('Skipped: the chat with a real server, since Prosody is missing and could not be installed');
console.log(`${total('passed')} passed, ${total('failed')} failed`);
process.exit(total('failed') === 0 ? 0 : 1);

/** A run that fails without a failed test of its own, or leaves no report, counts as one failure. */
function count(isGood, file, read) {
  try {
    const [passed, failed] = read(JSON.parse(readFileSync(file, 'utf8')));
    return { passed, failed: isGood ? failed : Math.max(failed, 1) };
  } catch {
    return asOne(false);
  }
}
