import { expect, type Page } from '@playwright/test';
import { button, choose, test } from './hand';
import { fillIn } from './signIn';

/** Signs in where the examples are, and opens one. */
async function open(page: Page, example = '') {
  await page.goto(`/#/gallery${example && `/${example}`}`);
  await fillIn(page, 'employee');
  await page.getByText('登录', { exact: true }).click();
}

const answer = (page: Page) => page.getByRole('dialog').last();

test('the examples stand at an address of their own, and pickers show what they give', async ({ page }) => {
  await open(page);
  await button(page, 'CodeSelectModal 代码选择').click();
  await page.goBack();
  await button(page, 'CodeSelectModal 代码选择').click();
  await page.getByRole('radio', { name: '重要' }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect(answer(page)).toContainText('{"id":"1","name":"重要"}');
  await expect(page.getByRole('tab', { name: '工作' })).toBeHidden();
});

test('another address opens another example, also after the way back from one', async ({ page }) => {
  await open(page, 'DetailExample');
  await button(page, '返回').click();
  await expect(page.getByText('示例', { exact: true })).toBeVisible();
  await page.goto('/#/gallery/ExpProperty');
  await expect(page.getByRole('heading', { name: '费用归属' })).toBeVisible();
  await expect(page.getByText('示例', { exact: true })).toBeHidden();
  await expect(page.getByText('未能显示')).toHaveCount(0);
});

test('a form left untouched tells what it demands', async ({ page }) => {
  await open(page, 'FormExample');
  await button(page, '提交').click();
  const faults = {
    date: ['务必选择日期'],
    language: ['必须选择语言'],
    grade: ['必须选择职级'],
    approvers: ['必须添加至少一个审批人'],
  };
  await expect(answer(page)).toContainText(JSON.stringify(faults));
  await button(page, '知道了').click();
  await choose(page, '国家', '日本');
  await expect(page.getByText('省份').locator('../..')).toContainText('不可选');
});

test('only the services learn the session when a file is opened', async ({ page }) => {
  const asked: string[] = [];
  await page.route(/\/file\/down\/|nuvala\.example/, (route) => {
    asked.push(route.request().url());
    const headers = { 'Access-Control-Allow-Origin': '*' };
    return route.fulfill({ headers, contentType: 'text/html', body: 'file' });
  });
  await open(page, 'FilePreviewerExample');
  for (const name of ['员工手册.pdf', 'readme.txt']) {
    const kept = page.waitForEvent('download');
    await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
    expect((await kept).suggestedFilename()).toBe(name);
  }
  expect(asked.map((address) => address.includes('sessionId='))).toEqual([true, false]);

  // Nor does a page that somebody attached, where a browser opens what it cannot save under a name.
  await page.evaluate(() => Reflect.deleteProperty(HTMLAnchorElement.prototype, 'download'));
  const kept = page.waitForEvent('download');
  await page.getByRole('button', { name: /^readme/ }).click();
  await kept;
});

test('a swiped row goes alone', async ({ page }) => {
  await open(page, 'SwipeListExamples');
  await page.getByRole('tab', { name: 'SectionList' }).click();
  const row = page.getByText('I am item #3 in a SectionList').first();
  const box = await row.boundingBox();
  if (!box) throw new Error('The row is not in sight.');
  const y = box.y + box.height / 2;
  await page.mouse.move(300, y);
  await page.mouse.down();
  await page.mouse.move(100, y, { steps: 10 });
  await page.mouse.up();
  const count = () => page.getByText(/^I am item #3/).count();
  const before = await count();
  await page.mouse.click(370, y);
  await expect.poll(count).toBe(before - 1);
  await expect(page.getByText('title1')).toBeVisible();
});
