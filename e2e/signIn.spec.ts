import { expect } from '@playwright/test';
import { button, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { askForCode, fillIn, ownCompany, signIn } from './signIn';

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

test('a launch that cannot reach the service keeps the session, says so and tries again', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
  await orderFault('employee', company, { operation: '/plfuser/autoLogin', status: 502 });
  await page.reload();
  await expect(page.getByRole('alert').filter({ hasText: '502' })).toBeVisible();
  await button(page, '重试').click();
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
});

test('who was signed in, but not led on, goes on without another code', async ({ page }) => {
  const company = ownCompany();
  await orderFault('employee', company, { operation: '/plfuser/myCompanyListGet', status: 502 });
  await signIn(page, 'employee', company);
  await expect(page.getByText(/^502/)).toBeVisible();
  await button(page, '登录').click();
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
});

test('who signed in but went back gives way to the next person', async ({ page }) => {
  await page.clock.install();
  const company = await signIn(page, 'several');
  await expect(page.getByRole('heading', { name: '选择企业' })).toBeVisible();
  await page.goBack();
  // The next code may be asked for after a minute, though the phone was asleep meanwhile.
  await page.clock.fastForward(60_000);
  await fillIn(page, 'employee', company);
  await button(page, '登录').click();
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
});

test('a wrong code is refused and forgotten, and the right one still serves', async ({ page }) => {
  await askForCode(page, 'employee');
  const code = page.getByPlaceholder('验证码');
  await expect(code).toHaveValue(/^\d{6}$/);
  const right = await code.inputValue();
  await code.fill('1');
  await page.getByText('登录', { exact: true }).click();
  await expect(page.getByText('验证码错误')).toBeVisible();
  await expect(code).toHaveValue('');
  // An answer without a session begins none.
  const url = '**/plfuser/mobileVerificationCodeLogin';
  const headers = { 'Access-Control-Allow-Origin': '*' };
  await page.route(url, (route) => route.fulfill({ headers, json: { code: '2000', data: null } }));
  await code.fill(right);
  await page.getByText('登录', { exact: true }).click();
  await expect(page.getByText('登录失败，请重试')).toBeVisible();
  await page.unroute(url);
  await code.fill(right);
  await page.getByText('登录', { exact: true }).click();
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
});

test('after a code that could not be sent the next may be asked for in 10 seconds', async ({ page }) => {
  const company = ownCompany();
  await orderFault('employee', company, { operation: '/plfuser/mobileVerificationInfoGet', status: 503 });
  await askForCode(page, 'employee', company);
  // Each number stands for a second only; after a code that was sent there would be 60.
  await expect(page.getByText(/^(10|\d)s$/)).toBeVisible();
  await expect(page.getByText('获取', { exact: true })).toBeVisible();
});

test('a session that the service has ended leads to the sign-in, and the next person sees nothing of the former', async ({
  page,
}) => {
  const company = await signIn(page, 'administrator');
  const management = page.getByText('企业管理应用');
  await expect(management).toBeVisible();
  const refuse = { code: '4000', description: '会话已失效，请重新登录' };
  await orderFault('administrator', company, { operation: '/addressBook/primaryGet', refuse });
  await page.getByText('通讯录').click();
  await expect(page.getByText('4000 会话已失效')).toBeVisible();

  await fillIn(page, 'employee', company);
  await page.getByText('登录', { exact: true }).click();
  await expect(page.getByRole('tab', tab('工作'))).toBeVisible();
  await expect(management).toBeHidden();
});

test('who is signed out from elsewhere reads why', async ({ page }) => {
  const company = await signIn(page, 'employee');
  // By then the chat is there to hear of it.
  await expect(page.getByLabel('有未读消息').first()).toBeVisible();
  const refuse = { code: '4000', description: '会话已失效，请重新登录' };
  await orderFault('employee', company, { operation: '/plfuser/autoLogin', refuse });
  const deviceCode = await page.evaluate(() => localStorage.getItem('deviceCode'));
  const subject = '您的账号已在另一台手机上登录';
  await orderNotice('employee', company, 'auth#sessionclose', { subject, deviceCode });
  await expect(page.getByText(subject)).toBeVisible();
  await page.getByText('知道了').click();
  await expect(page.getByRole('heading', { name: '手机号登录' })).toBeVisible();
});

test('who signs out is signed out at once, however slow the service is, and after a reload', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, { operation: '/plfuser/logout', delay: 30_000 });
  await page.getByRole('tab', tab('我的')).click();
  await page.getByRole('button', { name: '设置' }).click();
  await page.getByRole('button', { name: '退出登录' }).click();
  await expect(page.getByRole('heading', { name: '手机号登录' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: '手机号登录' })).toBeVisible();
});
