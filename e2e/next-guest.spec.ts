/*
 * Checks that what one guest leaves behind is not seen by the next, neither on pages nor in the
 * history, the browser's storage or other tabs. In the main test Ada goes through a series of
 * steps that leave recognisable words, then she leaves and Theo logs in on the same page. The
 * helpers shown and stored turn pages and storage into text, and expectNoTrace searches it for
 * OF_ADA. The other tests deal with interrupted forms, log-outs that arrive late or without a
 * network, and tabs that were open or unloaded meanwhile. Throughout, the traces have to exist
 * before the guest leaves, or the later checks would prove nothing.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import type { PropertyName } from '../src/app/configurations';
import { type BackEnd, choose as chooseProperty, expect, test } from './app.ts';
import { button, card, confirm } from './booking-steps.ts';
import { choose, go } from './food-steps.ts';
import { hold } from './hold.ts';
import { press } from './keyboard.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { onPhone, type PhoneAnswers } from './phone.ts';
import { arrived, inPages, openMenu, visit } from './visit.ts';

const HOME = '/tabs/home';
const CRUISE = '/specific-hotel-pages/pemmory';
const ROOM_SERVICE = `${HOME}/select-day-and-time`;
const TABLE = `${HOME}/facility-reservation/102`;
const KEY = '214000000001';

/** All that Ada types has "quokka" in it. The rest is her account, her key and her bookings. */
const OF_ADA = new RegExp(`.{0,40}(quokka|marlow|seabreeze|\\b5014\\b|20714|${KEY}|Room 214|Dinner at|Extra.{1,5}towels).{0,40}`, 'gi');
/**
 * These are names from the shops and menus, which the next guest may well see there. They are a
 * trace only inside a cart, so they are kept apart from OF_ADA.
 */
const IN_CARTS = /Lemon pie|City bike|Garden flowers/;

/**
 * The key's label is one of the words in OF_ADA, so a key that stays on a page or in storage is
 * found by the same search.
 */
const PHONE: PhoneAnswers = {
  AssaAbloy: { submitInvitationCode: null, getKeys: { result: [{ label: 'Room 214' }] } },
  PushNotifications: { requestPermissions: { receive: 'granted' }, register: null },
};

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** The current history entry and all that the pages hold. */
const shown = async (page: Page) => (await page.evaluate(() => location.href + JSON.stringify(history.state))) + (await inPages(page));

/** They tell whether the next guest is another, and whose mobile key the phone holds. */
const CUSTOMER_IDS = ['lastCustomerId', 'cid'];
/** The phone's inbox and its mobile key wait for the same guest. */
const UNTIL_NEXT_GUEST = ['cloud-messages', 'invitation-code'];

/** Both web storages, IndexedDB and the cookies, without the values that stay on purpose. */
const stored = async (page: Page, kept = CUSTOMER_IDS) => {
  const session = await page.evaluate(() => {
    // What outlives a reload is only written now.
    dispatchEvent(new Event('pagehide'));
    // The property's page tree names its services, and holds nothing of a guest.
    return JSON.stringify({ ...sessionStorage, zelmarConfiguration: undefined });
  });
  // In the storage state, cookies and localStorage entries have a name, while IndexedDB records
  // have a key. Whichever is there decides whether the entry is left out.
  const isKept = (entry: { name?: string; key?: string } | null) => kept.includes(entry?.name ?? entry?.key ?? '');
  // The storage state doesn't contain sessionStorage, which is why that is read in the page above.
  // IndexedDB is included only on request.
  const state = await page.context().storageState({ indexedDB: true });
  // The replacer is called for each nested value. Returning undefined takes an entry out of the
  // text: with cid kept, the array element named cid is written as null, and its value can't
  // match.
  return session + JSON.stringify(state, (_, entry: object | null) => (isKept(entry) ? undefined : entry));
};

/**
 * Polls, because clearing may take a moment. With its global flag the pattern makes match return
 * all hits, each with up to 40 characters around it, so a failure shows where the trace is. No hit
 * gives null. The gap in the pattern also lets it find Extra%20towels in a URL.
 */
