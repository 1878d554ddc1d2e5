import { expect, type Page } from '@playwright/test';
import { button, choose, chooseToday, retype, test } from './hand';
import { orderFault } from './practice';
import { foundCompany, signIn, signInAgain } from './signIn';

const refuse = { code: '3000', description: '请稍后再试' };

/** How many reports wait, as the dashboard has it. */
const waiting = (page: Page, count: number) =>
  page.locator('div', { hasText: new RegExp(`^待审批报销笔数${count}$`) }).first();

async function openAudit(page: Page) {
  await button(page, '报销管控').click();
  await page.getByRole('tab', { name: '仪表盘' }).click();
  await expect(waiting(page, 2)).toBeVisible();
  await page.getByRole('tab', { name: '报销管控' }).click();
  await button(page, '报销审计').click();
  await page.getByRole('button', { name: /参加行业展会/ }).click();
  await expect(page.getByRole('heading', { name: '报销单审计' })).toBeVisible();
}

/** Auditors have to say which cost centre bears the expenses. */
async function nameCostCentre(page: Page) {
  await page.getByRole('button', { name: /^费用归属/ }).click();
  await choose(page, /^成本中心/, '研发费用');
  await button(page, '返回').click();
  await expect(page.getByRole('button', { name: /^费用归属.*研发费用/ })).toBeVisible();
}

test('an auditor grants less for the hotel and an allowance on top, and passes the report', async ({
  page,
  openAnother,
}) => {
  const company = await signIn(page, 'administrator');
  await openAudit(page);
  await page.getByRole('button', { name: /^住宿费/ }).click();
  await retype(page.getByLabel('核准报销额'), '一半');
  await button(page, '保存').click();
  await expect(page.getByText('请输入数字')).toBeVisible();
  await retype(page.getByLabel('核准报销额'), '7960');
  await button(page, '保存').click();
  await expect(page.getByText('不得大于796')).toBeVisible();
  await retype(page.getByLabel('核准报销额'), '600');
  await orderFault('administrator', company, { operation: '/report/auditLineUpdate', refuse });
  await button(page, '保存').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByText('￥1138.50')).toBeVisible();

  // What was typed here stays while the report is read again.
  await page.getByLabel('批注').fill('住宿按标准核准');
  await button(page, '增加明细').click();
  await page.getByRole('button', { name: /^费用类型/ }).click();
  await expect(page.getByRole('radio', { name: '出租车' })).toBeHidden();
  await page.getByRole('radio', { name: '伙食补贴' }).click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByLabel('补贴金额').fill('100');
  await button(page, '保存').click();
  await expect(page.getByText('￥1238.50')).toBeVisible();
  await expect(page.getByLabel('批注')).toHaveValue('住宿按标准核准');
  await page.getByRole('button', { name: /^伙食补贴/ }).click();
  await retype(page.getByLabel('补贴金额'), '80');
  await chooseToday(page, '发生日期');
  await button(page, '保存').click();
  await expect(page.getByText('￥1218.50')).toBeVisible();
  await button(page, '同意').click();
  await expect(page.getByText('请检查费用归属')).toBeVisible();
  await page.getByRole('button', { name: /^费用归属/ }).click();
  await page.getByRole('button', { name: /^成本中心/ }).waitFor();
  await button(page, '返回').click();
  // Going back from the question stays on the page, from which one can still leave.
  await page.getByText('继续填写').waitFor();
  await page.waitForTimeout(400);
  await page.goBack();
  await expect(page.getByText('继续填写')).toBeHidden();
  await button(page, '返回').click();
  await page.getByText('直接返回').click();
  // The comment goes with this, and not once more with the decision.
  await orderFault('administrator', company, { operation: '/report/save', delay: 1500 });
  await nameCostCentre(page);
  // What another auditor cuts meanwhile is seen before it is decided on.
  const other = await openAnother();
  await signIn(other, 'administrator', company);
  await openAudit(other);
  await other.getByRole('button', { name: /^火车票/ }).click();
  await retype(other.getByLabel('核准报销额'), '200');
  await button(other, '保存').click();
  await expect(other.getByText('￥1198.00')).toBeVisible();
  await other.getByRole('button', { name: /^住宿费/ }).click();
  await button(page, '同意').click();
  await button(page, '知道了').click();
  await expect(page.getByText('￥1198.00')).toBeVisible();
  await button(page, '同意').click();
  await expect(page.getByText('√ 审计通过')).toBeVisible();
  // Nor is anything else granted from then on.
  await retype(other.getByLabel('核准报销额'), '700');
  await button(other, '保存').click();
  await expect(other.getByText('报销单已有变动')).toBeVisible();
  for (const answer of ['知道了', '返回', '不保存，直接返回']) await button(other, answer).click();
  await expect(other.getByText('该申请已批准')).toBeVisible();
  await page.getByRole('button', { name: /参加行业展会/ }).click();
  await expect(page.getByText('张秀英: 住宿按标准核准')).toHaveCount(1);

  await signInAgain(page, 'employee', company);
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '已提交' }).click();
  await page.getByRole('button', { name: /参加行业展会/ }).click();
  await page.getByRole('button', { name: /^住宿费/ }).click();
  await expect(page.getByText('￥600.00')).toBeVisible();
  // The audit has left the rest of the stay as it was.
  await expect(page.getByText('2', { exact: true })).toBeVisible();
});

