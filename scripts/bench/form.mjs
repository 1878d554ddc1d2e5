import { chromium as playwright } from '@playwright/test';
import { chromium } from '../chromium.mjs';
import { exportTo } from './exportTo.mjs';
import { serve } from './serve.mjs';

const ROUNDS = 5;
const LETTERS = 40;

/** A letter typed into a long form, on a slow phone, until everything that it changes is laid out. */
export async function benchForm() {
  const { address, close } = await serve(exportTo('scripts/bench/form', 'dist/bench/form'));
  const browser = await playwright.launch({ executablePath: chromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const phone = await page.context().newCDPSession(page);
  await page.addInitScript(() => {
    window.costs = [];
    const settled = new MessageChannel();
    let begun = 0;
    addEventListener(
      'keydown',
      () => {
        begun = performance.now();
      },
      true,
    );
    addEventListener('input', () => settled.port1.postMessage(''), true);
    settled.port2.onmessage = () => {
      document.body.getBoundingClientRect();
      window.costs.push(performance.now() - begun);
    };
  });
  await page.goto(address);
  await page.waitForFunction(() => window.show);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const samples = { bare: [], form: [] };
  for (let i = 0; i < ROUNDS; i++) {
    for (const side in samples) {
      await page.evaluate((name) => window.show(name), side);
      await page.getByLabel('姓名').first().click();
      await page.evaluate(() => window.costs.splice(0));
      for (let letter = 0; letter < LETTERS; letter++) await page.keyboard.press('a');
      samples[side].push(...(await page.evaluate(() => window.costs)));
    }
  }
  await browser.close();
  close();

  const median = (side) => samples[side].sort((a, b) => a - b)[samples[side].length >> 1];
  return [
    {
      name: 'a keystroke in a form of 40 rows',
      unit: 'ms',
      is: median('form'),
      floor: median('bare'),
      limit: 1.5,
    },
  ];
}
