import { expect, type Page } from '@playwright/test';
import { button, choose, chooseToday, confirm, test, typeInto } from './hand';
import { orderFault } from './practice';
import { signIn, signInAgain } from './signIn';

/** Informed of every request, and a manager's choice for the next decision. */
const ADMINISTRATOR = '张秀英';

/** At the office. */
test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.2989, longitude: 120.7362 } });

/** From the home screen to a leave of several days that only has to be sent. */
async function fillInLeave(page: Page, description: string) {
  await button(page, '打卡').click();
  await button(page, '请假').click();
  await page.getByRole('button', { name: '请假类型' }).click();
  await page.getByRole('radio', { name: '年休假' }).click();
  await confirm(page);
  await page.getByLabel('描述').fill(description);
  await page.getByRole('radio', { name: '多天' }).click();
  await chooseToday(page, '开始日期');
  await chooseToday(page, '截止日期');
}

const waitForCount = (page: Page) => expect(page.getByText(/^\d+个工作日$/)).toBeVisible();

async function askForLeave(page: Page, description: string) {
  await fillInLeave(page, description);
  await waitForCount(page);
  await button(page, '提交').click();
  await expect(page.getByText('已提交')).toBeVisible();
}

/** Opens the newest request in the inbox. */
async function openNewest(page: Page) {
  await button(page, '审批').click();
  await page
    .getByRole('button', { name: /的请假申请/ })
    .first()
    .click();
}

const ownRequests = async (page: Page) => {
  await button(page, '申请').click();
  await page.getByRole('tab', { name: '已申请' }).click();
};

