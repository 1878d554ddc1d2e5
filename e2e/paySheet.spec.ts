import { expect } from '@playwright/test';
import { button, test } from './hand';
import { signIn } from './signIn';

test('a pay sheet of thousands is sorted, edited, frozen and left', async ({ page }) => {
  await signIn(page, 'administrator');
  await button(page, '超级工资表').click();
  await page.getByRole('button', { name: /^集团工资表/ }).click();
  const first = page.getByRole('button', { name: /^JT/ }).first();
  await expect(first).toContainText('JT0000');
  await page.getByRole('radio', { name: '应发' }).click();
  await expect(first).toContainText('应发：￥8,000.00');

  await button(page, '更多').click();
  await page.getByText('冻结', { exact: true }).click();
  await expect(first).toBeHidden();
  await expect(first).toBeVisible();
  await button(page, '更多').click();
  await expect(page.getByText('置为已支付')).toBeVisible();
  await page.getByText('解冻', { exact: true }).click();
  await expect(first).toBeVisible();
  await page.goBack();
  await expect(page.getByText(/^应发合计/).first()).toBeVisible();
});
