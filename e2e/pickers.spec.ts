import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { signIn } from './signIn';

const row = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

test('a picker hands back what is confirmed and nothing else', async ({ page }) => {
  await signIn(page, 'newcomer');
  const province = page.getByRole('button', { name: '省/直辖市' });
  for (const leave of [() => button(page, '取消').dblclick(), () => page.goBack()]) {
    await province.click();
    await row(page, '江苏省').click();
    await leave();
    await expect(page.getByText('选择省份')).toBeHidden();
    await expect(province).toContainText('务必选择');
  }
  await province.click();
  await row(page, '江苏省').click();
  await button(page, '确定').click();
  await province.click();
  await expect(row(page, '江苏省')).toBeChecked();
  await button(page, '确定').click();
  await expect(province).toContainText('江苏省');
});

test('the chosen row is in sight where the list is only a little longer than its page', async ({ page }) => {
  const ROW_HEIGHT = 48;
  await signIn(page, 'newcomer');
  const province = page.getByRole('button', { name: '省/直辖市' });
  await page.setViewportSize({ width: 390, height: 2000 });
  await province.click();
  const last = row(page, '澳门特别行政区');
  await last.click();
  const count = await page.getByRole('radio').count();
  await page.setViewportSize({ width: 390, height: count * ROW_HEIGHT + 20 });
  await button(page, '确定').click();
  await province.click();
  await expect(last).toBeInViewport({ ratio: 1 });
});

test('a picker whose list could not be read reads it again', async ({ page }) => {
  const company = await signIn(page, 'newcomer');
  await page.getByRole('button', { name: '省/直辖市' }).click();
  await row(page, '江苏省').click();
  await button(page, '确定').click();
  await orderFault('newcomer', company, { operation: '/dicCode/childListGet', status: 502 });
  await page.getByRole('button', { name: '地/市/县' }).click();
  await button(page, '重试').click();
  await row(page, '苏州市').click();
  await button(page, '确定').click();
  await expect(page.getByRole('button', { name: '地/市/县' })).toContainText('苏州市');
});

test('people are found by their names and stay chosen, though neither readings nor the company can be read', async ({
  page,
}) => {
  await page.route(/readingMatch/, (route) => route.abort());
  const company = await signIn(page, 'employee');
  await button(page, '申请').click();
  await button(page, '预支借款申请').click();
  await button(page, '添加审批人').click();
  await expect(button(page, '确定 (1)')).toBeEnabled();
  // The list grows shorter under who has scrolled it, and they type on.
  await page.getByRole('checkbox').first().hover();
  await page.mouse.wheel(0, 3000);
  await page.getByPlaceholder('搜索').click();
  await page.keyboard.type('张秀', { delay: 200 });
  await page.getByRole('checkbox').click();
  await button(page, '确定 (2)').click();

  // A request that comes in has everybody read again, while somebody is being chosen.
  const operation = '/employee/listGetWithUserId';
  await button(page, '添加审批人').click();
  await expect(button(page, '确定 (2)')).toBeEnabled();
  await orderFault('employee', company, { operation, delay: 1000 });
  const asked = page.waitForRequest(/listGetWithUserId/);
  const answered = page.waitForResponse(/listGetWithUserId/);
  await orderNotice('employee', company, 'af#afnotify', {});
  await asked;
  await page.getByRole('checkbox').first().click();
  await answered;
  await page.waitForTimeout(300);
  await button(page, '确定 (3)').click();
  // Who comes first decides first, whatever the company's list says.
  await expect(page.getByRole('button', { name: /^移除/ }).nth(1)).toHaveAccessibleName('移除张秀英');

  await orderFault('employee', company, { operation, status: 502 });
  await button(page, '添加审批人').click();
  await expect(page.getByText('502')).toBeVisible();
  await expect(button(page, '确定 (3)')).toBeEnabled();
  await button(page, '清空').click();
  await button(page, '确定 (0)').click();
  await expect(page.getByRole('button', { name: /^移除/ })).toHaveCount(0);
});
