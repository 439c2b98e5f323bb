/*
 * Feeds the app back-end replies that are refused, empty, null, failed or late, and checks what
 * the guest then reads or can still do. Replies are scripted with `backEnd.answer` against a
 * fragment of the request path, and have to be in place before the page load or click that sends
 * the request. Where one kind of odd reply concerns several screens, a table of rows generates one
 * test per row. The hotel that a test starts in lives in localStorage and is seeded before `open`.
 */
import type { Page } from '@playwright/test';
import { pageTree } from '../src/app/configurations/shared/page-tree.ts';
import { expect, servedTree, test } from './app.ts';
import { fillIn } from './fill-in.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { button, REFUSED } from './submitting.ts';
import { arrived } from './visit.ts';

const TILES = '/tabs/home/scroll-view-holder';
const alert = (page: Page) => page.getByRole('alertdialog');
/**
 * Seeds the hotel as a default: the spread comes last, so keys that localStorage already holds win
 * over `id`. An init script runs again on each page load, and with the opposite order a reload
 * would undo a hotel that the app had stored since. With '3' seeded and '2' stored by the app, the
 * next load keeps '2'. It affects later navigations, so it has to be called before `open`.
 */
const inProperty = (page: Page, id: string) =>
  page.addInitScript((hotelId) => Object.assign(localStorage, { groupHotelId: hotelId, hotelId, ...localStorage }), id);

test('preferences that the back end refuses to read can’t be overwritten', async ({ open, page, backEnd, logIn }) => {
  await logIn();
  // `nor: '0'` with a `msg` is a refusal whose own words are shown. Send has to stay disabled, as
  // the form doesn't know the stored preferences and would replace them unseen.
  await backEnd.answer({ path: 'customerPreferences/list', body: { result: { nor: '0', msg: 'Not just now.' } } });
  await open('/preferences');
  await expect(page.getByText('Not just now.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send' })).toBeDisabled();

  // Takes over from the reply above for the same path. `isLoggedIn: '0'` turns the refusal into a
  // trip to the log-in page, which carries the encoded way back: %2Fpreferences is /preferences.
  await backEnd.answer({ path: 'customerPreferences/list', body: { result: { nor: '0', isLoggedIn: '0' } } });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page).toHaveURL('/log-in?path=%2Fpreferences');
});

test('a sign-up answered without a result says that the account may exist', async ({ open, page, backEnd }) => {
  // An empty object tells neither success nor refusal, so the alert has to leave open whether the
  // account was made.
  await backEnd.answer({ path: 'autoregister', body: {} });
  await open('/sign-up', 'Wendrel');
  const passwords = { Password: 'harbour1!', 'Repeat the password': 'harbour1!' };
  await fill(page, { 'First name': 'Zoë', Surname: 'Neil', 'E-mail address': 'zoe@neil.example', ...passwords });
  await page.getByRole('button', { name: 'Create my account' }).click();
  await expect(alert(page)).toContainText('your request may have gone through');
});

test('a request for a new password answered without a result says that it has failed', async ({ open, page, backEnd }) => {
  // The same empty body as for the sign-up, but here it counts as a plain failure.
  await backEnd.answer({ path: 'forgotpass', body: {} });
  await open('/forgot-password');
  await fill(page, { 'E-mail address': 'ada@marlow.example' });
  // Enter goes to the element in focus, so this relies on `fill` leaving the focus inside the
  // form.
  await page.keyboard.press('Enter');
  await expect(alert(page)).toContainText('An error occurred');
});

test('a log-in refused without a reason gives the general one', async ({ open, page, backEnd }) => {
  // There is no `msg` to quote, so the refusal falls back on the general text.
  await backEnd.answer({ path: 'login_check', body: { result: { nor: '0' } } });
  await open('/log-in');
  await fill(page, ada);
  await submitLogIn(page);
  await expect(alert(page)).toContainText('An error occurred');
});

