import { expect } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

test('back and Escape close what stands over a form, and leave the form as it is', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '请假').click();
  await page.getByLabel('描述').fill('陪父母体检');
  const day = page.getByRole('button', { name: /^请假日期/ });
  const wheel = page.getByRole('dialog', { name: '请假日期' });
  for (const leave of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await day.focus();
    await page.keyboard.press('Enter');
    await expect(wheel.getByRole('slider').first()).toBeFocused();
    // One that is still opening stays: quick presses that opened a question must not close it again.
    await page.waitForTimeout(400);
    await leave();
    await expect(wheel).toBeHidden();
    await expect(day).toBeFocused();
    await expect(day).toContainText('务必选择');
  }
  await expect(page.getByLabel('描述')).toHaveValue('陪父母体检');
});

test('two presses in the same instant open one wheel', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '请假').click();
  await page.getByRole('button', { name: /^请假日期/ }).evaluate((row: HTMLElement) => {
    row.click();
    row.click();
  });
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('on a 31st the keyboard alone chooses a day in February', async ({ page }) => {
  await page.clock.install({ time: '2027-01-31T09:00:00+08:00' });
  await signIn(page, 'employee');
  await button(page, '请假').click();
  const day = page.getByRole('button', { name: /^请假日期/ });
  await day.focus();
  await page.keyboard.press('Enter');
  const [, month, date] = [0, 1, 2].map((column) => page.getByRole('slider').nth(column));
  await month.press('ArrowDown');
  await expect(date).toHaveAttribute('aria-valuetext', '28日');
  await month.press('ArrowDown');
  await expect(date).toHaveAttribute('aria-valuetext', '31日');
  await month.press('ArrowUp');
  await date.pressSequentially('25');
  await date.press('Enter');
  await expect(day).toContainText('2027-02-25');
});

test('a question ends with its session, and no edited form stands in the way of the next', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '报销单' }).click();
  await page.getByRole('button', { name: /部门读书会/ }).click();
  await orderFault('employee', company, {
    operation: '/myReportDraft/headUpdate',
    refuse: { code: '4000', description: '会话已失效' },
    delay: 3000,
  });
  await page.getByLabel('描述').fill('每月一次');
  await button(page, '返回').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByPlaceholder('手机号')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test.describe('at a desk', () => {
  test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

  test('the keyboard alone fills in a leave, and goes on where a picker was opened', async ({ page }) => {
    await signIn(page, 'employee');
    await button(page, '请假').press('Enter');
    await expect(page.getByRole('heading', { name: '请假' })).toBeFocused();
    await page.getByRole('radio', { name: '多天' }).press(' ');
    await expect(page.getByRole('radio', { name: '多天' })).toBeChecked();
    const type = page.getByRole('button', { name: /^请假类型/ });
    await type.press('Enter');
    await page.getByRole('radio', { name: '事假' }).press(' ');
    await button(page, '确定').press('Enter');
    await expect(type).toContainText('事假');
    await expect(type).toBeFocused();
  });
});
