import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { signIn, signInAgain } from './signIn';

const openCompany = async (page: Page) => {
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '设置').click();
  await page.getByRole('button', { name: /^我的企业/ }).click();
};

const inTabs = (page: Page) => expect(page.getByRole('tab', { name: '我的' })).toBeVisible();
const signInScreen = (page: Page) => page.getByRole('heading', { name: '手机号登录' });

test('who has several companies goes to another, and nothing of the former comes along', async ({ page }) => {
  const company = await signIn(page, 'several');
  await button(page, '确定').click();
  await page.getByRole('radio', { name: '部门经理' }).click();
  await button(page, '确定').click();
  await orderNotice('several', company, 'pay#advice', {});
  const unread = page.getByLabel('有未读消息');
  await expect(unread.first()).toBeVisible();

  // What is still being sent is meant for the first.
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '单位借款').click();
  await button(page, '还款').click();
  await orderFault('several', company, { operation: '/myCashAdvance/repay', delay: 4000 });
  let isRepaid = false;
  page.on('response', (response) => {
    if (response.url().endsWith('/repay')) isRepaid = true;
  });
  await button(page, '付款').click();
  await page.goBack();
  await page.goBack();
  await openCompany(page);
  const sister = page.getByRole('radio', { name: '澄湖软件技术有限公司' });
  await button(page, '切换企业或角色').click();
  await expect(sister).toBeVisible();
  expect(isRepaid).toBe(true);
  await page.goBack();
  await button(page, '切换企业或角色').click();
  await sister.click();
  await orderFault('several', company, { operation: '/plfuser/selectOneCompany', status: 502 });
  await button(page, '确定').click();
  await expect(page.getByText(/^502/)).toBeVisible();
  // Between two companies there is no way back into the screens of the first.
  await expect(button(page, '返回')).toHaveCount(0);
  await button(page, '确定').click();
  await page.getByRole('radio', { name: '人事专员' }).click();
  await button(page, '确定').click();
  await inTabs(page);
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(page.getByText('澄湖软件技术有限公司 · 人事专员')).toBeVisible();
  await expect(page.getByText('澄湖智能装备有限公司')).toHaveCount(0);
  await expect(unread).toHaveCount(0);

  // Who loses patience and opens the client anew is not shown a company that a slow service is about to leave.
  await openCompany(page);
  await button(page, '切换企业或角色').click();
  await page.getByRole('radio', { name: '澄湖智能装备有限公司' }).click();
  await orderFault('several', company, { operation: '/plfuser/selectOneCompany', delay: 3000 });
  await Promise.all([page.waitForRequest(/selectOneCompany/), button(page, '确定').click()]);
  await page.reload();
  await expect(signInScreen(page)).toBeVisible();
});

test('whose role is taken from them goes on in the one that is left, and not in what stood open', async ({
  page,
  openAnother,
}) => {
  const company = await signIn(page, 'several');
  await button(page, '确定').click();
  await page.getByRole('radio', { name: '部门经理' }).click();
  await button(page, '确定').click();
  await button(page, '请假').click();

  const administrator = await openAnother();
  await signIn(administrator, 'administrator', company);
  await button(administrator, 'ruvi').click();
  await administrator.getByRole('tab', { name: '员工' }).click();
  await administrator.getByPlaceholder('搜索').fill('唐秀英');
  await button(administrator, /^唐秀英/).click();
  await administrator.getByText('部门经理').last().click();
  await button(administrator, '删除部门经理').click();
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(page.getByText('澄湖智能装备有限公司 · 员工')).toBeVisible();
});

/** From the company's page. */
async function register(page: Page, name: string) {
  await button(page, '注册新企业').click();
  await page.getByLabel('企业名称').fill(name);
  await page.getByLabel('注册人姓名').fill('林知夏');
  await page.getByRole('button', { name: '省/直辖市' }).click();
  await page.getByText('江苏省', { exact: true }).click();
  await button(page, '确定').click();
  await page.getByRole('checkbox', { name: '同意' }).click();
  await button(page, '提交').click();
}

test('a company is registered once, though the way into it fails at first', async ({ page }) => {
  const company = await signIn(page, 'employee');
  let registrations = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/companyRegist')) registrations++;
  });
  await openCompany(page);
  await orderFault('employee', company, { operation: '/plfuser/myCompanyListGet', status: 502 });
  await register(page, '云岫数据服务有限公司');
  await expect(page.getByText(/^502/)).toBeVisible();
  await button(page, '进入企业').click();
  await expect(page.getByText('云岫数据服务有限公司 · 系统管理员')).toBeVisible();
  expect(registrations).toBe(1);
});

test('who is stuck between two companies is signed out, and does nothing in the wrong one', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await openCompany(page);
  await orderFault('employee', company, { operation: '/plfuser/selectOneRole', status: 502, delay: 1500 });
  const isMoving = page.waitForRequest(/selectOneRole/);
  await register(page, '远帆信息技术有限公司');
  await isMoving;
  expect(await button(page, '返回').count()).toBe(0);
  await expect(page.getByText('切换企业失败')).toBeVisible();
  await expect(signInScreen(page)).toBeVisible();
});

test('who leaves a company for good is asked first, and does not find it at the next sign-in', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await openCompany(page);
  const quit = async (answer: string) => {
    await button(page, '更多').click();
    await page.getByText('永久退出企业').click();
    await page.getByText(answer, { exact: true }).click();
  };
  await quit('否');
  await expect(button(page, '企业二维码')).toBeVisible();
  // They are out, and only the answer gets lost.
  await orderFault('employee', company, { operation: '/plfuser/companyQuit', isLost: true });
  await quit('是');
  await page.getByText('知道了').click();
  await quit('是');
  await expect(signInScreen(page)).toBeVisible();
  await signInAgain(page, 'employee', company);
  await expect(page.getByRole('heading', { name: '企业注册' })).toBeVisible();
});
