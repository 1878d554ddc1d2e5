import { expect } from '@playwright/test';
import { button, test } from './hand';
import { orderFault } from './practice';
import { signIn } from './signIn';

const refuse = { code: '5001', description: '系统繁忙' };

test('the home screen offers each role what it manages', async ({ page, openAnother }) => {
  await signIn(page, 'administrator');
  for (const name of ['ruvi', '超级工资表', '报销管控', '管理设置']) {
    await expect(button(page, name)).toBeVisible();
  }
  const colleague = await openAnother();
  await signIn(colleague, 'employee');
  await expect(button(colleague, '申请')).toBeVisible();
  await expect(colleague.getByText('企业管理应用')).toBeHidden();
});

test('a colleague is found through the departments, and can be written to; oneself cannot', async ({
  page,
}) => {
  const namesForTheChat = page.waitForResponse(/addressBook\/primaryGet/);
  const company = await signIn(page, 'employee');
  await namesForTheChat;
  await orderFault('employee', company, { operation: '/addressBook/primaryGet', refuse });
  await button(page, '通讯录').click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await button(page, '重试').click();
  await button(page, '研发中心').click();
  await button(page, '平台开发部').click();

  await button(page, '萧文博').click();
  await expect(page.getByText(/^138\d{8}$/)).toBeVisible();
  await expect(button(page, '发消息')).toBeHidden();
  await page.goBack();
  await button(page, '郑静').click();
  await expect(page.getByText(/^133\d{8}$/)).toBeVisible();
  await button(page, '发消息').click();
  await expect(page.getByRole('heading', { name: '郑静' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: '工作' })).toBeVisible();
});

test('going back twice at once closes two screens, and not the application', async ({ page }) => {
  await signIn(page, 'employee');
  await button(page, '通讯录').click();
  await button(page, '研发中心').click();
  await expect(page.getByRole('heading', { name: '研发中心' })).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page.getByRole('heading', { name: '工作' })).toBeVisible();
});

test('given scores can be changed once they have been read, and nothing is lost when sending fails', async ({
  page,
}) => {
  const company = await signIn(page, 'employee');
  await orderFault('employee', company, { operation: '/pf360d/missionDetailGet', refuse });
  await orderFault('employee', company, { operation: '/pf360d/mySubmit', refuse });
  await button(page, '考评打分').click();
  await button(page, /8\.7分.*修改/).click();
  await expect(page.getByText('未能读取')).toBeVisible();
  await expect(button(page, '提交')).toBeHidden();

  await button(page, '重试').click();
  await page.getByLabel('评语：').fill('沟通及时');
  await button(page, '提交').click();
  await expect(page.getByText('5001 系统繁忙').last()).toBeVisible();
  await expect(page.getByLabel('评语：')).toHaveValue('沟通及时');
  // Until the list knows of the change, it opens no form with what was said before.
  await orderFault('employee', company, { operation: '/pf360d/myListGet', delay: 1500 });
  await button(page, '提交').click();
  await expect(page.getByText('提交成功！')).toBeVisible();
  await button(page, /8\.7分.*修改/).click();
  await expect(page.getByLabel('评语：')).toHaveValue('沟通及时');
});
