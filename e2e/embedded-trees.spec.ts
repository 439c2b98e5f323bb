import { embeddedIn, nodeLinksOf } from '../demo/resort/embedded.ts';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import { expect, servedTree, test } from './app.ts';

for (const name of Object.keys(sets) as PropertyName[]) {
  for (const { keys, document } of embeddedIn(sets[name])) {
    test(`${[name, ...keys].join('/')} reaches its home with its own document`, async ({ open, page, backEnd, logIn }) => {
      const id = keys.find((key) => Number(key));
      const language = keys.find((key) => !Number(key));
      await page.addInitScript((values) => Object.assign(localStorage, values), {
        walkthroughNeverShow: 'true',
        ...(id && !sets[name].global.hotelId && { hotelId: id, groupHotelId: id }),
        ...(language && { language, languageChangedManually: 'true' }),
      });
      await logIn();
      await open('/tabs/home', name);

      await expect(page.locator('app-home ion-content').first()).toBeVisible();
      const { globals, screens_data } = document;
      expect(await page.evaluate(() => JSON.parse(sessionStorage.zelmarConfiguration as string) as unknown)).toMatchObject({
        globals: { hotelName: globals.hotelName, bookingpropertycode: globals.bookingpropertycode },
        screens_data,
      });
      await expect
        .poll(() => page.evaluate(() => (JSON.parse(localStorage.getItem('nodeLinks') ?? '{}') as { result?: unknown }).result))
        .toEqual(expect.arrayContaining(nodeLinksOf(document)));
      expect(await backEnd.requests('pagetree/extract')).toEqual([]);
    });
  }
}

test('a page without a text opens the products behind it', async ({ open, page }) => {
  await open('/', 'Harrowdel');
  await page.getByRole('button', { name: 'Guest services' }).click();
  await page.getByRole('button', { name: 'Book a table' }).click();
  await expect(page.getByRole('button', { name: 'Thalassa' })).toBeVisible();
});

test('an installation that fetches gets the served tree, and the node links that fit it', async ({ open, page }) => {
  await open('/', 'Harrowdel', servedTree);
  await page.getByRole('button', { name: 'Eat & drink' }).click();
  await expect(page.getByRole('button', { name: 'Thalassa' })).toBeVisible();
});

test('the chooser offers only the properties that have a document, unless the installation fetches', async ({ open, page }) => {
  await open('/', 'Zandrel');
  await expect(page.getByRole('button', { name: 'Zandrel Terraces' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Zandrel Sunset' })).toHaveCount(0);
  await open('/', 'Zandrel', servedTree);
  await expect(page.getByRole('button', { name: 'Zandrel Sunset' })).toBeVisible();
});
