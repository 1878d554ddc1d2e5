import type { Page } from '@playwright/test';
import { mobileOf, type Person } from '../practice/people';

let company = 1000;

/** People of one test are colleagues in a company that no other test touches. */
export const ownCompany = () => String(process.pid % 50).padStart(2, '0') + String(company++).slice(-2);

/** From the opened page to what comes after "登录". */
export async function signIn(page: Page, person: Person, lastFour = ownCompany()) {
  await page.goto('/');
  await page.getByPlaceholder('手机号').fill(mobileOf(person, lastFour));
  await page.getByText('获取', { exact: true }).click();
  await page.getByText('登录', { exact: true }).click();
  return lastFour;
}
