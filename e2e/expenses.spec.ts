import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Chooses a photo. The practice service reads from the first one that it was a taxi. */
async function photograph(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, '拍发票').click();
  const buffer = Buffer.from(PIXEL, 'base64');
  await (await chooser).setFiles({ name: 'taxi.png', mimeType: 'image/png', buffer });
  await expect(page.getByRole('heading', { name: '添加发票' })).toBeVisible({ timeout: 20_000 });
}

test('a photographed receipt is corrected, and goes into the report that is being written', async ({
  page,
}) => {
  await signIn(page, 'employee');
  await button(page, '费用报销').click();
  await photograph(page);
  await expect(page.getByRole('button', { name: /^费用类型.*出租车/ })).toBeVisible();
  await page.getByLabel('金额').fill('0');
  await button(page, '保存并放入报销单').click();
  await expect(page.getByText('金额必须大于零').first()).toBeVisible();
  await page.getByLabel('金额').fill('52.5');
  await button(page, '保存并放入报销单').click();
  await expect(page.getByText('￥370.50')).toBeVisible();
  await page.getByRole('button', { name: /部门读书会/ }).click();
  await expect(page.getByRole('button', { name: /^出租车.*￥52.50/ })).toBeVisible();
});

test('a receipt whose answer was lost is not kept twice', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await button(page, '费用发票').click();
  await photograph(page);
  await orderFault('employee', company, { operation: '/myReceipt/add', isLost: true });
  await button(page, '保存').click();
  await page.getByText('知道了').click();
  await button(page, '保存').click();
  await expect(page.getByText(/发票号码 .* 已存在/)).toBeVisible();
  await page.getByText('保存', { exact: true }).last().click();
  await expect(page.getByText(/您最近的发票：出租车 ￥46.00/)).toBeVisible();
  await page.getByText('取消', { exact: true }).last().click();
  await page.getByRole('link', { name: '返回' }).click();
  await expect(page.getByRole('button', { name: /^出租车/ })).toHaveCount(2);
});

test('a receipt is told line by line, with the classes that go with each expense', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '费用发票').click();
  await page.getByRole('button', { name: /^出租车/ }).click();
  await button(page, '增加明细').click();
  await page
    .getByRole('button', { name: /^费用类型/ })
    .last()
    .click();
  await page.getByRole('radio', { name: '火车票' }).click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByRole('button', { name: /^席别/ }).click();
  await expect(page.getByRole('radio', { name: '二等座' })).toBeVisible();
  await expect(page.getByRole('radio', { name: '经济舱' })).toBeHidden();
  await button(page, '取消').click();
  await button(page, '删除#2明细').click();
  await button(page, '保存').last().click();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page.getByRole('button', { name: /^出租车.*￥46.00/ })).toBeVisible();
});
