import { expect } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { foundCompany } from './signIn';

test('who pays people for the first time is led through a pay sheet, until they know it', async ({
  page,
}) => {
  const company = await foundCompany(page);
  await button(page, '超级工资表').click();
  const sheets = page.getByRole('button', { name: /^薪酬表/ });
  const sheet = page.getByRole('button', { name: /^苏州工资表/ });
  // The first look at them begins the first month.
  await sheets.click();
  await expect(sheet).toBeVisible();
  await page.goBack();
  await sheets.click();
  const first = page.getByText('核算单元是什么？');
  await sheet.click();
  await expect(first).toBeVisible();
  await button(page, '关闭').click();
  await expect(first).toBeHidden();
  await page.goBack();

  await sheet.click();
  await expect(first).toBeVisible();
  for (let step = 1; step < 16; step++) await button(page, '下一步').click();
  await expect(page.getByText('修改公式！')).toBeVisible();
  await orderFault('newcomer', company, {
    operation: '/sys/userCookiesSet',
    refuse: { code: '5001', description: '系统繁忙' },
  });
  await button(page, '结束').click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await button(page, '结束').click();
  await expect(page.getByText('修改公式！')).toBeHidden();
  await page.goBack();

  await sheet.click();
  await expect(page.getByRole('button', { name: /林知夏/ })).toBeVisible();
  await expect(first).toBeHidden();
});
