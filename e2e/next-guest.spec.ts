import type { Page } from '@playwright/test';
import { type BackEnd, expect, test } from './app.ts';
import { button, card, confirm } from './booking-steps.ts';
import { choose, go, still } from './food-steps.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';

const HOME = '/tabs/home';
const ROOM_SERVICE = `${HOME}/select-day-and-time`;
const TABLE = `${HOME}/facility-reservation/102`;
const KEY = '214000000001';

/** All that Ada types has "quokka" in it. The rest is her account, her key and her bookings. */
const OF_ADA = new RegExp(`.{0,40}(quokka|marlow|seabreeze|\\b5014\\b|20714|${KEY}|Room 214|Dinner at|Extra.{1,5}towels).{0,40}`, 'gi');
const IN_CARTS = /Lemon pie|City bike|Garden flowers/;

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** Opens a URL in the running app: a reload would empty its memory, and hide what stays there. */
const visit = async (page: Page, url: string) => {
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, url);
  await arrived(page);
};

/** The router writes its state into the history entry once the navigation has passed the guards. */
const arrived = async (page: Page) => {
  await page.waitForFunction(() => !!history.state && !document.querySelector('app-blank'));
  await still(page);
};

const openMenu = async (page: Page) => {
  await expect(page.locator('ion-menu')).toHaveClass(/menu-enabled/);
  await page.locator('ion-menu').evaluate((menu: HTMLIonMenuElement) => void menu.open(false));
};

/** The current history entry, and the texts and field values of all pages, covered ones included. */
const shown = (page: Page) =>
  page.evaluate(() => {
    const values = [...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value);
    return [location.href, JSON.stringify(history.state), document.body.textContent, ...values].join('\n');
  });

/** Both web storages and IndexedDB. The last customer's id stays on purpose: it tells whether the next guest is another. */
const stored = async (page: Page) => {
  const session = await page.evaluate(() => {
    // What outlives a reload is only written now.
    dispatchEvent(new Event('pagehide'));
    // The property's page tree names its services, and holds nothing of a guest.
    return JSON.stringify({ ...sessionStorage, zelmarConfiguration: undefined });
  });
  return session + JSON.stringify(await page.context().storageState({ indexedDB: true })).replace(/"lastCustomerId","value":"\d+"/, '');
};

const expectNoTrace = (read: (page: Page) => Promise<string>, page: Page, message: string) =>
  expect.poll(async () => (await read(page)).match(OF_ADA), message).toBeNull();

const fillCarts = async (page: Page) => {
  for (const start of [ROOM_SERVICE, TABLE]) {
    await visit(page, start);
    if (start === TABLE) await choose(page, 'Table', '3');
    await go(page, 'Show the menus', 'All day', 'Salads', 'Lemon pie');
    await page.getByLabel('A note for the kitchen').filter({ visible: true }).fill('Quokka pie');
    await go(page, 'Add to cart');
    await confirm(page, 'Added to your cart.', 'Go to cart');
    await expect(card(page, 'Quokka pie')).toBeVisible();
  }
  await visit(page, `${HOME}/bike-shop-list`);
  await go(page, 'Add City bike');
  await confirm(page, 'Item has been added', 'Continue');
  await openMenu(page);
  await page.locator('ion-menu').getByRole('button', { name: 'Extras for your stay' }).click();
  await go(page, 'Celebrations', 'Add Garden flowers');
  await confirm(page, 'in your cart', 'Continue');
};

const bookRoom = async (page: Page) => {
  await visit(page, `${HOME}/booking`);
  await field(page, 'Booking code').fill('QUOKKA');
  await go(page, 'Check availability', 'Book now');
  await field(page, 'Requests').fill('Quokka view');
  await go(page, 'Next');
  await choose(page, 'Card type', 'Visa');
  const details = { 'Card number': '4111111111111111', 'Expiry date': '0799', 'Security code': '042', 'Name on the card': 'A Quokka' };
  for (const [name, value] of Object.entries(details)) await field(page, name).fill(value);
  await page.getByRole('checkbox', { name: 'I accept' }).click();
  await go(page, 'Next');
  await confirm(page, 'Your booking reference');
};

const checkIn = async (page: Page) => {
  await visit(page, '/fast-check-in');
  await go(page, 'By dates');
  for (const name of [/^Arrival/, 'Next month']) await button(page, name).click();
  await expect(button(page, 'Previous month')).toBeEnabled();
  for (const name of [/day 5 /, /day 8 /, 'OK', 'Next', 'Add a guest']) await button(page, name).click();
  const guest = { 'First name': 'Ada', 'Last name': 'Quokka', 'E-mail address': 'ada@quokka.example' };
  for (const [name, value] of Object.entries(guest)) await field(page, name).fill(value);
  await button(page, 'Save').click();
  await expect(page.locator('app-guest-form')).toHaveCount(0);
  await field(page, 'Tour operator').fill('Quokka Tours');
  await go(page, 'Next');
  await page.getByRole('checkbox', { name: /terms/ }).click();
  await go(page, 'Next');
  await page.locator('canvas').dragTo(page.locator('canvas'), { sourcePosition: { x: 40, y: 60 }, targetPosition: { x: 200, y: 160 } });
  await go(page, 'Check in');
  await confirm(page, 'You are checked in');
};

