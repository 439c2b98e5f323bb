/*
 * Drives the bookings screens in a browser against a back end whose answers a test can set for
 * each path, and compares what the guest sees with the requests that went out. Tables of cases
 * generate many of the tests: the hub's rows for a property, a cancel at a provider, the marks by
 * which a provider refuses. Tests log in before they open a screen, and those that make the back
 * end answer 500 push FAILED into expectedErrors beforehand. CANCELS feeds two of the loops, so a
 * change to an entry there reaches both.
 */
import type { PropertyName } from '../src/app/configurations';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { button, card, confirm, enter, FAILED, settled } from './booking-steps.ts';
import { hold } from './hold.ts';
import { press } from './keyboard.ts';

const ADA = 'ada@marlow.example';
const INCOMPLETE = 'Some of your bookings could not be loaded.';
/**
 * Picks the part of a path that names a provider's list, so "aleno/reservations" counts as
 * "aleno/res". The pattern has no g flag, as exec would otherwise carry its position from one path
 * over to the next. No row of the table below expects "proxy", so a hub that asked either of the
 * two scripts would fail its test.
 */
const LIST_REQUESTS =
  /requests\/all|aleno\/res|gethistoryappointments|vidazeduro\/res|ihost\/res|morvayne\/reservation\/h|merrowe|getexpenses|proxy/;

