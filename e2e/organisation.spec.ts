import { expect, type Page } from '@playwright/test';
import { button, confirm, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

const BUSY = { code: '5001', description: '系统繁忙' };

/** Screens below the one on top are there too, though out of sight. */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

/** From signing in to one of the lists of the management's home. */
async function openList(page: Page, list: string) {
  const company = await signIn(page, 'administrator');
  await button(page, 'ruvi').click();
  await button(page, list).click();
  return company;
}

const choose = async (page: Page, what: string) => {
  await button(page, '更多').last().click();
  await button(page, what).click();
};

test('a unit gets another name from today on, and its former one back', async ({ page }) => {
  const company = await openList(page, '部门');
  await button(page, '平台开发部').click();
  await expect(shown(page, '停用的 (1)')).toBeVisible();
  await choose(page, '变更');
  await page.getByLabel('部门名称').fill('平台研发部');
  await page.getByLabel('部门简称').fill('平台研发');
  await button(page, '保存').click();
  await expect(shown(page, '不得超过3个字符').first()).toBeVisible();
  await page.getByLabel('部门简称').fill('平研');
  await orderFault('administrator', company, { operation: '/org/basicChange', refuse: BUSY });
  await button(page, '保存').click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await button(page, '保存').click();

  await expect(shown(page, '停用的 (2)')).toBeVisible();
  await expect(page.getByRole('heading', { name: '平台研发部' })).toBeVisible();
  await button(page, '更多').click();
  await expect(button(page, '变更')).toHaveCount(0);
  await button(page, '变更撤销').click();
  await expect(page.getByText(/^确定撤销 \d{4}-\d\d-\d\d 开始的记录/)).toBeVisible();
  await button(page, '撤销').click();
  await expect(shown(page, '停用的 (1)')).toBeVisible();
  await page.goBack();
  await expect(button(page, '平台开发部')).toBeVisible();
});

test('a job is added, corrected at once and deleted', async ({ page }) => {
  const company = await openList(page, '职位');
  await button(page, '添加职位').click();
  await page.getByLabel('职位代码').fill('A-1');
  await page.getByLabel('职位名称').fill('安全员');
  await button(page, '保存').click();
  await expect(shown(page, '请输入数字、英文字母或下划线').first()).toBeVisible();
  await page.getByLabel('职位代码').fill('A1');
  await page.getByRole('button', { name: /^干部层级/ }).click();
  await page.getByRole('radio', { name: '基层' }).click();
  await confirm(page);
  await button(page, '保存').click();

  await button(page, '安全员').click();
  await choose(page, '编辑');
  await page.getByRole('button', { name: /^干部层级/ }).click();
  await page.getByRole('radio', { name: '无' }).click();
  await confirm(page);
  await button(page, '保存').click();
  await expect(button(page, '保存')).toHaveCount(0);
  await expect(shown(page, '基层')).toHaveCount(0);
  await choose(page, '编辑');
  // Who doesn't wait for it, and opens another job meanwhile, stays there.
  await orderFault('administrator', company, { operation: '/job/delete', delay: 3000 });
  await button(page, '彻底删除该职位').click();
  const deleted = page.waitForResponse(/\/job\/delete$/);
  await button(page, '删除').click();
  await page.goBack();
  await page.goBack();
  await button(page, '班组长').click();
  await deleted;
  await page.waitForTimeout(300);
  await expect(button(page, '更多')).toBeVisible();
  await page.goBack();
  await expect(button(page, '班组长')).toBeVisible();
  await expect(button(page, '安全员')).toHaveCount(0);
});

test('units are moved in a copy of the tree, which holds together and is stored as a whole', async ({
  page,
}) => {
  const company = await openList(page, '部门');
  await button(page, '部门架构设置').click();
  await expect(shown(page, 'Ver.1')).toBeVisible();
  const fault = { operation: '/tree/lostOrgListGet', refuse: BUSY };
  await orderFault('administrator', company, fault);
  await choose(page, '变更');
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await expect(button(page, '保存')).toHaveCount(0);
  await button(page, '重试').click();
  // Without a move there is no new version.
  await button(page, '保存').click();
  await expect(shown(page, 'Ver.1')).toBeVisible();
  await choose(page, '变更');

  const moveBelow = async (unit: string) => {
    await page.getByRole('button', { name: /^上级部门/ }).click();
    await page.getByRole('checkbox', { name: unit }).click();
    await confirm(page);
  };
  await button(page, '研发中心').last().click();
  await moveBelow('平台开发部');
  await expect(page.getByText('不能移到自己的下级部门下面')).toBeVisible();
  await button(page, '从架构中删除').click();
  await expect(page.getByText('请先移走或删除它的下级部门')).toBeVisible();
  await page.goBack();
  await button(page, '平台开发部').last().click();
  await moveBelow('制造中心');
  await page.goBack();
  await page.goBack();
  await page.getByText('继续编辑').click();
  await orderFault('administrator', company, { operation: '/tree/change', refuse: BUSY });
  await button(page, '保存').click();
  await expect(page.getByText('5001 系统繁忙').last()).toBeVisible();
  await button(page, '保存').click();

  await expect(shown(page, 'Ver.2')).toBeVisible();
  await button(page, '制造中心').click();
  await expect(shown(page, '平台开发部')).toHaveCount(0);
  await orderFault('administrator', company, { operation: '/tree/changeBack', delay: 2000 });
  await choose(page, '变更撤销');
  await button(page, '撤销').click();
  // Offered again meanwhile, it would withdraw one change more.
  await button(page, '更多').click({ force: true });
  await expect(button(page, '变更撤销')).toHaveCount(0);
  await expect(shown(page, '平台开发部')).toBeVisible();
});

test('where positions are in charge, a unit gets a position, which comes to manage it', async ({ page }) => {
  await signIn(page, 'several');
  await page.getByRole('radio', { name: '澄湖软件技术有限公司' }).click();
  await button(page, '确定').click();
  await expect(page.getByRole('radio', { name: '人事专员' })).toBeChecked();
  await button(page, '确定').click();
  await button(page, 'ruvi').click();
  await button(page, '岗位').click();
  await button(page, '华东大区').click();
  await button(page, '添加岗位').last().click();
  await page.getByLabel('岗位名称').fill('大区总监');
  await page.getByLabel('岗位代码').fill('HD01');
  await page.getByLabel('岗位简称').fill('总监');
  await button(page, '保存').click();
  await expect(button(page, '大区总监')).toBeVisible();
  await page.goBack();
  await page.goBack();

  // The company has 300 units.
  await page.getByRole('tab', { name: '部门' }).click();
  await page.getByPlaceholder('搜索').fill('华东大');
  await button(page, '华东大区').click();
  await page.getByRole('tab', { name: '负责岗位' }).click();
  await button(page, '添加').click();
  await page.getByRole('button', { name: /^岗位/ }).click();
  await page.getByRole('radio', { name: '大区总监' }).click();
  await confirm(page);
  await button(page, '保存').click();
  await expect(shown(page, '大区总监')).toBeVisible();
  // Who begins today can only be corrected.
  await button(page, '编辑').click();
  await expect(page.getByRole('heading', { name: '编辑负责岗位' })).toBeVisible();
});