// Both rows put the same object where a message text belongs, wrapped in the envelope of their own
// endpoint. `as const` keeps `property` and `path` as literal types instead of widening them to
// string.
for (const { name, address, property, path, reply, send } of [
  {
    name: 'to a request to be called',
    address: '/contact',
    property: 'CalverinResort',
    path: 'ContactMe',
    // Success is the string '1' in `result.nor` here, but the number 0 in `status.code` in the
    // loyalty row.
    reply: (msg: object) => ({ result: { nor: '1', msg } }),
    send: async (page: Page) => {
      await arrived(page);
      await fillIn(page);
      await button(page, 'Send').click();
    },
  },
  {
    name: 'to the membership that the loyalty page asks for by itself',
    address: '/tabs/home/loyalty',
    property: 'Nurbain',
    path: 'loyalty/requests',
    reply: (msg: object) => ({ status: { code: 0, msg } }),
    // Opening the page already sends the request, so there is nothing left to do.
    send: () => Promise.resolve(),
  },
] as const) {
  test(`an answer ${name} is drawn as text only`, async ({ open, page, backEnd, logIn }) => {
    // The alert’s own elements look like this.
    const element = { i: 0, S: 'div', p: null, k: null, j: null, $: { innerHTML: '<img alt="Not a text">' } };
    await inProperty(page, '1');
    await logIn('user', 'Theo');
    // Has to precede `open`, because the loyalty page sends its request without waiting for
    // `send`.
    await backEnd.answer({ path, body: reply(element) });
    await open(address, property);
    await send(page);
    await expect(alert(page)).toContainText('Thank you, we have received it.');
    // If the object passed for an element, its `innerHTML` would put an image into the alert. The
    // text is awaited first, since a count of 0 would also hold before the alert is drawn.
    await expect(alert(page).getByRole('img')).toHaveCount(0);
  });
}

test('a stay without a result leaves the guest the profile', async ({ open, page, backEnd, logIn }) => {
  await logIn();
  // This reply holds no stay, so the name on the profile has to come from elsewhere.
  await backEnd.answer({ path: 'currentguest', body: {} });
  await open('/tabs/home/profile', 'Yavrel');
  await expect(page.getByText('Ada Marlow')).toBeVisible();
});

for (const [status, message] of [
  [404, 'The provided link is incorrect'],
  [500, 'An error occurred'],
] as const) {
  test(`a link whose property’s page tree comes with status ${status} reads “${message}”, and the guest keeps the hotel`, async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/404|500/);
    await inProperty(page, '3');
    // The link leads to property 2 while hotel 3 is seeded, so the fragment `extract/2/` makes the
    // linked tree fail and not the one of the guest’s own hotel.
    await backEnd.answer({ path: 'extract/2/', status });
    await open('/page/2', 'Drumvale');
    await expect(alert(page)).toContainText(message);
    await expect(page).toHaveURL('/tabs/home');
    // Read once, without retrying, so it has to follow the wait for the home URL. The seed doesn’t
    // replace existing keys, so a '2' left behind by the link would show up here.
    expect(await page.evaluate(() => localStorage.getItem('groupHotelId'))).toBe('3');
  });
}

test.describe('A node that stands for facilities', () => {
  const node = `${TILES};data=10;viewType=final-view`;
  // Node 10 matches `data=10` in the addresses below, which is how the link belongs to the opened
  // screen.
  const links = (link: object) => ({ path: 'nodelink/list', body: { result: [{ node: 10, ...link }] } });

  test('shows a group’s only category without calling it empty', async ({ open, page, backEnd }) => {
    await backEnd.answer(links({ productType: 'facilitycategorygroup', group: 'bars' }));
    await backEnd.answer({ path: 'bygroup', body: { result: [{ name: 'Bars', facilities: [{ id: 1, name: 'Salt Bar' }] }] } });
    await open(node);
    await expect(page.getByText('Salt Bar')).toBeVisible();
    // Hidden also holds for text that isn’t drawn yet, so the bar has to be visible first.
    await expect(page.getByText('Nothing here just yet')).toBeHidden();
  });

  // Two screens draw the facilities of a node, and both have to read null like an empty list.
  for (const screen of [node, '/tabs/home/list-page;data=10']) {
    test(`is empty at ${screen} when they are null`, async ({ open, page, backEnd }) => {
      await backEnd.answer(links({ productType: 'facilitycategory', product: 1 }));
      await backEnd.answer({ path: 'facilityinfo/facilitycategory', body: { result: { facilities: null } } });
      await open(screen);
      await expect(page.getByText('Nothing here just yet')).toBeVisible();
    });
  }

  test('asks for nothing when its link names no product', async ({ open, page, backEnd }) => {
    await backEnd.answer(links({ productType: 'facilitycategory', product: null }));
    await open(node);
    // The address opened is a scroll-view-holder, so this URL shows that the link has been
    // followed. The request log is read once, and before that point it would be empty for the
    // wrong reason.
    await expect(page).toHaveURL(/final-view-holder/);
    expect(await backEnd.requests('facilityinfo')).toEqual([]);
  });
});

