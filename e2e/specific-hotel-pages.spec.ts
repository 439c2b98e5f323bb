/*
 * Plays through the pages that belong to single properties: cruise pages, reservations at a
 * booking engine, and casino points. The helpers at the top find visible elements, wait for page
 * changes and close messages; the tests chain them as a guest would tap. Replies are bent with
 * backEnd.answer or held with gate, so that failures, refusals and taps during loading can be
 * staged. Most flows end by comparing the recorded request bodies, as strings, with the expected
 * ones. The tests under "Logged in" share a log-in that runs before each of them.
 */
import type { Locator, Page } from '@playwright/test';
import { type BackEnd, expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { autofilled } from './fill-in.ts';
import { press, type } from './keyboard.ts';
import { fill, submitLogIn } from './log-in-form.ts';
import { onPhone, pressBack } from './phone.ts';
import { REFUSED } from './submitting.ts';

const CRUISE = '/specific-hotel-pages/pemmory';
const QUELLIS = '/specific-hotel-pages/quellis';
const CARD = 'PMS20714';
const FAILED = 'That didn’t work';

/**
 * A string matches any part of the accessible name and ignores case, so 'QL-5820' finds the whole
 * reservation button. Use a regular expression where a longer name must not match, as for Check
 * in.
 */
const button = (scope: Page | Locator, name: string | RegExp) => scope.getByRole('button', { name });
const field = (scope: Page | Locator, name: string | RegExp) => scope.getByRole('textbox', { name });
/**
 * Ionic keeps pages that were left in the document, hidden. Without the filter the same words on
 * such a page would make the locator ambiguous.
 */
const text = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true });
const section = (page: Page, heading: string) => page.locator('app-folding-section', { has: button(page, heading) });
const bodies = async (backEnd: BackEnd, path: string) => (await backEnd.requests(path)).map(({ body }) => body);
/**
 * Bodies are compared as strings, so the order of the keys counts, and a key set to undefined
 * vanishes while null stays: { cardno: null } becomes {"cardno":null}. Expected records must list
 * their keys in the order in which the app sends them.
 */
const json = (...records: object[]) => records.map((record) => JSON.stringify(record));

/** Holds a reply back until the test opens it. */
const gate = () => {
  // The promise runs its callback at once, so open is already the resolving function when gate
  // returns it. The empty function merely satisfies the type until then.
  let open = (): void => undefined;
  const opened = new Promise<void>((resolve) => (open = resolve));
  return { opened, open };
};

/** Waits until a page is the only one shown. */
const arrive = async (page: Page, address: RegExp) => {
  await expect(page).toHaveURL(address);
  // During a transition the old and the new page are both visible, so a count of one means that it
  // is over. The app-tabs element is itself a page around the tab pages and would be counted on
  // top.
  await expect(page.locator('ion-router-outlet > .ion-page:not(app-tabs)').filter({ visible: true })).toHaveCount(1);
};

const tap = async (page: Page, name: string | RegExp, address: RegExp) => {
  // The handle pins the very element that is tapped. A locator would search again after the click
  // and could find a button of the same name, such as Back, on the next page.
  const tapped = await button(page, name).elementHandle();
  await button(page, name).click();
  // The URL changes before the next page is there.
  await tapped?.waitForElementState('hidden');
  await arrive(page, address);
};

const dismiss = async (page: Page, message: string) => {
  const alert = page.locator('ion-alert');
  await expect(alert).toContainText(message);
  await press(page, alert.getByRole('button', { name: 'OK', exact: true }));
  // Waiting until the alert is gone keeps the next dismiss from reading this message again.
  await expect(alert).toHaveCount(0);
};

