import type { Page } from '@playwright/test';
import { addDays, lightFormat } from 'date-fns';
import type { PropertyName } from '../src/app/configurations';
import { expect, test } from './app.ts';
import { button, card, confirm, enter } from './booking-steps.ts';
import { entriesOn, fillIn, TYPED } from './fill-in.ts';
import { go, still } from './food-steps.ts';
import { hold } from './hold.ts';
import { press } from './keyboard.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { onPhone } from './phone.ts';
import { bodiesOf } from './submitting.ts';
import { arrived, inPages, openMenu, visit } from './visit.ts';

const HOME = '/tabs/home';
const OF_ADA = /Lemon pie|City bike|Garden flowers|quokka/i;

const logIn = async (page: Page, who = ada) => {
  if (page.url().includes('/sign-in')) await go(page, 'Log in');
  await fill(page, who);
  await submitLogIn(page);
};

const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

const expectSignIn = async (page: Page) => {
  await expect(page).toHaveURL(/^[^?]*-in\?path=/);
  await expect(shown(page, 'Whatever you have begun is kept for you.')).toBeVisible();
  await expect.poll(() => inPages(page)).not.toMatch(OF_ADA);
};

/** Ends the session, which the next request finds out, and logs the guest in again, who meets the same screen. */
const pause = async (page: Page, request: (page: Page) => Promise<unknown> = openMenu) => {
  const url = page.url();
  await page.request.get('/backend/calverinresort/mobile/logout');
  await request(page);
  await expectSignIn(page);
  await logIn(page);
  await expect(page).toHaveURL(url);
  await still(page);
};

const theo = { 'E-mail address': 'theo@lindqvist.example', Password: 'harbour' };

/** The forms of a set: a URL, and the buttons that lead on from there to further forms. */
const forms: readonly (readonly [set: PropertyName, ...(readonly string[])[]])[] = [
  [
    'CalverinResort',
    [`${HOME}/amenities`],
    [`${HOME}/transport`],
    [`${HOME}/check-in`],
    [`${HOME}/restaurant;data=101`],
    [`${HOME}/cuisine/availability?restaurant=Thalassa&restaurantId=101`, 'FIND AVAILABLE TIMES'],
    [`${HOME}/golf-manager?idResource=12&guests=2&date=${lightFormat(addDays(new Date(), 2), 'yyyy-MM-dd')}`, 'FIND AVAILABLE TIMES'],
    [`${HOME}/loyalty/create`],
    [`${HOME}/loyalty/register`],
    ['/feedback'],
    ['/preferences'],
  ],
  ['StayvaneDemo', [`${HOME}/mervana-spa`, 'FIND AVAILABLE TIMES']],
  ['Pellathor', [`${HOME}/selectdate/8211/Face/45/80`], [`${HOME}/selectdate/8211/Massage/45/80`, 'Send']],
  ['Quellis', ['/specific-hotel-pages/quellis/bookwize-fast-checkin;code=QL-5820']],
];

for (const [set, ...flows] of forms) {
  test(`what is entered in the forms of ${set} waits for the same guest, and for nobody else`, async ({ open, page }) => {
    test.slow();
    await enter(page);
    await open('/log-in', set);
    await logIn(page);
    await expect(page).toHaveURL(HOME);
    const entries = new Map<string, string>();
    for (const [url = '', ...steps] of flows) {
      await visit(page, url);
      await fillIn(page);
      for (const step of steps) {
        const before = page.url();
        await go(page, step);
        await expect(page).not.toHaveURL(before);
        await still(page);
        await fillIn(page);
      }
      entries.set(page.url(), await entriesOn(page));
    }
    for (const guest of [ada, theo]) {
      await page.request.get('/backend/any/mobile/logout');
      await visit(page, '/my-stay');
      await expectSignIn(page);
      await logIn(page, guest);
      if (guest === theo) await page.getByRole('button', { name: 'Go on' }).or(page.locator('app-my-stay')).click();
      await expect(page.locator('app-log-in')).toHaveCount(0);
      await arrived(page);
      for (const [url, entered] of entries) {
        await visit(page, url);
        if (guest === ada) await expect.poll(() => entriesOn(page), url).toBe(entered);
        else expect.soft(await entriesOn(page), url).not.toContain(TYPED);
      }
    }
  });
}