test('a booking button whose URL is null still opens what its type names', async ({ open, page, backEnd }) => {
  // With `url` null, the target comes from `link`: 42 ends up as `data=42`, which the opening
  // address doesn’t contain.
  const bookinglinks = [{ name: 'See excursions', nameOfClass: 'infoleft', url: null, link_type: 1, link: 42 }];
  await backEnd.answer({ path: '/facilityinfo/facility/101/', body: { result: { id: 101, name: 'Thalassa', bookinglinks } } });
  await open('/tabs/home/facility-final?id=101&linkNode=10');
  await page.getByRole('button', { name: 'See excursions' }).click();
  await expect(page).toHaveURL(/data=42/);
});

test('a tip without a picture is shown', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: 'tipperday/', body: { result: { id: 7, showTitle: true, title: 'Swim before breakfast' } } });
  await open('/tabs/home');
  await expect(page.getByRole('heading', { name: 'Swim before breakfast' })).toBeVisible();
});

test('Zandrel’s restaurant search is there before the restaurants', async ({ open, page, backEnd }) => {
  await inProperty(page, '1');
  await backEnd.answer({ path: 'nodelink/list', body: { result: [{ node: 179, productType: 'facilitycategory', product: 1 }] } });
  // Holds the restaurants back for a minute, so a search button found within a shorter wait was
  // drawn without them.
  await backEnd.answer({ path: 'facilityinfo/facilitycategory', delay: 60_000 });
  await open(`${TILES};data=179;viewType=final-view`, 'Zandrel', servedTree);
  await expect(page.getByRole('button', { name: 'SEARCH AVAILABLE RESTAURANTS' })).toBeVisible();
});

test('a home without tiles says so', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: 'pagetree/extract', body: pageTree({ hotelId: 1, hotelName: 'Bare' }, { id: 1, tiles: [] }, {}) });
  await open('/tabs/home');
  await expect(page.getByText('Nothing here just yet')).toBeVisible();
});

test('a home group whose request has failed fills on pull-to-refresh', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  // `times: 1` spends the failure on the first request, so the refresh further down gets the usual
  // reply.
  await backEnd.answer({ path: 'facilityinfo/facilitycategory/1/', status: 500, times: 1 });
  // Starts listening before `open`; a wait begun afterwards could miss the response and hang.
  const failed = page.waitForResponse((reply) => reply.status() === 500);
  await open('/tabs/home', 'StayvaneDemo');
  await failed;
  // Lets the other requests end, so that the count of 0 isn’t merely taken too early.
  await page.waitForLoadState('networkidle');
  await expect(page.getByText('The Olive Press')).toHaveCount(0);
  // Fires the refresher’s event directly instead of imitating the drag.
  await page.locator('ion-refresher').dispatchEvent('ionRefresh');
  await expect(page.getByText('The Olive Press').first()).toBeAttached();
});