const choose = async (page: Page, scope: Locator, label: string, option: string) => {
  await scope.locator('ion-select', { hasText: label }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
  // Some selects open as an alert, which needs an OK, others as a popover, which closes on the
  // choice. The last wait covers both, so the next select can't meet a leftover overlay.
  if (await page.locator('ion-alert').count()) await button(page.locator('ion-alert'), 'OK').click();
  await expect(page.locator('ion-alert, ion-popover')).toHaveCount(0);
};

const pickDate = async (page: Page, scope: Locator, label: string, value: string) => {
  await press(page, button(scope, label));
  // The value is handed to the ready picker as its own change event instead of turning its wheels,
  // and OK then confirms it. A value such as 2020-02-03T10:00:00 reaches the back end as
  // 2020-02-03.
  await page
    .locator('ion-datetime.datetime-ready')
    .evaluate((picker, date) => picker.dispatchEvent(new CustomEvent('ionChange', { detail: { value: date } })), value);
  await button(page.locator('ion-modal'), 'OK').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
};

test.describe('The cruise tile', () => {
  const TILE = 'During my cruise';

  test('opens once on board, with the ship’s node links in force and the stored ones untouched', async ({ open, page, backEnd }) => {
    // The property's own links come late, and must not replace the ship's.
    await backEnd.answer({ path: 'nodelink/list.json/1', delay: 1500, times: 1 });
    const status = gate();
    // The reply stays shut while Enter taps the tile a second time. The count of one config
    // request below shows that a tap during loading starts no second look-up.
    await page.route('**/pemmory/config', (route) => status.opened.then(() => route.continue()));
    await open('/tabs/home', 'Pemmory');
    await press(page, button(page, TILE));
    await page.keyboard.press('Enter');
    status.open();
    await arrive(page, /data=12/);
    expect(await backEnd.requests('pemmory/config')).toHaveLength(1);
    // Polled because the property's own list is delayed by 1500 ms. What ends up in the storage is
    // that list, although the cruise pages are already open by then.
    await expect.poll(() => page.evaluate(() => localStorage.getItem('nodeLinks'))).toContain('"product":1}');
    await tap(page, /^My cruise/i, /data=40/);
    await tap(page, 'Dining & bars', /data=25/);
    await expect(text(page, 'The Meridian')).toBeVisible();

    await tap(page, 'Home', /home$/);
    await tap(page, 'About Pemmory', /data=10/);
    await tap(page, 'Back', /home$/);
    await tap(page, TILE, /data=12/);
    // Each opening of the tile asks for the config anew, here the second time, whereas node link
    // list 11 has been fetched just once over both visits.
    expect(await backEnd.requests('pemmory/config')).toHaveLength(2);
    expect(await backEnd.requests('nodelink/list.json/11')).toHaveLength(1);
  });

  test('stays shut ashore and after a failure, and says why', async ({ open, page, backEnd, logIn, expectedErrors }) => {
    expectedErrors.push(/config/);
    await logIn('user', 'Theo');
    await open('/tabs/home', 'Pemmory');
    await button(page, TILE).click();
    await dismiss(page, 'Available on-board only');
    // A reply that says the guest is on board but brings nothing else counts as a failure just
    // like status 500, so the tile stays shut in both cases.
    for (const reply of [{ status: 500 }, { body: { inShip: true } }]) {
      await backEnd.answer({ path: 'pemmory/config', ...reply });
      await button(page, TILE).click();
      await dismiss(page, 'Error getting content');
    }
    await expect(page).toHaveURL(/home$/);
  });

  test('is like any other at another property', async ({ open, page, backEnd }) => {
    // Renames an ordinary tile of another property to the cruise tile's caption. It must still
    // open its own page, data=10, without a request to the cruise back end: the caption alone
    // doesn't make a cruise tile.
    await page.route('**/pagetree/**', async (route) => {
      const body = await (await route.fetch()).text();
      await route.fulfill({ contentType: 'application/json', body: body.replaceAll('Eat & drink', TILE) });
    });
    await open('/tabs/home');
    await tap(page, TILE, /data=10/);
    expect(await backEnd.requests('pemmory')).toEqual([]);
  });
});

test('a cruise booking is found and checked in without a login, each passenger with their own data', async ({
  open,
  page,
  backEnd,
  expectedErrors,
}) => {
  expectedErrors.push(/viewcruisebooking|fastcheckin/);
  // Three one-off answers, each used up by one look-up: a booking that names two passengers but
  // lists none, a refusal and a server error. The loop below meets a different message for each,
  // and the fourth look-up gets the usual booking.
  await backEnd.answer({ path: 'viewcruisebooking', body: { BookingInfo: { BookingFor: { NumberPax: 2 } } }, times: 1 });
  await backEnd.answer({ path: 'viewcruisebooking', body: REFUSED, times: 1 });
  await backEnd.answer({ path: 'viewcruisebooking', status: 500, times: 1 });
  await open(`${CRUISE}/fast-check-in`, 'Pemmory');
  const send = button(page, 'Send');
  await type(page, field(page, 'Booking number'), '730418');
  // Enter in a half-filled form must send nothing. The four look-up bodies compared below would be
  // five otherwise.
  await page.keyboard.press('Enter');
  await expect(send).toBeDisabled();
  await type(page, field(page, 'Last name or e-mail'), 'Marlow');
  for (const message of [FAILED, 'Not today', 'We couldn’t find this booking']) {
    await press(page, send);
    await dismiss(page, message);
  }
  await press(page, field(page, 'Last name or e-mail'));
  await expect(field(page, 'Booking number')).toBeDisabled();
  await expect(page.getByRole('region', { name: 'We have found your booking.' })).toBeFocused();
  // Just the first passenger's fields invite the browser's autofill, which knows the user's own
  // data and would put it into a fellow passenger's form too.
  expect(await autofilled(page.locator('app-person-form').first())).toEqual(['given-name', 'family-name']);
  expect(await autofilled(page.locator('app-person-form').last())).toEqual([]);
  const SessionInfo = { Profile: 'P', Language: 'ENG', Version: '1' };
  // The one input takes a last name or an e-mail address. Marlow is sent as PaxName and leaves
  // Email as an empty string, not missing.
  const lookUp = { SessionInfo, BookingContext: { BookingNo: '730418', Email: '', PaxName: 'Marlow', LockBooking: 'F' } };
  expect(await bodies(backEnd, 'viewcruisebooking')).toEqual(json(lookUp, lookUp, lookUp, lookUp));

  const jonas = section(page, 'Participant 2');
  await press(page, button(page, /Participant 2.*Details are missing/));
  // The other passport fields stay locked until a passport number is typed. The passport is
  // optional as a whole: gender and nationality alone enable Send, but once S1 is entered the
  // place of issue is required as well.
  await expect(field(jonas, 'Place of issue')).toBeDisabled();
  await expect(button(jonas, 'Passport expires on')).toBeDisabled();
  await expect(send).toBeDisabled();
  await expectAccessible(page);
  await choose(page, jonas, 'Gender', 'Male');
  await choose(page, jonas, 'Nationality', 'Sweden');
  await expect(send).toBeEnabled();
  await type(page, field(jonas, 'Passport number'), 'S1');
  await pickDate(page, jonas, 'Passport expires on', '2020-02-03T10:00:00');
  await pickDate(page, jonas, 'Passport issued on', '2010-02-03T10:00:00');
  await expect(send).toBeDisabled();
  await type(page, field(jonas, 'Place of issue'), 'Lund');
  // The expiry in 2020 doesn't disable Send. The request goes out with that date, as the first
  // expected body shows, and after the message the guest is still on the form.
  await press(page, send);
  await dismiss(page, 'The passport of Jonas Marlow expires');

  // Emptying the number takes the whole passport out of the request, dates and place included, so
  // the two later bodies have no PassportData for Jonas.
  await field(jonas, 'Passport number').clear();
  await backEnd.answer({ path: 'fastcheckin', status: 500, times: 1 });
  await send.click();
  await dismiss(page, 'may have gone through');
  // The delay keeps the reply pending while the second click of the double click arrives. That
  // click must not check the passengers in again.
  await backEnd.answer({ path: 'fastcheckin', delay: 300 });
  await send.dblclick();
  await arrive(page, /home$/);
  await dismiss(page, 'You are checked in');

  const person = (FirstName: string, NationalityCode: string, DateOfBirth: string, Gender: string) => ({
    Action: 'UPD',
    LastName: 'Marlow',
    FirstName,
    LanguageCode: 'ENG',
    NationalityCode,
    DateOfBirth,
    Gender,
  });
  const passport = (PassportNo: string, PassportExpireDate: string, PassportIssuedDate: string, PassportIssuedAt: string) => ({
    PassportData: { PassportNo, PassportExpireDate, PassportIssuedDate, PassportIssuedAt },
  });
  const checkIn = (ofJonas = {}) => ({
    SessionInfo: { ...SessionInfo, SessionID: 'S-4471' },
    BookingContext: { BookingNo: '730418', Ship: 'DAWN' },
    ParticipantList: {
      ParticipantData: [
        { ...person('Ada', 'GBR', '1984-03-12', 'F'), ...passport('533401872', '2034-06-30', '2024-06-30', 'London'), PersonNo: '1' },
        { ...person('Jonas', 'SWE', '1982-11-02', 'M'), ...ofJonas, PersonNo: '2' },
      ],
    },
  });
  // Three bodies for three attempts: one with the expired passport, one answered with status 500,
  // and one for the double click.
  expect(await bodies(backEnd, 'fastcheckin')).toEqual(
    json(checkIn(passport('S1', '2020-02-03', '2010-02-03', 'Lund')), checkIn(), checkIn()),
  );
});

test('the balance asks for the log-in and waits for the card number; the next guest sees nothing of it', async ({
  open,
  page,
  backEnd,
}) => {
  // The card number comes with this late reply. If the balance were requested before it, the first
  // getexpenses body would lack the number that the end of the test expects.
  await backEnd.answer({ path: 'currentguest', delay: 500 });
  await open('/tabs/home', 'Pemmory');
  await tap(page, 'During my cruise', /data=12/);
  const logInAs = async (email: string, Password: string) => {
    await tap(page, 'My balance', /sign-in/);
    await tap(page, 'Log in', /log-in/);
    await fill(page, { 'E-mail address': email, Password });
    await submitLogIn(page);
  };
  await logInAs('ada@marlow.example', 'seabreeze');
  await expect(text(page, 'Balance due: €221.50')).toBeVisible();
  await press(page, button(page, 'Ada Marlow'));
  await expect(button(page, 'Ada Marlow')).toHaveAttribute('aria-expanded', 'true');
  await expect(page.getByRole('row', { name: /Boutique.*€24.00 CREDIT/ })).toBeVisible();
  await expect(text(page, /Subtotal/)).toHaveText('Subtotal: €265.50');
  await expectAccessible(page);

  await tap(page, 'Back', /data=12/);
  // page.request shares its cookies with the page, so this ends the session behind the app's back,
  // without the app's own logging out.
  await page.request.get('/backend/pemmory/mobile/logout');
  await backEnd.confirmEmail('iris@okafor.example');
  await logInAs('iris@okafor.example', 'lagoon');
  await button(page, 'Go on').click();
  // The session was lost on the way to the balance, so its URL counts as the former guest's.
  await tap(page, 'During my cruise', /data=12/);
  await tap(page, 'My balance', /my-balance/);
  await expect(text(page, 'Nothing has been charged yet')).toBeVisible();
  // One request for each guest. The second carries null, so the first guest's card number has not
  // been kept for her.
  expect(await bodies(backEnd, 'getexpenses')).toEqual(json({ cardno: CARD }, { cardno: null }));
});

test('every other page asks for the log-in', async ({ open, page }) => {
  await open('/tabs/home', 'Pemmory');
  const pages = ['my-cruise', 'book-your-excursions', 'book-excursion', 'crew-categories', 'crew-list'].map((name) => `pemmory/${name}`);
  for (const path of [
    ...pages,
    'quellis/bookwize-reservations',
    'quellis/bookwize-fast-checkin',
    'nurbain/casino-points',
    'nurbain/casino-confirmation',
  ]) {
    await page.goto(`/specific-hotel-pages/${path}`);
    // The wanted page travels along, encoded so that its slashes don't break the query:
    // /specific-hotel-pages/pemmory/my-cruise arrives as
    // %2Fspecific-hotel-pages%2Fpemmory%2Fmy-cruise.
    await expect(page).toHaveURL(`/sign-in?path=${encodeURIComponent(`/specific-hotel-pages/${path}`)}`);
  }
  await page.goto(CRUISE);
  await expect(page).toHaveURL(/home$/);
});

test('a guest whom the booking engine doesn’t know gets the placeholder, and nothing is asked', async ({ open, page, backEnd, logIn }) => {
  await logIn('user', 'Theo');
  await open(`${QUELLIS}/bookwize-reservations`, 'Quellis');
  await expect(text(page, 'We found no reservation')).toBeVisible();
  // Without a known guest there is nothing to ask the booking engine for, so the placeholder has
  // to come without a request.
  expect(await backEnd.requests('mozaik')).toEqual([]);
});

test.describe('Logged in', () => {
  test.beforeEach(({ logIn }) => logIn());

  // Each row holds the page, a piece of its endpoint, a reply with missing or wrongly typed parts,
  // the text expected for that reply and, for some, the alert shown on failure. For example,
  // cabinmembers answering [null] must lead to 'Total: 0' and not to a crash. A new page is
  // covered by adding a row.
  for (const [address, path, odd, empty, alert] of [
    ['pemmory/my-cruise', 'mycruise', [null, {}], 'Nothing here just yet', FAILED],
    ['pemmory/my-balance', 'getexpenses', { StementViewResp: { ttheader: 'x', ttpassenger: [null] } }, 'Nothing has been charged'],
    ['pemmory/book-your-excursions', 'pemmory/excursions', { result: 'none' }, 'Nothing here just yet'],
    ['pemmory/book-excursion;foreignId=THE01', 'cabinmembers', [null], 'Total: 0'],
    ['pemmory/crew-categories', 'crew/categories', {}, 'Nothing here just yet'],
    ['pemmory/crew-list;category=DIN', 'bycategory', { crew: null }, 'Nothing here just yet'],
    ['quellis/bookwize-reservations', 'getReservations', { status: { code: 0 }, data: [{}] }, 'Reservation #', 'isn’t possible right now'],
    ['quellis/bookwize-fast-checkin;code=QL-5820', 'getOnlineCheckIn', { status: { code: 0 }, data: { persons: 1 } }, 'Lead guest'],
  ] as const) {
    test(`${address} tells failed, loading and a reply with missing parts apart`, async ({ open, page, backEnd, expectedErrors }) => {
      expectedErrors.push(new RegExp(path));
      await backEnd.answer({ path, status: 500 });
      await open(`/specific-hotel-pages/${address}`, address.startsWith('pemmory') ? 'Pemmory' : 'Quellis');
      if (alert) await dismiss(page, alert);
      await expect(text(page, 'We can’t show this right now')).toBeVisible();
      // While the content is missing, nothing in the footer may be tapped, so no booking or
      // check-in can be sent without its data.
      await expect(page.locator('ion-footer').getByRole('button', { disabled: false })).toHaveCount(0);

      const reply = gate();
      // This route answers in the browser, ahead of the failing back end. Holding it makes the
      // skeleton stay long enough to be seen after Try again.
      await page.route(`**/*${path}**`, (route) => reply.opened.then(() => route.fulfill({ json: odd })));
      await button(page, 'Try again').click();
      await expect(page.locator('app-skeleton')).toBeVisible();
      reply.open();
      await expect(text(page, empty).first()).toBeVisible();
      await expectAccessible(page);
    });
  }

  test('each step back from an excursion leads to the screen before, and a booked one is on the statement', async ({
    open,
    page,
    backEnd,
  }) => {
    const [LIST, GROUP, DETAIL, BOOKING] = [/book-your-excursions/, /caption=Thermia/, /final-view-holder/, /book-excursion;/];
    await backEnd.answer({ path: '/version', body: { status: '0' } });
    await onPhone(page);
    await open('/tabs/home', 'Pemmory');
    await tap(page, 'During my cruise', /data=12/);
    await tap(page, 'Shore excursions', LIST);
    await tap(page, 'Thermia', GROUP);
    await tap(page, 'Sunset under sail', DETAIL);
    // The booking page opens, finds no places and closes itself, which leaves the guest on the
    // excursion.
    await button(page, 'Book now').click();
    await dismiss(page, 'sold out');
    await arrive(page, DETAIL);
    // The page that has closed itself is not on the way back.
    await page.goBack();
    await arrive(page, GROUP);
    await tap(page, 'Sunset under sail', DETAIL);
    await tap(page, 'Back', GROUP);
    await tap(page, 'Back', LIST);
    await tap(page, 'The Blue Islets', DETAIL);
    await tap(page, 'Book now', BOOKING);
    await tap(page, 'Back', DETAIL);
    // Back on the screen has just closed the booking page. The phone's own back must now go on to
    // the list and not return to the booking.
    await pressBack(page);
    await arrive(page, LIST);
    // A single request, although the list has been shown several times by now.
    expect(await bodies(backEnd, 'pemmory/excursions')).toEqual(json({ cardno: CARD }));
    await tap(page, 'Back', /data=12/);

    await tap(page, 'Shore excursions', LIST);
    await tap(page, 'Thermia', GROUP);
    await page.goBack();
    await arrive(page, LIST);
    await tap(page, 'Thermia', GROUP);
    await tap(page, 'Hot springs', DETAIL);
    await tap(page, 'Book now', BOOKING);
    const members = page.getByRole('checkbox');
    await expect(members).toHaveText([/Ada/, /Lily/, /Jonas/]);
    // Ticks the third member before the second. The body below names PMS20716 ahead of PMS20715,
    // so it pins the order of ticking, while the guest's own card is sent as cardno and not among
    // the others.
    for (const i of [0, 2, 1]) await press(page, members.nth(i), 'Space');
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
    await expect(text(page, 'Total:')).toHaveText('Total: 137.5 €');
    await backEnd.answer({ path: 'bookexcursion', delay: 300 });
    await button(page, 'Book now').dblclick();
    await arrive(page, /home$/);
    await dismiss(page, 'Your excursion is booked');
    expect(await bodies(backEnd, 'bookexcursion')).toEqual(json({ id: 'THE01', cardno: CARD, affiliateNos: ['PMS20716', 'PMS20715'] }));

    // The statement is opened after the booking, so it has to show the new excursion.
    await tap(page, 'During my cruise', /data=12/);
    await tap(page, 'My balance', /my-balance/);
    await button(page, 'Your booked excursions').click();
    await expect(page.getByRole('row', { name: 'THE01 Hot springs by kayak' })).toBeVisible();
  });

  test('a failed booking keeps the choice; a refusal is told wherever the guest is by then', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/bookexcursion/);
    await backEnd.answer({ path: 'bookexcursion', status: 500, times: 1 });
    await open(`${CRUISE}/book-your-excursions;caption=Shore%20excursions`, 'Pemmory');
    await tap(page, 'The Blue Islets', /final-view-holder/);
    await tap(page, 'Book now', /book-excursion;foreignId=BLU01;excursionName=Island%20by%20boat/);
    await page.getByRole('checkbox', { name: 'Lily' }).click();
    await expectAccessible(page);
    await button(page, 'Book now').click();
    // After a server error nobody can tell whether the booking was made, so the message says so,
    // and the ticked member stays for another attempt.
    await dismiss(page, 'may have gone through');
    await expect(page.getByRole('checkbox', { name: 'Lily' })).toBeChecked();

    const reply = gate();
    // Holds the second booking until the guest has gone back. The refusal must then appear on the
    // page where the guest is, without moving them.
    await page.route('**/bookexcursion', (route) => reply.opened.then(() => route.continue()));
    await button(page, 'Book now').click();
    await page.goBack();
    await arrive(page, /final-view-holder/);
    reply.open();
    await dismiss(page, 'You have already booked');
    await expect(page).toHaveURL(/final-view-holder/);
    // The app was opened on the list, so the way back ends at home.
    await tap(page, 'Back', /book-your-excursions/);
    await tap(page, 'Back', /home$/);
    // From there the list is a new page, with a new way back.
    await tap(page, 'During my cruise', /data=12/);
    await tap(page, 'Shore excursions', /book-your-excursions/);
    await tap(page, 'Back', /data=12/);
  });

  test('a refused excursion leads back to its page, also past a message that the guest has tapped meanwhile', async ({
    open,
    page,
    backEnd,
  }) => {
    const tell = await onPhone(page);
    await backEnd.answer({ path: '/version', body: { status: '0' } });
    await backEnd.answer({ path: 'bookexcursion', body: { result: { nor: '0', msg: 'Sold out' } } });
    await open(`${CRUISE}/book-your-excursions`, 'Pemmory');
    await tap(page, 'The Blue Islets', /final-view-holder/);
    await tap(page, 'Book now', /book-excursion/);
    // Opens a notification on top of the unfinished booking, which puts one more page into the
    // history. After the refusal, the way back must still run from the excursion to the list and
    // not through that page.
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '4' } } });
    await arrive(page, /bookings$/);
    await tap(page, 'Back', /book-excursion/);
    await button(page, 'Book now').click();
    await dismiss(page, 'Sold out');
    await arrive(page, /final-view-holder/);
    await tap(page, 'Back', /book-your-excursions/);
  });

  test('votes are given and withdrawn; a refused or failed one changes nothing', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/crew\/vote/);
    await open(`${CRUISE}/crew-categories`, 'Pemmory');
    await press(page, button(page, 'Restaurants & bars'));
    await arrive(page, /crew-list;category=DIN/);
    const vote = (name: string) => press(page, button(page, name));
    // Counts up to the three votes allowed; the fourth, for Piet, is turned down with a message.
    for (const [i, name] of ['Marisol', 'Arjun', 'Amara'].entries()) {
      await vote(name);
      await expect(text(page, `Total votes: ${i + 1}`)).toBeVisible();
    }
    await vote('Piet');
    await dismiss(page, 'all three of your votes');
    // A reply with nothing but a total counts as failed, like status 500. In both cases Arjun
    // keeps his vote, so the next tap withdraws it again instead of giving one.
    for (const reply of [{ status: 500 }, { body: { totalVotes: 9 } }]) {
      await backEnd.answer({ path: 'crew/vote', ...reply, times: 1 });
      await vote('Arjun');
      await dismiss(page, FAILED);
    }
    await vote('Arjun');
    await expect(text(page, 'Total votes: 2')).toBeVisible();
    await expect(page.getByRole('button', { pressed: true })).toHaveCount(2);
    await expectAccessible(page);

    // This record doesn't say whether the guest has voted for it, which has to count as no vote:
    // the first tap gives one.
    await backEnd.answer({ path: 'bycategory', body: { crew: [{ CrewID: 'x', FirstName: 'Unmarked' }] } });
    await page.reload();
    await vote('Unmarked');
    await expect(button(page, 'Unmarked')).toHaveAttribute('aria-pressed', 'true');
    const sent = (CrewId: unknown, Score: string) => ({ personalId: '214', votes: [{ CrewId, Score }] });
    // Score '0' withdraws a vote and '1' gives one. The last three requests are Arjun's second
    // failed withdrawal, the one that worked, and the vote for Unmarked, whose id is sent as the
    // string it came as.
    expect((await bodies(backEnd, 'crew/vote')).slice(-3)).toEqual(json(sent(2, '0'), sent(2, '0'), sent('x', '1')));
    expect(await bodies(backEnd, 'bycategory')).toContain('{"personalId":"214","categoryCode":"DIN"}');
  });

  test('a reservation at the booking engine is checked in once, and guests move up into free places', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/onlineCheckIn/);
    await open(`${QUELLIS}/bookwize-reservations`, 'Quellis');
    await expect(button(page, 'Reservation #')).toHaveText([/QL-4417.*Arrival: \w{3} \d+, \d{4}/, /QL-5820/]);
    await button(page, 'QL-4417').click();
    await dismiss(page, 'already checked in');
    await arrive(page, /bookwize-reservations/);
    await tap(page, 'QL-5820', /code=QL-5820/);

    const submit = button(page, /^Check in$/);
    const fillIn = async (heading: string, FirstName: string, Title: string) => {
      const form = section(page, heading);
      const texts = {
        'First name': FirstName,
        'Last name': 'Ng',
        Telephone: '+046 1',
        Address: 'Quay 1',
        'E-mail': `${FirstName}@ng.example`,
      };
      for (const [label, entry] of Object.entries(texts)) await field(form, label).fill(entry);
      // The choices are translated on sending: '-' becomes Unknown and Sweden becomes SE, as the
      // expected guests below show.
      for (const [label, option] of Object.entries({ Title, Gender: '-', Country: 'Sweden' })) await choose(page, form, label, option);
    };
    await press(page, button(page, 'Lead guest'));
    const own = ['given-name', 'family-name', 'tel', 'street-address', 'email'];
    expect(await autofilled(page.locator('app-person-form').first())).toEqual(own);
    expect(await autofilled(page.locator('app-person-form').last())).toEqual([]);
    await fillIn('Lead guest', 'Zoe', 'Dr');
    await pickDate(page, section(page, 'Lead guest'), 'Date of birth', '1990-05-06T10:00:00');
    await press(page, button(page, /Lead guest.*Complete/));
    await press(page, button(page, '# 2 Guest'));
    // A further guest may be left out, but not half filled in: one document number is enough to
    // mark the section and block the check-in. Clear empties it and frees the button again.
    await type(page, field(page, 'Document number'), 'X1');
    await expect(button(page, '# 2 Guest')).toHaveAccessibleName(/Details are missing/);
    await expect(submit).toBeDisabled();
    await expectAccessible(page);
    await press(page, button(page, 'Clear'));
    await expect(field(page, 'Document number')).toHaveValue('');
    await expect(submit).toBeEnabled();
    await fillIn('# 2 Guest', 'Max', '-');

    // A server error, a status code other than 0 and a refusal with its own text each leave the
    // guest on the form with all entries kept. That is why the four bodies at the end, these three
    // and the final one, are equal.
    for (const [reply, message] of [
      [{ status: 500 }, 'may have gone through'],
      [{ body: { status: { code: 1 } } }, 'isn’t possible right now'],
      [{ body: { result: { nor: '0', msg: 'Please see the desk' } } }, 'Please see the desk'],
    ] as const) {
      await backEnd.answer({ path: '/onlineCheckIn', ...reply, times: 1 });
      await submit.click();
      await dismiss(page, message);
    }
    await backEnd.answer({ path: '/onlineCheckIn', delay: 300 });
    await submit.dblclick();
    await arrive(page, /home$/);
    await dismiss(page, 'You are checked in');
    // The form that was sent has left the history, so going back from home skips it and reaches
    // the reservations.
    await page.goBack();
    await arrive(page, /bookwize-reservations/);

    const guest = (Title: string, FirstName: string, Birthday: string | null, document: string | null, Index: number) => ({
      ...{ Title, FirstName, LastName: 'Ng', Gender: 'Unknown', Telephone: '+046 1', Address: 'Quay 1', Country: 'SE', Birthday },
      ...{ Email: `${FirstName}@ng.example`, DocumentAuthority: document, DocumentNumber: document, Occupation: null },
      ...{ Index, RoomIndex: 0, Id: 0 },
    });
    // The two persons are numbered 0 and 1 without a gap. Zoe's untouched document fields are sent
    // as empty strings, Max's as null; the comparison by string tells these apart.
    const guests = [guest('Dr', 'Zoe', '1990-05-06', '', 0), guest('Unknown', 'Max', null, null, 1)];
    expect(await bodies(backEnd, '/onlineCheckIn/mozaik/88214/QL-5820')).toEqual(json(guests, guests, guests, guests));
  });

  test('a forged reservation code changes no endpoint', async ({ open, page, backEnd }) => {
    await open('/tabs/home', 'Quellis');
    // A missing code and a bare '..' lead home without any request. The third is decoded to ../x?y
    // by the router and encoded again for the request, so it stays one path segment and its slash
    // and question mark change nothing.
    for (const parameter of ['', ';code=..', ';code=..%2Fx%3Fy']) {
      await page.goto(`${QUELLIS}/bookwize-fast-checkin${parameter}`);
      await dismiss(page, 'isn’t possible right now');
      await expect(page).toHaveURL(/home$/);
    }
    expect((await backEnd.requests('mozaik')).map(({ path }) => path)).toEqual([
      '/backend/apps/quellis_phalcon/getOnlineCheckIn/mozaik/88214/..%2Fx%3Fy',
    ]);
  });

  test('casino points tell none from a failure, and each look-up clears the line', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/getplaypoints/);
    await page.addInitScript(() => Object.assign(localStorage, { hotelId: '2', groupHotelId: '2' }));
    await open('/specific-hotel-pages/nurbain/casino-points', 'Nurbain');
    // The line is in the page even while it is empty, and includeHidden finds it whether it shows
    // or not.
    const line = page.locator('app-casino-points').getByRole('alert', { includeHidden: true });
    await press(page, button(page, 'Show my points'));
    await expect(line).toHaveText('We found no points for this number.');
    await expectAccessible(page);
    await backEnd.answer({ path: 'getplaypoints', status: 500, times: 1 });
    // The number is sent as typed, with its leading space. An empty field, as in the first
    // look-up, leaves id out of the body altogether.
    await type(page, field(page, 'player number'), ' 770142');
    await page.keyboard.press('Enter');
    await expect(line).toHaveText(/error/i);
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name: 'Your points: 1520' })).toBeVisible();
    await expectAccessible(page);
    await tap(page, 'Back', /casino-points/);
    // The message of the failed attempt must not reappear when the guest comes back from the
    // points.
    await expect(line).toBeEmpty();
    expect(await bodies(backEnd, 'getplaypoints')).toEqual(json({}, { id: ' 770142' }, { id: ' 770142' }));
  });
});