test('a leave goes from the employee to the manager, on to the next approver, and back', async ({ page }) => {
  const company = await signIn(page, 'employee');
  // What stands below a long text stays in its place when one presses it.
  await askForLeave(page, '陪父母体检。'.repeat(11));

  await signInAgain(page, 'manager', company);
  await openNewest(page);
  await expect(page.getByText(/^陪父母体检/)).toBeVisible();
  await button(page, '同意并转审').click();
  await page.getByPlaceholder('搜索').fill(ADMINISTRATOR);
  await page.getByRole('checkbox', { name: ADMINISTRATOR }).click();
  await button(page, /确定/).click();
  await expect(page.getByRole('tab', { name: '我已审的' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: /请假申请.*待批准/ })).toBeVisible();

  await signInAgain(page, 'administrator', company);
  await openNewest(page);
  await button(page, '同意').click();
  await expect(page.getByText('操作成功')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await ownRequests(page);
  const request = page.getByRole('button', { name: /的请假申请/ }).first();
  await expect(request).toContainText('已批准');
  await request.click();
  await expect(page.getByText('· 批准')).toHaveCount(2);
  await page.goBack();
  await button(page, '撤销').first().click();
  await page.getByRole('dialog').getByRole('button', { name: '撤销' }).click();
  await expect(request).toContainText('已撤销');
});

test('a decision waits for the request, keeps its comment through a failure, and may be no', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await askForLeave(page, '回家过节');

  await signInAgain(page, 'manager', company);
  await orderFault('manager', company, { operation: '/timeAsk/detailGet', status: 502 });
  await openNewest(page);
  await expect(button(page, '重试')).toBeVisible();
  await expect(button(page, '驳回')).toBeHidden();
  await button(page, '重试').click();

  const comment = page.getByLabel('批注');
  await comment.fill('节前人手不够');
  const refuse = { code: '3000', description: '请稍后再试' };
  await orderFault('manager', company, { operation: '/myTimeAsk/deny', refuse });
  await button(page, '驳回').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await expect(comment).toHaveValue('节前人手不够');
  await button(page, '驳回').click();
  await expect(page.getByText('操作成功')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await ownRequests(page);
  await expect(page.getByRole('button', { name: /的请假申请/ }).first()).toContainText('已驳回');
  await page.goBack();
  await page.getByRole('tab', { name: '频道' }).click();
  await page.getByRole('button', { name: /审批通知/ }).click();
  await page.getByRole('button', { name: /的请假申请已驳回/ }).click();
  await expect(page.getByText('· 驳回')).toBeVisible();
});

test('a request that was decided on elsewhere is shown so, and leaves the list of those that wait', async ({
  page,
  openAnother,
}) => {
  const company = await signIn(page, 'employee');
  await askForLeave(page, '搬家');
  await signInAgain(page, 'manager', company);
  await button(page, '审批').click();
  const leaves = page.getByRole('button', { name: /的请假申请/ });
  await leaves.first().waitFor();
  const waiting = await leaves.count();
  await leaves.first().click();
  await page.getByLabel('批注').fill('注意休息');

  const elsewhere = await openAnother();
  await signIn(elsewhere, 'manager', company);
  await openNewest(elsewhere);
  await button(elsewhere, '同意').click();
  await expect(elsewhere.getByText('操作成功')).toBeVisible();

  await button(page, '驳回').click();
  await expect(page.getByText('该申请已批准')).toBeVisible();
  await expect(button(page, '驳回')).toBeHidden();
  await expect(page.getByLabel('批注')).toHaveValue('注意休息');
  await page.goBack();
  await expect(page.getByRole('tab', { name: '待我审的' })).toHaveAttribute('aria-selected', 'true');
  await expect(leaves).toHaveCount(waiting - 1);

  // What is asked for meanwhile comes into sight by itself.
  await signInAgain(elsewhere, 'employee', company);
  await askForLeave(elsewhere, '看牙医');
  await expect(leaves).toHaveCount(waiting);
});

test('a request survives a refusal, and a slow service receives it once', async ({ page }) => {
  const company = await signIn(page, 'employee');
  const refuse = { code: '3000', description: '请稍后再试' };
  await fillInLeave(page, '搬家');
  await waitForCount(page);
  await orderFault('employee', company, { operation: '/myTimeAsk/submit', refuse });
  await button(page, '提交').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await expect(page.getByLabel('描述')).toHaveValue('搬家');

  await orderFault('employee', company, { operation: '/myTimeAsk/submit', delay: 5500 });
  await button(page, '提交').click();
  await page.waitForTimeout(3500);
  await expect(page.getByText('正在提交...')).toBeVisible();
  await expect(button(page, '提交').click({ trial: true, timeout: 200 })).rejects.toThrow();
  await expect(page.getByText('已提交')).toBeVisible();

  // Who opens the form anew after a lost answer, and fills it in alike, is asked before a second leave is sent.
  await page.goBack();
  await fillInLeave(page, '体检');
  await waitForCount(page);
  await orderFault('employee', company, { operation: '/myTimeAsk/submit', isLost: true });
  await button(page, '提交').click();
  await button(page, '知道了').click();
  await page.goBack();
  await button(page, '放弃').click();
  await page.goBack();
  await fillInLeave(page, '体检');
  await waitForCount(page);
  await button(page, '提交').click();
  await expect(page.getByText(/^服务器上您最近的申请：.*请假申请/)).toBeVisible();
  await expect(button(page, '仍要发送')).toBeVisible();
});

test('only the days of the leave as it stands are sent', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, { operation: '/timeAsk/workDaysGet', delay: 3000 });
  const counted = page.waitForResponse(/workDaysGet/);
  await fillInLeave(page, '');
  await button(page, '提交').click();
  await expect(page.getByText('尚未取得，请稍候或重试').first()).toBeVisible();
  await page.getByRole('radio', { name: '上半天' }).click();
  await expect(page.getByText('0.5个工作日')).toBeVisible();
  await counted;
  await page.waitForTimeout(300);
  await expect(page.getByText('0.5个工作日')).toBeVisible();

  await orderFault('employee', company, { operation: '/timeAsk/workDaysGet', status: 502 });
  await page.getByRole('radio', { name: '多天' }).click();
  await button(page, '请假天数 未能读取，点此重试').click();
  await waitForCount(page);
});

test('overtime is asked for a colleague, with as many hours as a day has, or none', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '加班').click();
  await button(page, '添加加班人').click();
  await page.getByPlaceholder('搜索').fill(ADMINISTRATOR);
  await page.getByRole('checkbox', { name: ADMINISTRATOR }).click();
  await button(page, /确定/).click();
  await chooseToday(page, '开始日期');
  await chooseToday(page, '截止日期');
  await page.getByLabel('工作日每日加班时长').fill('25');
  await button(page, '提交').click();
  await expect(page.getByText('请输入0到24之间的数字')).toBeVisible();
  await page.getByLabel('工作日每日加班时长').focus();
  await page.getByLabel('清除').click();
  // The days are counted anew.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await button(page, '提交').click();
  await expect(page.getByText('已提交')).toBeVisible();
});