// A row gives the words for the test title, the address, the property, the path to refuse and a
// text that shows the second lookup has worked. One endpoint may serve two screens, as
// `getexpenses` does for tours and charges.
for (const [what, address, property, path, content] of [
  ['the extras for a stay', `${TILES};viewType=tailor-made`, 'CalverinResort', 'dream/list', 'Celebrations'],
  ['a facility', '/tabs/home/facility-final?id=101&linkNode=10', 'CalverinResort', '/facility/101/', 'Twelve steps above the bay'],
  ['the facilities of a node', `${TILES};data=10;viewType=final-view`, 'CalverinResort', 'facilitycategory/1/', 'Salt Bar'],
  ['restaurants', '/tabs/home/cuisine', 'Yavrel', 'filtered', 'Salt Bar'],
  ['the plans of a stay', '/tabs/home', 'Yavrel', 'requests/consolidated', 'Dinner at Thalassa'],
  ['reserved tables', '/bookings/restaurant-reservations', 'Querrow', 'Reservations/Customer', 'Thalassa'],
  ['booked activities', '/bookings/morvayne-reservations', 'Morvayne', 'reservation/history', 'Sunrise yoga'],
  ['booked tours', '/bookings/pemmory-reservations', 'Pemmory', 'getexpenses', 'Island by boat'],
  ['the guest’s charges', '/specific-hotel-pages/pemmory/my-balance', 'Pemmory', 'getexpenses', 'Balance due'],
  ['the hotels of a group', '/landing/results', 'Fenmarra', 'hoteldetails', 'Fenmarra Bay'],
  ['an event', '/tabs/home/event-final?id=700&date=2030-01-01', 'CalverinResort', 'getevent', 'Sunrise yoga'],
  ['the weather', '/tabs/home/weather', 'CalverinResort', 'openweather', 'Tomorrow'],
  ['the bikes', '/tabs/home/bike-shop-list', 'CalverinResort', 'ShoppingCart', 'City bike'],
  ['the questions for feedback', '/feedback', 'CalverinResort', 'questioncategory', 'Your stay'],
] as const) {
  test(`a guest may try again where the back end has refused to look up ${what}`, async ({ open, page, backEnd, logIn }) => {
    // Querrow has no hotel 1.
    await inProperty(page, property === 'Querrow' ? '2' : '1');
    await logIn();
    // Refuses a single lookup, so the one sent by “Try again” is answered normally.
    await backEnd.answer({ path, body: REFUSED, times: 1 });
    await open(address, property);
    await button(page, 'Try again').click();
    await expect(page.getByText(content).first()).toBeVisible();
  });
}

// `list` is the key under which the reply keeps its empty list; for events that gives `{
// isLoggedIn: '0', '1': [] }`.
for (const [what, address, path, list, text] of [
  ['offers', '/tabs/home/offers', 'generaloffers', 'offers', 'Our offers will wait for you here.'],
  ['facilities', `${TILES};data=10;viewType=final-view`, 'facilitycategory/1/', 'facilities', 'Nothing here just yet'],
  ['events', '/tabs/home/events1', 'event/sevendays', '1', 'Nothing is planned just yet'],
] as const) {
  test(`a visitor reads that there are no ${what}, also where each reply asks for a login`, async ({ open, page, backEnd }) => {
    // On the preferences page `isLoggedIn: '0'` leads to the log-in. On these public pages a
    // visitor has to stay and read the text for an empty list.
    await backEnd.answer({ path, body: { result: { isLoggedIn: '0', [list]: [] } } });
    await open(address);
    await expect(page.getByText(text)).toBeVisible();
  });
}

test('a facility opened from its list stays as it is when the fresh record is refused', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: '/facility/101/', body: REFUSED });
  await open('/tabs/home/list-page;data=10');
  // Created before the click, so that a quick response isn’t missed.
  const refused = page.waitForResponse(/\/facility\/101\//);
  await button(page, /^Thalassa/).click();
  await (await refused).finished();
  // The refusal has to be received in full and the loader gone before the text is checked;
  // otherwise the check could pass on the record from the list before the refusal had any effect.
  await expect(page.locator('app-loader div')).toHaveCount(0);
  await expect(page.getByText('Twelve steps above the bay')).toBeVisible();
});

test('the back end is not asked for a facility without an id', async ({ open, page, backEnd }) => {
  await open('/tabs/home/final-view-holder;viewType=facility-group');
  await expect(page.getByText('We can’t show this right now')).toBeVisible();
  // The log isn’t polled, so the message above has to be awaited first: by then the page has
  // decided what to show.
  expect(await backEnd.requests('facilityinfo/facility')).toEqual([]);
});
