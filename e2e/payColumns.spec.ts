import { expect, type Page } from '@playwright/test';
import { button, confirm, retype, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

const SHEET = '苏州工资表';

const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

/** From the opened page to the columns of a pay sheet. */
async function openColumns(page: Page) {
  const company = await signIn(page, 'administrator');
  await button(page, '超级工资表').click();
  await row(page, '薪酬表').click();
  await button(page, `更多：${SHEET}`).click();
  return company;
}

const total = (page: Page) => page.getByRole('button', { name: new RegExp(`^${SHEET}.*应发`) });

test('a column is added, named and reckoned with, and the sheet comes to more', async ({ page }) => {
  const company = await openColumns(page);
  await button(page, '设置').click();
  await button(page, '增加月薪项目').click();
  await button(page, '增加项目').click();
  await expect(page.getByText('请填写元素项目名称').first()).toBeVisible();
  await page.getByLabel('项目名称：').fill('通宵');
  await row(page, '格式').click();
  await confirm(page);
  await button(page, '增加项目').click();

  await row(page, '通宵').click();
  await row(page, '项目名称：').click();
  await retype(page.getByLabel('项目名称'), '通宵2');
  await button(page, '保存').click();
  await expect(page.getByText('请输入中文或英文,不包含数字和特殊符号').first()).toBeVisible();
  await retype(page.getByLabel('项目名称'), '通宵次数');
  await button(page, '保存').click();
  await page.getByRole('checkbox', { name: '禁止录入' }).click();
  await expect(page.getByRole('checkbox', { name: '禁止录入' })).toBeChecked();
  await page.goBack();

  await button(page, '月薪').click();
  await row(page, '公式').click();
  await button(page, '通宵次数').click();
  const formula = page.getByRole('textbox', { name: '月薪' });
  await expect(formula).toHaveValue(/\+\[学历工资\]\+\[通宵次数\]$/);
  await retype(formula, '1000');
  await button(page, '保存').click();
  await expect(page.getByText(/^公式须以“=”开头/)).toBeVisible();
  await retype(formula, '=1000000+[通宵次数]');
  await page.goBack();
  await expect(page.getByText('是否保存公式？')).toBeVisible();
  await button(page, '保存').last().click();
  await expect(page.getByText('=1000000+[通宵次数]')).toBeVisible();
  await expect(formula).toHaveCount(0);
  await page.goBack();
  await expect(button(page, '增加月薪项目')).toBeVisible();
  await page.goBack();
  await expect(total(page)).toContainText(/应发合计：￥\d{9}/);

  // A formula that is still on its way counts too, and so does a calculation for which nobody waits.
  await button(page, `更多：${SHEET}`).click();
  await button(page, '设置').click();
  await button(page, '月薪').click();
  await row(page, '公式').click();
  await retype(formula, '=9000000+[通宵次数]');
  await orderFault('administrator', company, { operation: '/element/pipeFormulaUpdate', delay: 5000 });
  await button(page, '保存').click();
  await expect(page.getByText('正在保存')).toBeVisible();
  await page.goBack();
  await button(page, '直接返回').click();
  await expect(formula).toHaveCount(0);
  await page.goBack();
  await expect(button(page, '增加月薪项目')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('正在保存设置')).toBeVisible();
  await page.goBack();
  await button(page, '直接返回').click();
  await button(page, `更多：${SHEET}`).click();
  await button(page, '冻结').click();
  await expect(page.getByText('冻结成功')).toBeVisible();
  await expect(total(page)).toContainText(/应发合计：￥\d{10}/);
});

test('a column that has gone, though the answer was lost, is not offered any more', async ({ page }) => {
  const company = await openColumns(page);
  await button(page, '设置').click();
  await button(page, '技能工资').click();
  await orderFault('administrator', company, { operation: '/element/varDelete', isLost: true });
  await button(page, '删除项目').click();
  await button(page, '删除').click();
  await button(page, '知道了').click();
  await expect(page.getByText('该项目已删除')).toBeVisible();
  await page.goBack();
  await expect(button(page, '基本工资')).toBeVisible();
  await expect(button(page, '技能工资')).toHaveCount(0);
});

test('a sheet that cannot be calculated lets nobody think that it is, and keeps nobody', async ({ page }) => {
  const company = await openColumns(page);
  const refuse = { code: '3000', description: '公式循环引用' };
  await orderFault('administrator', company, { operation: '/paySheetCache/calulate', refuse });
  await button(page, '设置').click();
  await expect(button(page, '基本工资')).toBeVisible();
  await page.goBack();
  const reason = page.getByText('3000 公式循环引用');
  await expect(reason).toBeVisible();
  await expect(reason).toBeHidden();
  await page.goBack();
  await expect(page.getByText('是否重新保存设置？')).toBeVisible();
  await button(page, '不保存，直接返回').click();

  // Now the service takes long.
  await row(page, SHEET).click();
  await button(page, '更多').click();
  await button(page, '设置').click();
  await button(page, '月薪').click();
  await row(page, '公式').click();
  const formula = page.getByRole('textbox', { name: '月薪' });
  await retype(formula, '=1000000+[基本工资]');
  await button(page, '保存').click();
  // What was typed is text in sight, too: the formula is only saved once its screen has gone.
  await expect(formula).toHaveCount(0);
  await expect(page.getByText('=1000000+[基本工资]')).toBeVisible();
  await page.goBack();
  await orderFault('administrator', company, { operation: '/sys/importResultGet', delay: 3000 });
  await page.goBack();
  await expect(page.getByText('正在刷新缓存')).toBeVisible();
  await page.goBack();
  await button(page, '直接返回').click();
  // Nobody can change what is about to be replaced.
  await expect(page.getByRole('progressbar', { name: '正在加载' })).toBeVisible();
  await expect(row(page, 'CH0001')).toContainText(/应发：￥1,0\d\d,/);
});

test('a calculation that is never reported as done holds the sheet up for an hour only', async ({ page }) => {
  await openColumns(page);
  await page.route('**/sys/importResultGet', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), data: { isFinished: 0 } } });
  });
  await button(page, '设置').click();
  await expect(button(page, '基本工资')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('正在刷新缓存')).toBeVisible();
  await page.goBack();
  await button(page, '直接返回').click();
  await row(page, SHEET).click();
  await expect(page.getByRole('progressbar', { name: '正在加载' })).toBeVisible();
  await page.evaluate(() => {
    const { performance } = window;
    const now = performance.now.bind(performance);
    performance.now = () => now() + 61 * 60_000;
  });
  await expect(page.getByText(/^服务器还没有算完薪酬表/)).toBeVisible();
  await expect(page.getByText(`${SHEET}没有按新的项目算完`)).toBeVisible();
  await button(page, '知道了').click();
  await expect(row(page, 'CH0001')).toBeVisible();
});

test('who looks at the columns of a frozen sheet changes nothing', async ({ page }) => {
  const company = await openColumns(page);
  // Until the list knows of it, the sheet opens nothing.
  await orderFault('administrator', company, {
    operation: '/payOrg/monthPaySheetPeriodListGet',
    // It is read before the freezing, too.
    times: 2,
    delay: 1500,
  });
  await button(page, '冻结').click();
  await expect(page.getByText('冻结成功')).toBeVisible();
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  await button(page, `更多：${SHEET}`).click();
  await button(page, '设置').click();
  await button(page, '基本工资').click();
  await expect(page.getByText('从上期复制')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.goBack();
  await expect(button(page, '删除月薪')).toHaveCount(0);
  await page.goBack();
  await expect(total(page)).toBeVisible();
  expect(asked.filter((path) => path.includes('paySheetCache'))).toEqual([]);
  expect(asked.some((path) => path.endsWith('/payOrg/stylePcDisplayGet'))).toBe(true);
});
