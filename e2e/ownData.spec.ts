import { expect, type Page } from '@playwright/test';
import { button, choose, chooseToday, retype, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { signIn, signInAgain } from './signIn';

async function openEntry(page: Page) {
  await button(page, '填报个人资料').click();
  await button(page, '个人信息').click();
}

/** Lets a request go on only when the person has done something else. */
const meanwhile = (page: Page, request: RegExp, act: () => Promise<void>) =>
  page.route(request, (asked) => act().then(() => asked.continue()), { times: 1 });

async function enterNickname(page: Page, nickname: string) {
  await button(page, /^基本信息/).click();
  await retype(page.getByLabel('别名'), nickname);
  await button(page, '保存').click();
}

const refuse = { code: '5001', description: '系统繁忙' };

test('contacts are entered, kept as a draft, found again and submitted, and who keeps the records is told', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await openEntry(page);
  await enterNickname(page, '小薄');
  await button(page, /^联系人/).click();
  await button(page, '添加联系人').click();
  await button(page, '保存').click();
  await expect(page.getByText('请填写姓名').first()).toBeVisible();
  await page.getByLabel('姓名').fill('沈嘉禾');
  // The phone's own back loses nothing that was typed.
  await page.goBack();
  await page.getByText('继续编辑').click();
  await choose(page, /^性别/, '女');
  await chooseToday(page, /^出生日期/);
  await choose(page, /^证件类型/, '中国护照');
  await page.getByLabel('证件号码').fill('E12345678');
  await choose(page, /^关系/, '配偶');
  await button(page, '保存').click();
  await expect(page.getByText('配偶')).toBeVisible();
  await page.goBack();

  // Quick presses neither leave the form nor take its question away again.
  await page.evaluate(() => {
    history.back();
    history.back();
    history.back();
  });
  await expect(page.getByText('是否保存草稿？')).toBeVisible();
  await page.getByText('继续编辑').click();
  await expect(page.getByText('是否保存草稿？')).toBeHidden();
  await button(page, '返回').last().click();
  await page.getByText('保存', { exact: true }).click();

  await signInAgain(page, 'employee', company);
  await openEntry(page);
  await expect(page.getByText('沈嘉禾')).toBeVisible();
  await page.goBack();
  await page.getByText('草稿', { exact: true }).click();
  await button(page, /修改了.*联系人/).click();
  // A slip that is put right begins no new version, though a draft has kept it.
  await enterNickname(page, '小博');
  await button(page, /^联系信息/).click();
  await page.getByLabel('微信号').fill('wenbo1985');
  await button(page, '保存').click();
  // Who doesn't wait for the draft to be saved submits it with that change, not as it was before.
  await orderFault('employee', company, { operation: '/myWork/eventDraftSave', delay: 2000 });
  await button(page, '保存草稿').click();
  await page.goBack();
  await page.getByText('直接返回').click();
  const [submitted] = await Promise.all([
    page.waitForRequest(/\/eventSubmit$/),
    button(page, '提交').click(),
  ]);
  const { address, basic, before } = submitted.postDataJSON().event.person;
  expect(address.wechat).toBe('wenbo1985');
  expect([basic.dateFrom, before.basic]).toEqual([expect.any(String), undefined]);
  await expect(page.getByText('居然一个也没有')).toBeVisible();
  await page.getByText('已提交', { exact: true }).first().click();
  await expect(button(page, /个人信息.*修改了.*联系人.*已处理-接受/)).toBeVisible();

  await signInAgain(page, 'administrator', company);
  await page.getByRole('tab', { name: '频道' }).click();
  await expect(button(page, /公告.*萧文博修改了个人信息/)).toBeVisible();
});

test('a notice asks for data; they outlive a service that fails to keep them, and one that fails to give them back', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await orderNotice('employee', company, 'ask#selfEntryAsk', { subject: '请填报微信号' });
  await page.getByRole('tab', { name: '频道' }).click();
  await button(page, /请填报微信号/).click();
  await button(page, /填报通知/).click();
  await button(page, /^联系信息/).click();
  await page.getByLabel('微信号').fill('wenbo1985');
  await button(page, '保存').click();

  // Who goes back before a photo is there is asked.
  await button(page, /^复印件/).click();
  await meanwhile(page, /\/file\/upload$/, async () => {
    await page.goBack();
    await page.getByText('继续等待').click();
  });
  const chooser = page.waitForEvent('filechooser');
  await button(page, '添加资格证书').click();
  await (await chooser).setFiles('docs/screens.png');
  await expect(button(page, 'screens.jpg')).toBeVisible();
  await page.goBack();

  // Nothing overtakes what is being saved.
  await meanwhile(page, /\/eventDraftSave$/, () => button(page, '提交').click());
  await orderFault('employee', company, { operation: '/myWork/eventDraftSave', refuse });
  await button(page, '保存草稿').click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await orderFault('employee', company, { operation: '/myWork/eventDraftSave', isLost: true });
  await button(page, '保存草稿').click();
  await page.getByText('知道了').click();
  await button(page, '保存草稿').click();

  await orderFault('employee', company, { operation: '/myWork/eventListFromMe', refuse });
  await button(page, '个人信息').click();
  await button(page, '重试').click();
  await button(page, /^联系信息/).click();
  await expect(page.getByLabel('微信号')).toHaveValue('wenbo1985');
});

