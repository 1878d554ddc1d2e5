import { expect, type Page } from '@playwright/test';
import { button, choose, chooseCity, chooseToday, test, typeInto } from './hand';
import { orderFault } from './practice';
import { signIn, signInAgain } from './signIn';

const refuse = { code: '3000', description: '请稍后再试' };

async function startApplication(page: Page, name: string) {
  await button(page, '申请').click();
  await button(page, name).click();
}

/** The newest of a kind among the requests in sight. */
const newest = (page: Page, kind: string) =>
  page.getByRole('button', { name: new RegExp(`的${kind}`) }).first();

async function openOwn(page: Page, kind: string, outcome: string) {
  await button(page, '申请').click();
  await page.getByRole('tab', { name: '已申请' }).click();
  await expect(newest(page, kind)).toContainText(outcome);
  await newest(page, kind).click();
}

test('a trip is asked for leg by leg, survives a refusal, and comes back approved with a comment', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await startApplication(page, '差旅申请');
  await button(page, '+ 添加行程明细').click();
  await button(page, '提交').click();
  await expect(page.getByLabel('出差原因')).toBeInViewport();
  await page.getByLabel('出差原因').fill('南京客户现场联调');
  const wrong = page.getByText('行程明细#2，务必选择类型');
  await expect(wrong).toBeVisible();
  await button(page, '删除行程明细#1').click();
  await expect(wrong).toBeHidden();

  await choose(page, /^类型/, '铁路');
  await chooseToday(page, /^开始日期/);
  await choose(page, /^座位等次/, '二等座');
  await choose(page, /^类型/, '飞机');
  await chooseCity(page, /^目的城市/, '南京市');
  await button(page, '提交').click();
  await expect(page.getByText('行程明细#1，务必选择仓位').first()).toBeVisible();
  await choose(page, /^仓位/, '经济舱');

  await button(page, '+ 添加行程明细').click();
  await choose(page, /^类型/, '住宿');
  await chooseToday(page, /^开始日期/);
  await chooseToday(page, /^结束日期/);
  await choose(page, /^星级/, '三星级');
  await chooseCity(page, /^城市/, '南京市');
  await orderFault('employee', company, { operation: '/myExpApplication/travelApply', refuse });
  await button(page, '提交').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await expect(page.getByLabel('出差原因')).toHaveValue('南京客户现场联调');
  await button(page, '提交').click();
  await expect(page.getByText('已提交')).toBeVisible();

  await signInAgain(page, 'manager', company);
  await button(page, '审批').click();
  await newest(page, '差旅申请').click();
  await expect(page.getByText('经济舱')).toBeVisible();
  await expect(page.getByText('苏州市')).toBeVisible();
  await page.getByLabel('批注').fill('注意安全');
  await button(page, '同意').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await newest(page, '差旅申请').click();
  await expect(page.getByText('郑静: 注意安全')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await openOwn(page, '差旅申请', '已批准');
  await expect(page.getByText('郑静: 注意安全')).toBeVisible();
});

test('an advance wants an amount and to know its approvers, and may be denied', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, { operation: '/af/transOptionGet', status: 502 });
  await startApplication(page, '预支借款申请');
  await page.getByLabel('预支借款用途').fill('南京出差备用金');
  await button(page, '提交').click();
  await expect(page.getByText('请填写金额,请输入数字')).toBeVisible();
  await page.getByLabel('预支借款金额').fill('1500.5');
  await button(page, '提交').click();
  await page.getByRole('button', { name: '审批人 未能读取' }).click();
  await expect(page.getByText('郑静')).toBeVisible();
  await button(page, '提交').click();
  await expect(page.getByText('已提交')).toBeVisible();

  await signInAgain(page, 'manager', company);
  await button(page, '审批').click();
  await newest(page, '预支借款申请').click();
  await button(page, '驳回').click();
  await expect(page.getByText('操作成功')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await openOwn(page, '预支借款申请', '已驳回');
  await expect(page.getByText('¥1500.50')).toBeVisible();
});

test('a pay request is approved once the service takes it, a proposed salary goes on to somebody else', async ({
  page,
}) => {
  const company = await signIn(page, 'manager');
  await orderFault('manager', company, { operation: '/payAsk/approve', refuse });
  await button(page, '审批').click();
  await newest(page, '发薪申请').click();
  await page.getByLabel('批注').fill('已核对');
  await button(page, '同意').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await expect(page.getByLabel('批注')).toHaveValue('已核对');
  await button(page, '同意').click();
  await expect(page.getByText('已提交')).toBeVisible();
  await newest(page, '发薪申请').click();
  await expect(page.getByText('已核对')).toBeVisible();
  await expect(page.getByText('· 批准')).toBeVisible();
  await page.goBack();

  await page.getByRole('tab', { name: '抄送我的' }).click();
  await expect(page.getByText('居然一个也没有')).toBeVisible();
  await page.getByRole('tab', { name: '待我审的' }).click();
  await newest(page, '薪金建议').click();
  await button(page, '同意并转审').click();
  await page.getByPlaceholder('搜索').fill('张秀英');
  await page.getByRole('checkbox', { name: '张秀英' }).click();
  await button(page, /确定/).click();
  await newest(page, '薪金建议').click();
  await expect(page.getByText('· 待审批')).toBeVisible();
});

test('an advance whose answer got lost is told as such, and not sent a second time unseen', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await startApplication(page, '预支借款申请');
  await page.getByLabel('预支借款用途').fill('南京出差备用金');
  await page.getByLabel('预支借款金额').fill('5000');
  await expect(page.getByText('郑静')).toBeVisible();
  await orderFault('employee', company, { operation: '/myExpApplication/expCashAdvanceApply', isLost: true });
  await button(page, '提交').dblclick();
  await expect(page.getByText('未能确认是否已送达')).toBeVisible();
  await page.getByText('知道了').click();

  await typeInto(page.getByLabel('预支借款用途'), '，三天');
  await button(page, '提交').click();
  await expect(page.getByText(/您最近的申请：.*预支借款申请/)).toBeVisible();
  await page.getByText('取消', { exact: true }).click();
  await expect(page.getByLabel('预支借款用途')).toHaveValue('南京出差备用金，三天');
  await page.goBack();
  await button(page, '放弃').click();
  await page.getByRole('tab', { name: '已申请' }).click();
  await expect(page.getByRole('button', { name: /的预支借款申请/ })).toHaveCount(1);
});
