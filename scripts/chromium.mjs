import { fail, run } from './prepare.mjs';
import { systemProgram } from './systemProgram.mjs';

/** The system's own Chromium; nothing when Playwright brings its own. */
export function chromium() {
  const found = systemProgram('chromium', 'chromium-browser', 'google-chrome');
  if (!found && !run('npx playwright install chromium'))
    fail('Chromium is missing, and could not be installed.');
  return found;
}
