import { defineConfig } from '@playwright/test';
import { CHAT, PAGE, PRACTICE } from './e2e/practice';
import { chromium } from './scripts/chromium.mjs';

/** Journeys run at phone size in the exported client, against a practice service of their own. */
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 6,
  // A busy machine may hold up a moving menu until a tap misses it. What needed a second try is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: 'line',
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    baseURL: PAGE,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: chromium() },
  },
  webServer: [
    {
      command: 'npx tsx practice/index.ts',
      port: Number(new URL(PRACTICE).port),
      env: { PRACTICE_PORT: new URL(PRACTICE).port, PRACTICE_CHAT_PORT: new URL(CHAT).port },
    },
    {
      command: `npx expo export -p web --output-dir dist/journeys && npx expo serve dist/journeys --port ${new URL(PAGE).port}`,
      url: PAGE,
      timeout: 300_000,
      env: {
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        EXPO_PUBLIC_STAGE: 'test',
        EXPO_PUBLIC_TEST_HOST: PRACTICE,
        EXPO_PUBLIC_TEST_CHAT_HOST: CHAT,
      },
    },
  ],
});
