import { expect, type Page } from '@playwright/test';
import { button, confirm, retype, swipe, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { foundCompany, signIn, signInAgain } from './signIn';

const row = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name: typeof name === 'string' ? new RegExp(`^${name}`) : name });

const monthOf = (page: Page) => page.getByRole('button', { name: /^\d+年\d+月$/ });

async function openSheets(page: Page, lastFour?: string) {
  const company = await signIn(page, 'administrator', lastFour);
  await button(page, '超级工资表').click();
  await row(page, '薪酬表').click();
  return company;
}

async function enter(page: Page, column: string, value: string) {
  await row(page, column).click();
  await retype(page.getByLabel(column), value);
  await button(page, '保存').click();
}

test('a month is looked through, put right, frozen, paid and left behind', async ({ page, openAnother }) => {
  // Nobody has promised in which form a service tells the pay of one employee.
  await page.route('**/paySheetCache/enoPayGet', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    await route.fulfill({ response, json: { ...answer, data: [answer.data] } });
  });
  const company = await openSheets(page);
  await expect(button(page, '转下月')).toBeDisabled();
  // A month that could not be read is not what the following changes lead to.
  await orderFault('administrator', company, {
    operation: '/payOrg/monthPaySheetPeriodListGet',
    refuse: { code: '5001', description: '系统繁忙' },
  });
  await monthOf(page).click();
  await page.getByRole('radio').first().click();
  await confirm(page);
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await row(page, '苏州工资表').click();
  await page.getByRole('radio', { name: '应发' }).click();
  for (const text of ['黄静', 'ch0002']) {
    await page.getByPlaceholder('搜索').fill(text);
    await expect(row(page, 'CH')).toHaveCount(1);
  }
  await row(page, 'CH0002').click();
  await expect(row(page, '月薪')).toHaveCount(0);
  await enter(page, '基本工资', '九千');
  await expect(page.getByText('请输入数字').first()).toBeVisible();
  await retype(page.getByLabel('基本工资'), '9000');
  await button(page, '保存').click();
  await expect(row(page, '基本工资')).toContainText('9,000.00');
  // What the service reckons from it has changed too.
  await expect(page.getByText('¥ 12,159.00')).toBeVisible();
  await page.goBack();
  await expect(row(page, 'CH0002')).toContainText('￥18,751.95');

  await button(page, '＋ 人员').click();
  // Who has got there though the answer was lost is not put there once more.
  const put: string[] = [];
  page.on('request', (sent) => sent.url().endsWith('/enosAdd') && put.push(...sent.postDataJSON().enoIds));
  await page.getByRole('checkbox').first().click();
  await orderFault('administrator', company, { operation: '/paySheetCache/enosAdd', isLost: true });
  await orderFault('administrator', company, { operation: '/paySheetCache/open', delay: 1500 });
  await button(page, '添入').click();
  await button(page, '知道了').click();
  await button(page, '添入').click();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  const [, newcomer] = (await page.getByRole('checkbox').first().innerText()).split('\n');
  await page.getByRole('checkbox').first().click();
  // What was read before would not show who is there by now.
  const refuse = { code: '5001', description: '系统繁忙' };
  await orderFault('administrator', company, { operation: '/paySheetCache/open', refuse });
  await button(page, '添入').click();
  await button(page, '重试').click();
  // The former search would hide them.
  await expect(page.getByPlaceholder('搜索')).toHaveValue('');
  await page.getByPlaceholder('搜索').fill(newcomer);
  await expect(row(page, 'CH')).toHaveCount(1);
  expect(put).toHaveLength(2);
  await page.goBack();
  await page.getByText('保存', { exact: true }).click();

  await button(page, '更多：集团工资表').click();
  await button(page, '冻结').click();
  await expect(page.getByText('冻结成功')).toBeVisible();
  await row(page, '苏州工资表').click();
  await expect(button(page, '＋ 人员')).toBeVisible();
  // The sheet is frozen, and the answer gets lost.
  await orderFault('administrator', company, {
    operation: '/paySheetPeriod/statusCloseSet',
    isLost: true,
  });
  await button(page, '更多').click();
  await button(page, '冻结').click();
  await button(page, '知道了').click();
  await expect(button(page, '＋ 人员')).toBeHidden();
  await button(page, '更多').click();
  await orderFault('administrator', company, { operation: '/paySheetCache/open', delay: 1500 });
  await page.getByText('置为已支付').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  // A second time would tell everybody again that they are paid.
  await expect(button(page, '更多')).toBeHidden();
  await page.getByPlaceholder('搜索').fill('黄静');
  await expect(row(page, 'CH0002')).toContainText('￥18,751.95');
  const colleague = await openAnother();
  await openSheets(colleague, company);
  await expect(button(colleague, '转下月')).toBeEnabled();
  // The month that is left is read once more on the way, and again when a notice arrives meanwhile.
  for (const [operation, delay] of [
    ['/payOrg/monthPaySheetPeriodListGet', 1000],
    ['/payOrg/goNextMonth', 2000],
    ['/payOrg/payMonthListGet', 1500],
  ] as const) {
    await orderFault('administrator', company, { operation, delay });
  }
  await page.goBack();

  const month = monthOf(page);
  const before = await month.textContent();
  const steps: string[] = [];
  page.on('request', (request) => request.url().endsWith('/goNextMonth') && steps.push(request.url()));
  await button(page, '转下月').click();
  await orderNotice('administrator', company, 'af#afnotify', {});
  await page.waitForResponse(/goNextMonth$/);
  await expect(page.getByText('正在转下月')).toBeHidden();
  // Until the new month is there, another press would take the company one further.
  await button(page, '转下月').click({ force: true });
  await expect(month).not.toHaveText(before ?? '');
  expect(steps).toHaveLength(1);
  // From the month that the company has left, another step would skip one.
  await orderNotice('administrator', company, 'af#afnotify', {});
  await expect(colleague.getByText('只有最新的月份可以转下月')).toBeVisible();
  // Who had the former month open goes on from the new one, too.
  await monthOf(colleague).click();
  const next = (await month.textContent())?.match(/\d+年\d+月/)?.[0];
  await colleague.getByRole('radio', { name: next }).click();
  await confirm(colleague);
  await expect(colleague.getByText('全部薪酬表冻结后，才能转下月')).toBeVisible();
  await button(page, '回上月').click();
  await button(page, '回上月').last().click();
  await expect(month).toHaveText(before ?? '');
});

