import { expect, type Page } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { fillIn, signIn } from './signIn';

const openSettings = async (page: Page) => {
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '设置').click();
};

const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

test('a new mobile number shows everywhere at once, a nickname only with the account', async ({ page }) => {
  const company = await signIn(page, 'employee');
  await openSettings(page);
  await row(page, '账户').click();
  await row(page, '昵称').click();
  await page.getByPlaceholder('请输入昵称').fill('林知夏');
  await button(page, '保存昵称').click();
  await expect(row(page, '昵称')).toContainText('林知夏');

  await row(page, '手机号').click();
  await button(page, '更换手机号').click();
  const mobile = `1660000${company}`;
  for (const typed of ['1660000', `1660000 ${company}`]) {
    await page.getByPlaceholder('请输入新手机号').fill(typed);
    await button(page, '下一步').click();
    if (typed === '1660000') await expect(page.getByText('务必输入正确的手机号')).toBeVisible();
  }
  const code = page.getByPlaceholder('验证码', { exact: true });
  const sent = await code.inputValue();
  await code.fill('1');
  await button(page, '完成').click();
  await expect(page.getByText(/验证码错误/)).toBeVisible();
  await code.fill(sent);
  await button(page, '完成').click();
  await expect(row(page, '手机号')).toContainText(mobile);
  await page.goBack();
  await expect(row(page, '账户')).toContainText(mobile);
  await page.goBack();
  await expect(page.getByText('萧文博')).toBeVisible();

  await button(page, '设置').click();
  await orderFault('employee', company, { operation: '/plfuser/logout', status: 502 });
  await button(page, '退出登录').click();
  await expect(page.getByPlaceholder('手机号')).toHaveValue(mobile);
  await expect(page.getByText(/^502/)).toBeVisible();
});

test('a picture is everybody’s own, and a way to sign in can be given up', async ({ page }) => {
  await signIn(page, 'employee');
  await openSettings(page);
  await row(page, '账户').click();
  const chooser = page.waitForEvent('filechooser');
  await row(page, '头像').click();
  await (await chooser).setFiles('docs/screens.png');
  const picture = page.locator('img[src*="/file/"]');
  await expect(picture.last()).toBeVisible();
  await expect(picture).toHaveCount(2);

  await row(page, '微信').click();
  await expect(button(page, '解除绑定')).toBeDisabled();
  await button(page, '获取').click();
  await expect(page.getByPlaceholder('验证码')).toBeFocused();
  await button(page, '解除绑定').click();
  await expect(page.getByText('已解绑')).toBeVisible();
  await expect(row(page, '微信')).toHaveCount(0);
});

test('the password of a mail server is neither shown to nor saved by the next person', async ({ page }) => {
  const company = await signIn(page, 'employee');
  const open = () => row(page, '邮件通知发送服务器').click();
  await openSettings(page);
  await open();
  await page.getByLabel('地址').fill('smtp.chenghu.example');
  await page.getByLabel('密码').fill('secret-of-the-first');
  await button(page, '保存').click();
  await expect(page.getByText('务必填写端口').first()).toBeVisible();
  await page.getByLabel('端口').fill('465');
  await button(page, '保存').click();
  await open();
  await expect(page.getByLabel('密码')).toHaveValue('secret-of-the-first');
  await expect(page.getByLabel('密码')).toHaveAttribute('type', 'password');
  // What is still being saved arrives before the session ends.
  await page.getByLabel('端口').fill('587');
  await orderFault('employee', company, { operation: '/myPerson/smtpConfigUpdate', delay: 5000 });
  const saved = page.waitForResponse(/smtpConfigUpdate$/);
  await button(page, '保存').click();
  await page.goBack();
  await button(page, '直接返回').click();
  await button(page, '退出登录').click();
  expect(await (await saved).json()).toMatchObject({ code: '2000' });

  await fillIn(page, 'manager', company);
  await button(page, '登录').click();
  await openSettings(page);
  await orderFault('manager', company, { operation: '/myPerson/smtpConfigGet', status: 502 });
  await open();
  await expect(button(page, '重试')).toBeVisible();
  await expect(button(page, '保存')).toHaveCount(0);
  await button(page, '重试').click();
  await expect(page.getByLabel('密码')).toHaveValue('');
});

test('feedback says what is missing, and leaves as it was written', async ({ page }) => {
  await signIn(page, 'employee');
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '建议与反馈').click();
  await page.getByLabel('标题').fill('Punch card');
  await button(page, '提交').click();
  await expect(page.getByRole('alert')).toHaveText('务必录入');
  await page.getByLabel(/^您的建议/).fill('第一行\n第二行');
  const [sent] = await Promise.all([
    page.waitForRequest(/trackerItemAdd/),
    expect(page.getByText('提交成功，感谢您的反馈！')).toBeVisible(),
    button(page, '提交').click(),
  ]);
  expect(sent.postDataJSON().fieldValues).toEqual([
    { fieldId: '11', value: 'Punch card' },
    { fieldId: '12', value: '第一行\n第二行' },
    { fieldId: '13' },
  ]);
});