test.describe('the hub', () => {
  // Each entry holds the property, the hotel, the hub's rows in their order on screen, and the
  // providers asked, in alphabetical order because the test sorts what it finds.
  for (const [property, hotelId, rows, asked] of [
    ['CalverinResort', undefined, ['Requests and orders'], ['requests/all']],
    [
      'Pellathor',
      undefined,
      ['Restaurant tables', 'Spa appointments', 'Restaurant reservations', 'Requests and orders'],
      ['aleno/res', 'gethistoryappointments', 'ihost/res', 'requests/all'],
    ],
    ['Morvayne', '1', ['Activities', 'Spa treatments', 'Requests and orders'], ['merrowe', 'morvayne/reservation/h', 'requests/all']],
    ['Pemmory', undefined, ['Shore tours', 'Requests and orders'], ['getexpenses', 'requests/all']],
    [
      'VazerEduz',
      undefined,
      ['Activities and experiences', 'Courts and classes', 'Restaurant bookings', 'Requests and orders'],
      ['requests/all', 'vidazeduro/res'],
    ],
  ] as const) {
    test(`of ${property} asks only its own providers, and every row opens a list`, async ({ open, page, logIn, backEnd }) => {
      await enter(page, hotelId);
      await logIn();
      await open('/bookings', property);
      await expect(page.getByRole('listitem')).toHaveText([...rows]);
      // A path that matches nothing yields null, which becomes an empty array and drops out. The
      // set then removes repeats, and the sorting takes away the order in which requests happened
      // to leave.
      const paths = (await backEnd.requests()).flatMap(({ path }) => LIST_REQUESTS.exec(path) ?? []);
      expect([...new Set(paths)].sort()).toEqual(asked);
      await expectAccessible(page);
      for (const row of rows) {
        await settled(page);
        await press(page, button(page, row));
        await expect(page.getByRole('article').first()).toBeVisible();
        await settled(page);
        await expectAccessible(page);
        await page.goBack();
        // Waits until the list is gone, so that the next round looks for its row on the hub and
        // not on the page being left.
        await expect(page.getByRole('article')).toHaveCount(0);
      }
    });
  }

  test('keeps the other rows when a provider fails, and tries again', async ({ open, page, logIn, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    // Fails once only, so the first load loses the row of tables and "Try again" brings it back as
    // the fourth.
    await backEnd.answer({ path: 'aleno/reservations', status: 500, times: 1 });
    await enter(page);
    await logIn();
    await open('/bookings', 'Pellathor');
    await settled(page);
    await expect(page.getByText(INCOMPLETE)).toBeVisible();
    await expect(page.getByRole('listitem')).toHaveText(['Spa appointments', 'Restaurant reservations', 'Requests and orders']);
    await press(page, button(page, 'Try again'));
    await expect(page.getByRole('listitem')).toHaveCount(4);
    await expect(button(page, 'Try again')).toBeHidden();

    await press(page, button(page, 'Spa appointments'));
    await expect(page.getByRole('article').first()).toBeVisible();
    await settled(page);
    // This failure has no limit, unlike the one above. The hub has to keep its four rows beside
    // the message, and the table opened at the end can only come from what was fetched before.
    await backEnd.answer({ path: 'aleno/reservations', status: 500 });
    await page.goBack();
    await expect(page.getByText(INCOMPLETE)).toBeVisible();
    await expect(page.getByRole('listitem')).toHaveCount(4);
    await button(page, 'Restaurant tables').click();
    await expect(card(page, 'The Olive Press')).toBeVisible();
  });

  test('opens a list that it always shows and could not fetch', async ({ open, page, logIn, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    // The hub's own request uses up the single failure. The row must be there all the same, and
    // opening it asks again, this time with success.
    await backEnd.answer({ path: 'vidazeduro/reservations', status: 500, times: 1 });
    await enter(page, '4');
    await logIn();
    await open('/bookings', 'CostaLusandroNew');
    await settled(page);
    await button(page, 'Activities and experiences').click();
    await expect(card(page, 'First dive')).toBeVisible();
  });

  // The third value is the piece of path that must not turn up among the requests.
  for (const [property, hotelId, unasked] of [
    ['Morvayne', '1', 'morvayne/reservation'],
    ['Pemmory', undefined, 'getexpenses'],
  ] as const) {
    test(`of ${property} doesn't ask for a guest who lacks the provider's key`, async ({ open, page, logIn, backEnd }) => {
      await enter(page, hotelId);
      await logIn('user', 'Theo');
      await open('/bookings', property);
      // The requests are read just once, without waiting, so the hub has to be done loading first;
      // an empty list would prove nothing earlier.
      await settled(page);
      await expect(page.getByText('Nothing here yet')).toBeVisible();
      expect(await backEnd.requests(unasked)).toEqual([]);
    });
  }
});

/**
 * One cancel at one provider: where to find the booking, what to press, and what the request and
 * the screen must show. A missing optional member means the usual course: a button called
 * "Cancel", a dialog that Enter answers, no message afterwards, and a booking that stays in the
 * list and says that it is cancelled.
 */
interface Cancel {
  readonly property: PropertyName;
  /**
   * Passed on to enter as it is, undefined included.
   */
  readonly hotelId?: string;
  /** The hub's row, or the list's own URL. */
  readonly way: string;
  /**
   * Text that finds the card, and for a card that expands also the name of the button that opens
   * it.
   */
  readonly booking: string;
  readonly label?: string;
  /**
   * Used both to set the answers and to read the requests back. For the scripts it includes the
   * action, because the time-slot list is fetched through the same proxy and would otherwise use
   * up the answers meant for the cancel.
   */
  readonly path: string;
  /** The body, or the end of the path; "#" stands for the booking's id. */
  readonly sent: string | RegExp;
  /**
   * What the message says after a cancel that worked. Without it the test expects no message to
   * confirm.
   */
  readonly alert?: RegExp;
  /**
   * Text of a dialog that is answered with its button "Yes, cancel" instead of the Enter key.
   */
  readonly question?: string;
  /**
   * The card has to be pressed open before its cancel button can be used.
   */
  readonly expands?: boolean;
  /** Cancelled bookings leave this list. */
  readonly vanishes?: boolean;
}

/**
 * The address is encoded as it is in the query, with "%40" for "@". The scripts get the cancel in
 * the path, so this is compared with the end of the path.
 */
const SCRIPT = `?controller=pjIntegration&action=pjActionCancelBooking&email=${encodeURIComponent(ADA)}&bookingId=#`;

/**
 * The keys become part of the test titles, and the table of marks further down looks entries up by
 * them. The type accepts any string as a key, so a renamed entry shows up there only when the test
 * runs.
 */
const CANCELS: Readonly<Record<string, Cancel>> = {
  aleno: {
    property: 'Pellathor',
    way: 'Restaurant tables',
    booking: 'The Olive Press',
    path: 'aleno/cancelation',
    sent: '{"reservationId":#}',
    alert: /Information\s*We have cancelled your table/,
  },
  Mindbody: {
    property: 'Pellathor',
    way: 'Spa appointments',
    booking: 'Deep tissue massage',
    path: 'cancelappointment',
    sent: '{"appointmentid":#}',
    alert: /Information\s*Your appointment has been cancelled/,
    vanishes: true,
  },
  iHost: {
    property: 'CostaLusandroNew',
    hotelId: '4',
    way: 'Restaurant reservations',
    booking: 'Kumo',
    path: 'ihost/booking/cancelation',
    sent: /^{"reservationDetails":{"reservationId":#,"reservationName":"Kumo","arrivalTime":"[^"]+","reservationsStatus":"Cancelled"},"customerDetails":{"name":"Ada","surname":"Marlow"}}$/,
    alert: /Cancelled\s*We have released your table/,
  },
  VidaZeduro: {
    property: 'VazerEduz',
    way: 'Activities and experiences',
    booking: 'First dive',
    path: 'vidazeduro/booking/cancelation',
    sent: `{"test":true,"email":"${ADA}","bookingId":#,"orderId":"T-#"}`,
    alert: /Information\s*We have cancelled your activity/,
  },
  'VidaZeduro without the hub': {
    property: 'Zandrel',
    hotelId: '1',
    way: '/bookings/vidazeduro-reservations',
    booking: 'First dive',
    path: 'vidazeduro/booking/cancelation',
    sent: `{"test":false,"email":"${ADA}","bookingId":#,"orderId":"T-#"}`,
    alert: /We have cancelled your activity/,
  },
  Morvayne: {
    property: 'Morvayne',
    hotelId: '1',
    way: 'Activities',
    booking: 'Sunrise yoga',
    path: 'morvayne/reservation/cancel',
    sent: '/CR-20714/#',
    alert: /The Sunrise yoga event has been cancelled\./,
    vanishes: true,
  },
  'the time-slot script': {
    property: 'VazerEduz',
    way: 'Courts and classes',
    booking: 'Tennis',
    label: 'Cancel booking',
    path: 'timeslotsproxy/?controller=pjIntegration&action=pjActionCancelBooking',
    sent: SCRIPT,
    expands: true,
  },
  'the restaurant script': {
    property: 'VazerEduz',
    way: 'Restaurant bookings',
    booking: 'The Olive Press',
    label: 'Cancel booking',
    path: 'restaurantbookingproxy/?controller=pjIntegration&action=pjActionCancelBooking',
    sent: SCRIPT,
    question: 'Would you like to cancel this booking?',
  },
};

// What is left in "after" are the optional members alert, question, expands and vanishes, which
// decide the steps below.
for (const [provider, { property, hotelId, way, booking, label = 'Cancel', path, sent, ...after }] of Object.entries(CANCELS)) {
  test(`a cancel at ${provider} changes nothing when it fails, and holds once it is answered`, async ({
    open,
    page,
    logIn,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(FAILED);
    await enter(page, hotelId);
    await logIn();
    // A way that starts with a slash is opened directly; any other is a row to click on the hub.
    await open(way.startsWith('/') ? way : '/bookings', property);
    await settled(page);
    if (!way.startsWith('/')) await button(page, way).click();
    const entry = card(page, booking);
    if (after.expands) await press(page, button(page, booking));
    // One whole attempt, from the button to the confirmed question. Enter goes to whatever has the
    // focus, so the dialog must have put it on a control that confirms.
    const tap = async () => {
      await press(page, entry.getByRole('button', { name: label, exact: true }));
      if (after.question) await confirm(page, after.question, 'Yes, cancel');
      else await page.keyboard.press('Enter');
    };

    // The answer set last is served first: the first tap meets the 500 and the second this
    // success. In the other order the first tap would succeed and the wait for "Oops" would fail.
    await backEnd.answer({ path, delay: 600, times: 1 });
    await backEnd.answer({ path, delay: 600, status: 500, times: 1 });
    await tap();
    await confirm(page, 'Oops');
    // The negative check below passes as soon as it holds once, so it has to wait until the page
    // has come to rest.
    await settled(page);
    await expect(entry).not.toContainText(/cancelled/i);

    await tap();
    if (after.alert) await confirm(page, after.alert);
    // Asked twice, right after the cancel and again after the reload. A list that drops cancelled
    // bookings must have no such card; the others must say so on the card.
    const isCancelled = () => (after.vanishes ? expect(entry).toHaveCount(0) : expect(entry).toContainText(/cancelled/i));
    await isCancelled();
    await expect(entry.getByRole('button', { name: label, exact: true })).toHaveCount(0);
    // A request without a body, such as a GET, is represented by its path. The comparison below
    // demands exactly two requests with the same content, so a retry must repeat the failed
    // attempt and nothing may be sent twice.
    const [first, second, ...more] = (await backEnd.requests(path)).map((request) => request.body || request.path);
    expect([first, more]).toEqual([second, []]);
    // Bookings have four-digit ids that start with 9, and the word boundaries leave longer numbers
    // alone: "T-9001" becomes "T-#", while "CR-20714" stays.
    const wire = second?.replace(/\b9\d{3}\b/g, '#');
    // A string is compared with the end only, so the part of a path before it doesn't matter. For
    // "/CR-20714/#" those are the last 11 characters.
    if (typeof sent === 'string') expect(wire?.slice(-sent.length)).toBe(sent);
    else expect(wire).toMatch(sent);

    // The hand-over is from before the cancel, and outlives a reload.
    await page.reload();
    // Some card must be there first, or a list that drops cancelled bookings would pass while the
    // page is still blank.
    await expect(page.getByRole('article').first()).toBeVisible();
    await isCancelled();
  });
}

for (const [provider, way, booking, path] of [
  ['aleno', 'Restaurant tables', 'The Olive Press', 'aleno/cancelation'],
  ['Morvayne, which takes it as a GET request', 'Activities', 'Sunrise yoga', 'morvayne/reservation/cancel'],
] as const) {
  test(`a list shows what has become of a cancel whose answer gets lost at ${provider}`, async ({ open, page, logIn, expectedErrors }) => {
    // The dropped connection is reported by the browser itself, so the expected error is a wider
    // pattern than FAILED.
    expectedErrors.push(/cancel|ERR_FAILED/);
    await enter(page, '1');
    await logIn();
    await open('/bookings', way === 'Activities' ? 'Morvayne' : 'Pellathor');
    await settled(page);
    await press(page, button(page, way));
    // Set up only once the list is open, and limited to the cancel, so that the list's own
    // requests still get their answers.
    await page.route(
      ({ href }) => href.includes(path),
      async (route) => {
        // The request does reach the back end, which carries out the cancel; only the answer is
        // dropped. Without this line the booking would still stand and its button would rightly
        // stay.
        await route.fetch();
        await route.abort();
      },
    );
    await settled(page);
    await press(page, card(page, booking).getByRole('button', { name: 'Cancel' }));
    await confirm(page, 'Oops');
    // The guest is told "Oops" although the cancel went through, so the button can only go once
    // the list has learnt the real state. Counting buttons suits both a card that stays and one
    // that vanishes.
    await expect(card(page, booking).getByRole('button', { name: 'Cancel' })).toHaveCount(0);
  });
}

// Each entry names a provider in CANCELS, the mark in its answer, and whether that mark means a
// refusal. All these answers have HTTP status 200, so the app has to read the body.
for (const [provider, mark, isRefused] of [
  ['Mindbody', { nor: 0 }, false],
  ['Mindbody', { nor: 1 }, true],
  ['Mindbody', { success: false }, true],
  ['Morvayne', { success: false }, true],
  ['VidaZeduro', { status: 'ERROR' }, true],
] as const) {
  // The mark is in the title because Mindbody occurs three times and titles in a file must differ.
  test(`${JSON.stringify(mark)} says whether a cancel has worked at ${provider}`, async ({ open, page, logIn }) => {
    // Entries used here must have a hub row as their way, since the test starts from the hub and
    // presses it.
    const { property, hotelId, way, booking, path, alert = '' } = CANCELS[provider]!;
    await enter(page, hotelId);
    await logIn();
    await open('/bookings', property);
    await settled(page);
    await press(page, button(page, way));
    await page.route(
      ({ href }) => href.includes(path),
      async (route) => {
        // A refused cancel never reaches the back end, so the booking is still there when the list
        // is fetched again. An accepted one does, and only its answer is replaced by the bare
        // mark.
        if (!isRefused) await route.fetch();
        await route.fulfill({ json: isRefused ? { ...mark, message: 'It is too late to cancel.' } : mark });
      },
    );
    const entry = card(page, booking);
    await settled(page);
    await press(page, entry.getByRole('button', { name: 'Cancel' }));
    await confirm(page, isRefused ? /Oops\s*It is too late to cancel/ : alert);
    // The one accepted case is at Mindbody, where cancelled bookings leave the list. A provider
    // that keeps them would need another check here.
    await expect(entry).toHaveCount(isRefused ? 1 : 0);
  });
}

test.describe('the tables at Didoraz', () => {
  // The cards are checked for exact hours, which must not depend on the zone of the machine that
  // runs the tests.
  test.use({ timezoneId: 'Europe/Athens' });
  // Within this block the name hides the global URL class. The caption comes back as the heading,
  // in capitals.
  const URL = '/bookings/restaurant-reservations;caption=My%20tables';

  test('show as booked, and one is cancelled with a copy of its record', async ({ open, page, logIn, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    await enter(page, '2');
    await logIn();
    await open(URL, 'Querrow');
    await settled(page);
    await expect(page.getByText('MY TABLES')).toBeVisible();
    // An array fixes the count as well: exactly eight cards, each matching the pattern.
    await expect(page.getByRole('article')).toHaveText(Array<RegExp>(8).fill(/Restaurant: Thalassa\s*Date: \S+ 20:00/));
    await expectAccessible(page);
    // A fragment of the path is enough, so the test needn't know the id of the first table. The
    // failure is used up by the first attempt.
    await backEnd.answer({ path: 'v2/Reservations/9', status: 500, times: 1 });
    await press(page, button(page, 'Cancel').first());
    await confirm(page, /Oops\s*Something went wrong/);
    await expect(page.getByRole('article')).toHaveCount(8);

    await button(page, 'Cancel').first().click();
    // Counted by selector because the confirmation is still open, and what lies beneath an Ionic
    // overlay can be hidden from queries by role. It has to come before the confirmation is
    // closed, which leads to home.
    await expect(page.locator('app-booking-card')).toHaveCount(7);
    await confirm(page, /Confirmation\s*Your reservation has been cancelled/);
    await expect(page).toHaveURL('/tabs/home');
    // The first request is the one that failed, so the second is taken.
    const [, put] = await backEnd.requests('v2/Reservations/9');
    expect(put?.method).toBe('PUT');
    // Without a body JSON.parse gets an empty string and throws, which fails the test too. Only
    // these three members are compared; the copy holds more of the record.
    expect(JSON.parse(put?.body ?? '')).toMatchObject({ status: -1, restaurantName: 'Thalassa', covers: 2 });
  });

  test('show a time without an offset as written, and Edit only with its address', async ({ open, page, logIn, backEnd, context }) => {
    const table = { id: 5, status: 1, restaurantId: 101, reservationDateTime: '2099-07-01T20:00:00' };
    // The three records differ in nothing but their status, and a single card must come of them.
    await backEnd.answer({ path: 'Reservations/Customer', body: [table, { ...table, status: '1' }, { ...table, status: -1 }] });
    // Set on the context because Edit opens a page of its own, which a route on the first page
    // wouldn't cover.
    await context.route('https://tables.example/**', (route) => route.fulfill({ body: '' }));
    await enter(page);
    await logIn();
    await open(URL, 'Yavrel');
    await settled(page);
    // The pattern ends right after the time, so an Edit button behind it would make the test fail.
    await expect(page.getByRole('article')).toHaveText([/01\/07\/2099 20:00\s*$/]);
    await open(URL, 'Yavrel', { reservationEdit: 'https://tables.example/' });
    // The wait starts before the click, or the new page could open unnoticed.
    const opened = context.waitForEvent('page');
    await button(page, 'Edit').click();
    // The last two parts are the id 5 and the restaurantId 101 of the record above.
    await expect(await opened).toHaveURL('https://tables.example/edit-internal/20714/5/101');
  });
});

test('a guest answers a proposed time, and reads an order', async ({ open, page, logIn, backEnd, expectedErrors }) => {
  expectedErrors.push(FAILED);
  await logIn();
  await open('/tabs/home');
  await page.locator('ion-menu').waitFor({ state: 'attached' });
  await button(page, 'Menu').click();
  await page.locator('ion-menu').getByRole('button', { name: 'My stay' }).click();
  await button(page, 'My bookings').click();
  await button(page, 'Requests and orders').click();

  const massage = card(page, 'Olive oil massage');
  // Set first but served second, after the 500 below. The third answer is the back end's own,
  // which accepts.
  await backEnd.answer({ path: 'newtime', body: { result: { nor: '0', msg: 'Please call the spa.' } }, times: 1 });
  await backEnd.answer({ path: 'newtime', status: 500, times: 1 });
  for (const [answer, alert] of [
    ['Decline', 'Oops'],
    ['Decline', 'Please call the spa.'],
    ['Accept', 'We will see you at the new time.'],
  ] as const) {
    // Checked at the start of every round, so a failed or refused answer must have left the offer
    // as it was.
    await expect(massage).toContainText('We can offer 11:00 instead');
    await settled(page);
    await press(page, button(page, answer));
    await confirm(page, alert);
  }
  await expect(massage).toContainText('Status: Accepted');
  await expect(button(page, 'Accept')).toBeHidden();
  // The last part of each path carries the answer, and the failed attempts count as well.
  expect((await backEnd.requests('newtime')).map(({ path }) => path.split('/').at(-1))).toEqual(['no', 'no', 'yes']);

  await backEnd.answer({ path: '/show', status: 500, times: 1 });
  await press(page, card(page, 'Room service').getByRole('button', { name: 'View order' }));
  await button(page, 'Try again').click();
  const order = page.locator('app-order-details-modal');
  await expect(order).toContainText(/Greek salad\s*Allergies: Sesame\s*2\s*24\.00 €.*Service charge 3\.00 €\s*Total 55\.00 €/);
  await expectAccessible(page);
  await press(page, button(page, 'Close'));
  await card(page, 'Order to the table').getByRole('button', { name: 'View order' }).click();
  // "Total" has to follow the price directly, so this order must show no service charge, unlike
  // the one before.
  await expect(order).toContainText(/Lemonade\s*2\s*9\.00 €\s*Total/);
  await button(page, 'Close').click();
  await card(page, 'Order to the table').getByRole('button', { name: 'Contact us' }).click();
  await confirm(page, 'Please speak to your waiter');
});

test('an iHost table opens its details, which survive a reload', async ({ open, page, logIn }) => {
  await enter(page, '4');
  await logIn();
  await open('/bookings', 'CostaLusandroNew');
  await settled(page);
  await button(page, 'Restaurant reservations').click();
  await press(page, button(page, 'Kumo'));
  const values = page.getByRole('definition');
  await expect(values).toHaveText(['Kumo', 'Ada Marlow', /13:00/, 'Upcoming']);
  await expectAccessible(page);
  await page.reload();
  // Counting to four is enough after the reload, as the texts were compared before it.
  await expect(values).toHaveCount(4);
});

test('a reloaded list shows what it held until the provider answers, also with a failure', async ({
  open,
  page,
  logIn,
  backEnd,
  expectedErrors,
}) => {
  expectedErrors.push(FAILED);
  await enter(page);
  await logIn();
  await open('/bookings', 'Pellathor');
  // Each body has the shape of its own provider, with one booking called "Moved". The answers stay
  // set for the rest of the test, so every round needs a path of its own.
  for (const [row, booking, path, body] of [
    ['Requests and orders', 'Extra towels', 'requests/all', { result: [{ titleOnly: 'Moved' }] }],
    ['Restaurant tables', 'The Olive Press', 'aleno/reservations', [{ restaurantName: 'Moved' }]],
    ['Spa appointments', 'Deep tissue massage', 'gethistoryappointments', { data: { Visits: { Visit: [{ Name: 'Moved' }] } } }],
    ['Restaurant reservations', 'Kumo', 'ihost/reservations', { reservations: [{ reservationDetails: { reservationName: 'Moved' } }] }],
  ] as const) {
    await settled(page);
    await press(page, button(page, row));
    await expect(card(page, booking)).toBeVisible();
    await settled(page);
    await backEnd.answer({ path, body });
    // Served before the body above: the reload gets this failure, and "Try again" gets "Moved".
    await backEnd.answer({ path, status: 500, times: 1 });
    // While the request is held back, the booking on the reloaded page can only be one that was
    // kept.
    const release = await hold(page, path);
    await page.reload();
    await expect(card(page, booking)).toBeVisible();
    // No overlay lies over what is there to use.
    await settled(page);
    release();
    await expect(page.getByText(INCOMPLETE)).toBeVisible();
    await expect(card(page, booking)).toBeVisible();
    await press(page, button(page, 'Try again'));
    // Exactly one card, so the new answer replaces what was kept and isn't added to it.
    await expect(page.getByRole('article')).toHaveText([/Moved/]);
    await expect(page.getByText(INCOMPLETE)).toBeHidden();
    await page.goto('/bookings');
  }
});

test('a list tells loading, failed and empty apart', async ({ open, page, logIn, backEnd, expectedErrors }) => {
  expectedErrors.push(FAILED);
  await backEnd.answer({ path: 'timeslotsproxy', body: { data: [] } });
  // Answers set later come first, so the list gets the 500, then null for its data, then an empty
  // object, and at last the empty array. Only that array means that nothing is booked; the two
  // before it hold no list and count as failures.
  for (const body of [{}, { data: null }]) await backEnd.answer({ path: 'timeslotsproxy', body, times: 1 });
  // The delay leaves time to see the skeleton.
  await backEnd.answer({ path: 'timeslotsproxy', status: 500, delay: 1500, times: 1 });
  await enter(page);
  await logIn();
  await open('/bookings/activities', 'VazerEduz');
  await expect(page.locator('app-skeleton')).toBeVisible();
  for (const count of [1, 2, 3]) {
    await settled(page);
    // One request for each round: the list must not ask again by itself, and each press must ask
    // once.
    expect(await backEnd.requests('timeslotsproxy')).toHaveLength(count);
    await press(page, button(page, 'Try again'));
  }
  await expect(page.getByText('Nothing booked yet')).toBeVisible();
});

test('a missing or forged hand-over counts as none', async ({ open, page, logIn }) => {
  // Runs before every page load, so the forged values are back after each goto. The first isn't
  // complete JSON; the second is valid JSON but a number.
  await page.addInitScript(() => Object.assign(sessionStorage, { ihostReservations: '{"a":', bookingObject: '7' }));
  await enter(page);
  await logIn();
  await open('/bookings/zelmar-reservations;reservations=%7B%7D', 'Pellathor');
  await expect(card(page, 'Extra towels')).toBeVisible();
  // The hand-over is broken JSON, a list without a single object, or the word "undefined". These
  // lists must then fetch for themselves and show the real booking.
  for (const [list, booking] of [
    ['ihost-reservations', 'Kumo'],
    ['aleno-reservations;reservations=%5Bnull%2C1%5D', 'The Olive Press'],
    ['mindbody-reservations;reservations=undefined', 'Deep tissue massage'],
  ] as const) {
    await page.goto(`/bookings/${list}`);
    await expect(card(page, booking)).toBeVisible();
  }
  // Here nothing is left to show without a usable hand-over, so the placeholder must appear. The
  // encoded value is a list with one empty object, and the last entry resolves to /details.
  for (const list of [
    'pemmory-reservations;reservations=%5B%7B%7D%5D',
    'vidazeduro-reservations',
    'morvayne-reservations;reservations=null',
    'restaurant-reservations',
    'spa-history',
    '../details',
  ]) {
    await page.goto(`/bookings/${list}`);
    await expect(page.locator('app-empty-page-placeholder')).toContainText(/yet/);
  }
});

test('the next guest doesn’t see a list that the history keeps', async ({ open, page, logIn, backEnd }) => {
  await logIn();
  await open('/bookings');
  await settled(page);
  await button(page, 'Requests and orders').click();
  await expect(card(page, 'Extra towels')).toBeVisible();
  // Kept so that the next guest can go to the very address that the first guest's list had.
  const handOver = page.url();
  // Has no limit, and says that the session is over. After "Oops" the cards must be gone.
  await backEnd.answer({ path: 'newtime', body: { result: { nor: '0', isLoggedIn: '0' } } });
  await button(page, 'Accept').click();
  await confirm(page, 'Oops');
  await expect(page.getByRole('article')).toHaveCount(0);

  // Puts another customer into the stored user before the second login, so the old address is
  // opened as a different guest.
  await page.evaluate(() => localStorage.setItem('userInfo', '{"customerId":"5077"}'));
  await logIn('user', 'Theo');
  await page.goto(handOver);
  await expect(page.getByText('Nothing booked yet')).toBeVisible();
});