test('what is not saved is asked for, and stays when the service refuses it', async ({
  page,
  openAnother,
}) => {
  const company = await openSheets(page);
  await row(page, '苏州工资表').click();
  await row(page, 'CH0001').click();
  const colleague = await openAnother();
  await openSheets(colleague, company);
  await row(colleague, '苏州工资表').click();
  await row(colleague, 'CH0001').click();
  await expect(row(colleague, '借款')).toContainText(/\D0\.00/);
  await enter(page, '借款', '1');
  await expect(row(page, '借款')).toContainText(/\D1\.00/);
  // What one has entered, the other does not take back by entering something else.
  await row(colleague, '备用金').tap();
  await colleague.getByLabel('备用金').tap();
  await colleague.keyboard.type('600');
  await button(colleague, '保存').click();
  await expect(row(colleague, '备用金')).toContainText(/\D600\.00/);
  await expect(row(colleague, '借款')).toContainText(/\D1\.00/);

  // The service lets go of the sheet for both, and of what they have entered, though it changes no sum.
  await colleague.goBack();
  await colleague.goBack();
  await colleague.getByText('不保存，直接返回').click();
  await expect(button(colleague, '转下月')).toBeVisible();
  await enter(page, '技能工资', '2');
  await expect(page.getByText('薪酬表的内容有变化')).toBeVisible();
  await button(page, '知道了').click();
  await button(page, '保存').click();
  await expect(row(page, '技能工资')).toContainText(/\D2\.00/);
  await expect(row(page, '借款')).toContainText(/\D0\.00/);
  // Once a colleague has opened the sheet again, the service takes the next value, and would save it without the others.
  async function leaveAndOpenAgain() {
    await colleague.goBack();
    await row(colleague, '苏州工资表').click();
    await expect(row(colleague, 'CH0001')).toBeVisible();
  }
  await row(colleague, '苏州工资表').click();
  await expect(row(colleague, 'CH0001')).toBeVisible();
  await leaveAndOpenAgain();
  await enter(page, '岗位工资', '1');
  await expect(page.getByText('薪酬表的内容有变化')).toBeVisible();
  await button(page, '知道了').click();
  await expect(row(page, '岗位工资')).toContainText(/\D1\.00/);
  await expect(row(page, '技能工资')).toContainText('480.00');
  // The same when the client was loaded anew since.
  await page.reload();
  await button(page, '超级工资表').click();
  await row(page, '薪酬表').click();
  await row(page, '苏州工资表').click();
  await expect(row(page, 'CH0001')).toBeVisible();
  await leaveAndOpenAgain();
  await page.goBack();
  await page.getByText('保存', { exact: true }).click();
  await expect(page.getByText('薪酬表的内容有变化')).toBeVisible();
  await button(page, '知道了').click();
  await row(page, 'CH0001').click();
  await enter(page, '岗位工资', '1');
  await expect(row(page, '岗位工资')).toContainText(/\D1\.00/);
  await page.goBack();

  await orderFault('administrator', company, {
    operation: '/paySheetCache/save',
    refuse: { code: '5001', description: '系统繁忙' },
  });
  await page.goBack();
  await page.getByText('保存', { exact: true }).click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await row(page, 'CH0001').click();
  await expect(row(page, '岗位工资')).toContainText('1.00');
  await page.goBack();

  // What is declined is asked about again if the service could not close the sheet then.
  const refuse = { code: '5001', description: '薪酬表正忙' };
  await orderFault('administrator', company, { operation: '/paySheetCache/close', refuse, times: 2 });
  await page.goBack();
  await page.getByText('不保存，直接返回').click();
  await expect(page.getByText('5001 薪酬表正忙')).toBeVisible();
  await page.goBack();
  await page.getByText('不保存，直接返回').click();
  await row(page, '苏州工资表').click();
  await expect(row(page, 'CH0001')).toBeVisible();
  await page.goBack();
  await page.getByText('不保存，直接返回').click();
  await row(page, '苏州工资表').click();
  await row(page, 'CH0001').click();
  await expect(row(page, '岗位工资')).toContainText('1,440.00');
  await enter(page, '岗位工资', '1');
  await expect(row(page, '岗位工资')).toContainText(/\D1\.00/);
  await page.goBack();

  // Who doesn't wait for the saving is told of its failure all the same.
  await orderFault('administrator', company, {
    operation: '/paySheetCache/save',
    refuse: { code: '5001', description: '系统繁忙' },
    delay: 1500,
  });
  await page.goBack();
  await page.getByText('保存', { exact: true }).click();
  await page.goBack();
  await button(page, '直接返回').click();
  await expect(page.getByText('苏州工资表可能没有保存')).toBeVisible();
  await button(page, '知道了').click();
  await row(page, '苏州工资表').click();

  // Who leaves what is being saved is not asked whether to save it. That work opens nothing afterwards.
  await button(page, '更多').click();
  await button(page, '设置').click();
  await button(page, '保存').click();
  await page.goBack();
  await expect(button(page, '转下月')).toBeVisible();
  await page.waitForTimeout(2500);
  await expect(button(page, '转下月')).toBeVisible();
});