for (const [set, url, start = HOME] of [
  ['CalverinResort', '/chat', '/log-in'],
  ['CalverinResort', '/feedback', '/log-in'],
  ['CalverinResort', '/sign-up'],
  ['StayvaneDemo', '/no-paper-fast-check-in'],
  ['Pemmory', '/specific-hotel-pages/pemmory/fast-check-in'],
] as const) {
  test(`what is entered at ${url} waits where a tapped message leads away, but no password`, async ({ open, page, backEnd }) => {
    await backEnd.answer({ path: 'version', body: { status: '0' } });
    const tell = await onPhone(page);
    await enter(page);
    await open(start, set);
    if (start !== HOME) await logIn(page);
    await expect(page.locator('app-home')).toBeVisible();
    await arrived(page);
    await visit(page, url);
    await fillIn(page);
    const entered = await entriesOn(page);
    const passwords = page.locator('input[type=password]');
    const secrets = await passwords.count();
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '10', id: '10' } } });
    await expect(page).toHaveURL(/tabs/);
    await page.goBack();
    await arrived(page);
    await expect(passwords).toHaveCount(secrets);
    for (const password of await passwords.all()) {
      await expect(password).toHaveValue('');
      await password.fill(TYPED);
    }
    await expect.poll(() => entriesOn(page)).toBe(entered);
  });
}

const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });

const toPayment = async (page: Page) => {
  await go(page, 'Check availability', 'Book now');
  await fillIn(page);
  await fill(page, { Telephone: '+4412345', 'E-mail': 'ada@quokka.example' });
  await go(page, 'Next');
  await fillIn(page);
  await fill(page, { 'Card number': '4111111111111111', 'Expiry date': '0799', 'Security code': '042' });
};

const toLookUp = async (page: Page) => {
  await go(page, 'By confirmation number');
  await fillIn(page);
};

for (const [what, url, prepare, path, submit] of [
  ['check-in', '/fast-check-in', toLookUp, 'get-reservation', 'Find my booking'],
  ['room booking', '/booking/booking-search', toPayment, 'webhotelier/book', 'Book and pay'],
] as const) {
  test(`a ${what} goes on above a page that the lost session has closed`, async ({ open, page, backEnd }) => {
    test.slow();
    await open('/log-in');
    await logIn(page);
    await expect(page).toHaveURL(HOME);
    await visit(page, '/new-message');
    await fillIn(page);
    await visit(page, url);
    await prepare(page);
    const entries = await entriesOn(page);
    await backEnd.answer({ path, body: { result: { isLoggedIn: '0' } } });
    await go(page, submit);
    await confirm(page, 'session has ended');
    expect(await entriesOn(page)).toBe(entries);

    for (let step = 0; step < 5 && !page.url().includes('?path='); step++) {
      await page.goBack();
      await still(page);
    }
    await visit(page, url);
    expect(await entriesOn(page)).not.toContain(TYPED);
    await visit(page, '/new-message');
    await expectSignIn(page);
    await logIn(page);
    await expect.poll(() => entriesOn(page)).toContain(TYPED);
  });
}