test('of colleagues who have one name the one who is meant is taken out of a request', async ({ page }) => {
  await signIn(page, 'groupOfficer');
  await button(page, '加班').click();
  await button(page, '添加加班人').click();
  await typeInto(page.getByPlaceholder('搜索'), '王敏');
  for (const unit of ['总经理办公室', '东莞人事部', '华中大区'])
    await page.getByRole('checkbox', { name: `王敏（${unit}）` }).tap();
  await button(page, /确定/).tap();
  await button(page, '移除王敏（东莞人事部）').tap();
  await expect(page.getByText('王敏（东莞人事部）')).toBeHidden();
  await expect(button(page, '移除王敏（总经理办公室）')).toBeVisible();
  await expect(button(page, '移除王敏（华中大区）')).toBeVisible();
});

test('what was entered for one type of leave is not sent with another, and comes back with its own', async ({
  page,
}) => {
  await signIn(page, 'employee');
  await button(page, '因公缺勤').click();
  await choose(page, '原因', '拜访客户');
  await choose(page, '缺勤类型', '外出办事');
  await choose(page, '缺勤类型', '出差');
  await expect(page.getByText('拜访客户')).toBeVisible();
  await page.goBack();
  await button(page, '放弃').click();

  await button(page, '请假').click();
  await choose(page, '请假类型', '病假');
  await choose(page, '原因', '身体不适');
  await choose(page, '请假类型', '婚假');
  await chooseToday(page, '结婚日期');
  await choose(page, '请假类型', '探亲假');
  const occurrence = page.getByRole('button', { name: /^探亲日期/ });
  await expect(occurrence).toContainText('请选择');
  await chooseToday(page, '探亲日期');
  await occurrence.click();
  await button(page, '清空').click();
  await expect(occurrence).toContainText('请选择');
  await choose(page, '请假类型', '病假');
  await expect(page.getByText('身体不适')).toBeVisible();
});

test('a shift is asked for in exchange for that of a day without one', async ({ page }) => {
  await signIn(page, 'employee');
  const noShift = { headers: { 'Access-Control-Allow-Origin': '*' }, json: { code: '2000' } };
  await page.route(/\/myTimeAsk\/shiftGet$/, (asked) => asked.fulfill(noShift));
  await button(page, '调班').click();
  await page.getByRole('button', { name: /^日期/ }).first().click();
  await confirm(page);
  await chooseToday(page, '日期');
  await choose(page, '班次', '早班');
  await button(page, '提交').click();
  await expect(page.getByText('已提交')).toBeVisible();
});

test('a missed punch is asked for, though the shift could not be read at first', async ({ page }) => {
  // A working day: others have no punches to choose from.
  await page.clock.install({ time: '2026-12-30T10:00' });
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, { operation: '/myTimeAsk/workGroupGet', status: 502 });
  await button(page, '打卡').click();
  await page.getByRole('tab', { name: '补卡申请' }).click();
  await expect(page.getByText('502')).toBeVisible();
  await page.getByRole('button', { name: '打卡类型' }).click();
  await page.getByRole('radio', { name: '上班' }).click();
  await confirm(page);
  const turnTo = async (day: string) => {
    await page.getByRole('button', { name: '打卡日期' }).click();
    await page.getByRole('slider').last().pressSequentially(day);
    await confirm(page);
  };
  // The day before has the same shift, a Sunday one without punches.
  await turnTo('29');
  await expect(page.getByRole('button', { name: /^打卡类型.*上班/ })).toBeVisible();
  await turnTo('27');
  await expect(page.getByRole('button', { name: /^打卡类型.*务必选择/ })).toBeVisible();
  await page.getByRole('button', { name: '打卡时间' }).click();
  await confirm(page);
  // The night passes, and a day off begins: the punches are still those of the day that was chosen.
  await page.clock.setSystemTime('2027-01-02T00:10');
  await choose(page, '打卡类型', '下班');
  await button(page, '提交').click();
  await expect(page.getByText('已提交')).toBeVisible();
  await expect(page.getByRole('heading', { name: '打卡' })).toBeVisible();
});
