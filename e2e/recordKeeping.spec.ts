import { expect, type Page, type Route } from '@playwright/test';
import { button, choose, confirm, retype, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

async function openPerson(page: Page, name: string) {
  const company = await signIn(page, 'administrator');
  await button(page, 'ruvi').click();
  await button(page, /^员工/).click();
  await page.getByPlaceholder('搜索').fill(name);
  await button(page, new RegExp(name)).click();
  await button(page, /^个人信息/).click();
  return company;
}

test('who keeps the records changes somebody’s from today on, and adds an account with the bank that the company pays from', async ({
  page,
}) => {
  await openPerson(page, '萧文博');
  await button(page, /^基本信息/).click();
  const change = async () => {
    await button(page, '更多').click();
    await button(page, '变更').click();
  };
  await change();
  // A slip that has been put right is no change.
  for (const name of ['外国护照', '居民身份证']) {
    await button(page, /^证件类型/).click();
    await page.getByRole('radio', { name, exact: true }).click();
    await confirm(page);
  }
  await button(page, '保存').click();
  await expect(page.getByText('以前的 (1)')).toBeVisible();
  await change();
  await choose(page, /^婚姻状况/, '离婚');
  await button(page, '保存').click();
  await expect(page.getByText('以前的 (2)')).toBeVisible();
  await expect(page.getByText('离婚')).toBeVisible();
  await page.goBack();

  await button(page, /^银行账号/).click();
  const payingAccount = page.waitForResponse(/payOrgBankAccountListGet/);
  await button(page, '添加银行账户').click();
  await page.getByLabel('账号').fill('6222021104009999');
  await page.getByLabel('户名').fill('萧文博');
  await payingAccount;
  await choose(page, /^银行行别/, '招商银行');
  await expect(button(page, /^银行省份.*省/)).toBeVisible();
  await page.getByLabel('银行名称').fill('苏州园区支行');
  await choose(page, /^银行行别/, '招商银行');
  await button(page, '提交').click();
  await expect(page.getByText('6222021104009999')).toBeVisible();
  await expect(page.getByText('苏州园区支行')).toBeVisible();
});

test('a person whom the service takes for another is not changed, and nothing that was typed is lost', async ({
  page,
}) => {
  const company = await openPerson(page, '萧文博');
  await button(page, /^基本信息/).click();
  await button(page, '更多').click();
  await button(page, '编辑').click();
  await page.getByLabel('曾用名').fill('萧博');
  const refuse = { code: '7001', description: '已有相同人员' };
  await orderFault('administrator', company, { operation: '/person/basicUpdate', refuse });
  await button(page, '保存').click();
  await expect(page.getByText('7001 已有相同人员')).toBeVisible();
  await page.goBack();
  await page.getByText('继续编辑').click();
  await expect(page.getByLabel('曾用名')).toHaveValue('萧博');
  await button(page, '保存').click();
  await expect(page.getByText('萧博', { exact: true })).toBeVisible();
});

test('what a colleague corrects while a form stands open is not taken back by it', async ({ page }) => {
  const company = await openPerson(page, '萧文博');
  await button(page, /^联系信息/).click();
  await button(page, '更多').click();
  await button(page, '编辑').click();
  await page.getByLabel('微信号').fill('bo_2028');
  const corrected = async (asked: Route) => {
    const answer = await asked.fetch();
    const { data, ...envelope } = await answer.json();
    data[0].phone = '0512-62880000';
    await asked.fulfill({ response: answer, json: { ...envelope, data } });
  };
  await page.route(/\/person\/addressListGet$/, corrected, { times: 2 });
  await button(page, '保存').click();
  await page.getByText('知道了').click();
  await expect(page.getByLabel('固定电话')).toHaveValue('0512-62880000');
  await button(page, '保存').click();
  for (const text of ['0512-62880000', 'bo_2028']) await expect(page.getByText(text)).toBeVisible();

  // What has arrived although the answer got lost is no colleague's.
  await button(page, '更多').click();
  await button(page, '编辑').click();
  await retype(page.getByLabel('微信号'), 'bo_2029');
  await orderFault('administrator', company, { operation: '/person/addressUpdate', isLost: true });
  await button(page, '保存').click();
  await page.getByText('知道了').click();
  await button(page, '保存').click();
  await page.getByText('仍要发送').click();
  await expect(page.getByText('bo_2029')).toBeVisible();
});

test('the first birth data of somebody are kept as theirs', async ({ page }) => {
  await openPerson(page, '萧文博');
  const nothing = { headers: { 'Access-Control-Allow-Origin': '*' }, json: { code: '2000', data: null } };
  await page.route(/\/person\/identityInforGet$/, (asked) => asked.fulfill(nothing), { times: 2 });
  await button(page, /^出生信息/).click();
  await button(page, '编辑').click();
  await choose(page, /^性别/, '男');
  await choose(page, /^出生国家/, '日本');
  await page.getByLabel('出生地址').fill('札幌市');
  await button(page, '保存').click();
  for (const place of ['日本', '札幌市']) {
    await expect(page.getByText(place, { exact: true }).filter({ visible: true })).toBeVisible();
  }
});

test('two taps stop one account, though the next has moved up by the second', async ({ page }) => {
  await openPerson(page, '萧文博');
  await button(page, /^银行账号/).click();
  const stop = button(page, '停用').first();
  await stop.scrollIntoViewIfNeeded();
  const { x, y } = (await stop.boundingBox()) as { x: number; y: number };
  await stop.click();
  await page.waitForTimeout(200);
  await page.touchscreen.tap(x + 5, y + 5);
  await page.waitForTimeout(1000);
  await expect(page.getByText('停用的 (2)')).toBeVisible();
});

test('who goes back while a change is on its way learns that it will be kept, and goes on from it', async ({
  page,
}) => {
  const company = await openPerson(page, '萧文博');
  await button(page, /^联系信息/).click();
  await button(page, '更多').click();
  await button(page, '编辑').click();
  await page.getByLabel('微信号').fill('bo_2027');
  await orderFault('administrator', company, { operation: '/person/addressUpdate', delay: 5000 });
  await button(page, '保存').click();
  await page.goBack();
  await expect(page.getByText('已经发出的内容不会撤回')).toBeVisible();
  await button(page, '直接返回').click();
  await button(page, '更多').click();
  await button(page, '编辑').click();
  await expect(page.getByLabel('微信号')).toHaveValue('bo_2027');
  await page.goBack();
  await page.goBack();

  // What is still being uploaded would be lost.
  await button(page, /^复印件/).click();
  await orderFault('administrator', company, { operation: '/file/upload', delay: 2000 });
  const chooser = page.waitForEvent('filechooser');
  await button(page, '添加其它').click();
  await (await chooser).setFiles('docs/screens.png');
  await page.getByText('正在上传').waitFor();
  await page.goBack();
  await button(page, '继续等待').click();
  await expect(button(page, /^screens/)).toBeVisible();
});
