import { type BrowserContext, type Locator, type Page, test as plain } from '@playwright/test';

/** A journey, which fails on any uncaught error in its pages, whoever's it is. */
export const test = plain.extend<{ openAnother(): Promise<Page> }>({
  /** Opens the client on the device of somebody else. */
  openAnother: [
    async ({ context, browser }, use) => {
      const errors: Error[] = [];
      const watch = (device: BrowserContext) => device.on('weberror', (error) => errors.push(error.error()));
      watch(context);
      const others: Page[] = [];
      await use(async () => {
        const page = await browser.newPage();
        watch(page.context());
        others.push(page);
        return page;
      });
      await Promise.all(others.map((page) => page.close()));
      if (errors.length) throw new AggregateError(errors, errors.map(String).join('\n'));
    },
    { auto: true },
  ],
});

/** By what is read out: the text of a row has a character for each of its icons, too. */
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

/** Uncovers what lies under a row. */
export async function swipe(page: Page, row: Locator) {
  await row.hover({ position: { x: 300, y: 20 } });
  const { y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(60, y + 20, { steps: 10 });
  await page.mouse.up();
}

/** Types as people do, who replace no text in one go: where a zero stands, it has to give way by itself. */
export async function typeInto(input: Locator, text: string) {
  await input.tap();
  await input.pressSequentially(text);
}

/** Takes away what stands in an input, if anything does, and types. */
export async function retype(input: Locator, text: string) {
  await input.click();
  if (await input.inputValue()) await input.locator('..').getByLabel('清除').click();
  await input.pressSequentially(text);
}
