import { expect } from '@playwright/test';
import { button, retype, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

test('people read what they were paid, the newest first, and what they have signed', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '工资条').click();
  await expect(page.getByRole('button', { name: /月/ }).first()).toHaveText(/项目奖金/);
  await orderFault('employee', company, { operation: '/myPayroll/detailGet', status: 502 });
  await page
    .getByRole('button', { name: /工资条$/ })
    .first()
    .click();
  await button(page, '重试').click();
  await expect(page.getByText('12046.15')).toBeVisible();
  await page.goBack();
  await page.goBack();

  await button(page, '劳动合同').click();
  await page.getByRole('button', { name: /生效$/ }).click();
  await expect(page.getByText('固定期限')).toBeVisible();
});

test('a loan is repaid with a sound amount, and once though the answer was lost', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '单位借款').click();
  await expect(page.getByText('¥1500.00')).toBeVisible();
  await button(page, '还款').click();
  const amount = page.getByLabel('还款额');
  await expect(amount).toHaveAttribute('placeholder', '1500');
  await amount.pressSequentially('500');
  await expect(amount).toHaveValue('500');
  for (const [typed, fault] of [
    ['2000', '还款额大于借款额'],
    ['0', '还款额不能为0'],
    ['-5', '还款额必须大于0'],
    ['五百', '请输入数字'],
  ]) {
    await retype(amount, typed);
    await button(page, '付款').click();
    await expect(page.getByRole('alert')).toHaveText(fault);
  }

  await retype(amount, '500');
  await orderFault('employee', company, { operation: '/myCashAdvance/repay', isLost: true });
  await button(page, '付款').click();
  await page.getByText('知道了').click();
  await button(page, '付款').click();
  await expect(page.getByText('目前的借款余额是 ¥1000.00')).toBeVisible();
  await page.getByText('取消', { exact: true }).click();
  await page.goBack();
  await expect(page.getByText('¥1000.00')).toBeVisible();
  await button(page, '借款还款流水').click();
  await expect(page.getByText('￥-500.00')).toHaveCount(1);
});
