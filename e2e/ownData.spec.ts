import { expect } from '@playwright/test';
import { button, choose, test } from './hand';
import { signIn, signInAgain } from './signIn';

test('contacts are entered, kept as a draft, found again and submitted', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await button(page, '填报个人资料').click();
  await page.getByRole('button', { name: /^联系人/ }).click();
  await page.getByRole('button', { name: '添加' }).first().click();
  await button(page, '保存').click();
  await expect(page.getByText('请填写姓名').first()).toBeVisible();
  await page.getByLabel('姓名').fill('沈嘉禾');
  await choose(page, /^性别/, '女');
  await page.getByRole('button', { name: /^出生日期/ }).click();
  await page.getByText('确定', { exact: true }).click();
  await choose(page, /^证件类型/, '中国护照');
  await page.getByLabel('证件号码').fill('E12345678');
  await page.getByLabel('手机号').fill('13800001234');
  await choose(page, /^关系/, '配偶');
  await button(page, '保存').click();
  await expect(page.getByText('配偶')).toBeVisible();
  await page.goBack();

  // Quick presses neither leave the form nor take its question away again.
  await page.evaluate(() => {
    history.back();
    history.back();
    history.back();
  });
  await expect(page.getByText('是否保存草稿？')).toBeVisible();
  await page.getByText('继续编辑').click();
  await expect(page.getByText('是否保存草稿？')).toBeHidden();
  await page.getByRole('link', { name: '返回' }).last().click();
  await page.getByText('保存', { exact: true }).click();
  await expect(button(page, '填报个人资料')).toBeVisible();

  await signInAgain(page, 'employee', company);
  await button(page, '填报个人资料').click();
  await expect(page.getByText('沈嘉禾')).toBeVisible();
  await button(page, '提交').click();
  await button(page, '填报个人资料').click();
  await expect(page.getByText('沈嘉禾')).toBeHidden();
});