test('who is removed by a swipe stays removed, though the session ends before that is saved', async ({
  page,
}) => {
  const company = await openSheets(page);
  const sheet = row(page, '苏州工资表');
  const total = await sheet.textContent();
  await sheet.click();
  const employee = row(page, 'CH0001');
  await employee.click();
  await enter(page, '基本工资', '9000');
  await expect(row(page, '基本工资')).toContainText('9,000.00');
  await page.goBack();
  await swipe(page, employee);
  await page.getByText('删除', { exact: true }).first().click();
  await expect(page.getByText('操作成功')).toBeVisible();
  // What was entered for them goes with them, and is not missed.
  await expect(page.getByText('薪酬表的内容有变化')).toHaveCount(0);
  await expect(employee).toHaveCount(0);

  // What outlives the tab must not let the next person at this browser in.
  const [kept, sessionId] = await page.evaluate(() => [
    JSON.stringify(localStorage),
    sessionStorage.getItem('sessionId'),
  ]);
  expect(kept).toContain('editedPaySheet');
  expect(kept).not.toContain(sessionId ?? '');

  await signInAgain(page, 'administrator', company);
  await button(page, '超级工资表').click();
  await row(page, '薪酬表').click();
  await expect(sheet).toHaveText(total ?? '');
  await button(page, '更多：苏州工资表').click();
  await button(page, '冻结').click();
  await expect(page.getByText('薪酬表可能有未保存的修改')).toBeVisible();
  await button(page, '知道了').click();
  // Nor does who goes back before the sheet has opened give that up.
  await orderFault('administrator', company, { operation: '/paySheetCache/open', delay: 1500 });
  await sheet.click();
  await expect(page.getByRole('progressbar', { name: '正在加载' })).toBeVisible();
  await page.goBack();
  await sheet.click();
  await expect(row(page, 'CH0002')).toBeVisible();
  await expect(employee).toHaveCount(0);
  await page.goBack();
  await page.getByText('保存', { exact: true }).click();
  await expect(sheet).not.toHaveText(total ?? '');
});

