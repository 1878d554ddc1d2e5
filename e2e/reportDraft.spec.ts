import { expect, type Page } from '@playwright/test';
import { button, choose, retype, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

const openCard = (page: Page) => page.getByRole('button', { name: /部门读书会/ }).click();

/** From the home screen to the report that is being written. */
async function openDraft(page: Page) {
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '报销单' }).click();
  await openCard(page);
}

test('a report draft keeps what is typed, survives a refusal, and is submitted', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openDraft(page);
  await expect(page.getByText('平台开发部')).toBeVisible();
  await retype(page.getByLabel('费用用途'), '');
  await button(page, '提交').click();
  await expect(page.getByText('费用用途').nth(1)).toBeVisible();
  await orderFault('employee', company, { operation: '/myReportDraft/headUpdate', delay: 1500 });
  await page.getByLabel('费用用途').pressSequentially('读书会茶歇', { delay: 40 });
  await button(page, '保存').click();
  await expect(page.getByText('已保存')).toBeVisible();

  await page.getByRole('button', { name: /读书会茶歇/ }).click();
  await expect(page.getByLabel('费用用途')).toHaveValue('读书会茶歇');
  await orderFault('employee', company, {
    operation: '/myReport/submit',
    delay: 1000,
    refuse: { code: '3000', description: '请稍后再试' },
  });
  // Nor can it be opened again at once: the next change does so, and alarms nobody.
  await orderFault('employee', company, { operation: '/myReportDraft/open', status: 502 });
  const refused = page.waitForResponse('**/myReport/submit');
  await button(page, '提交').click();
  await refused;
  expect(await page.getByLabel('费用用途').isVisible()).toBe(true);
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await orderFault('employee', company, { operation: '/myReportDraft/headUpdate', delay: 1500 });
  await page.getByLabel('描述').fill('每月一次');
  await orderFault('employee', company, { operation: '/myReport/submit', isLost: true });
  // Presses while the text is still on its way are one.
  for (let press = 0; press < 3; press++) await button(page, '提交').click({ force: true, delay: 200 });
  // What may have arrived is not submitted once more.
  await button(page, '知道了').click();
  await button(page, '提交').click();
  await expect(page.getByRole('button', { name: /读书会茶歇.*待审/ })).toBeVisible();
  await expect(page.getByText('3000 报销单已提交')).toHaveCount(0);
});

test('a change that did not arrive is not lost, and leaving a changed draft asks first', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openDraft(page);
  await orderFault('employee', company, { operation: '/myReportDraft/headUpdate', status: 502 });
  await page.getByLabel('描述').fill('每月一次');
  await expect(page.getByText(/^502/)).toBeVisible();
  await button(page, '返回').click();
  await page.getByRole('dialog').getByText('保存', { exact: true }).click();
  await expect(page.getByText('已保存')).toBeVisible();

  await openCard(page);
  await expect(page.getByLabel('描述')).toHaveValue('每月一次');
  await retype(page.getByLabel('描述'), '不要了');
  await orderFault('employee', company, { operation: '/myReportDraft/close', delay: 1500 });
  await button(page, '返回').click();
  await page.getByText('不保存，直接返回').click();
  // Who goes back before the draft has opened again is asked nothing.
  await openCard(page);
  await expect(page.getByRole('progressbar', { name: '正在加载' })).toBeVisible();
  await page.goBack();
  await openCard(page);
  await expect(page.getByLabel('描述')).toHaveValue('每月一次');
  await retype(page.getByLabel('描述'), '每月两次');
  await button(page, '保存').click();
  await expect(page.getByText('已保存')).toBeVisible();

  // Who leaves while it is still being saved has not submitted it.
  await openCard(page);
  await retype(page.getByLabel('描述'), '每月三次');
  await orderFault('employee', company, { operation: '/myReportDraft/save', delay: 2000 });
  const submitted = page.waitForRequest('**/myReport/submit', { timeout: 4000 });
  await button(page, '提交').click();
  await button(page, '返回').click();
  await button(page, '直接返回').click();
  await expect(submitted).rejects.toThrow();
});

