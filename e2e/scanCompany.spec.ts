import { expect, type Page } from '@playwright/test';
import { COMPANY_LINK_PREFIX } from '../src/config/settings';
import { cameraShowing } from './camera';
import { test } from './hand';
import { orderFault } from './practice';
import { askForCode, ownCompany, signIn } from './signIn';

/** The camera's code must be known before the browser starts. */
const COMPANY = ownCompany();

test.use({
  permissions: ['camera'],
  launchOptions: async ({ launchOptions }, use) =>
    use({ ...launchOptions, args: await cameraShowing(`${COMPANY_LINK_PREFIX}${COMPANY}02`) }),
});

/** One after the other: what is ordered of the company's service would reach both. */
test.describe.configure({ mode: 'default' });

async function scan(page: Page, person: 'newcomer' | 'several') {
  await askForCode(page, person, COMPANY);
  await page.getByRole('checkbox', { name: '登录后加入其它企业' }).click();
  await page.getByRole('button', { name: '登录' }).click();
  await page.getByRole('button', { name: '扫一扫' }).click();
}

const join = (page: Page) => page.getByRole('button', { name: '申请加入' });

test('a scanned company can be joined once the service has told which it is', async ({ page }) => {
  await orderFault('newcomer', COMPANY, {
    operation: '/plfuser/companyGet',
    refuse: { code: '3000', description: '请稍后再试' },
  });
  await scan(page, 'newcomer');
  await expect(page.getByText('3000 请稍后再试')).toBeVisible();
  await expect(join(page)).toBeHidden();
  await page.getByRole('button', { name: '重试' }).click();
  await expect(page.getByText('澄湖软件技术有限公司')).toBeVisible();
  await join(page).click();
  await page.getByLabel('真实姓名').fill('林知夏');
  await page.getByRole('button', { name: '提交' }).click();
  await expect(page.getByText('申请成功')).toBeVisible();
});

test('who scans a company where a desktop is expected is told so', async ({ page }) => {
  await signIn(page, 'employee', COMPANY);
  await page.getByRole('button', { name: '扫一扫' }).click();
  await expect(page.getByText('无法识别的二维码')).toBeVisible();
});

test("a person's own company is not offered", async ({ page }) => {
  await scan(page, 'several');
  await expect(page.getByText('您已在该企业中')).toBeVisible();
  await expect(join(page)).toBeHidden();
});
