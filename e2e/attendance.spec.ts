import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

async function openDashboard(page: Page) {
  await button(page, '超级考勤').click();
  await button(page, '仪表盘').click();
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('a time manager sees who is late, and what could not be read is not taken for nobody', async ({
  page,
}) => {
  const company = await signIn(page, 'administrator');
  await orderFault('administrator', company, {
    operation: '/timeReport/leaveQuery',
    refuse: { code: '5001', description: '系统繁忙' },
  });
  await openDashboard(page);
  await expect(page.getByText('未能读取')).toBeVisible();
  await button(page, '重试').click();
  await expect(page.getByText(/^今日 \d+(\.\d)?%$/)).toBeVisible();
  await expect(page.getByRole('heading', { name: /^迟到早退 \(\d+\)$/ })).toBeVisible();
  await expect(page.getByText(/^迟到\d+分钟$/).first()).toBeVisible();
});

test('the figures of a period that was left do not appear under another', async ({ page }) => {
  const company = await signIn(page, 'administrator');
  await orderFault('administrator', company, { operation: '/timeReport/attendQuery', delay: 2500 });
  const late = page.waitForResponse(/attendQuery/);
  await openDashboard(page);
  await tab(page, '上月').click();
  const figures = page.getByText(/^上月 [\d.]+%$/);
  await expect(figures).toBeVisible();
  await late;
  await expect(figures).toBeVisible();
  await expect(page.getByText(/^\d{4,}人次/)).toBeVisible();
});

test('who comes back in the morning sees the new day', async ({ page }) => {
  await page.clock.install({ time: '2027-01-31T23:50' });
  await signIn(page, 'administrator');
  await openDashboard(page);
  await expect(page.getByText(/^今日 ./)).toBeVisible();
  const readAgain = page.waitForRequest(
    (request) => /attendQuery/.test(request.url()) && /"2027-02-01T00/.test(request.postData() ?? ''),
  );
  await page.clock.setSystemTime('2027-02-01T08:30');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await readAgain;
});

test.describe('at the office', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.2989, longitude: 120.7362 } });

  test('a punch is found in the records of who made it, and put right by the time manager', async ({
    page,
  }) => {
    const company = await signIn(page, 'administrator');
    await button(page, '打卡').click();
    await button(page, '签到').click();
    await expect(page.getByRole('heading', { name: '打卡成功' })).toBeVisible();
    await button(page, '返回').click();
    await button(page, '打卡').click();
    await tab(page, '打卡记录').click();
    await expect(page.getByText('上班', { exact: true })).toBeVisible();
    const fullname = await page.getByRole('heading').last().innerText();
    await page.goBack();
    await page.goBack();

    await button(page, '超级考勤').click();
    await tab(page, '出勤表').click();
    await button(page, '标准工时班组').click();
    await page.getByPlaceholder('搜索').fill(fullname);
    await page.getByRole('button', { name: fullname }).click();
    await page.getByRole('button', { name: /^上班/ }).click();
    await page.getByRole('radio', { name: '迟到' }).click();
    await orderFault('administrator', company, {
      operation: '/timeReport/punchLabel',
      refuse: { code: '5001', description: '系统繁忙' },
    });
    await button(page, '返回').click();
    await expect(page.getByText('5001 系统繁忙')).toBeVisible();
    await page.goBack();
    await page.getByText('继续编辑').click();
    await button(page, '返回').click();
    await expect(page.getByRole('button', { name: /^迟到/ }).last()).toBeVisible();
    await expect(page.getByRole('button', { name: /^上班/ })).toBeHidden();
  });
});