test('of two degrees of one level, one is changed and deleted without the other', async ({ page }) => {
  await signIn(page, 'employee');
  await openEntry(page);
  await button(page, /^学历教育/).click();
  await button(page, '添加学历教育').click();
  await button(page, /^学历/).click();
  await page.getByText('本科和专科').click();
  await page.getByText('大学本科', { exact: true }).last().click();
  await chooseToday(page, /^开始日期/);
  await chooseToday(page, /^截止日期/);
  await button(page, '保存').click();
  const school = page.getByText('重庆邮电大学');
  const edit = button(page, '编辑');
  await expect(edit).toHaveCount(2);
  await edit.first().click();
  await choose(page, /^学位/, '硕士');
  await button(page, '保存').click();
  await expect(school).toBeVisible();
  // The second of two quick taps doesn't delete the one that has moved up.
  await button(page, '删除').first().dblclick();
  await expect(edit).toHaveCount(1);
  await expect(school).toBeVisible();
});

test('a draft about one thing takes back nothing that the company has recorded since', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openEntry(page);
  // A slip that is put right is no change.
  for (const phone of ['0512-62881031', '0512-62881030']) {
    await button(page, /^联系信息/).click();
    await retype(page.getByLabel('固定电话'), phone);
    await button(page, '保存').click();
  }
  await page.goBack();
  await button(page, '个人信息').click();
  await button(page, /^联系信息/).click();
  await page.getByLabel('微信号').fill('wenbo1985');
  await button(page, '保存').click();
  await button(page, '保存草稿').click();

  await signInAgain(page, 'administrator', company);
  await button(page, 'ruvi').click();
  await button(page, /^员工/).click();
  await page.getByPlaceholder('搜索').fill('萧文博');
  await button(page, /萧文博/).click();
  await button(page, /^个人信息/).click();
  await button(page, /^学历教育/).click();
  await button(page, '删除').first().click();
  await button(page, '删除').last().click();
  await expect(page.getByText('重庆邮电大学')).toBeHidden();
  await page.goBack();
  // Nor anything else of the same thing.
  await button(page, /^联系信息/).click();
  await button(page, '更多').click();
  await button(page, '编辑').click();
  await retype(page.getByLabel('固定电话'), '0512-62881234');
  await button(page, '保存').click();
  await expect(page.getByText('0512-62881234')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await button(page, '填报个人资料').click();
  await page.getByText('草稿', { exact: true }).click();
  const [submitted] = await Promise.all([
    page.waitForRequest(/\/eventSubmit$/),
    button(page, '提交').click(),
  ]);
  const { address, edus } = submitted.postDataJSON().event.person;
  expect(address).toMatchObject({ wechat: 'wenbo1985', phone: '0512-62881234' });
  expect(edus).toEqual([]);
});

test('an entry goes on with what still waits and with the newest draft, and has the rest as the company has it', async ({
  page,
}) => {
  await signIn(page, 'employee');
  const height = (height: string) => ({ physiology: { height }, before: { physiology: null } });
  const events = [
    { status: 3, person: { address: { email: 'refused@example.com' }, before: { address: {} } } },
    { status: 1, person: { address: { mobile: '13911112222' }, bankAccounts: [], before: { address: {} } } },
    { status: 0, person: height('181'), abstractStr: '第一份' },
    { status: 0, person: height('182'), abstractStr: '第二份' },
  ].map(({ person, ...event }, day) => ({
    ...event,
    eventType: 'PERSON',
    dataText: JSON.stringify(person),
    timeInsert: `2026-03-0${day + 1} 09:00:00`,
  }));
  const answer = { headers: { 'Access-Control-Allow-Origin': '*' }, json: { code: '2000', data: events } };
  await page.route(/eventListFromMe$/, (asked) => asked.fulfill(answer));
  await button(page, '填报个人资料').click();
  await page.getByText('草稿', { exact: true }).click();
  await expect(button(page, '提交')).toHaveCount(2);
  await expect(button(page, /第一份/)).toBeDisabled();
  await button(page, /第二份/).click();
  await expect(button(page, /^联系信息/)).toContainText('13911112222');
  // It would go to the company once more, unseen.
  await expect(button(page, /^联系信息/)).not.toContainText('refused@example.com');
  await expect(button(page, /^生理信息/)).toContainText('182cm');
  await expect(button(page, /^银行账号/)).toContainText('招商银行');
});
