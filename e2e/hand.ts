import { type Page, test as plain } from '@playwright/test';

/** A journey, which fails on any uncaught error in its pages, whoever's it is. */
export const test = plain.extend<{ noErrors: undefined }>({
  noErrors: [
    async ({ context }, use) => {
      const errors: Error[] = [];
      context.on('weberror', (error) => errors.push(error.error()));
      await use(undefined);
      if (errors.length) throw new AggregateError(errors, errors.map(String).join('\n'));
    },
    { auto: true },
  ],
});

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const confirm = (page: Page) => page.getByText('确定', { exact: true }).click();

/** Of the rows that begin alike, the last is meant. */
const openRow = (page: Page, row: string | RegExp) =>
  page
    .getByRole('button', { name: typeof row === 'string' ? new RegExp(`^${row}`) : row })
    .last()
    .click();

/** Fills a row of a form from a list. */
export async function choose(page: Page, row: string | RegExp, choice: string) {
  await openRow(page, row);
  await page.getByRole('radio', { name: choice }).click();
  await confirm(page);
}

/** Fills a row of a form with the day that its wheel stands at. */
export async function chooseToday(page: Page, row: string | RegExp) {
  await openRow(page, row);
  await confirm(page);
}

/** Fills a row of a form with a city that stands among the frequent ones. */
export async function chooseCity(page: Page, row: string | RegExp, city: string) {
  await openRow(page, row);
  await button(page, city).click();
}
