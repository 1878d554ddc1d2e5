import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { signIn, signInAgain } from './signIn';

async function openSetup(page: Page) {
  await button(page, '超级考勤').click();
  await button(page, '设置').click();
}

const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).last();

test('a work group is set up with its hours and its place, changed and removed', async ({ page }) => {
  const company = await signIn(page, 'administrator');
  await openSetup(page);
  await button(page, '上班组').click();
  await row(page, '上班模式').click();
  await page.getByRole('radio', { name: '主流上班模式' }).click();
  await row(page, '班次').click();
  await page.getByRole('radio', { name: '早班' }).click();
  // Nobody waits for the networks of all places.
  await orderFault('administrator', company, { operation: '/sys/locationWifiListGet', delay: 4000 });
  await button(page, '添加地点').click();
  await expect(page.getByRole('radio')).toHaveCount(4);
  await page.getByRole('radio', { name: '昆山工厂' }).click();
  await button(page, '确定').click();
  await expect(page.getByText(/^WIFI: Chenghu-Office/)).toBeVisible();
  await button(page, '保存').last().click();
  await expect(page.getByText('3000 请填写上班组名')).toBeVisible();
  await page.getByLabel('上班组名').fill('质检早班组');
  await button(page, '保存').last().click();

  const group = row(page, '质检早班组');
  await expect(group).toContainText('固定班,07:30上班 - 16:30下班');
  await expect(group).toContainText('昆山工厂');
  await group.click();
  await page.getByLabel('上班组名').fill('质检组');
  await page.goBack();
  await page.getByText('继续编辑').click();
  await orderFault('administrator', company, { operation: '/timeWorkGroup/save', delay: 2000 });
  await button(page, '保存').click();
  // What is asked while the group is being saved must not save it once more.
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Who doesn't wait for it either, and opens the group again, finds it as it was saved.
  await row(page, '质检组').click();
  await page.getByLabel('上班组名').fill('质检甲组');
  await orderFault('administrator', company, { operation: '/timeWorkGroup/save', delay: 2000 });
  await button(page, '保存').click();
  await page.goBack();
  await button(page, '直接返回').click();
  await row(page, '质检组').click();
  await page.getByLabel('上班组名').waitFor();
  expect(await page.getByLabel('上班组名').inputValue()).toBe('质检甲组');
  await button(page, '删除').click();
  await expect(page.getByText('确定删除 质检甲组 吗？')).toBeVisible();
  await button(page, '删除').last().click();
  await expect(row(page, '装配倒班组')).toBeVisible();
  await expect(row(page, '质检甲组')).toBeHidden();
});

test('a group that could not be read can be neither saved nor deleted', async ({ page }) => {
  const company = await signIn(page, 'administrator');
  await orderFault('administrator', company, { operation: '/timeWorkGroup/detailGet', status: 502 });
  await openSetup(page);
  await row(page, '装配倒班组').click();
  await expect(page.getByText('未能读取')).toBeVisible();
  await expect(button(page, '保存')).toBeHidden();
  await expect(button(page, '删除')).toBeHidden();
  await button(page, '重试').click();
  await expect(button(page, '保存')).toBeVisible();
});

test('one of two thousand members is taken out of a group', async ({ page }) => {
  await signIn(page, 'groupOfficer');
  await openSetup(page);
  await row(page, '标准工时班组').click();
  const members = row(page, '人员');
  const [, names] = (await members.innerText()).split('\n');
  const [first] = names.split(',');
  await members.click();
  await page.getByPlaceholder('搜索').fill(first);
  // Others have the same name.
  await button(page, `删除${first}（总经理办公室）`).click();
  await button(page, '添加').click();
  await button(page, '取消').click();
  await expect(page.getByPlaceholder('搜索')).toHaveValue(first);
  // Who is added must not be hidden by the former search.
  await button(page, '添加').click();
  await button(page, /确定/).click();
  await expect(button(page, '添加')).toBeVisible();
  await expect(page.getByPlaceholder('搜索')).toHaveValue('');
  await page.goBack();
  await expect(members).not.toContainText(first);
  await button(page, '保存').click();
  await row(page, '标准工时班组').click();
  await expect(members).toBeVisible();
  await expect(members).not.toContainText(first);
});

test.describe('at the factory', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.4075, longitude: 120.9584 } });

  test('who works in a group punches at a place that it has been given', async ({ page }) => {
    const company = await signIn(page, 'employee');
    await button(page, '打卡').click();
    await expect(page.getByText('未进入打卡区域')).toBeVisible();

    await signInAgain(page, 'administrator', company);
    await openSetup(page);
    await row(page, '标准工时班组').click();
    await button(page, '添加地点').click();
    await page.getByRole('radio', { name: '昆山工厂' }).click();
    await button(page, '确定').click();
    await button(page, '保存').click();
    await expect(row(page, '标准工时班组')).toContainText('昆山工厂');

    await signInAgain(page, 'employee', company);
    await button(page, '打卡').click();
    await expect(button(page, '签到')).toBeEnabled();
  });
});
