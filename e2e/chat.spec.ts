import { expect, type Page } from '@playwright/test';
import type { Person } from '../practice/people';
import { button, test } from './hand';
import { orderFault, orderNotice } from './practice';
import { signIn } from './signIn';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** The dot on the tab, whose icon is there twice. */
const unread = (page: Page) => page.getByLabel('有未读消息').first();
const openChannels = (page: Page) => page.getByRole('tab', { name: '频道' }).click();

async function join(another: Promise<Page>, person: Person, company: string) {
  const page = await another;
  await signIn(page, person, company);
  return page;
}

async function write(page: Page, text: string) {
  await page.getByPlaceholder('写点什么...').fill(text);
  await button(page, '发送').click();
}

/** The list of conversations, which shows the last message too, stands below the conversation. */
const said = (page: Page, text: string) => page.getByText(text).last();

test('two people write to each other; what is written without a network waits, and arrives once', async ({
  page: employee,
  openAnother,
}) => {
  const company = await signIn(employee, 'employee');
  for (const name of ['通讯录', '研发中心', '平台开发部', '郑静', '发消息']) {
    await button(employee, name).click();
  }
  await expect(title(employee, '郑静')).toBeVisible();
  // Says nothing.
  await button(employee, '发送').click();
  await write(employee, '周报在 https://example.com/weekly');

  // One character that XML forbids hides nothing of what came before.
  await orderNotice('manager', company, 'remind#auto', { subject: '体检\u000b通知' });
  // Whose conversation it is shows as soon as the address book has come.
  await orderFault('manager', company, { operation: '/addressBook/primaryGet', delay: 5000 });
  const manager = await join(openAnother(), 'manager', company);
  await openChannels(manager);
  await expect(button(manager, /体检 通知/)).toBeVisible();
  await button(manager, /周报在/).click();
  await expect(title(manager, '萧文博')).toBeVisible();
  await expect(manager.getByRole('link', { name: 'https://example.com/weekly' })).toBeVisible();
  await write(manager, '收到');
  await expect(said(employee, '收到')).toBeVisible();

  // What was read is read, and what was begun is still there, for who looks at something else.
  await employee.getByPlaceholder('写点什么...').fill('我在地');
  await employee.goBack();
  await openChannels(employee);
  await expect(button(employee, /未读.*郑静/)).toHaveCount(0);
  await button(employee, /郑静.*收到/).click();
  await expect(employee.getByPlaceholder('写点什么...')).toHaveValue('我在地');

  await employee.context().setOffline(true);
  await write(employee, '我在地铁上');
  await expect(said(employee, '等待发送')).toBeVisible();
  await employee.context().setOffline(false);
  await expect(said(manager, '我在地铁上')).toBeVisible();
  await expect(employee.getByText('等待发送')).toHaveCount(0);
  await employee.getByPlaceholder('写点什么...').fill('到站了');
  await button(employee, '发送').dblclick();
  await expect(said(manager, '到站了')).toBeVisible();
  await expect(manager.getByText('我在地铁上')).toHaveCount(1);
  // The second tap said nothing more.
  await employee.goBack();
  await openChannels(employee);
  await expect(button(employee, /郑静.*到站了/)).toBeVisible();
});

test('a notice leads the manager to the pay request; approved, it brings everybody their pay advice', async ({
  page: manager,
  openAnother,
}) => {
  const company = await signIn(manager, 'manager');
  const employee = await join(openAnother(), 'employee', company);
  await openChannels(employee);
  await expect(unread(employee)).toBeVisible();
  await button(employee, /公告/).click();
  await expect(unread(employee)).toBeHidden();
  await employee.goBack();

  await openChannels(manager);
  await button(manager, /审批通知/).click();
  await button(manager, /审批.*的发薪申请/).click();
  await button(manager, '同意').click();
  await expect(title(manager, '审批通知')).toBeVisible();
  await expect(button(manager, /审批.*的发薪申请/)).toBeHidden();

  await expect(unread(employee)).toBeVisible();
  await button(employee, /年\d+月薪酬通知/).click();
  await button(employee, /年\d+月薪酬通知/).click();
  await expect(employee.getByText('萧文博')).toBeVisible();
  await expect(employee.getByText('10454.83')).toBeVisible();
});

test('approvals that the service cannot tell apart are not called done, and open all the same', async ({
  page,
}) => {
  const company = await signIn(page, 'manager');
  const refuse = { code: '5001', description: '系统繁忙' };
  await orderFault('manager', company, { operation: '/afRequest/mySuspendedMsgIdListGet', refuse });
  await openChannels(page);
  await button(page, /审批通知.*报销单/).click();
  await expect(page.getByText('5001 系统繁忙')).toBeVisible();
  await expect(page.getByText('已审')).toHaveCount(0);
  await button(page, /的请假申请/)
    .first()
    .click();
  await expect(button(page, '同意')).toBeVisible();
  await page.goBack();
  await button(page, '重试').click();
  await expect(page.getByText('已审').first()).toBeVisible();
});

test('an announcement wants readers and words, survives a refusal, and reaches whom it names', async ({
  page: manager,
  openAnother,
}) => {
  const company = await signIn(manager, 'manager');
  await openChannels(manager);
  await button(manager, /公告/).click();
  await button(manager, '发公告').click();
  await button(manager, '发布').click();
  await expect(manager.getByRole('alert').filter({ hasText: '至少添加一个收件人' })).toBeVisible();

  await button(manager, '添加收件人').click();
  await manager.getByRole('checkbox').first().click();
  await manager.getByPlaceholder('搜索').fill('萧文博');
  await manager.getByRole('checkbox', { name: '萧文博' }).click();
  await button(manager, '确定 (2)').click();
  // The next one comes under the finger, and stays.
  await button(manager, /^移除/).first().dblclick();
  await manager.getByLabel('主题').fill('周五例会');
  await manager.getByLabel('正文').fill('改到下午四点');
  const refuse = { code: '5001', description: '系统繁忙' };
  await orderFault('manager', company, { operation: '/imail/send', refuse });
  await button(manager, '发布').click();
  await expect(manager.getByText('5001 系统繁忙')).toBeVisible();
  await button(manager, '发布').click();
  await expect(button(manager, /发件.*周五例会/)).toBeVisible();

  const employee = await join(openAnother(), 'employee', company);
  await openChannels(employee);
  await button(employee, /公告.*周五例会/).click();
  await button(employee, /收件.*周五例会.*郑静/).click();
  await expect(employee.getByText('改到下午四点')).toBeVisible();
});
