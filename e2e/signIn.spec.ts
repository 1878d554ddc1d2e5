import { expect, test } from '@playwright/test';
import { signIn } from './signIn';

const tab = (name: string) => ({ name, exact: true }) as const;

test('signs in with a code, stands in the Works tab, and is still there after a reload', async ({ page }) => {
  await signIn(page, 'employee');
  await expect(page.getByRole('tab', tab('工作'))).toHaveAttribute('aria-selected', 'true');
  await page.reload();
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
  for (const name of ['频道', '我的']) {
    await page.getByRole('tab', tab(name)).click();
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
});
