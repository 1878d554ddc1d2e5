import { expect } from '@playwright/test';
import { button, swipe, test } from './hand';
import { signIn } from './signIn';

test('one swiped row is open at a time, and none when one comes back to the list', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '费用发票').click();
  const [first, second] = [/^餐/, /^出租车/].map((name) => page.getByRole('button', { name }).first());
  const offsets = async () => [(await first.boundingBox())?.x, (await second.boundingBox())?.x];
  await swipe(page, first);
  await expect.poll(async () => (await first.boundingBox())?.x).toBeLessThan(-100);
  await swipe(page, second);
  await expect.poll(async () => (await first.boundingBox())?.x).toBe(0);
  await first.click();
  await page.goBack();
  await expect.poll(offsets).toEqual([0, 0]);
});
