import { expect } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

test('a grade is added, sealed, shown again and deleted', async ({ page }) => {
  const company = await signIn(page, 'administrator');
  await button(page, 'ruvi').click();
  await button(page, '职级').click();
  await button(page, '添加职级').click();
  // The second press must not open a row that what is wrong has moved under it.
  await button(page, '保存').dblclick();
  await expect(page.getByText('务必录入').first()).toBeVisible();
  await page.getByLabel('职级名称').fill('T9');
  await page.getByRole('button', { name: /^职级序列/ }).click();
  await page.getByRole('radio', { name: '技能序列' }).click();
  await page.getByText('确定', { exact: true }).click();
  for (const row of [/^等级序号/, /^职阶数/]) {
    await page.getByRole('button', { name: row }).click();
    await page.getByText('确定', { exact: true }).click();
  }
  await orderFault('administrator', company, {
    operation: '/sys/gradeAdd',
    refuse: { code: '3000', description: '请稍后再试' },
  });
  await button(page, '保存').click();
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await button(page, '保存').click();
  const row = page.getByRole('button', { name: /^T9/ });
  await row.click();
  await page.getByText('封存', { exact: true }).click();
  await expect(row).toBeHidden();
  await button(page, '查看已封存职级').click();
  await row.click();
  // Saved now, it would else lose the series that it has.
  await orderFault('administrator', company, { operation: '/sys/listCodeIdName', status: 502 });
  await page.getByText('编辑', { exact: true }).click();
  await expect(page.getByRole('button', { name: /^职级序列.*技能序列/ })).toBeVisible();
  await button(page, '删除').click();
  await expect(page.getByText('确定删除 T9 吗？')).toBeVisible();
  await page.getByText('删除', { exact: true }).last().click();
  await expect(row).toBeHidden();
});
