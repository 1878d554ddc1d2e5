import { expect } from '@playwright/test';
import { button, choose, test } from './hand';
import { orderFault } from './practice';
import { signIn, signInAgain } from './signIn';

const refuse = { code: '3000', description: '请稍后再试' };

test('an approver looks into a report, says what it belongs to, and approves; its author reads what was said', async ({
  page,
}) => {
  const company = await signIn(page, 'manager');
  await button(page, '审批').click();
  await page.getByRole('button', { name: /的报销单/ }).click();
  await page.getByRole('button', { name: /^住宿费/ }).click();
  await expect(page.getByText('南京市', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: /^来源发票/ }).click();
  await page.getByRole('button', { name: /^住宿费/ }).click();
  await expect(page.getByRole('heading', { name: '发票详情' })).toBeVisible();
  for (const title of ['发票浏览', '费用明细', '报销单审批']) {
    await page.goBack();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
  }

  await page.getByRole('button', { name: /^差旅行程/ }).click();
  await expect(page.getByText('同行人')).toBeVisible();
  await expect(page.getByText('二等座')).toBeVisible();
  await page.goBack();

  await page.getByLabel('批注').fill('记入客户门户');
  await page.getByRole('button', { name: /^费用归属/ }).click();
  await choose(page, /^项目/, '客户门户');
  await orderFault('manager', company, { operation: '/report/approvalSave', refuse });
  await button(page, '返回').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  // What was chosen stays, and goes along with the next try.
  const chosen = page.getByRole('button', { name: /^费用归属.*客户门户/ });
  await expect(chosen).toBeVisible();
  await orderFault('manager', company, { operation: '/report/approvalDetailGet', delay: 2000, times: 2 });
  await chosen.click();
  await page.getByRole('button', { name: /^项目/ }).waitFor();
  const saved = page.waitForResponse(/approvalSave/);
  await button(page, '返回').click();
  await saved;
  // Nor does it go while the report is read again.
  await page.waitForTimeout(300);
  expect(await chosen.isVisible()).toBe(true);
  // The second of two presses doesn't take the first one's comment for a change of somebody else's.
  await page.getByLabel('批注').fill('合同号见附件');
  for (const delay of [300, 1000])
    await orderFault('manager', company, { operation: '/report/approvalDetailGet', delay });
  await button(page, '保存').dblclick();
  await expect(page.getByText('保存成功')).toBeVisible();
  await page.getByRole('button', { name: /的报销单/ }).click();
  await expect(page.getByText('郑静: 记入客户门户')).toHaveCount(1);
  await expect(page.getByRole('button', { name: /^费用归属.*客户门户/ })).toBeVisible();
  await page.getByLabel('批注').fill('同意报销');
  // Who only looks at what it belongs to keeps the comment for the decision.
  await chosen.click();
  await page.getByRole('button', { name: /^项目/ }).waitFor();
  await button(page, '返回').click();
  const approval = page.waitForRequest(/report\/approve$/);
  // A press on another button meanwhile doesn't send the decision once more.
  await orderFault('manager', company, { operation: '/report/approvalDetailGet', delay: 3000 });
  await button(page, '同意').click();
  await button(page, '保存').click({ force: true });
  // Nor can who goes back, and opens the report again, decide otherwise.
  await button(page, '返回').click();
  await page.getByRole('button', { name: /的报销单/ }).click();
  await expect(button(page, '驳回').click({ timeout: 1000 })).rejects.toThrow();
  await expect(page.getByText('操作成功')).toBeVisible();
  expect((await approval).postDataJSON().comment).toBe('同意报销');

  // Then it is the auditor's turn, whom a notice leads there.
  await signInAgain(page, 'administrator', company);
  await page.getByRole('tab', { name: '频道' }).click();
  await button(page, /审批通知/).click();
  await page
    .getByRole('button', { name: /审计.*的报销单/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: '报销单审计' })).toBeVisible();
  await expect(page.getByText('郑静: 同意报销')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await button(page, '申请').click();
  await page.getByRole('tab', { name: '已申请' }).click();
  await page.getByRole('button', { name: /的报销单.*南京客户现场联调/ }).click();
  await expect(page.getByText('郑静: 记入客户门户')).toBeVisible();
  await expect(page.getByText('郑静: 同意报销')).toBeVisible();
});

test('a report that cannot be read shows no other, and is not decided on', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await button(page, '费用报销').click();
  await page.getByRole('tab', { name: '已提交' }).click();
  await page.getByRole('button', { name: /拜访苏州供应商/ }).click();
  await expect(page.getByText('￥1016.50').last()).toBeVisible();
  await page.goBack();
  await orderFault('employee', company, { operation: '/myReport/detailGet', refuse });
  await page.getByRole('button', { name: /部门聚餐/ }).click();
  await expect(page.getByText('未能读取')).toBeVisible();
  await expect(page.getByText('￥1016.50').last()).toBeHidden();

  await signInAgain(page, 'manager', company);
  await orderFault('manager', company, { operation: '/report/approvalDetailGet', status: 502 });
  await button(page, '审批').click();
  await page.getByRole('button', { name: /的报销单/ }).click();
  await expect(page.getByText('未能读取')).toBeVisible();
  await expect(button(page, '同意')).toBeHidden();
  await expect(button(page, '保存')).toBeHidden();
  await button(page, '重试').click();
  await expect(button(page, '同意')).toBeVisible();
});
