import { chromium as playwright } from '@playwright/test';
import { chromium } from '../chromium.mjs';
import { exportTo } from './exportTo.mjs';
import { serve } from './serve.mjs';

const median = (samples) => samples.sort((a, b) => a - b)[samples.length >> 1];

/** Screens and their floors, on a phone whose processor is a quarter as fast. */
export async function benchScreens() {
  const { address, close } = await serve(exportTo('scripts/bench/screens', 'dist/bench/screens'));
  const browser = await playwright.launch({ executablePath: chromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const phone = await page.context().newCDPSession(page);
  await page.addInitScript(() => {
    console.log = () => {};
  });
  await page.addInitScript(timeLetters);
  await page.goto(address);
  await page.waitForFunction(() => window.open.length === 2);

  const open = (name, text) => page.evaluate(([name, text]) => window.open(name, text), [name, text]);

  /** Measures a screen and its floor in turn, so that both meet the same machine. */
  async function compare(rounds, measure, floorArgs, args) {
    const samples = { is: [], floor: [] };
    for (let i = 0; i < rounds; i++) {
      samples.floor.push(await measure(...floorArgs));
      samples.is.push(await measure(...args));
    }
    return { is: median(samples.is), floor: median(samples.floor) };
  }

  const picker = await compare(15, open, ['bareEmployees', '明'], ['employees', '明']);
  const directory = await compare(15, open, ['bareDirectory', '明'], ['directory', '明']);
  const paySheet = await compare(7, open, ['barePaySheet', '明'], ['paySheet', '明']);
  const letter = await page.evaluate(() => window.typeLetters());
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const tap = await compare(15, open, ['bareScreen', '请假类型'], ['leave', '请假类型']);
  const type = (name, row = '姓名') => typeInto(page, open, name, row);
  const keystroke = await compare(5, type, ['bareInput'], ['form']);
  const report = await compare(5, type, ['shortReport', '费用用途'], ['longReport', '费用用途']);
  const fling = (name) => flingThrough(page, phone, open, name);
  const flings = await compare(3, fling, ['bareApprovals'], ['approvals']);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  const heap = await heapOf(phone, open);
  await browser.close();
  close();

  return [
    { name: 'open the picker of 20,000 employees', unit: 'ms', ...picker, limit: 2 },
    { name: 'open the list of 20,000 employees', unit: 'ms', ...directory, limit: 2 },
    { name: 'open a pay sheet of 5,000 in 60 columns', unit: 'ms', ...paySheet, limit: 2 },
    { name: 'type a letter into its search', unit: 'µs', ...letter, limit: 3 },
    { name: 'open the form of a leave', unit: 'ms', ...tap, limit: 2.5 },
    { name: 'a keystroke in a form of 40 rows', unit: 'ms', ...keystroke, limit: 1.5 },
    { name: 'a keystroke in a report of 200 expenses, beside one', unit: 'ms', ...report, limit: 2.5 },
    { name: 'ten flings through 500 approvals', unit: 'ms', ...flings, limit: 1.2 },
    { name: 'the heap after 500 openings, beside 250', unit: 'MB', ...heap, limit: 1.1 },
  ];
}

/** Runs in the page: notes what each letter costs until everything that it changes is laid out. */
function timeLetters() {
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
}

const LETTERS = 40;

async function typeInto(page, open, name, row) {
  await open(name, row);
  await page.getByLabel(row).first().click();
  await page.evaluate(() => window.costs.splice(0));
  for (let letter = 0; letter < LETTERS; letter++) await page.keyboard.press('a');
  return median(await page.evaluate(() => window.costs));
}

/** What the browser works while the list is flung through. */
async function flingThrough(page, phone, open, name) {
  await open(name, '请假申请');
  const before = await worked(phone);
  await page.evaluate(async () => {
    const list = [...document.querySelectorAll('div')].find(
      (box) => box.scrollHeight > box.clientHeight && getComputedStyle(box).overflowY === 'auto',
    );
    for (let fling = 0; fling < 10; fling++) {
      for (let speed = 240; speed > 10; speed *= 0.9) {
        list.scrollTop += speed;
        await new Promise(requestAnimationFrame);
      }
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  });
  return (await worked(phone)) - before;
}

async function worked(phone) {
  await phone.send('Performance.enable');
  const { metrics } = await phone.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
}

/** Megabytes in use after screens were opened and left 250 times, and after as many again. */
async function heapOf(phone, open) {
  const used = [];
  for (let half = 0; half < 2; half++) {
    for (let i = 0; i < 125; i++) {
      await open('leave', '请假类型');
      await open('approvals', '请假申请');
    }
    await phone.send('HeapProfiler.collectGarbage');
    used.push((await phone.send('Runtime.getHeapUsage')).usedSize / 1e6);
  }
  return { is: used[1], floor: used[0] };
}
