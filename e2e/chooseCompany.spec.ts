import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { askForCode, signIn, signInAgain } from './signIn';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const inTabs = (page: Page) => expect(page.getByRole('tab', { name: '工作', exact: true })).toBeVisible();

for (const [answer, next] of [
  ['现在加入', '选择企业'],
  ['以后加入', '加入企业'],
  ['拒绝加入', '工作'],
]) {
  test(`an invitation answered with ${answer} opens the tabs; the next sign-in begins with ${next}`, async ({
    page,
  }) => {
    const company = await signIn(page, 'invited');
    await expect(page.getByText('沈嘉禾，您好！')).toBeVisible();
    await button(page, answer).click();
    await inTabs(page);
    await signInAgain(page, 'invited', company);
    await expect(title(page, next)).toBeVisible();
  });
}

test('an invitation is accepted once, though its answer gets lost and then the way into the company fails', async ({
  page,
}) => {
  const company = await signIn(page, 'invited');
  await orderFault('invited', company, { operation: '/plfuser/companyInviteAccept', isLost: true });
  await orderFault('invited', company, { operation: '/plfuser/selectOneCompany', status: 502 });
  await button(page, '现在加入').click();
  await page.getByText('知道了').click();
  await button(page, '现在加入').click();
  await expect(page.getByText(/^502/)).toBeVisible();
  await button(page, '现在加入').click();
  await inTabs(page);
});

test('who has two invitations takes one of them, or skips both and may register a company', async ({
  page,
}) => {
  await signIn(page, 'invitedTwice');
  await button(page, '跳过').click();
  await expect(title(page, '企业注册')).toBeVisible();
  await page.goBack();
  await page.getByText('远岫建筑设计有限公司').click();
  await button(page, '现在加入').click();
  await inTabs(page);
});

test('a refused invitation leaves the list, and a step that was left opens nothing later', async ({
  page,
}) => {
  const company = await signIn(page, 'invitedTwice');
  const refused = page.getByText('远岫建筑设计有限公司');
  await refused.click();
  await button(page, '拒绝加入').click();
  // The other one still waits for an answer.
  await expect(title(page, '企业邀请')).toBeVisible();
  await expect(refused).toHaveCount(0);

  await orderFault('invitedTwice', company, { operation: '/plfuser/myCompanyListGet', delay: 1500 });
  const asked = page.waitForResponse(/myCompanyListGet/);
  await button(page, '跳过').click();
  await button(page, /cid=/).click();
  await expect(button(page, '现在加入')).toBeVisible();
  await asked;
  await page.waitForTimeout(500);
  await expect(button(page, '现在加入')).toBeVisible();
});

test('who has two companies chooses one and then a role there; a failure leaves the choice as it was', async ({
  page,
}) => {
  const company = await signIn(page, 'several');
  const second = page.getByRole('radio', { name: '澄湖软件技术有限公司' });
  await second.click();
  await orderFault('several', company, { operation: '/plfuser/selectOneCompany', status: 502 });
  await button(page, '确定').click();
  await expect(page.getByText(/^502/)).toBeVisible();
  await expect(second).toBeChecked();

  // Another one that was chosen first, and is slow to arrive, changes nothing any more.
  await page.getByRole('radio', { name: '澄湖智能装备有限公司' }).click();
  await orderFault('several', company, { operation: '/plfuser/selectOneCompany', delay: 4000 });
  const [late] = await Promise.all([page.waitForRequest(/selectOneCompany/), button(page, '确定').click()]);
  await page.goBack();
  await button(page, '登录').click();
  await second.click();
  await button(page, '确定').click();
  await expect(page.getByRole('radio', { name: '人事专员' })).toBeChecked();
  await button(page, '确定').click();
  await inTabs(page);
  await late.response();
  await page.reload();
  await page.getByRole('tab', { name: '我的' }).click();
  await expect(page.getByText('澄湖软件技术有限公司 · 人事专员')).toBeVisible();
});

test('who has no company registers one, and enters it from then on', async ({ page }) => {
  const company = await signIn(page, 'newcomer');
  await expect(button(page, '提交')).toBeDisabled();
  await page.getByRole('checkbox', { name: '同意' }).click();
  await page.getByLabel('企业名称').fill('云岫数据服务有限公司');
  await page.getByLabel('注册人姓名').fill('林知夏');
  await button(page, '提交').click();
  await expect(page.getByText('务必选择省/直辖市').last()).toBeVisible();

  const choose = async (row: string, name: string) => {
    await page.getByRole('button', { name: row }).click();
    await page.getByText(name, { exact: true }).click();
    await button(page, '确定').click();
  };
  await choose('省/直辖市', '江苏省');
  await choose('地/市/县', '苏州市');
  await choose('省/直辖市', '浙江省');
  await expect(page.getByText('苏州市')).toBeHidden();
  // The service registers it, and the answer gets lost.
  await orderFault('newcomer', company, { operation: '/plfuser/companyRegist', isLost: true });
  await button(page, '提交').click();
  await page.getByText('知道了').click();
  await button(page, '提交').click();
  await inTabs(page);
  await signInAgain(page, 'newcomer', company);
  await inTabs(page);
});

test('who wants to join another company finds it by name, but not those that are their own', async ({
  page,
}) => {
  await askForCode(page, 'employee');
  await page.getByRole('checkbox', { name: '登录后加入其它企业' }).click();
  await button(page, '登录').click();
  // As copied.
  await page.getByPlaceholder('搜索').fill('澄湖 ');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('radio')).toHaveText(/^澄湖软件技术有限公司.*139\*{4}\d{4}/);
  await button(page, '加入').click();
  await page.getByLabel('真实姓名').fill('林知夏');
  await button(page, '提交').click();
  await expect(page.getByText('申请成功')).toBeVisible();
  await expect(page.getByText('申请成功')).toBeHidden();
  await button(page, '提交').click();
  await expect(page.getByText('您已提交过申请')).toBeVisible();
});
