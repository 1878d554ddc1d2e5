import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { fillIn, signIn } from './signIn';

const OFFICE = { latitude: 31.2989, longitude: 120.7362 };
const ELSEWHERE = { latitude: 31.35, longitude: 120.7362 };

test.use({ permissions: ['geolocation'], geolocation: OFFICE });

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** The device finds its place only once the result is called. */
async function withholdPlace(page: Page) {
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const find = Geolocation.prototype.getCurrentPosition.bind(geolocation);
    const found = new Promise((resolve) => window.addEventListener('found', resolve, { once: true }));
    geolocation.getCurrentPosition = (...told) => void found.then(() => find(...told));
  });
  return () => page.evaluate(() => void window.dispatchEvent(new Event('found')));
}

test('an employee punches in at the office, and elsewhere only as away on duty', async ({
  page,
  context,
}) => {
  await signIn(page, 'employee');
  await button(page, '打卡').click();
  await button(page, '签到').click();
  await expect(title(page, '打卡成功')).toBeVisible();
  await expect(page.getByText(/^\d\d:\d\d:\d\d$/).last()).toBeVisible();

  await page.goBack();
  await context.setGeolocation(ELSEWHERE);
  await expect(page.getByText('未进入打卡区域')).toBeVisible();
  await expect(button(page, '签到')).toBeDisabled();
  await button(page, '外勤签到').click();
  await button(page, '签到').first().click();
  await expect(title(page, '打卡成功')).toBeVisible();
  // The way to punch was chosen for this punch only.
  await page.goBack();
  await expect(title(page, '打卡')).toBeVisible();
  await button(page, '返回').click();
  await expect(title(page, '工作')).toBeVisible();

  // Who doesn't wait until the place has been found has punched there all the same.
  const find = await withholdPlace(page);
  const sent = page.waitForRequest(/punchOutside$/);
  await button(page, '打卡').click();
  await button(page, '外勤签到').click();
  await button(page, '签到').first().click();
  await find();
  expect((await sent).postData()).toMatch(/lat\W+31\.3/);
  await expect(title(page, '打卡成功')).toBeVisible();
  await button(page, '返回').click();

  // Nobody punches for the person before them, whose place is found only now.
  const findLate = await withholdPlace(page);
  await button(page, '打卡').click();
  await button(page, '外勤签到').click();
  await button(page, '签到').first().click();
  await button(page, '返回').click();
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '设置').click();
  await button(page, '退出登录').click();
  await fillIn(page, 'manager');
  await button(page, '登录').click();
  await expect(title(page, '工作')).toBeVisible();
  let punches = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/punchOutside')) punches++;
  });
  await findLate();
  await page.waitForTimeout(500);
  expect(punches).toBe(0);
});

test('who did not allow the browser to tell the place can do so and try again', async ({ page, context }) => {
  await context.clearPermissions();
  await signIn(page, 'employee');
  await button(page, '打卡').click();
  await page.getByText('知道了').click();
  await expect(page.getByText('定位失败，请重试')).toBeVisible();
  await expect(button(page, '签到')).toBeDisabled();
  await context.grantPermissions(['geolocation']);
  await button(page, '重试').click();
  await expect(button(page, '签到')).toBeEnabled();
});

test('a failing service is told apart from a missing work group, and a refused punch can be sent again', async ({
  page,
}) => {
  const refuse = (description: string) => ({ refuse: { code: '5001', description } });
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, {
    operation: '/myTime/contextGet',
    ...refuse('系统繁忙'),
  });
  await orderFault('employee', company, { operation: '/myTime/punch', ...refuse('请稍后再试') });
  await button(page, '打卡').click();
  await expect(page.getByText('未能获取上班组信息')).toBeVisible();
  await button(page, '重试').click();
  await button(page, '签到').click();
  await expect(page.getByText('5001 请稍后再试')).toBeVisible();
  await button(page, '签到').click();
  await expect(title(page, '打卡成功')).toBeVisible();

  // By now another type of punch may be due, and an old answer doesn't tell.
  await orderFault('employee', company, { operation: '/myTime/contextGet', ...refuse('系统繁忙') });
  await page.goBack();
  await expect(page.getByText('未能获取上班组信息')).toBeVisible();
  await button(page, '重试').click();
  await orderFault('employee', company, { operation: '/myTime/punch', delay: 1500, ...refuse('请稍后再试') });
  await button(page, '签到').click();
  await button(page, '返回').click();
  await expect(title(page, '工作')).toBeVisible();
  await expect(page.getByRole('dialog', { name: '打卡失败' })).toContainText('5001 请稍后再试');
});