test('receipts are put into a draft and taken out of it, and its expenses follow', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openDraft(page);
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();
  await button(page, '选入发票').click();
  await page.getByRole('checkbox', { name: /^出租车/ }).click();
  await orderFault('employee', company, {
    operation: '/myReportDraft/receiptsPutIntoReportDraft',
    refuse: { code: '3000', description: '请稍后再试' },
  });
  await button(page, '保存').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await button(page, '保存').click();
  await page.getByRole('button', { name: /^餐费/ }).last().click({ delay: 800 });
  // Until it is known which expenses are left, none opens as it was: saving it would bring it back.
  let goOn = () => {};
  const goesOn = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  await page.route('**/myReportDraft/get', async (route) => {
    await goesOn;
    await route.continue();
  });
  await button(page, '删除').click();
  await expect(page.getByText('已删除')).toBeVisible();
  await page.goBack();
  await expect(button(page, '选入发票')).toBeHidden();
  await expect(page.getByRole('button', { name: /^餐费/ }).click({ timeout: 1500 })).rejects.toThrow();
  goOn();
  await expect(page.getByRole('button', { name: /^发票 \(1 张\).*￥46.00/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^餐费/ })).toBeHidden();

  // Who leaves while it is being submitted doesn't edit it any more.
  await orderFault('employee', company, { operation: '/myReport/submit', delay: 3000 });
  const submitted = page.waitForRequest('**/myReport/submit');
  await button(page, '提交').click();
  await submitted;
  await button(page, '返回').click();
  const report = page.getByRole('button', { name: /部门读书会/ });
  await expect(report.click({ timeout: 1500 })).rejects.toThrow();
  await expect(report).toBeHidden();
});

test('a change of an expense that was given up is not sent; who has made one goes on to the next at once', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  let changes = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/myReportDraft/lineUpdate')) changes++;
  });
  await openDraft(page);
  await page.getByRole('button', { name: /^餐费/ }).click();
  await retype(page.getByLabel('费用金额'), '999');
  await page.getByRole('checkbox', { name: /默认/ }).click();
  const calculation = '/expenseSetup/propertyFormulaCalculate';
  await orderFault('employee', company, { operation: calculation, delay: 4000 });
  const calculated = page.waitForResponse(`**${calculation}`);
  await choose(page, '项目', '智能仓储一期');
  await button(page, '保存').click();
  await button(page, '返回').click();
  await expect(page.getByText('已经发出的内容不会撤回')).toBeVisible();
  await button(page, '直接返回').click();
  await calculated;
  await page.getByRole('button', { name: /^餐费/ }).click();
  await orderFault('employee', company, { operation: '/myReportDraft/get', delay: 10_000 });
  await retype(page.getByLabel('费用金额'), '40');
  await button(page, '保存').click();
  await page.getByRole('button', { name: /^餐费.*￥40.00/ }).click({ timeout: 5000 });
  await expect(page.getByLabel('费用金额')).toHaveValue('40.00', { timeout: 2000 });
  expect(changes).toBe(1);
});

