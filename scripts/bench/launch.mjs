import { chromium as playwright } from '@playwright/test';
import { chromium } from '../chromium.mjs';
import { exportTo } from './exportTo.mjs';
import { serve } from './serve.mjs';

const RUNS = 9;

/** From opening the page to the sign-in screen, without the fixed time of the launch image, against an empty application. */
export async function benchLaunch() {
  const sides = {
    client: await serve(exportTo('.', 'dist/bench/client')),
    empty: await serve(exportTo('scripts/bench/empty', 'dist/bench/empty')),
  };
  const browser = await playwright.launch({ executablePath: chromium() });
  const samples = { client: [], empty: [] };
  for (let i = 0; i < RUNS; i++) {
    for (const [side, { address }] of Object.entries(sides)) samples[side].push(await open(browser, address));
  }
  await browser.close();
  for (const { close } of Object.values(sides)) close();

  const median = (side, key) => samples[side].map((sample) => sample[key]).sort((a, b) => a - b)[RUNS >> 1];
  return [
    {
      name: 'open the sign-in screen',
      unit: 'ms',
      is: median('client', 'ms'),
      floor: median('empty', 'ms'),
      limit: 1.5,
    },
    {
      name: 'script loaded until then',
      unit: 'kB',
      is: median('client', 'kB'),
      floor: median('empty', 'kB'),
      limit: 1.17,
    },
  ];
}

async function open(browser, address) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(() => {
    const wait = window.setTimeout;
    window.setTimeout = (run, ms, ...args) => wait(run, ms === 2000 ? 0 : ms, ...args);
  });
  const begun = performance.now();
  await page.goto(address);
  await page.getByText('登录', { exact: true }).waitFor();
  const ms = performance.now() - begun;
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await page.close();
  return { ms, kB: bytes / 1000 };
}