const joinLoyalty = async (page: Page, backEnd: BackEnd) => {
  // The local back end knows Ada as a member.
  await backEnd.answer({ path: 'autoregister/loyalty', body: { result: { nor: '1', msg: 'Welcome, Quokka' } } });
  await visit(page, `${HOME}/loyalty/register`);
  await field(page, 'E-mail address').fill('ada@quokka.example');
  for (const box of await page.getByRole('checkbox').all()) await box.press('Space');
  await go(page, 'Send my request');
  await confirm(page, 'Welcome, Quokka');
  await visit(page, `${HOME}/loyalty`);
};

const addKey = async (page: Page) => {
  await visit(page, `/sclak-keys?code=${KEY}`);
  await expect(page.locator('app-sclak-keys h2')).toHaveText('Room 214');
};

/** These pages get their content from the URL or from the history entry's state. */
const leaveHistory = async (page: Page) => {
  await visit(page, `${HOME}/my-list-reservations`);
  await page.locator('app-history-list app-tile').filter({ hasText: 'Dinner at' }).first().click();
  await expect(page.locator('app-my-reservation-detail')).toContainText('Dinner at');
  await visit(page, '/register-booking-main');
  await page.locator('.iti').waitFor();
  const guest = { 'First Name': 'Ada', 'Last Name': 'Quokka', Email: 'ada@quokka.example', 'Phone Number': '+447400123456' };
  for (const [name, value] of Object.entries(guest)) await field(page, name).fill(value);
  await button(page, 'CONNECT BOOKING').click();
  await expect(page).toHaveURL(/Quokka/);
};

const chat = async (page: Page) => {
  await visit(page, '/bookings');
  await go(page, 'Requests and orders');
  await card(page, 'Extra towels').getByRole('button', { name: 'Contact us' }).click();
  await field(page, 'Your message').fill('Quokka calling');
  await go(page, 'Send');
  await expect(page.getByRole('log')).toContainText('Quokka calling');
  await field(page, 'Your message').fill('Quokka draft');
};

const goodbyes: Record<string, (page: Page) => Promise<void>> = {
  'logs out': async (page) => {
    await visit(page, HOME);
    await openMenu(page);
    await page.locator('app-profile-info').getByRole('button').click();
    await button(page, 'Log out').click();
    await expectNoTrace(shown, page, 'pages after the log-out');
    await expectNoTrace(stored, page, 'storage after the log-out');
    await arrived(page);
    await page.goBack();
    await expect(page).toHaveURL(HOME);
    await arrived(page);
    await visit(page, '/log-in');
  },
  // The chat's next poll finds it out, and the sign-in page keeps the chat's URL to return to.
  'loses the session': async (page) => {
    await page.request.get('/backend/calverinresort/mobile/logout');
    await expect(page).toHaveURL(/^[^?]*-in\?path=/);
    if (page.url().includes('/sign-in')) await go(page, 'Log in');
  },
};

for (const [how, leave] of Object.entries(goodbyes)) {
  test(`nothing stays of a guest who ${how}`, async ({ open, page, backEnd }) => {
    test.slow();
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await open('/log-in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL(HOME);
    for (const step of [bookRoom, checkIn, joinLoyalty, fillCarts, addKey, leaveHistory, chat]) {
      await test.step(step.name, () => step(page, backEnd));
    }
    expect(await stored(page)).toContain(KEY);

    await leave(page);
    await fill(page, { 'E-mail address': 'theo@lindqvist.example', Password: 'harbour' });
    await submitLogIn(page);
    await page.locator('ion-modal').getByRole('button', { name: 'Go on' }).click();
    await expect(page).toHaveURL(HOME);
    await expect.poll(() => stored(page)).toContain('Lindqvist');
    await expectNoTrace(shown, page, 'pages after the next log-in');
    await expectNoTrace(stored, page, 'storage after the next log-in');

    for (const [direction, step] of [
      ['canGoBack', () => page.goBack()],
      ['canGoForward', () => page.goForward()],
    ] as const) {
      while (await page.evaluate((can) => navigation[can], direction)) {
        await step();
        await arrived(page);
        await expectNoTrace(shown, page, 'a step in the history');
      }
    }

    for (const url of [`${ROOM_SERVICE}/in-room-dining-cart`, `${TABLE}/cart`, `${HOME}/cart`, `${HOME}/dreams-cart`]) {
      await visit(page, url);
      expect.soft(IN_CARTS.exec(await shown(page)), url).toBeNull();
    }
    const inTabs = ['booking/booking-step', 'loyalty', 'loyalty/register', 'my-list-reservations', 'my-bookings', 'notifications'];
    const outside = ['/fast-check-in', '/sclak-keys', '/bookings', '/bookings/zelmar-reservations', '/chat', '/messages'];
    for (const url of [...inTabs.map((path) => `${HOME}/${path}`), ...outside]) {
      await visit(page, url);
      expect.soft((await shown(page)).match(OF_ADA), url).toBeNull();
    }
    await expectNoTrace(stored, page, 'storage at the end');
  });
}