test('a draft that is gone on with while a receipt of it is being corrected has the new amount', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await openDraft(page);
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();
  // What fails after the person has gone on is told, and the report is not saved without it.
  const refuse = { code: '3000', description: '请稍后再试' };
  await page.getByRole('button', { name: /^餐费/ }).last().click();
  await retype(page.getByLabel('金额'), '200');
  await orderFault('employee', company, {
    operation: '/myReportDraft/receiptUpdate',
    delay: 3000,
    refuse,
  });
  await button(page, '保存').click();
  await button(page, '返回').click();
  await button(page, '直接返回').click();
  await expect(button(page, '选入发票')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '保存').click();
  await expect(page.getByRole('dialog', { name: '报销单草稿发票更新失败' })).toContainText('3000 请稍后再试');
  await button(page, '知道了').click();
  // Nor without an expense that had to wait for a text which could not be sent.
  await orderFault('employee', company, {
    operation: '/myReportDraft/headUpdate',
    delay: 2000,
    refuse,
    times: 2,
  });
  await page.getByLabel('描述').fill('两次');
  await page.getByRole('button', { name: /^餐费/ }).click();
  await retype(page.getByLabel('费用金额'), '250');
  await button(page, '保存').click();
  await button(page, '返回').click();
  await button(page, '直接返回').click();
  const lost = page.waitForRequest('**/myReportDraft/save', { timeout: 4000 });
  await button(page, '保存').click();
  await expect(lost).rejects.toThrow();
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();

  await page.getByRole('button', { name: /^餐费/ }).last().click();
  await retype(page.getByLabel('金额'), '300');
  await orderFault('employee', company, { operation: '/myReportDraft/receiptUpdate', delay: 4000 });
  await button(page, '保存').click();
  await button(page, '返回').click();
  await button(page, '直接返回').click();
  await expect(button(page, '选入发票')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '返回').click();
  await button(page, '继续编辑').click();
  await retype(page.getByLabel('描述'), '每月一次');
  await page.getByRole('button', { name: /^餐费/ }).click();
  await expect(page.getByLabel('费用金额')).toHaveValue('300.00');
  await button(page, '返回').click();
  await button(page, '保存').click();
  await expect(page.getByRole('button', { name: /￥300.00.*部门读书会/ })).toBeVisible();
});

test('a report that has lost its last receipt can get others', async ({ page }) => {
  await signIn(page, 'employee');
  await openDraft(page);
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();
  await page.getByRole('button', { name: /^餐费/ }).last().click({ delay: 800 });
  await button(page, '删除').click();
  await expect(page.getByText('已删除')).toBeVisible();
  await page.goBack();
  await button(page, '保存').click();
  await openCard(page);
  await page.getByRole('button', { name: /^发票 \(0 张\)/ }).click();
  await button(page, '选入发票').click();
  await expect(page.getByRole('checkbox', { name: /^出租车/ })).toBeVisible();
});

test('what is chosen for a draft, one thing right after the other, stays so', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openDraft(page);
  await button(page, '添加审批人').click();
  await page.getByRole('checkbox', { name: '陈峰' }).click();
  await button(page, /确定/).click();
  await expect(button(page, '移除陈峰')).toBeVisible();
  await orderFault('employee', company, { operation: '/myReportDraft/approversSet', delay: 1500 });
  await button(page, '移除郑静').click();
  await button(page, '移除陈峰').click();
  await expect(button(page, '移除陈峰')).toHaveCount(0);
  await expect(button(page, '移除郑静')).toHaveCount(0);

  const attribution = page.getByRole('button', { name: /^费用归属/ });
  await attribution.click();
  await choose(page, '项目', '智能仓储一期');
  await orderFault('employee', company, { operation: '/myReportDraft/propertyUpdate', delay: 1500 });
  await button(page, '返回').click();
  await attribution.click();
  await expect(page.getByRole('button', { name: /^项目.*智能仓储一期/ })).toBeVisible();
});

test('a draft that the service has closed meanwhile can be opened again', async ({ page }) => {
  await signIn(page, 'employee');
  await openDraft(page);
  const purpose = page.getByLabel('费用用途');
  await expect(purpose).toHaveValue('部门读书会');
  const url = '**/myReportDraft/get';
  await page.route(url, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), data: null } });
  });
  await page.getByRole('button', { name: /^发票 \(1 张\)/ }).click();
  await expect(button(page, '选入发票')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('未能读取')).toBeVisible();
  await page.unroute(url);
  await button(page, '重试').click();
  await expect(purpose).toHaveValue('部门读书会');

  // Closed without a word, it takes what is typed all the same.
  const description = page.getByLabel('描述');
  const change = page.waitForResponse('**/myReportDraft/headUpdate');
  await description.fill('每月');
  const sent = (await change).request();
  const { sessionId } = sent.postDataJSON();
  await page.request.post(sent.url().replace('headUpdate', 'close'), { data: { sessionId } });
  await description.fill('每月一次');
  await expect(page.getByRole('dialog', { name: '报销单已重新打开' })).toBeVisible();
  await button(page, '知道了').click();
  await button(page, '保存').click();
  await openCard(page);
  await expect(description).toHaveValue('每月一次');
});
