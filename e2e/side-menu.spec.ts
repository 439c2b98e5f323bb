/*
 * Drives the side menu in a real browser as a visitor, as a logged-in guest and as a guest of a
 * hotel group. Stored data is planted in localStorage by init scripts, which have to be registered
 * before open loads the app. Tests that use the Menu button mostly go through openMenu, which
 * returns once an entry is visible, so that later clicks meet an open menu. Results are read from
 * the URL, the storage and the requests that the back end has recorded.
 */
import type { Page } from '@playwright/test';
import { choose, expect, test } from './app.ts';

/** A guest of whom the phone knows all since the last start. */
const knowAda = (page: Page) =>
  page.addInitScript(() => {
    // The function is serialised and run in the browser ahead of the page's own scripts, so it can
    // use nothing from this module. It runs again at each load, so a check that the guest is gone
    // must not follow a reload.
    const guest = { name: 'Ada', surname: 'Marlow', email: 'ada@marlow.example' };
    localStorage.setItem('profileInfo', JSON.stringify(guest));
    localStorage.setItem('currentGuestInfo', JSON.stringify({ roomNumber: '214', checkin: '2030-06-20' }));
  });

const menu = (page: Page) => page.locator('ion-menu');

const openMenu = async (page: Page) => {
  // A closed menu is in the document but hidden, hence attached and not visible.
  await menu(page).waitFor({ state: 'attached' });
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await expect(menu(page).getByRole('button', { name: 'App Settings' })).toBeVisible();
};

test('the side menu leads a visitor to the log-in and to what the property puts there', async ({ open, page }) => {
  await open('/tabs/home');
  await openMenu(page);
  await menu(page).getByRole('button', { name: 'Call or write' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await openMenu(page);
  await menu(page).getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL(/log-in/);
});

test('the keyboard goes round in the side menu', async ({ open, page }) => {
  await open('/tabs/home');
  await openMenu(page);
  await menu(page).getByRole('button', { name: 'Privacy' }).focus();
  await page.keyboard.press('Tab');
  await expect(menu(page).getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(menu(page).getByRole('button', { name: 'Log in' })).toBeFocused();
});

test('the side menu closes also for a guest who taps an entry while it opens', async ({ open, page }) => {
  await open('/tabs/home');
  await openMenu(page);
  // The menu may still be finishing the opening that openMenu began. Repeating close until it
  // reports true gives the next step a closed menu to start from.
  await expect.poll(() => menu(page).evaluate((element: HTMLIonMenuElement) => element.close())).toBe(true);
  await menu(page).evaluate(async (element: HTMLIonMenuElement) => {
    // Not awaited, as that would wait for the menu to be open. The click is made inside the page
    // one frame later, because a Playwright click would first wait for the moving button to come
    // to rest.
    void element.open();
    await new Promise((resolve) => requestAnimationFrame(resolve));
    [...element.querySelectorAll('button')].find(({ textContent }) => textContent.includes('App Settings'))?.click();
  });
  await expect(page).toHaveURL('/tabs/home/app-settings');
  await expect(menu(page)).toBeHidden();
});

test('a guest sees the own details there and leaves nothing behind on logging out', async ({ open, page, logIn, backEnd }) => {
  await knowAda(page);
  await logIn();
  await open('/tabs/home');
  await openMenu(page);
  await expect.poll(async () => (await backEnd.requests('healthcheck')).length).toBeGreaterThan(0);
  await menu(page)
    .getByRole('button', { name: /Ada Marlow.*214/ })
    .click();
  await expect(menu(page).getByText('ada@marlow.example')).toBeVisible();
  await menu(page).getByRole('button', { name: 'Log out' }).click();
  await expect(page).toHaveURL('/tabs/home');
  // Polled, since the URL may change before the request is recorded.
  await expect.poll(async () => (await backEnd.requests('mobile/logout')).length).toBe(1);
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('Marlow');
  await openMenu(page);
  await expect(menu(page).getByRole('button', { name: 'Log in' })).toBeVisible();
});

test('a guest of a group may leave the hotel for another, after a question', async ({ open, page, logIn }) => {
  await page.addInitScript(() => {
    // The script runs at each load, so without this condition it could put the hotel back after
    // the guest has left it.
    if (!sessionStorage.getItem('logged-in')) Object.assign(localStorage, { groupHotelId: '2', hotelId: '2' });
  });
  await logIn();
  await open('/tabs/home', 'Veltrano');
  await menu(page).waitFor({ state: 'attached' });
  await page.getByRole('navigation').getByRole('button', { name: 'My stay' }).click();
  await menu(page).getByRole('button', { name: 'Change hotel' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL('/landing');
  expect(await page.evaluate(() => [localStorage.getItem('hotelId'), localStorage.getItem('userInfo')])).toEqual([null, null]);
});

test('a visitor is asked to log in before the data preferences open', async ({ open, page }) => {
  await choose(page, 2);
  await open('/tabs/home', 'Brannock');
  await openMenu(page);
  await menu(page).getByRole('button', { name: 'My data preferences' }).click();
  await expect(page).toHaveURL('/sign-in');
});

test('a tap on Menu before the menu has loaded opens it once it is there', async ({ open, page }) => {
  let release!: () => void;
  const tapped = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/main-menu.component-*.js', async (route) => {
    await tapped;
    await route.continue();
  });
  await open('/tabs/home');
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  // Proves that the tap came before the menu existed; its script is held by the route until
  // release is called.
  await expect(page.locator('ion-menu')).toHaveCount(0);
  release();
  await expect(page.locator('ion-menu').getByRole('button', { name: 'Log in' })).toBeVisible();
  // Preloaded screens may still be on their way.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});
