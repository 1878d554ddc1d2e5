import { expect } from '@playwright/test';
import { QR_LOGIN_PREFIX } from '../src/config/settings';
import { cameraShowing } from './camera';
import { test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

test.use({
  permissions: ['camera'],
  launchOptions: async ({ launchOptions }, use) =>
    use({ ...launchOptions, args: await cameraShowing(`${QR_LOGIN_PREFIX}4711`) }),
});

test('a scanned desktop is let in, at the second try if the first is refused', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await page.getByRole('button', { name: '扫一扫' }).click();
  await expect(page.getByText('Selvane PC 登录确认')).toBeVisible();

  const refuse = { code: '3000', description: '请刷新二维码' };
  await orderFault('employee', company, { operation: '/plfuser/qrCodeLogin', refuse });
  const confirm = page.getByRole('button', { name: '登录', exact: true });
  await confirm.click();
  await expect(page.getByText('3000 请刷新二维码')).toBeVisible();

  const sent = page.waitForRequest(/qrCodeLogin/);
  await confirm.click();
  expect((await sent).postDataJSON()).toMatchObject({ token: '4711' });
  await expect(confirm).toBeHidden();
  await expect(page.getByRole('tab', { name: '工作', exact: true })).toBeVisible();
});