test('a report of which nothing is granted is not passed', async ({ page }) => {
  const company = await signIn(page, 'administrator');
  await openAudit(page);
  await nameCostCentre(page);
  for (const name of [/^火车票/, /^住宿费/, /^餐费/]) {
    await page.getByRole('button', { name }).click();
    await retype(page.getByLabel('核准报销额'), '0');
    // Until it is read, nobody can decide on what was granted before.
    await orderFault('administrator', company, { operation: '/report/detailGet', delay: 1500 });
    await button(page, '保存').click();
    await expect(page.getByRole('heading', { name: '报销单审计' })).toBeVisible();
  }
  await button(page, '同意').click();
  await expect(page.getByText('核准报销金额为0，请重新检查')).toBeVisible();
  await page.getByText('知道了').click();
  await page.getByRole('button', { name: /^餐费/ }).click();
  await page.getByLabel('核准报销额').click();
  await page.keyboard.type('60');
  await button(page, '保存').click();
  await expect(page.getByText('￥60.00')).toBeVisible();
  await button(page, '驳回').click();
  await expect(page.getByText('× 未通过')).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: '仪表盘' }).click();
  await expect(waiting(page, 1)).toBeVisible();
});

test('a new company says who audits before it controls its expenses', async ({ page }) => {
  const company = await foundCompany(page);
  await button(page, '报销管控').click();
  await expect(button(page, '下一步')).toBeDisabled();
  await button(page, '添加费用报销财务审计人').click();
  await page.getByRole('checkbox', { name: '林知夏' }).click();
  await button(page, /确定/).click();
  await orderFault('newcomer', company, { operation: '/af/stepApproverUserListUpdate', refuse });
  await button(page, '下一步').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await button(page, '上一步').click();
  await button(page, '下一步').click();
  await expect(page.getByText('已更新报销财务审计人')).toBeVisible();
  await expect(button(page, '进入报销管控')).toBeDisabled();
  const chooseAuditor = async () => {
    await button(page, '添加预支借款财务审计人').click();
    await page.getByRole('checkbox', { name: '林知夏' }).click();
    await button(page, /确定/).click();
  };
  await chooseAuditor();
  // Who is taken off while that choice is still on its way doesn't stay.
  const update = '/af/stepApproverUserListUpdate';
  await orderFault('newcomer', company, { operation: update, delay: 1500 });
  await button(page, '上一步').click();
  await button(page, '下一步').click();
  await button(page, '移除林知夏').click();
  const emptied = page.waitForRequest(
    (sent) => sent.url().endsWith(update) && sent.postDataJSON().userList.objects.length === 0,
  );
  await button(page, '上一步').click();
  await emptied;
  await button(page, '下一步').click();
  await chooseAuditor();
  await button(page, '进入报销管控').click();
  await button(page, '关闭').click();

  await button(page, '报销管控').click();
  await orderFault('newcomer', company, { operation: '/monitor/info', refuse });
  await page.getByRole('tab', { name: '仪表盘' }).click();
  await expect(page.getByText('￥0.00')).toHaveCount(0);
  await page.getByRole('button', { name: /点此重试/ }).click();
  await expect(page.getByText('0', { exact: true }).first()).toBeVisible();
  await button(page, '关闭').click();

  // From now on people can claim theirs.
  await button(page, '申请').click();
  await button(page, '报销申请').click();
  await expect(page.getByRole('heading', { name: '新增报销单' })).toBeVisible();
});
