import type { Page } from '@playwright/test';
import { mobileOf, type Person } from '../practice/people';
import { retype } from './hand';

let companies = 0;

/** People of one test are colleagues in a company that no other test touches: two digits of the worker, two of its own. */
export const ownCompany = () =>
  [process.env.TEST_WORKER_INDEX, companies++].map((n) => String(n).padStart(2, '0').slice(-2)).join('');

/** From the opened page to a filled-in sign-in screen. */
export async function askForCode(page: Page, person: Person, lastFour?: string) {
  await page.goto('/');
  return fillIn(page, person, lastFour);
}

/** Where the sign-in screen stands already. */
export async function fillIn(page: Page, person: Person, lastFour = ownCompany()) {
  await retype(page.getByPlaceholder('手机号'), mobileOf(person, lastFour));
  await page.getByText('获取', { exact: true }).click();
  return lastFour;
}

/** From the opened page to what comes after "登录". */
export async function signIn(page: Page, person: Person, lastFour?: string) {
  const company = await askForCode(page, person, lastFour);
  await page.getByText('登录', { exact: true }).click();
  return company;
}

/** As if the application had been closed: a browser keeps a session no longer than its page. */
export async function signInAgain(page: Page, person: Person, lastFour: string) {
  await page.evaluate(() => sessionStorage.clear());
  return signIn(page, person, lastFour);
}

/** From the opened page to the tabs of a company that has just been registered, with nobody else in it. */
export async function foundCompany(page: Page) {
  const company = await signIn(page, 'newcomer');
  await page.getByRole('checkbox', { name: '同意' }).click();
  await page.getByLabel('企业名称').fill('林间咖啡有限公司');
  await page.getByLabel('注册人姓名').fill('林知夏');
  for (const [row, place] of [
    ['省/直辖市', '江苏省'],
    ['地/市/县', '苏州市'],
  ]) {
    await page.getByRole('button', { name: row }).click();
    await page.getByText(place, { exact: true }).click();
    await page.getByRole('button', { name: '确定', exact: true }).click();
  }
  await page.getByRole('button', { name: '提交', exact: true }).click();
  return company;
}