test('a company that has never paid anybody begins with this month, and goes on from there', async ({
  page,
  openAnother,
}) => {
  const company = await foundCompany(page);
  await button(page, '超级工资表').click();
  // The service begins the month, and the answer gets lost.
  await orderFault('newcomer', company, { operation: '/payOrg/beginMonthSet', isLost: true });
  const defaultSheet = page.waitForResponse(/\/paySheet\/get$/);
  await row(page, '薪酬表').click();
  await expect(page.getByText('初始化失败')).toBeVisible();
  await button(page, '重试').click();
  const today = new Date();
  const month = monthOf(page);
  await expect(month).toContainText(`${today.getFullYear()}年${today.getMonth() + 1}月`);
  await expect(button(page, '转下月')).toBeDisabled();
  await expect(button(page, '回上月')).toBeDisabled();

  // Only the default sheet has to stay.
  await button(page, '更多：苏州工资表').click();
  await expect(button(page, '冻结')).toBeVisible();
  await expect(button(page, '移除')).toHaveCount(0);
  await button(page, '冻结').click();
  await defaultSheet;
  await button(page, '更多：集团工资表').click();
  await button(page, '移除').click();
  await expect(page.getByText('确定移除 集团工资表 吗？')).toBeVisible();
  await button(page, '移除').click();
  await expect(row(page, '集团工资表')).toHaveCount(0);
  // Who looks at the months and stays with this one can still go on.
  await month.click();
  await confirm(page);
  const elsewhere = await openAnother();
  await signIn(elsewhere, 'newcomer', company);
  await button(elsewhere, '超级工资表').click();
  await row(elsewhere, '薪酬表').click();
  await expect(button(elsewhere, '转下月')).toBeEnabled();
  await button(page, '转下月').click();
  await expect(button(page, '回上月')).toBeEnabled();
  // Another step, from where the former month still stands, would skip one.
  await button(elsewhere, '转下月').click();
  await expect(elsewhere.getByText('付薪月份已经变化')).toBeVisible();

  // From a month that is opened once more to put it right, the company doesn't go back.
  await month.click();
  await page.getByRole('radio').last().click();
  await confirm(page);
  await button(page, '更多：苏州工资表').click();
  await button(page, '解冻').click();
  await expect(page.getByText('解冻成功')).toBeVisible();
  await expect(button(page, '冻结')).toBeHidden();
  await expect(button(page, '回上月')).toBeDisabled();
});