test('a form that was accepted comes back empty, and its late answer leaves the next one alone', async ({ open, page, backEnd }) => {
  const url = `${HOME}/cleaning`;
  await open('/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  await visit(page, url);
  await fillIn(page);
  await backEnd.answer({ path: 'cleaning/v3', body: { result: { nor: '1', msg: 'At two', isLoggedIn: '0' } }, times: 1 });
  await go(page, 'Send');
  await confirm(page, 'At two');
  await expectSignIn(page);
  await logIn(page);
  await expect(page).toHaveURL(url);
  await still(page);
  expect(await entriesOn(page)).not.toContain(TYPED);

  await fillIn(page);
  const release = await hold(page, 'cleaning/v3');
  await press(page, button(page, 'Send'));
  await page.goBack();
  await expect(page.locator('app-request')).toHaveCount(0);
  await page.goForward();
  await field(page, 'Comments').fill('Another one');
  release();
  await confirm(page, /./);
  await still(page);
  await expect(field(page, 'Comments')).toHaveValue('Another one');
});

test('a golf booking that was interrupted leaves no filled form behind', async ({ open, page }) => {
  const url = `${HOME}/golf-manager?idResource=12`;
  await open('/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  await visit(page, url);
  await fillIn(page);
  await go(page, 'FIND AVAILABLE TIMES');
  await pause(page);
  await go(page, '08:00', 'BOOK');
  await confirm(page, 'received');
  await visit(page, url);
  await expect(page.locator('app-booking-engine-availability output')).toHaveText('0');
});

test('a food order goes on where the session has ended, at every step', async ({ open, page, backEnd }) => {
  test.slow();
  await open('/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  await visit(page, `${HOME}/select-day-and-time`);
  for (const step of ['Show the menus', 'All day', 'Salads', 'Lemon pie']) {
    await pause(page);
    await go(page, step);
  }
  await field(page, 'A note for the kitchen').fill('Quokka');
  await go(page, 'More Lemon pie');
  await pause(page);
  await go(page, 'Add to cart');
  await confirm(page, 'Added to your cart.', 'Go to cart');
  await field(page, 'A note for your order').fill('Quokka knocks');
  await pause(page);
  await expect(card(page, 'Quokka').getByRole('status')).toHaveText('2');

  await pause(page, async () => {
    await go(page, 'Order now');
    await confirm(page, 'to the kitchen?', 'Send');
    await confirm(page, 'session');
  });
  await go(page, 'Order now');
  await confirm(page, 'to the kitchen?', 'Send');
  await confirm(page, 'The kitchen has your order');
  const sent = await bodiesOf(backEnd, 'roomservice/v4/receive.json');
  expect(sent.map((body) => /"comments":"Quokka knocks".*"quantity":2/.test(body))).toEqual([true, true]);
});

test('both shops and typed messages wait for the same guest, until a log-out', async ({ open, page }) => {
  test.slow();
  await open('/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  await visit(page, `${HOME}/bike-shop-list`);
  await go(page, 'Add City bike');
  await confirm(page, 'Item has been added', 'Continue');
  await go(page, 'E-bike');
  await page.getByRole('checkbox', { name: 'Large' }).click();
  await pause(page);
  await expect(page.getByRole('checkbox', { name: 'Large' })).toBeChecked();
  await go(page, 'Add to cart');
  await field(page, 'Comments').fill('Quokka');
  await pause(page);
  await expect(page.locator('app-cart-line')).toHaveText([/City bike/, /E-bike.*Large/]);
  await expect(field(page, 'Comments')).toHaveValue('Quokka');

  await visit(page, HOME);
  await openMenu(page);
  await page.locator('ion-menu').getByRole('button', { name: 'Extras for your stay' }).click();
  await go(page, 'Celebrations', 'Garden flowers', 'Choose quantity', 'More Garden flowers');
  await field(page, 'Comments').fill('Quokka red');
  await pause(page);
  await go(page, 'Add to cart');
  await pause(page);
  await expect(page.locator('app-cart-line')).toHaveText([/Garden flowers.*2.*Quokka red/]);

  await visit(page, '/chat');
  const draft = page.locator('app-chat textarea');
  await draft.fill('Quokka draft');
  // Its next poll finds it out.
  await pause(page, () => Promise.resolve());
  await expect(draft).toHaveValue('Quokka draft');

  await visit(page, '/new-message');
  const message = page.locator('app-new-message textarea');
  await message.fill('Quokka calling');
  await pause(page, async () => {
    await go(page, 'Send');
    await confirm(page, 'session');
  });
  await expect(message).toHaveValue('Quokka calling');

  await visit(page, HOME);
  await openMenu(page);
  await page.locator('app-profile-info').getByRole('button').click();
  await button(page, 'Log out').click();
  await expect(page).toHaveURL(HOME);
  await visit(page, '/new-message');
  await logIn(page);
  await expect(message).toHaveValue('');
  for (const url of ['/chat', `${HOME}/cart`, `${HOME}/dreams-cart`]) {
    await visit(page, url);
    expect(await inPages(page)).not.toMatch(OF_ADA);
  }
});

const enterNurbain = async (page: Page) => {
  await go(page, 'Nurbain Beach', 'Log in');
  await fill(page, ada);
  await submitLogIn(page);
  await expect(page).toHaveURL(HOME);
};

test('where everything needs a login, the cart and a room booking wait for the guest to return to the property', async ({ open, page }) => {
  await open('/', 'Nurbain');
  const loseSession = async () => {
    await page.request.get('/backend/nurbain/mobile/logout');
    await openMenu(page);
    await confirm(page, 'session');
    await expect(page).toHaveURL('/landing');
    await enterNurbain(page);
  };
  const email = page.getByLabel('E-mail', { exact: true });
  await enterNurbain(page);
  await visit(page, `${HOME}/select-day-and-time`);
  await go(page, 'Show the menus', 'All day', 'Salads', 'Lemon pie', 'Add to cart');
  await confirm(page, 'Added to your cart.', 'Order more');
  await visit(page, '/booking/booking-search');
  await go(page, 'Check availability', 'Book now');
  await email.fill('ada@quokka.example');
  await loseSession();
  await visit(page, `${HOME}/select-day-and-time`);
  await go(page, 'Show the menus', 'Cart, 1');
  await expect(card(page, 'Lemon pie')).toBeVisible();
  await visit(page, '/booking/booking-search');
  await go(page, 'Check availability', 'Book now');
  await expect(email).toHaveValue('ada@quokka.example');
});

test('a list that a lost session has emptied says so and leads back in, where a visitor reads that it is empty', async ({ open, page }) => {
  const lists = [
    [`${HOME}/my-list-reservations`, 'Olive oil massage', 'Nothing planned for this day'],
    [`${HOME}/my-bookings`, 'SELECTED BOOKING', 'No stay connected yet'],
    [`${HOME}/scroll-view-holder;viewType=tailor-made`, 'Celebrations', 'Nothing here just yet'],
  ] as const;
  await open('/log-in');
  for (const [url, , none] of lists) {
    await visit(page, url);
    await expect(shown(page, none)).toBeVisible();
  }
  await visit(page, '/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  for (const [url, content, none] of lists) {
    await page.request.get('/backend/calverinresort/mobile/logout');
    await visit(page, url);
    await expect(shown(page, 'Your session has ended. Please log in again.')).toBeVisible();
    await expect(shown(page, none)).toHaveCount(0);
    await page.locator('app-empty-page-placeholder').getByRole('button', { name: 'Log in' }).click();
    await logIn(page);
    await expect(page).toHaveURL(url);
    await expect(shown(page, content)).toBeVisible();
  }
});

for (const [what, url, path] of [
  ['the messages', '/messages', 'message/v4/my.json'],
  ['the free times', `${HOME}/restaurant;data=101`, 'facility/v2/timetable.json'],
] as const) {
  test(`a session that ends with ${what} brings no other message over the log-in`, async ({ open, page, backEnd }) => {
    await open('/log-in');
    await logIn(page);
    await expect(page).toHaveURL(HOME);
    await backEnd.answer({ path, body: { result: { nor: '0', isLoggedIn: '0' } } });
    await visit(page, url);
    if (what === 'the free times') {
      await page.locator('app-reservation app-date-field button').click();
      await page.locator('app-datetime-modal').getByRole('button', { name: 'OK' }).click();
    }
    await expectSignIn(page);
    await still(page);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
}

for (const [how, answer] of [
  ['fails', { status: 503 }],
  ['is refused', { body: { result: { nor: '0' } } }],
] as const) {
  test(`what is typed after a start without a network waits where the renewal of the login ${how}`, async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/503/);
    await open('/log-in');
    await page.getByText('Keep me logged in').click();
    await logIn(page);
    await expect(page).toHaveURL(HOME);
    // The app's own files come all the same, as they do from the service worker.
    await page.addInitScript(() => {
      Object.defineProperty(navigator, 'onLine', { value: false, configurable: true });
      addEventListener('online', () => Object.defineProperty(navigator, 'onLine', { value: true }));
    });
    await page.goto('/new-message');
    const message = page.locator('app-new-message textarea');
    await message.fill('Quokka calling');
    await backEnd.answer({ path: 'login_check', ...answer, times: 1 });
    await page.evaluate(() => dispatchEvent(new Event('online')));
    if (how === 'fails') await confirm(page, 'An error occurred');
    await expectSignIn(page);
    await logIn(page);
    await expect(message).toHaveValue('Quokka calling');
  });
}

test('the log-in promises what was begun only where it is kept', async ({ open, page }) => {
  const ended = shown(page, 'Your session has ended.');
  const promise = shown(page, 'Whatever you have begun is kept for you.');
  await open('/', 'Nurbain');
  await enterNurbain(page);
  await page.request.get('/backend/nurbain/mobile/logout');
  await openMenu(page);
  await confirm(page, 'session');
  for (const [hotel, count] of [
    ['Nurbain Gardens', 0],
    ['Nurbain Beach', 1],
  ] as const) {
    await go(page, hotel);
    await expect(ended).toBeVisible();
    await expect(promise).toHaveCount(count);
    await page.goBack();
  }

  await enterNurbain(page);
  await visit(page, '/new-message');
  await page.request.get('/backend/nurbain/mobile/logout');
  await page.reload();
  // Playwright's look at a page counts as the guest's touch, so it must come after the loss.
  await page.waitForURL(/landing/);
  await confirm(page, 'session');
  await go(page, 'Nurbain Beach');
  await expect(ended).toBeVisible();
  await expect(promise).toHaveCount(0);
});
