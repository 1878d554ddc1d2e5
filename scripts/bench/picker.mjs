import { chromium as playwright } from '@playwright/test';
import { chromium } from '../chromium.mjs';
import { exportTo } from './exportTo.mjs';
import { serve } from './serve.mjs';

const RUNS = 15;

/** The employee picker over 20,000 people: opening it, and typing into its search. */
export async function benchPicker() {
  const { address, close } = await serve(exportTo('scripts/bench/picker', 'dist/bench/picker'));
  const browser = await playwright.launch({ executablePath: chromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(address);
  await page.waitForFunction(() => window.openSide);
  const samples = { bare: [], picker: [] };
  for (let i = 0; i < RUNS; i++) {
    for (const side in samples)
      samples[side].push(await page.evaluate((name) => window.openSide(name), side));
  }
  const letter = await page.evaluate(() => window.typeLetters());
  await browser.close();
  close();

  const median = (side) => samples[side].sort((a, b) => a - b)[RUNS >> 1];
  return [
    {
      name: 'open the picker of 20,000 employees',
      unit: 'ms',
      is: median('picker'),
      floor: median('bare'),
      limit: 2,
    },
    { name: 'type a letter into its search', unit: 'µs', ...letter, limit: 3 },
  ];
}
