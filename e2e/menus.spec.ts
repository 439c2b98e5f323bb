/*
 * Drives the menu pages of two facilities through the app: a catalogue with tabs and product
 * details, and a single menu with sub-menus and a PDF. The chosen language is followed in three
 * places, namely the localStorage entry menuLanguage, the headings on the page and the ending of
 * the back-end paths. The beforeEach enters the app, then a test opens a page and go presses the
 * named buttons one after another. Prepared answers have to be set before the step that sends the
 * matching request.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { button, confirm, enter, FAILED } from './booking-steps.ts';
import { choose, go } from './food-steps.ts';
import { press } from './keyboard.ts';

const MENU = '/tabs/home/menu';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

const switchTo = (page: Page, language: string) => choose(page, 'Language of the menu', language);

test.beforeEach(({ page }) => enter(page));

test('a catalogue has tabs and product details, and stays on its level in another language', async ({ open, page, backEnd }) => {
  await open('/tabs/home');
  await go(page, 'Eat & drink', 'Thalassa', 'Our menu');
  await expect(heading(page, 'To share')).toBeVisible();
  await go(page, 'Sea bream');
  await expect(page).toHaveURL(`${MENU}/undefined/1120`);
  await expect(page.getByRole('term')).toHaveText(['Vegetarian', 'Gluten Free', 'Fat', 'Price']);
  await expectAccessible(page);
  // Nothing has been chosen in the select so far, and merely viewing a product must not store a
  // language.
  expect(await page.evaluate(() => localStorage.getItem('menuLanguage'))).toBeNull();
  expect(await backEnd.requests('restaurantmenus/product/1120/en_us')).toHaveLength(1);

  await go(page, 'back', 'Drinks');
  await expectAccessible(page);
  await go(page, 'Wines of the island');
  await switchTo(page, 'Deutsch');
  // The first pass checks the switch itself. The second starts the app anew, so the language has
  // to come from storage and the level, 131, from the URL.
  for (const reload of [false, true]) {
    if (reload) await page.reload();
    await expect(heading(page, 'Weiß')).toBeVisible();
    await expect(page.getByText('Trocken und salzig')).toBeVisible();
    await expect(page).toHaveURL(`${MENU}/131`);
  }
});

test('titles are in the select’s language, whichever the facility was fetched in', async ({ open, page }) => {
  await open('/tabs/home');
  await go(page, 'Eat & drink', 'Thalassa', 'Our menu');
  await switchTo(page, 'Deutsch');
  await expect(heading(page, 'Zum Teilen')).toBeVisible();
  await go(page, 'back', 'Our menu');
  await expect(heading(page, 'Zum Teilen')).toBeVisible();

  // The German record stays stored, while the select falls back to its first language.
  await page.evaluate(() => localStorage.setItem('menuLanguage', 'fr-fr'));
  // The entry was changed without the app's select, so the app has to start again to take it up.
  await page.reload();
  await expect(heading(page, 'To share')).toBeVisible();
});

test('names an allergen whose icon is lost, and starts each tab at its top', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(FAILED);
  await page.route('**/lost.png', (route) => route.fulfill({ status: 500 }));
  // The ids run from 0 to 19, which makes the list long enough to scroll, with Dish 19 at its end.
  const data = Array.from({ length: 20 }, (_, id) => ({ id, name: `Dish ${id}`, allergens: [{ icon: '/lost.png', name: 'Celery' }] }));
  await backEnd.answer({ path: '/products/', body: { data } });
  await open('/tabs/home');
  await go(page, 'Eat & drink', 'Thalassa', 'Our menu');
  const dish = button(page, /^Dish 19/).last();
  await expect(dish).toContainText('Celery');
  await dish.scrollIntoViewIfNeeded();
  await button(page, 'Desserts').click();
  // A heading scrolled out of sight still counts as visible, so only the viewport check shows that
  // the new tab starts at its top.
  await expect(heading(page, 'Desserts')).toBeInViewport();
});

test('a single menu has sub-menus and a PDF, also after a reload, and in its own language', async ({ open, page, backEnd, context }) => {
  // An init script runs before the page's own scripts on each load, so German is already stored at
  // the first start and again after the reload.
  await page.addInitScript(() => localStorage.setItem('menuLanguage', 'de-de'));
  await open('/tabs/home');
  await go(page, 'Eat & drink', 'The Olive Press', 'Lunch menu');
  await expect(page).toHaveURL(MENU);
  await page.reload();
  await expect(page.getByText('Lemon pie')).toBeVisible();
  await expect(button(page, /Lemon pie/)).toHaveCount(0);
  await expectAccessible(page);
  // The filter takes out the requests for this menu in English. An empty rest means that the
  // stored German was never asked for here.
  expect((await backEnd.requests('restaurantmenus/')).filter(({ path }) => !path.endsWith('/225/products/en_us'))).toEqual([]);
  // The wait has to start before the tap, or a quick request would be missed. It listens on the
  // context because the PDF may open in another tab, which is also why the page is brought to the
  // front next.
  await Promise.all([context.waitForEvent('request', (request) => request.url().endsWith('/wines.pdf')), go(page, 'Wine list')]);
  await page.bringToFront();
  await go(page, 'From the garden');
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Salads', 'Pies']);
});

test('says what can’t be had, and drops a late answer in the former language', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(FAILED);
  // Failing just once lets the same request succeed on Try again, so the retry is tested against
  // the regular answer.
  await backEnd.answer({ path: '111/products', status: 500, times: 1 });
  await backEnd.answer({ path: 'restaurantmenus/product/', status: 500, times: 1 });
  await open(`${MENU}/7/8`);
  await expect(page.getByText('We can’t find this menu')).toBeVisible();
  await page.goto('/tabs/home');
  await go(page, 'Eat & drink', 'Thalassa', 'Our menu', 'Try again', 'Octopus');
  await expect(page).toHaveURL(/1110$/);
  await go(page, 'Try again');
  await expect(heading(page, 'Octopus with fava')).toBeVisible();

  await backEnd.answer({ path: 'facilityinfo/facility/101', status: 500, times: 1 });
  await switchTo(page, 'Deutsch');
  await confirm(page, 'Oops');
  await expect(heading(page, 'Oktopus mit Fava')).toBeVisible();

  // The overlay holds off taps while a request is pending, but not the keyboard.
  await backEnd.answer({ path: 'product/1110/en_us', delay: 20_000 });
  await press(page, button(page, /^Language of the menu/));
  await page.getByRole('radio', { name: 'English' }).click();
  await expect(page.locator('ion-popover')).toHaveCount(0);
  // The English answer is delayed by 20 seconds, so it is still pending when German is chosen
  // again. The wait for its failure is set up beforehand, as the request is dropped at that very
  // moment.
  const dropped = page.waitForEvent('requestfailed', (request) => request.url().endsWith('1110/en_us'));
  await press(page, button(page, /^Language of the menu/));
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await dropped;
  await expect(heading(page, 'Oktopus mit Fava')).toBeVisible();
});
