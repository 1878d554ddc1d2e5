import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { fillIn, signIn } from './signIn';

const openRecords = async (page: Page) => {
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '个人信息').click();
};

/** Screens below the one on top are there too, though out of sight. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

test('people read their own records, with the private parts masked', async ({ page }) => {
  await signIn(page, 'employee');
  await openRecords(page);
  await expect(shown(page, /^138\*{4}\d{4}$/).first()).toBeVisible();
  await button(page, /^银行账号/).click();
  const accounts = shown(page, /^\*{11}\d{4}$/);
  await expect(accounts).toHaveCount(3);
  await expect(button(page, /^(添加|编辑|停用$|删除)/)).toHaveCount(0);
  await button(page, /^停用的/).click();
  await expect(accounts).toHaveCount(2);
});

test('people look at the copies of their papers, though one kind cannot be read', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openRecords(page);
  await orderFault('employee', company, {
    operation: '/myPerson/pictureListGet',
    refuse: { code: '5001', description: '系统繁忙' },
  });
  await button(page, /^复印件/).click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await expect(shown(page, /^(身份证件|学历证书|资格证书|离职证明|入职体检报告|其它)$/)).toHaveCount(5);
  await expect(button(page, /^(添加|删除)/)).toHaveCount(0);
  await button(page, /svg$/).first().click();
  const picture = page.getByRole('img', { name: /svg$/ }).first();
  // The end of a long press is no tap, which would close the picture.
  await picture.click({ delay: 800 });
  await page.getByText('取消', { exact: true }).click();
  await picture.click();
  await expect(page.getByText('图片', { exact: true })).toBeHidden();
});

test('people read what they are employed as, today and before', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await page.getByRole('tab', { name: '我的' }).click();
  await orderFault('employee', company, { operation: '/myEno/get', status: 502 });
  await button(page, '工作信息').click();
  await orderFault('employee', company, { operation: '/sys/domainOptionValueGet', status: 502, times: 9 });
  await button(page, '重试').click();
  await expect(button(page, /^部门.*平台开发部/)).toBeVisible();
  await expect(button(page, /^岗位/)).toHaveCount(0);
  await button(page, /^职位.*软件工程师/).click();
  await expect(page.getByText('停用的 (1)')).toBeVisible();
  await expect(page.getByText('行政专员')).toBeVisible();
  for (const change of ['更多', '更换', '启用']) await expect(button(page, change)).toHaveCount(0);
});

test('after a failure nobody reads the records of who used the phone before', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openRecords(page);
  await button(page, /^联系信息/).click();
  const former = shown(page, /^138\*{4}\d{4}$/);
  await expect(former.first()).toBeVisible();
  await page.goBack();
  await page.goBack();
  await button(page, '设置').click();
  await button(page, '退出登录').click();

  await fillIn(page, 'manager', company);
  await page.getByText('登录', { exact: true }).click();
  await openRecords(page);
  await orderFault('manager', company, {
    operation: '/myPerson/addressListGet',
    refuse: { code: '5001', description: '系统繁忙' },
  });
  await button(page, /^联系信息/).click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await expect(former).toHaveCount(0);
  await button(page, '重试').click();
  await expect(shown(page, /^133\*{4}\d{4}$/).first()).toBeVisible();
});