const expectNoTrace = (read: (page: Page) => Promise<string>, page: Page, message: string) =>
  expect.poll(async () => (await read(page)).match(OF_ADA), message).toBeNull();

/**
 * Fills four carts: room service and the table order through the same menu steps, then the bike
 * shop and the extras for the stay. They have separate cart pages, which the main test visits one
 * by one at its end.
 */
const fillCarts = async (page: Page) => {
  for (const start of [ROOM_SERVICE, TABLE]) {
    await visit(page, start);
    if (start === TABLE) await choose(page, 'Table', '3');
    await go(page, 'Show the menus', 'All day', 'Salads', 'Lemon pie');
    // Pages left earlier can still be in the DOM, hidden, so a second field with this label may
    // exist. The filter picks the one on show.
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

/**
 * Leaves the word in the promo code, in the requests and in the name on the card. It goes on until
 * the booking reference appears, so traces of a finished booking are covered as well as those of
 * its form.
 */
const bookRoom = async (page: Page) => {
  await visit(page, `${HOME}/booking`);
  await field(page, 'Promo code').fill('QUOKKA');
  await go(page, 'Check availability', 'Book now');
  await field(page, 'Requests').fill('Quokka view');
  await go(page, 'Next');
  await choose(page, 'Card type', 'Visa');
  const details = { 'Card number': '4111111111111111', 'Expiry date': '0799', 'Security code': '042', 'Name on the card': 'A Quokka' };
  for (const [name, value] of Object.entries(details)) await field(page, name).fill(value);
  await page.getByRole('checkbox', { name: 'I accept' }).click();
  await go(page, 'Book and pay');
  await confirm(page, 'Your booking reference');
};

const checkIn = async (page: Page) => {
  await visit(page, '/fast-check-in');
  await go(page, 'By dates');
  for (const name of [/^Arrival/, 'Next month']) await button(page, name).click();
  // In the next month the days 5 and 8 lie ahead, whatever today is. This waits until the calendar
  // has moved on, as the same day numbers may also exist in the month shown before.
  await expect(button(page, 'Previous month')).toBeEnabled();
  for (const name of [/day 5 /, /day 8 /, 'OK', 'Next', 'Add a guest']) await button(page, name).click();
  const guest = { 'First name': 'Ada', 'Last name': 'Quokka', 'E-mail address': 'ada@quokka.example' };
  for (const [name, value] of Object.entries(guest)) await field(page, name).fill(value);
  await button(page, 'Save').click();
  // The form has to be closed before the next field and button are looked for, since they belong
  // to the page beneath it.
  await expect(page.locator('app-guest-form')).toHaveCount(0);
  await field(page, 'Tour operator').fill('Quokka Tours');
  await go(page, 'Next');
  await page.getByRole('checkbox', { name: /terms/ }).click();
  await go(page, 'Next');
  // Source and target are the same canvas, so the drag draws a stroke from 40, 60 to 200, 160 on
  // it.
  await page.locator('canvas').dragTo(page.locator('canvas'), { sourcePosition: { x: 40, y: 60 }, targetPosition: { x: 200, y: 160 } });
  await go(page, 'Check in');
  await confirm(page, 'You are checked in');
};

const joinLoyalty = async (page: Page, backEnd: BackEnd) => {
  // The local back end knows Ada as a member.
  await backEnd.answer({ path: 'autoregister/loyalty', body: { result: { nor: '1', msg: 'Welcome, Quokka' } } });
  await visit(page, `${HOME}/loyalty/register`);
  await field(page, 'E-mail address').fill('ada@quokka.example');
  // The method all doesn't wait for anything to appear. It finds the boxes because the field
  // filled just before has already waited for the page.
  for (const box of await page.getByRole('checkbox').all()) await box.press('Space');
  await go(page, 'Send my request');
  await confirm(page, 'Welcome, Quokka');
  await visit(page, `${HOME}/loyalty`);
};

const addKey = async (page: Page) => {
  // The code is part of the URL, so the key gets into the history as well as into storage.
  await visit(page, `/sclak-keys?code=${KEY}`);
  await expect(page.locator('app-sclak-keys h2')).toHaveText('Room 214');
};

const registerPhone = async (page: Page) => {
  await visit(page, '/keys');
  await go(page, 'Register this phone');
  // The dialog focuses its field once it takes entries.
  await expect(page.locator('ion-alert input')).toBeFocused();
  await page.keyboard.type('04821');
  await confirm(page, '5 digit code', 'Ok');
  await confirm(page, 'successfully registered');
  await expect(page.locator('app-keys h2')).toHaveText('Room 214');
};

const reserveTable = async (page: Page) => {
  await visit(page, `${HOME}/cuisine/availability?restaurant=Thalassa&restaurantId=101`);
  await field(page, 'Name').fill('Ada Quokka');
  await go(page, 'More adults');
  const day = button(page, format(addDays(new Date(), 2), 'EEEE d MMMM yyyy'));
  // The day two days ahead may belong to the next month, as it does on the last day of a month.
  // Its button is then not there yet, and the calendar has to be moved on first.
  if (!(await day.count())) await go(page, 'Next month');
  await press(page, day);
  await go(page, 'Find available times', '21:00');
  await field(page, 'Additional notes').fill('Quokka corner');
  await go(page, 'Reserve');
  await expect(page.locator('app-restaurants-booking-confirmation')).toContainText('Quokka corner');
};

const goAshore = async (page: Page) => {
  await visit(page, `${CRUISE}/my-balance`);
  await expect(page.locator('app-my-balance')).toContainText(/marlow/i);
  // The excursion's name is a parameter in the URL itself, with %20 for the space, so the word
  // stays in the history entry even if the page forgets it.
  await visit(page, `${CRUISE}/book-excursion;foreignId=THE01;excursionName=Quokka%20springs`);
  await go(page, 'Book now');
  await confirm(page, 'Your excursion is booked');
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
  await expect(page).toHaveURL(/details$/);
};

/**
 * Leaves one message that is sent and one that remains a draft. The page stays open on the chat,
 * whose polling is needed afterwards to discover a lost session.
 */
const chat = async (page: Page) => {
  await visit(page, '/bookings');
  await go(page, 'Requests and orders');
  await card(page, 'Extra towels').getByRole('button', { name: 'Contact us' }).click();
  await field(page, 'Your message').fill('Quokka calling');
  await go(page, 'Send');
  await expect(page.getByRole('log')).toContainText('Quokka calling');
  await field(page, 'Your message').fill('Quokka draft');
};

/**
 * Stops just before the final tap, so that a test can change something in between, such as going
 * offline.
 */
const toLogOut = async (page: Page) => {
  await visit(page, HOME);
  await openMenu(page);
  await page.locator('app-profile-info').getByRole('button').click();
};

const logOut = async (page: Page) => {
  await toLogOut(page);
  await button(page, 'Log out').click();
};

/**
 * Needs a page that shows the sign-in choice or the log-in form. A lost session can end at the
 * former, which takes one more tap. After the form is sent, a dialog has to be confirmed before
 * the app goes on.
 */
const logInAsTheo = async (page: Page) => {
  if (page.url().includes('/sign-in')) await go(page, 'Log in');
  await fill(page, { 'E-mail address': 'theo@lindqvist.example', Password: 'harbour' });
  await submitLogIn(page);
  await page.locator('ion-modal').getByRole('button', { name: 'Go on' }).click();
};

/**
 * The keys complete the test titles. Each function starts from the chat and ends where logInAsTheo
 * can begin.
 */
const goodbyes: Record<string, (page: Page) => Promise<void>> = {
  'logs out': async (page) => {
    await logOut(page);
    await expectNoTrace(shown, page, 'pages after the log-out');
    // Right after a log-out the same guest may still come back, so the inbox and the invitation
    // code are allowed to remain. Once Theo has logged in, stored is called without this
    // exception.
    await expectNoTrace(() => stored(page, [...CUSTOMER_IDS, ...UNTIL_NEXT_GUEST]), page, 'storage after the log-out');
    await arrived(page);
    // Going back must lead to home and not to the chat that Ada has left.
    await page.goBack();
    await expect(page).toHaveURL(HOME);
    await arrived(page);
    // The inbox may still be in storage, but its page must not show it while nobody is logged in.
    await visit(page, `${HOME}/notifications`);
    await expectNoTrace(shown, page, 'the inbox after the log-out');
    await visit(page, '/log-in');
  },
  // The chat's next poll finds it out, and the sign-in page keeps the chat's URL to return to.
  'loses the session': async (page) => {
    // Requests made this way share the browser's cookies. The session thus ends at the back end
    // without the app being told.
    await page.request.get('/backend/calverinresort/mobile/logout');
    // The part before the first question mark has to end in -in, so a match inside the encoded
    // path that follows doesn't count.
    await expect(page).toHaveURL(/^[^?]*-in\?path=/);
  },
};

for (const [how, leave] of Object.entries(goodbyes)) {
  test(`nothing stays of a guest who ${how}`, async ({ open, page, backEnd }) => {
    test.slow();
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await backEnd.answer({ path: '/version', body: { status: '0' } });
    // The phone's answers have to be ready before the app starts, hence before the page is opened.
    const tell = await onPhone(page, PHONE);
    await open('/log-in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL(HOME);
    await tell('registration', { value: 'push:token' });
    await tell('pushNotificationReceived', { data: { title: 'Dear Ms Quokka', message: 'Your table is ready.' } });
    // The functions' names become the names of the steps in the report. The chat has to be last,
    // because losing the session relies on its polling.
    for (const step of [bookRoom, reserveTable, goAshore, checkIn, joinLoyalty, fillCarts, addKey, registerPhone, leaveHistory, chat]) {
      await test.step(step.name, () => step(page, backEnd));
    }
    // Proves that stored does see what Ada has left. If it read nothing, the checks for no trace
    // would pass for the wrong reason.
    expect(await stored(page)).toContain(KEY);

    await leave(page);
    await logInAsTheo(page);
    await expect(page).toHaveURL(HOME);
    // Waits until Theo's own data is stored, so the checks below look at the state after his
    // log-in and not at one in between.
    await expect.poll(() => stored(page)).toContain('Lindqvist');
    await expectNoTrace(shown, page, 'pages after the next log-in');
    await expectNoTrace(stored, page, 'storage after the next log-in');

    for (const [direction, step] of [
      ['canGoBack', () => page.goBack()],
      ['canGoForward', () => page.goForward()],
    ] as const) {
      // Walks back to the first entry the app can reach and then forward to the last. Each entry
      // gets time to settle before it is searched, since its state alone may bring a former page
      // back.
      while (await page.evaluate((can) => navigation[can], direction)) {
        await step();
        await arrived(page);
        await expectNoTrace(shown, page, 'a step in the history');
      }
    }

    for (const url of [`${ROOM_SERVICE}/in-room-dining-cart`, `${TABLE}/cart`, `${HOME}/cart`, `${HOME}/dreams-cart`]) {
      await visit(page, url);
      // A soft check lets the loop go on, so one run names all the URLs that still show something.
      expect.soft(IN_CARTS.exec(await shown(page)), url).toBeNull();
    }
    const inTabs = [
      'booking/booking-step',
      'loyalty',
      'loyalty/register',
      'my-list-reservations',
      'my-bookings',
      'notifications',
      'cuisine/confirmation',
      'cuisine/reservations',
    ];
    const outside = [
      '/fast-check-in',
      '/sclak-keys',
      '/bookings',
      '/bookings/zelmar-reservations',
      '/chat',
      '/messages',
      `${CRUISE}/my-balance`,
    ];
    for (const url of [...inTabs.map((path) => `${HOME}/${path}`), ...outside]) {
      await visit(page, url);
      expect.soft((await shown(page)).match(OF_ADA), url).toBeNull();
    }
    // Visiting those pages may itself have written to storage, so it is searched once more.
    await expectNoTrace(stored, page, 'storage at the end');
  });
}

for (const how of ['a log-out', 'a lost session']) {
  test(`after ${how}, what a tapped message has interrupted doesn’t wait for the next guest`, async ({ open, page }) => {
    const tell = await onPhone(page);
    const tapMessage = async (id: string) => {
      // The same id is used in the data of the message and in the wait for the URL, so the test
      // goes on only when the page for this very message has opened.
      await tell('pushNotificationActionPerformed', { notification: { data: { b: '10', id } } });
      await expect(page).toHaveURL(new RegExp(`data=${id}`));
      await arrived(page);
    };
    const message = page.locator('app-new-message textarea');
    const comments = page.locator('app-request textarea');
    await open('/log-in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL(HOME);
    await visit(page, '/new-message');
    await message.fill('Quokka calling');
    await tapMessage('10');
    await page.goBack();
    // For the same guest the interrupted text has to come back. Without this, an empty field for
    // the next guest could simply mean that it is never kept.
    await expect(message).toHaveValue('Quokka calling');
    await tapMessage('10');
    // The next one covers its page, which thus ends after the guest has left.
    await visit(page, `${HOME}/cleaning`);
    await comments.fill('Quokka at work');
    await tapMessage('20');

    if (how === 'a log-out') {
      // The menu is opened on top of the page that interrupted the form. The helper logOut would
      // visit home first and so leave that page before the log-out.
      await openMenu(page);
      await page.locator('app-profile-info').getByRole('button').click();
      await button(page, 'Log out').click();
      await expect(page).toHaveURL(HOME);
      await visit(page, '/log-in');
    } else {
      await page.request.get('/backend/calverinresort/mobile/logout');
      // The app hasn't noticed yet that the session is over. Opening another page makes it find
      // out and ask for a log-in.
      await visit(page, '/my-stay');
      await expect(page).toHaveURL(/-in\?path=/);
    }
    await logInAsTheo(page);
    // The log-in page has to be gone before the next visit, so that its own navigation can't get
    // in the way.
    await expect(page.locator('app-log-in')).toHaveCount(0);
    await arrived(page);
    await visit(page, '/new-message');
    await expect(message).toHaveValue('');
    await visit(page, `${HOME}/cleaning`);
    await expect(comments).toHaveValue('');
  });
}

test('after a lost session and a reload, the next guest isn’t led to the former one’s booking', async ({ open, page, logIn }) => {
  await logIn();
  await open(`${HOME}/cuisine/reservations?guest=Quokka`);
  await expect(page.locator('app-restaurants-history')).toBeVisible();
  await page.request.get('/backend/calverinresort/mobile/logout');
  await page.reload();
  await expect(page).toHaveURL(/-in\?path=.*Quokka/);
  // After a second reload nothing is left in the app's memory. The former guest's page is known
  // only from the URL and from storage, and Theo must still arrive at home.
  await page.reload();
  await logInAsTheo(page);
  await expect(page).toHaveURL(HOME);
});

for (const [when, comeBack] of Object.entries({
  'once there is one': async (page: Page) => page.context().setOffline(false),
  'after a restart': async (page: Page) => {
    // On an empty page no code of the app runs, so the return of the network goes unnoticed. Only
    // the start that follows can send the log-out.
    await page.goto('about:blank');
    await page.context().setOffline(false);
    await page.goto('/');
  },
})) {
  test(`a log-out without a network reaches the back end ${when}`, async ({ open, page, backEnd, logIn, expectedErrors }) => {
    // An empty page has no storage.
    expectedErrors.push(/ERR_INTERNET_DISCONNECTED|Access is denied/);
    await logIn();
    await open('/preferences');
    // Makes sure that the guest's data is there. Otherwise the later wait for its absence could
    // succeed at once.
    await expect.poll(() => stored(page)).toContain('Marlow');
    await toLogOut(page);
    // Lets requests that are under way finish, so that going offline interrupts none of them.
    await page.waitForLoadState('networkidle');
    await page.context().setOffline(true);
    await button(page, 'Log out').click();
    await expect.poll(() => stored(page)).not.toContain('Marlow');
    // The device is already cleared at this point, although the back end hasn't heard of the
    // log-out.
    expect(await backEnd.requests('mobile/logout')).toEqual([]);
    await comeBack(page);
    await expect.poll(() => backEnd.requests('mobile/logout')).toHaveLength(1);
    // Asks the back end with the browser's own cookies, which shows that the session itself has
    // ended and not just the view of it.
    expect(await (await page.request.get('/backend/calverinresort/mobile/customer/show.json')).text()).not.toContain('Marlow');
  });
}

test('a log-out that reaches the back end late neither holds up the next guest nor ends that session', async ({
  open,
  page,
  backEnd,
  logIn,
}) => {
  await logIn();
  await open('/preferences');
  // Holds the log-out back until release is called, so Theo can log in while it is still on its
  // way.
  const release = await hold(page, 'mobile/logout');
  await logOut(page);
  await visit(page, '/log-in');
  await logInAsTheo(page);
  await expect(page).toHaveURL(HOME);
  // This is set after Theo's own log-in, so it holds the one that the app sends to renew his
  // session.
  const renew = await hold(page, 'mobile/login_check');
  release();
  await expect.poll(() => backEnd.requests('mobile/logout')).toHaveLength(1);
  const check = page.waitForResponse(/healthcheck/);
  await openMenu(page);
  // The late log-out has ended the session at the back end. This answer tells the app so while the
  // renewal is still held back.
  expect(await (await check).text()).toContain('"isLoggedIn":"0"');
  renew();
  // Other requests yield undefined and are filtered out. What remains is Theo's log-in, the late
  // log-out and then the renewed log-in, in that order.
  await expect
    .poll(async () => (await backEnd.requests()).map(({ path }) => /logout|login_check/.exec(path)?.[0]).filter(Boolean))
    .toEqual(['login_check', 'logout', 'login_check']);
  await expect(page.locator('app-profile-info')).toContainText('Lindqvist');
  expect(await (await page.request.get('/backend/calverinresort/mobile/customer/show.json')).text()).toContain('Lindqvist');
});

test('any answer to a log-out counts', async ({ open, page, logIn, expectedErrors }) => {
  expectedErrors.push(/logout/);
  // A page of HTML comes back in place of the back end's answer. It still has to settle the
  // log-out, so the note pendingLogout must go and nothing is left to repeat.
  await page.route(/mobile\/logout/, (route) => route.fulfill({ contentType: 'text/html', body: '<p>Goodbye</p>' }));
  await logIn();
  await open('/preferences');
  const answered = page.waitForResponse(/mobile\/logout/);
  await logOut(page);
  await answered;
  await expect.poll(() => stored(page)).not.toContain('pendingLogout');
});

/**
 * The new tab shares localStorage and cookies with the others in the context but has a
 * sessionStorage of its own. The two globals are set by an init script, so they exist before the
 * app's code runs.
 */
const newTab = async (context: BrowserContext, property: PropertyName, url: string) => {
  const tab = await context.newPage();
  await tab.addInitScript((name) => Object.assign(globalThis, { PROPERTY: name, SETTINGS: {} }), property);
  await tab.goto(url);
  return tab;
};

test('a log-out empties the app’s other tabs', async ({ open, page, context, logIn }) => {
  await logIn();
  await open('/preferences');
  const other = await newTab(context, 'CalverinResort', '/tabs/home/my-list-reservations');
  await expect(other.locator('app-history-list')).toContainText('Dinner at');
  await logOut(page);
  // Nothing is done in this tab. It has to leave the guest's list by itself once the first tab
  // logs out.
  await expect(other).toHaveURL(HOME);
  await expectNoTrace(shown, other, 'the other tab');
});

test('a change of property also reaches the app’s other tabs', async ({ open, page, context, backEnd }) => {
  // QQQ marks the settings of the first property chosen. The second one's are empty, so the mark
  // can't be overwritten by a new currency and has to be removed.
  await backEnd.answer({ path: 'hotelsettings/2', body: { result: { currency: 'QQQ' } } });
  await backEnd.answer({ path: 'hotelsettings/3', body: {} });
  await open('/', 'Querrow');
  await page.getByRole('button', { name: 'Querrow Beach' }).click();
  await expect(page.getByRole('button', { name: 'Things to do' })).toBeVisible();
  await expect.poll(() => stored(page)).toContain('QQQ');
  const other = await newTab(context, 'Querrow', '/landing');
  await other.getByRole('button', { name: 'Querrow Town' }).click();
  await expect(page.getByRole('button', { name: 'Old town walks' })).toBeVisible();
  expect(await stored(page)).not.toContain('QQQ');
});

test.describe('a tab that the browser has unloaded', () => {
  // An empty page has no storage.
  test.beforeEach(({ expectedErrors }) => void expectedErrors.push(/Access is denied/));

  test('wakes up without the guest who has logged out meanwhile', async ({ open, page, context, logIn }) => {
    await logIn();
    await chooseProperty(page, 3);
    await open('/bookings', 'Brannock');
    await go(page, 'Restaurant reservations');
    await expect(page.getByText('Kumo')).toBeVisible();
    // With the app unloaded, the tab can't hear of a log-out elsewhere, yet its own sessionStorage
    // and history remain. It has to find out by itself when it returns.
    await page.goto('about:blank');
    const other = await newTab(context, 'Brannock', '/preferences');
    await logOut(other);
    await go(other, 'Brannock Bay');
    await visit(other, '/log-in');
    await logInAsTheo(other);
    await expect(other).toHaveURL(HOME);
    await page.goto('/bookings/ihost-reservations');
    await expect(page.getByText('No table reserved yet')).toBeVisible();
    await expectNoTrace(stored, page, 'storage of the tab');
  });

  test('wakes up in the property that the guest has chosen meanwhile', async ({ open, page, context }) => {
    await open('/', 'Derwyn');
    await go(page, 'Derwyn Cliffs');
    await visit(page, `${HOME}/app-settings`);
    await page.goto('about:blank');
    const other = await newTab(context, 'Derwyn', '/landing');
    await go(other, 'Derwyn Meadows');
    await expect(other).toHaveURL(HOME);
    // The entry returned to is the settings page of the former property. As the choice has changed
    // since, the app has to end up at home.
    await page.goBack();
    await expect(page).toHaveURL(HOME);
    await arrived(page);
    expect(await page.evaluate(() => localStorage.getItem('hotelId'))).toBe('2');
    // From now on the tab is this property's, also after a reload.
    await visit(page, `${HOME}/app-settings`);
    await page.reload();
    await arrived(page);
    await expect(page).toHaveURL(`${HOME}/app-settings`);
  });

  test('wakes up with a way back that comes to an end', async ({ open, page, context, logIn }) => {
    await logIn();
    await open(`${HOME}/list-page;data=10`);
    await go(page, 'Back', 'Spa');
    await page.goto('about:blank');
    const other = await newTab(context, 'CalverinResort', HOME);
    await logOut(other);
    await other.close();
    await page.goBack();
    await expect(page).toHaveURL(HOME);
    await arrived(page);
    // The handle refers to the array inside the page, which the listener goes on filling. Reading
    // it at the end thus gives the states of the steps that came after this line.
    const steps = await page.evaluateHandle(() => {
      const states: unknown[] = [];
      addEventListener('popstate', ({ state }) => states.push(state));
      return states;
    });
    // It passes home, where the guest already is, and leads to the first entry, which is now home as well.
    await page.evaluate(() => history.back());
    await page.waitForFunction(() => (history.state as { position: number }).position === 0);
    await arrived(page);
    await expect(page).toHaveURL(HOME);
    // Two steps were made: the one that arrived at home again and the one that went on to position
    // 0. More would mean that the way back keeps going round.
    expect(await steps.jsonValue()).toHaveLength(2);
  });
});
