import type { Page } from '@playwright/test';
import { embeddedIn, nodeLinksOf } from '../demo/resort/embedded.ts';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import { expect, servedTree, test } from './app.ts';
import { onPhone } from './phone.ts';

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

test.describe('a link that names a property', () => {
  const state = (page: Page) =>
    page.evaluate(() => ({
      chosen: localStorage.getItem('groupHotelId'),
      loggedIn: !!localStorage.getItem('userInfo'),
      tree: sessionStorage.getItem('zelmarConfiguration'),
    }));

  const cases: [what: string, PropertyName, chosen: string, linked: number, isKnown: boolean][] = [
    ['without a document', 'Brannock', '3', 9, false],
    ['other than the only one', 'Harrowdel', '1', 2, false],
    ['as it was chosen, though its document carries another id', 'Veltrano', '2', 2, true],
  ];

  for (const [what, name, chosen, linked, isKnown] of cases) {
    test(`${what} leaves login and content as they are`, async ({ open, page, backEnd, logIn }) => {
      const tell = await onPhone(page);
      await page.addInitScript((id) => {
        if (!localStorage.getItem('hotelId')) Object.assign(localStorage, { hotelId: id, groupHotelId: id });
      }, chosen);
      await logIn();
      await open('/tabs/home', name);
      await expect(page.locator('app-home app-tile').first()).toBeVisible();
      const before = await state(page);
      expect(before).toMatchObject({ chosen, loggedIn: true });

      await tell('appUrlOpen', { url: `stayvane://open/${linked}/ABC` });
      await expect(page).toHaveURL(isKnown ? /sclak-keys/ : '/tabs/home');
      expect(await state(page)).toEqual(before);

      // The page of web links, which also restarts the app.
      await backEnd.answer({ path: 'getwebapplink', body: { status: { code: 0 }, data: { h: linked, b: 1 } } });
      await page.goto('/page/5');
      if (!isKnown) await expect(page.getByRole('alertdialog')).toContainText('The provided link is incorrect');
      await expect(page).toHaveURL('/tabs/home');
      expect(await state(page)).toEqual(before);
    });
  }
});
