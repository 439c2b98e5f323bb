/*
 * Drives the restaurant booking journey in a browser, from the list with its tag filters and quick
 * finder through the Didoraz or iHost form to the choice of a time, the confirmation and the
 * history. The helpers at the top each wrap one step and wait for its visible result, so the tests
 * can chain them in the order of the pages. Afterwards many tests compare the recorded request
 * bodies with expected JSON, character by character. A prepared answer, route or hold has to be in
 * place before the step that sends the request it is meant for.
 */
import type { Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import { type BackEnd, expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { enter, FAILED } from './booking-steps.ts';
import { hold } from './hold.ts';
import { press, type } from './keyboard.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { onPhone, pressBack } from './phone.ts';
import { REFUSED } from './submitting.ts';
import { arrived, visit } from './visit.ts';

/**
 * The availability, confirmation and reservations addresses hang below this path, so both the
 * pages to open and the expected URLs are built from it.
 */
const LIST = '/tabs/home/cuisine';
const THALASSA = `${LIST}/availability?restaurant=Thalassa&restaurantId=101`;
/**
 * The extra reservationType is what sets this address apart in kind: bookings made from it go to
 * the ihost paths, those made from THALASSA to didoraz/Reservations.
 */
const KUMO = `${LIST}/availability?restaurant=Kumo&restaurantId=103&reservationType=iHostRestaurant`;
const FIND = 'FIND AVAILABLE TIMES';
/**
 * Anchored at the end, so that a request whose path goes on after Reservations is not counted as a
 * booking.
 */
const RESERVATIONS = /didoraz\/Reservations$/;

/** A day of Ada's stay that is still to come in every time zone. */
const DAY = addDays(new Date(), 2);
/**
 * DATE is the day as requests and the history address carry it, SHOWN the same day as pages print
 * it. The dots in SHOWN are literal and the day has two digits, as in "Wed. 05 Mar." before the
 * year.
 */
const DATE = format(DAY, 'yyyy-MM-dd');
const SHOWN = format(DAY, 'EEE. dd MMM. yyyy');

/**
 * For a string name, exact demands the whole name in the same case. Playwright ignores it for a
 * regular expression, so /Thalassa/ still finds a tile whose name says more than that.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tiles = (page: Page) => page.locator('app-facility-tile');
/**
 * Returns the bodies in the order in which the requests were recorded, unparsed, so a comparison
 * with a string also fixes the order of the keys. A pattern passed in must not have the g flag:
 * test() would then remember its position from one request to the next and miss some.
 */
const bodies = async (backEnd: BackEnd, path: RegExp) =>
  (await backEnd.requests()).filter((request) => path.test(request.path)).map(({ body }) => body);

/** Waits until the page transition is over and no request covers the page. */
const settled = async (page: Page) => {
  // During a transition the old and the new page are both visible. The check is repeated until one
  // is left, and only then is it worth looking at the animations.
  await expect(page.locator('app-tabs ion-router-outlet > .ion-page:not(.ion-page-hidden)')).toHaveCount(1);
  // Looks at the whole document, so an endless animation that is running anywhere holds this up
  // until the timeout.
  await page.waitForFunction(() => document.getAnimations().every(({ playState }) => playState !== 'running'));
};

/**
 * Presses a day in the date picker of the form or the finder. The day has to lie in the month that
 * the picker shows or in the next one, because it turns the page once at most.
 */
const pickDay = async (page: Page, day = DAY) => {
  await page.locator('app-date-picker').waitFor();
  const date = button(page, format(day, 'EEEE d MMMM yyyy'));
  // count() doesn't wait, so without the waitFor above a picker that is still loading would look
  // like one that lacks the day. Example: on the 30th of a month with 30 days, DAY is the 2nd of
  // the next month, the button is missing and the month is turned first.
  if (!(await date.count())) await press(page, button(page, 'Next month'));
  await press(page, date);
};

/**
 * Presses "More guests", "More adults" and so on as often as the count says. The presses add to
 * what the counter already shows, and a count of 0 or an empty party presses nothing, which some
 * callers rely on.
 */
const add = async (page: Page, party: Readonly<Record<string, number>>) => {
  for (const [who, count] of Object.entries(party)) for (let i = 0; i < count; i++) await press(page, button(page, `More ${who}`));
};

/**
 * Expects the finder to be open already, fills it in and sends it. The guests are added to those
 * it still holds from an earlier search, and it returns once no dialog is left over the list.
 */
const quickSearch = async (page: Page, guests: number, time: string, day = DAY) => {
  await expect(page.getByRole('dialog', { name: 'AVAILABLE OPTIONS' })).toBeVisible();
  await settled(page);
  await add(page, { guests });
  await pickDay(page, day);
  await press(page, button(page, time));
  await press(page, button(page, FIND));
  await expect(page.locator('ion-modal')).toHaveCount(0);
};

/**
 * Completes the form and moves on to the page with the times. It can be called on a form that is
 * partly filled in: the party is added to the one there, and the day is pressed again.
 */
const sendForm = async (page: Page, party: Readonly<Record<string, number>>) => {
  await add(page, party);
  await pickDay(page);
  await press(page, button(page, FIND));
  // This heading also appears when the search has been refused, so the helper returns in that case
  // too and the caller finds "Try again" on the page.
  await expect(page.getByRole('heading', { name: 'DETAILS' })).toBeVisible();
  await settled(page);
};

/**
 * Ticks one tag in each of the named groups and applies them. It needs a list without ticked tags,
 * since the button that opens the dialog is called "Filters (2)" or the like once there are some.
 */
const tick = async (page: Page, ticks: Readonly<Record<string, string>>) => {
  await button(page, 'Filter the restaurants').click();
  for (const [group, tag] of Object.entries(ticks)) {
    await button(page, group).click();
    await page.getByRole('checkbox', { name: tag }).click();
    // The dialog below has a button of the same name, so this one is looked up inside the
    // selection on top.
    await page.locator('app-filter-selection').getByRole('button', { name: 'APPLY FILTERS' }).click();
    await expect(page.locator('app-filter-selection')).toHaveCount(0);
    // The count in the group's name shows that the selection has handed its tag back. Opening the
    // next group before that could lose it from view.
    await expect(button(page, `${group} (1)`)).toBeVisible();
  }
  await button(page, 'APPLY FILTERS').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
};

/**
 * Checks the text of an alert before closing it with the given button.
 */
const answer = async (page: Page, text: string | RegExp, choice = 'OK') => {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: choice, exact: true }).click();
  // Waits for the alert to go, so that it neither covers the next click nor passes for the next
  // alert.
  await expect(alert).toHaveCount(0);
};

/**
 * The rows must match in number, order and full text, so a row too many on the confirmation fails
 * the test as well. Quick finder bookings end with an additional row, 20714.
 */
const expectConfirmed = async (page: Page, rows: readonly string[]) => {
  await expect(page).toHaveURL(`${LIST}/confirmation`);
  await expect(page.getByRole('definition')).toHaveText([...rows]);
};

/**
 * Loads the page anew instead of navigating inside the app, so the row can't come from anything
 * the app merely held in memory.
 */
const expectInHistory = async (page: Page, row: RegExp) => {
  await page.goto(`${LIST}/reservations?date=${DATE}`);
  await expect(page.locator('app-history-list')).toContainText(row);
};

/** Ada's Didoraz reservation at Thalassa, as it goes over the wire. */
const didorazBody = (
  sent: string,
  areaId: number,
  time: string,
  party: object,
  comments?: string,
  resortReservationId: unknown = 20714,
) => {
  const holder = { name: 'Ada Marlow', roomNumber: '214' };
  // The moment of booking can't be known in advance, so it is copied from the sent body. The
  // pattern insists on UTC with milliseconds. If the body has another shape the value is
  // undefined, JSON.stringify leaves the key out, and the comparison fails.
  const bookingDateTime = /"bookingDateTime":"([\d-]{10}T[\d:]{8}\.\d{3}Z)"/.exec(sent)?.[1];
  // Without notes, comments is undefined and vanishes from the JSON, whereas the null fields stay.
  // A body that sent "comments":null would therefore not match.
  const rest = { comments, packages: '', status: 1, arrival: null, departure: null, isGroup: false, resortReservationId, customerId: null };
  // The spreads are grouped for reading, but their sequence is the order of the keys on the wire
  // and has to stay. The party goes in twice, at the top and inside the one detail. ruleID follows
  // the area: area 1 gives 41, area 2 gives 42.
  return JSON.stringify({
    ...{ resortId: 1, restaurantId: 101, areaId, extCustId: null, servingPeriodId: 3, ...party },
    ...{ reservationDateTime: `${DATE}T${time}:00Z`, bookingDateTime, ...holder, ruleID: 40 + areaId, status: 1 },
    reservationDetails: [{ id: 0, ...holder, ...party, ...rest }],
  });
};

test.describe('reserving', () => {
  // Puts the browser many hours behind UTC, while the bodies must carry the restaurant's own
  // clock. A table at 19:30 has to go out as T19:30:00Z, and a conversion from local time would
  // shift it by seven or eight hours.
  test.use({ timezoneId: 'America/Los_Angeles' });
  test.beforeEach(({ logIn }) => logIn());

  test('through the quick finder, by keyboard', async ({ open, page, backEnd }) => {
    await open(LIST, 'Yavrel');
    await expect(tiles(page)).toHaveCount(4);
    await expectAccessible(page);
    await press(page, button(page, 'AVAILABLE OPTIONS'));
    await expect(button(page, FIND)).toBeDisabled();
    await settled(page);
    await expectAccessible(page);
    // Seven presses, yet the searches and the confirmation below say 6: the finder stops counting
    // there.
    await quickSearch(page, 7, '19:30');
    await expect(tiles(page)).toHaveText([/Thalassa/]);
    await expectAccessible(page);
    await press(page, button(page, /Thalassa/));
    await expect(button(page, 'RESERVE')).toBeEnabled();
    // The finder has already settled the time, so the page offers no others and RESERVE can be
    // pressed at once.
    await expect(page.getByRole('heading', { name: 'TIMES' })).toHaveCount(0);
    await settled(page);
    await press(page, button(page, 'RESERVE'));
    await expectConfirmed(page, ['Thalassa', 'Ada Marlow', '6', SHOWN, '19:30', '20714']);
    await expectAccessible(page);

    // One search names no restaurant, the other asks for restaurant 101 alone. Both have to be
    // among the requests, in whatever order and whatever else was sent.
    expect(await bodies(backEnd, /Search\/20714$/)).toEqual(
      expect.arrayContaining([
        `{"date":"${DATE} 15:00:00","adults":6,"servingPeriodIds":[3]}`,
        `{"date":"${DATE} 15:48:00","adults":6,"restaurantId":101,"servingPeriodIds":[3]}`,
      ]),
    );
    const sent = await bodies(backEnd, RESERVATIONS);
    // Comparing the whole list also proves that a single booking went out. The finder asks for
    // guests without telling children apart, so those fields are null here, while the form sends
    // numbers, even 0.
    expect(sent).toEqual([didorazBody(sent[0]!, 1, '19:30', { adults: 6, children: null, babyChair: null })]);

    // One step back from the confirmation has to reach the list and not the page on which the
    // table was booked, where it could be reserved again.
    await page.goBack();
    await expect(page).toHaveURL(LIST);
    await settled(page);
    await press(page, button(page, 'My Dining Reservations'));
    await press(page, button(page, format(DAY, 'EEEE d MMMM')));
    await expect(page.locator('app-history-list')).toContainText('19:30');
    await expectAccessible(page);
  });

  test('through the Didoraz form, past a refusal and a failure', async ({ open, page, backEnd, expectedErrors }) => {
    // The tests that bring about a status 500 put FAILED among the errors they expect.
    expectedErrors.push(FAILED);
    const facility = '/tabs/home/facility-final?id=101&restaurant=Thalassa';
    await open(facility, 'StayvaneDemo');
    await button(page, 'Reserve a table').click();
    await expect(page.getByRole('textbox', { name: 'NAME', exact: true })).toHaveValue('Ada Marlow');
    await settled(page);
    await add(page, { children: 1 });
    await pickDay(page);
    // A name, a day and a child are not enough: the search stays closed until there is an adult.
    await expect(button(page, FIND)).toBeDisabled();
    await expectAccessible(page);
    // Limited to one use, so that "Try again" below gets the back end's regular answer.
    await backEnd.answer({ path: 'Availability/Search', body: REFUSED, times: 1 });
    // The party is limited to six. With the child from above and one baby, four of the five
    // presses for adults count: 1 + 1 + 4 = 6, which is why the body below says adults 4.
    await sendForm(page, { babies: 1, adults: 5 });
    await button(page, 'Try again').click();
    await expect(page.getByRole('definition')).toHaveText(['Ada Marlow', '6', SHOWN]);
    await expect(button(page, /^\d\d:\d\d$/)).toHaveText(['19:00', '19:30', '20:00', '21:00', '21:30', '22:00', '22:30']);
    await expect(button(page, 'RESERVE')).toBeDisabled();
    await type(page, page.getByRole('textbox', { name: 'ADDITIONAL NOTES' }), 'A birthday');
    await expectAccessible(page);

    // This time is on offer but turns out to be taken when it is booked. That is the first of
    // three failed attempts, and the form has to survive them with its notes.
    await button(page, '22:30').click();
    await button(page, 'RESERVE').click();
    await answer(page, /Thalassa\s*This table has just been taken/);
    await button(page, '21:00').click();
    // After a status 500 nobody knows whether the table was booked, so the message has to say so.
    // The refusal prepared next is a clear no and shows its own reason instead.
    await backEnd.answer({ path: 'didoraz/Reservations', status: 500, times: 1 });
    await button(page, 'RESERVE').click();
    await answer(page, 'may have gone through');
    await backEnd.answer({ path: 'didoraz/Reservations', body: REFUSED, times: 1 });
    await button(page, 'RESERVE').click();
    await answer(page, /Thalassa\s*Not today/);
    // Two quick clicks must lead to one booking, which the list with a single body below confirms.
    await button(page, 'RESERVE').dblclick();
    await expectConfirmed(page, ['Thalassa', 'Ada Marlow', '6', SHOWN, '21:00']);
    await expect(page.getByText('A birthday').filter({ visible: true })).toBeVisible();
    // Drops the three attempts that failed: the taken 22:30, the status 500 and the refusal.
    const sent = (await bodies(backEnd, RESERVATIONS)).slice(3);
    expect(sent).toEqual([didorazBody(sent[0]!, 1, '21:00', { adults: 4, children: 1, babyChair: 1 }, 'A birthday')]);

    await settled(page);
    await page.goBack();
    await expect(page).toHaveURL(facility);
    // Going back must skip the pages between the restaurant and the confirmation. Going forward
    // again then has to show the same rows as before.
    await expect(page.locator('app-restaurants-availability, app-restaurants-booking-details')).toHaveCount(0);
    await page.goForward();
    await expectConfirmed(page, ['Thalassa', 'Ada Marlow', '6', SHOWN, '21:00']);
    await expectInHistory(page, /Dinner at Thalassa.*Dinner at Thalassa.* 6$/);
  });

  test('through the iHost form, with a new number that the profile fails to take', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    // Has no limit, so the profile can't be updated during this whole test. The booking must go
    // through regardless and carry the new number.
    await backEnd.answer({ path: 'users/update', status: 500 });
    await backEnd.answer({ path: 'ihost/restaurant', body: REFUSED, times: 1 });
    await open(KUMO, 'StayvaneDemo');
    const mobile = page.getByRole('textbox', { name: 'MOBILE' });
    await expect(mobile).toHaveValue('+447700900142');
    await add(page, { adults: 2 });
    await pickDay(page);
    await expect(button(page, FIND)).toBeEnabled();
    // The space is what makes this number unacceptable; the same digits without it pass in the
    // next step.
    await mobile.fill('+30 69');
    await expect(button(page, FIND)).toBeDisabled();
    await mobile.fill('+3069');
    // One step on the slider leads to 18:30, the time that the search bodies below must contain.
    await press(page, page.getByRole('slider', { name: 'TIME' }), 'ArrowDown');
    await expect(page.getByRole('slider', { name: 'TIME' })).toHaveAttribute('aria-valuetext', '18:30');
    await expectAccessible(page);
    // The two adults and the day are in place already, so the empty party adds nobody and the day
    // is merely pressed again.
    await sendForm(page, {});
    await press(page, button(page, 'Try again'));

    await expect(page.getByRole('group', { name: 'LOCATION' }).getByRole('button')).toHaveText(['Counter', 'Garden table', 'Tatami room']);
    await press(page, button(page, 'Counter'));
    await press(page, button(page, '19:30'));
    // Another location has its own times, so the 19:30 chosen at the counter must not be carried
    // over, and RESERVE waits for a new choice.
    await press(page, button(page, 'Garden table'));
    await expect(button(page, /^\d\d:\d\d$/)).toHaveText(['20:00', '21:00']);
    await expect(button(page, 'RESERVE')).toBeDisabled();
    await press(page, button(page, '21:00'));
    await expectAccessible(page);
    // A successful status with an empty body doesn't confirm anything, so the app has to treat it
    // like a failure with an unknown outcome.
    await backEnd.answer({ path: 'ihost/booking/create', body: {}, times: 1 });
    await press(page, button(page, 'RESERVE'));
    await answer(page, 'may have gone through');
    await press(page, button(page, 'RESERVE'));
    await expectConfirmed(page, ['Kumo', 'Ada Marlow', '2', SHOWN, '21:00']);

    // One update in all, although RESERVE is pressed twice: its failure is not followed by another
    // attempt.
    expect(await bodies(backEnd, /users\/update/)).toEqual(['{"customerId":"5014","mobile":"+3069"}']);
    const search = `{"restaurantId":"103","dateTime":"${DATE} 18:30","covers":2,"channel":"ALL"}`;
    // Two equal searches, the refused one and its repetition. The restaurant's id is a string here
    // but a number in the booking below.
    expect(await bodies(backEnd, /ihost\/restaurant/)).toEqual([search, search]);
    // Gives table T60 to 20:00 and T61 to 21:00, so the tableName expected below belongs to the
    // chosen time.
    const slots = ['20:00', '21:00'].map((time, i) => ({ time, available: true, tableName: `T6${i}` }));
    expect((await bodies(backEnd, /ihost\/booking/)).at(-1)).toBe(
      JSON.stringify({
        ...{ email: 'ada@marlow.example', firstName: 'Ada', lastName: 'Marlow', phone: '+3069' },
        ...{ selectedTime: `${DATE} 21:00:00`, covers: 2, restaurantId: 103, language: 'en' },
        categoryInfo: { id: 6, name: '{"en":"Garden table","de":"Gartentisch"}', hidden: false, slots },
        tableName: 'T61',
      }),
    );
    await expectInHistory(page, /Dinner at Kumo/);
  });

  // A row holds the engine, the form's address, the choices that lead to a table, the pattern of
  // the booking request and what its body must say about the guest. Didoraz takes the full name
  // and the room, iHost an email address and the name in two parts.
  for (const [engine, address, choices, booking, sent] of [
    ['Didoraz', THALASSA, ['21:00'], RESERVATIONS, { name: 'Ada Marlow', roomNumber: '214' }],
    ['iHost', KUMO, ['Counter', '19:30'], /ihost\/booking/, { email: 'ada@marlow.example', firstName: 'Ada', lastName: 'Marlow' }],
  ] as const) {
    test(`waits for the guest’s name if it has failed to load: ${engine}`, async ({ open, page, backEnd, expectedErrors }) => {
      expectedErrors.push(FAILED);
      // Fails the request in the browser, before it reaches the back end, until the route is
      // removed further down.
      await page.route(/customer\/show/, (route) => route.fulfill({ status: 500, json: {} }));
      await open(address, 'StayvaneDemo');
      // With no profile loaded nothing is filled in, so a name is typed to open the search. It
      // must not end up in the booking, which is expected to have the full name from the profile.
      await page.getByRole('textbox', { name: 'NAME' }).fill('Ada');
      if (engine === 'iHost') await page.getByRole('textbox', { name: 'MOBILE' }).fill('+3069');
      await sendForm(page, { adults: 2 });
      for (const choice of choices) await press(page, button(page, choice));
      await press(page, button(page, 'RESERVE'));
      await answer(page, 'We couldn’t load your details');
      // Without the profile nothing may be sent, not even with the typed name.
      expect(await bodies(backEnd, booking)).toEqual([]);

      await page.unroute(/customer\/show/);
      // The same button must load the details again and then book, without sending the guest back
      // to the form. Matching against a list of one also rules out a second booking.
      await press(page, button(page, 'RESERVE'));
      await expect(page).toHaveURL(`${LIST}/confirmation`);
      expect((await bodies(backEnd, booking)).map((body) => JSON.parse(body) as object)).toMatchObject([sent]);
    });
  }

  test('leaves the form with one step back, also after a reload has led there from the next page', async ({ open, page, logIn }) => {
    await logIn();
    await open(LIST, 'Yavrel');
    await visit(page, THALASSA);
    await sendForm(page, { adults: 1 });
    // The page with the times doesn't outlast a reload; the app shows the form in its place. One
    // step back from there must reach the list and not the form once more.
    await page.reload();
    await expect(page).toHaveURL(THALASSA);
    await settled(page);
    await page.goBack();
    await expect(page).toHaveURL(LIST);
  });

  test('leads on to the restaurants, also past a message that the guest has tapped meanwhile', async ({ open, page, backEnd }) => {
    // Where a test plays a phone, this runs before the app is opened. The function it returns
    // hands the app a native event, such as the tap on a notification.
    const tell = await onPhone(page);
    await backEnd.answer({ path: '/version', body: { status: '0' } });
    await open(LIST, 'Yavrel');
    await visit(page, THALASSA);
    await sendForm(page, { adults: 1 });
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '4' } } });
    await expect(page).toHaveURL('/bookings');
    await arrived(page);
    // Back from the bookings, the times are still there to choose from without a new search.
    await pressBack(page);
    await button(page, '21:00').click();
    await button(page, 'RESERVE').click();
    await expect(page).toHaveURL(`${LIST}/confirmation`);
    await settled(page);
    // Neither the bookings nor the form may turn up on the way back, although the guest has been
    // on both.
    await page.goBack();
    await expect(page).toHaveURL(LIST);
  });

  test('leaves an empty form behind, also past a tapped tip of the day', async ({ open, page, backEnd }) => {
    const tell = await onPhone(page);
    await backEnd.answer({ path: '/version', body: { status: '0' } });
    await open(LIST, 'Yavrel');
    await visit(page, THALASSA);
    await add(page, { adults: 1 });
    await backEnd.answer({ path: 'tipperday', body: { result: { nor: '1', id: 1, title: 'Sunset at the pier' } } });
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '10', serviceType: 'tipperday' } } });
    // The tip opens in a dialog above the form, so closing it returns to the form as it was.
    await page.locator('ion-modal').getByRole('button', { name: 'Close' }).click();
    await sendForm(page, { adults: 1 });
    await button(page, '21:00').click();
    await button(page, 'RESERVE').click();
    await expect(page).toHaveURL(`${LIST}/confirmation`);
    await settled(page);
    await visit(page, THALASSA);
    await expect(page.getByRole('textbox', { name: 'NAME', exact: true })).toHaveValue('Ada Marlow');
    // The name comes from the profile, but the party and the day of the first booking must be
    // gone, or the search would be open.
    await expect(button(page, FIND)).toBeDisabled();
  });

  test('takes no second table in a form that the guest has found again past a tapped message', async ({ open, page, backEnd }) => {
    const tell = await onPhone(page);
    const notes = page.getByRole('textbox', { name: 'ADDITIONAL NOTES' });
    await enter(page);
    await backEnd.answer({ path: '/version', body: { status: '0' } });
    await open(LIST, 'Yavrel');
    await visit(page, THALASSA);
    await sendForm(page, { adults: 1 });
    await notes.fill('A birthday');
    await button(page, '21:00').click();
    // Keeps the booking request waiting until release is called, so it has to be set up before
    // RESERVE. That leaves time to walk away from the page and come back while the outcome is
    // open.
    const release = await hold(page, 'didoraz/Reservations');
    await button(page, 'RESERVE').click();
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '10', id: '306' } } });
    await expect(page).toHaveURL('/tabs/home');
    await expect(notes).toHaveCount(0);
    await page.goBack();
    // The booking is still under way here, so the form shows what the guest wrote.
    await expect(notes).toHaveValue('A birthday');
    release();
    await answer(page, /Thalassa/);
    // Once the outcome is known, the form found again has to be emptied. Otherwise one more press
    // would book a second table.
    await expect(notes).toHaveValue('');
    await expect(button(page, 'RESERVE')).toBeDisabled();
  });

  test('by voucher, after a reload has led back to the form', async ({ open, page, backEnd }) => {
    // Playwright runs this before the page's own scripts on each load, the reload at the end
    // included, so these entries are back in place then.
    await page.addInitScript(() => {
      Object.assign(localStorage, { loggedInWithRoom: '1', hotelId: '2', groupHotelId: '2' });
      // As the list has left it when it opened this page.
      sessionStorage.setItem('urlTexts', '["Thalassa"]');
    });
    // Opens the page with the times directly. There is no search behind it, so the app has to lead
    // to the form, as after a reload.
    await open(THALASSA.replace('availability', 'details'), 'Querrow');
    await expect(page).toHaveURL(THALASSA);
    await sendForm(page, { adults: 1 });
    await button(page, '22:00').click();
    await button(page, 'RESERVE').click();
    await expectConfirmed(page, ['Thalassa', 'Ada Marlow', '1', SHOWN, '22:00', '20714']);
    expect(await bodies(backEnd, /Search\/720714$/)).toHaveLength(1);
    const sent = await bodies(backEnd, RESERVATIONS);
    // Here the reservation id goes out as the string "720714" and not as the number 20714 that the
    // confirmation shows. The sitting is in area 2, hence ruleID 42.
    expect(sent).toEqual([didorazBody(sent[0]!, 2, '22:00', { adults: 1, children: 0, babyChair: 0 }, undefined, '720714')]);

    // Without the stored profile the reloaded confirmation can still give thanks, but it must not
    // show rows about a booking.
    await page.evaluate(() => localStorage.removeItem('userInfo'));
    await page.reload();
    await expect(page.getByText('Thank you, your booking')).toBeVisible();
    await expect(page.getByRole('definition')).toHaveCount(0);
  });
});

test.describe('the list', () => {
  test('follows the ticked tags, and a quick search drops them', async ({ open, page, backEnd, logIn }) => {
    await logIn();
    await open(LIST, 'Yavrel');
    await tick(page, { 'Cuisine Type': 'Japanese', Location: 'Indoors' });
    await expect(tiles(page)).toHaveText([/Kumo/]);
    // Takes the last request, because ticking goes group by group. It has to carry both tags, in
    // this order.
    expect((await bodies(backEnd, /filtered/)).at(-1)).toBe('{"filters":[23,15],"productType":"facilitycategory","productId":1}');
    await press(page, button(page, 'Filters (2)'));
    await expectAccessible(page);
    await press(page, button(page, 'Remove Indoors'));
    await expect(button(page, 'Filters (1)')).toBeVisible();

    await button(page, 'AVAILABLE OPTIONS').click();
    await quickSearch(page, 2, '22:30');
    // Thalassa is back, so the tag that was still ticked no longer narrows the list.
    await expect(tiles(page)).toHaveText([/Thalassa/, /Kumo/]);
    await button(page, /Thalassa/).click();
    await button(page, 'RESERVE').click();
    await answer(page, 'This table has just been taken');
    await button(page, 'Edit').click();
    // The restaurant whose table proved to be taken must leave the results, or the guest would run
    // into the same message again.
    await expect(tiles(page)).toHaveText([/Kumo/]);
    await settled(page);

    // The time has gone between the search and the tap.
    const sittings = [{ dateTimeFrom: `${DATE}T19:00:00`, availableGuests: 2 }];
    // Offers 19:00 although the search was for 22:30. The page then has to list what is left and
    // wait for a choice, not pick the other time by itself.
    await backEnd.answer({ path: 'Availability/Search', body: [{ restaurantId: 103, sittings }], times: 1 });
    await button(page, /Kumo/).click();
    await expect(button(page, '19:00')).toBeVisible();
    await expect(button(page, 'RESERVE')).toBeDisabled();
    await button(page, 'Edit').click();
    await button(page, 'CLEAR').click();
    // Clearing the finder ends the search, so the restaurants it had left out return.
    await expect(tiles(page)).toHaveCount(4);
  });

  test('says what has failed, and shows nothing as free meanwhile', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    for (const path of ['filtered', 'entityTag']) await backEnd.answer({ path, status: 500, times: 1 });
    // Prepared now but used much later: the quick search of a visitor waits for the log-in, and
    // the first request goes out after that.
    await backEnd.answer({ path: 'Availability/Search', body: REFUSED, times: 1 });
    await open(LIST, 'Yavrel');
    await button(page, 'Try again').click();
    await expect(tiles(page)).toHaveCount(4);
    await button(page, 'Filter the restaurants').click();
    await button(page, 'Try again').click();
    await expect(page.locator('app-filters ion-content button')).toHaveText(['Cuisine Type', 'Location']);
    await settled(page);
    await expectAccessible(page);
    await press(page, button(page, 'Location'));
    await expect(page.getByRole('checkbox')).toHaveCount(3);
    // The selection lies above the filters, and the dialog below is made inert so that the
    // keyboard can't wander into it.
    await expect(page.locator('ion-modal[inert]')).toHaveCount(1);
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    // Escape closes the upper dialog only; the filters remain open.
    await expect(page.locator('ion-modal')).toHaveCount(1);
    await button(page, 'CLEAR ALL FILTERS').click();
    await expect(page.locator('ion-modal')).toHaveCount(0);

    await button(page, 'AVAILABLE OPTIONS').click();
    await quickSearch(page, 2, '19:00');
    // Nothing has been searched before the log-in, so no restaurant may look free. The same holds
    // after it, while the search has failed.
    await expect(tiles(page)).toHaveCount(0);
    await button(page, 'Log in').click();
    await button(page, 'LOGIN').click();
    await fill(page, ada);
    await submitLogIn(page);
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(tiles(page)).toHaveCount(0);
    await button(page, 'Try again').click();
    await expect(tiles(page)).toHaveText([/Thalassa/]);
  });

  test('reopens the quick finder for a restaurant without a free time', async ({ open, page, logIn }) => {
    await logIn();
    await open(LIST, 'Yavrel');
    await tick(page, { Location: 'In the garden' });
    await button(page, /Olive Press/).click();
    await expect(button(page, FIND)).toBeVisible();
    await settled(page);
    await add(page, { adults: 1 });
    await pickDay(page);
    await button(page, FIND).click();
    await answer(page, 'Currently there is no availability', 'Quick Finder');
    await expect(page.getByRole('dialog', { name: 'AVAILABLE OPTIONS' })).toBeVisible();
    await expect(page).toHaveURL(LIST);
    // Four tiles again: opening the finder from the alert has also dropped the ticked location.
    await expect(tiles(page)).toHaveCount(4);
  });

  test('leads from a full restaurant’s own page to a table at another', async ({ open, page, logIn, backEnd }) => {
    await logIn();
    // One empty answer makes this restaurant look full. The quick search afterwards gets the
    // regular results and finds a table at the other.
    await backEnd.answer({ path: 'Availability/Search', body: [], times: 1 });
    await open(THALASSA, 'Yavrel');
    await add(page, { adults: 1 });
    await pickDay(page);
    await button(page, FIND).click();
    await answer(page, 'Currently there is no availability', 'Quick Finder');
    await quickSearch(page, 2, '21:30');
    await button(page, /Kumo/).click();
    await button(page, 'RESERVE').click();
    await expectConfirmed(page, ['Kumo', 'Ada Marlow', '2', SHOWN, '21:30', '20714']);
  });
});

test.describe('who may reserve', () => {
  test('a quick search from before the log-in must be for a day of the stay', async ({ open, page, backEnd }) => {
    await open(LIST, 'Yavrel');
    await button(page, 'AVAILABLE OPTIONS').click();
    // Ten days ahead lies outside Ada's stay, but before the log-in the app can't know that and
    // accepts the day.
    await quickSearch(page, 2, '19:00', addDays(new Date(), 10));
    await button(page, 'Log in').click();
    await button(page, 'LOGIN').click();
    await fill(page, ada);
    await submitLogIn(page);
    await button(page, 'Choose another day').click();
    await expect(button(page, FIND)).toBeDisabled();
    // The unsuitable day is caught in the app, so no search for it may have gone out.
    expect(await backEnd.requests('Availability/Search')).toEqual([]);
    // The finder still holds the two guests from before, so 0 adds none and only the day and the
    // time change.
    await quickSearch(page, 0, '19:30');
    await expect(tiles(page)).toHaveText([/Thalassa/, /Kumo/]);
  });

  test('a guest without a login arrives at the form after logging in', async ({ open, page }) => {
    await open(KUMO);
    await fill(page, { 'Room number': '214', Surname: 'Marlow' });
    await submitLogIn(page);
    // The address is the one first asked for, with its parameters, so the log-in hasn't lost the
    // restaurant.
    await expect(page).toHaveURL(KUMO);
    await expect(page.getByRole('textbox', { name: 'NAME', exact: true })).toHaveValue('Ada Marlow');
  });

  test('one without a stay connects it, and before arrival stops at three tables', async ({ open, page, logIn, backEnd }) => {
    const arrival = addDays(new Date(), 30);
    await backEnd.answer({ path: 'currentguest', body: { result: { nor: '1' } } });
    await logIn('user', 'Theo');
    await open(LIST, 'Yavrel');
    await button(page, 'AVAILABLE OPTIONS').click();
    await quickSearch(page, 2, '19:00');
    await button(page, /Thalassa/).click();
    await answer(page, 'connect your room booking', 'Cancel');
    // No page of the app to step back to, so its first screen opens.
    await expect(page).toHaveURL('/walkthrough');
    // The form asks the same question when it is opened by its address, so the check doesn't
    // depend on coming from the list.
    await page.goto(THALASSA);
    await answer(page, 'connect your room booking', 'Cancel');
    await page.goto(LIST);
    await button(page, 'AVAILABLE OPTIONS').click();
    await quickSearch(page, 2, '19:00');
    await button(page, /Thalassa/).click();
    await answer(page, 'connect your room booking', 'CONNECT MY BOOKING');
    await button(page, 'Ref: PMS21930').click();
    await button(page, 'ACTIVATE BOOKING').click();
    await expect(page).toHaveURL('/tabs/home');
    await page.goto(LIST);
    await button(page, 'AVAILABLE OPTIONS').click();
    await quickSearch(page, 2, '19:00', arrival);
    // The search survives the booking, so after one step back the same tile can be tapped again
    // without a new quick search.
    for (let i = 0; i < 3; i++) {
      await button(page, /Thalassa/).click();
      await button(page, 'RESERVE').click();
      await expect(page.getByText('Thank you, your booking')).toBeVisible();
      await settled(page);
      await page.goBack();
    }
    // Three tables are booked by now. The fourth attempt ends at the tile, before a table can be
    // chosen.
    await button(page, /Thalassa/).click();
    await answer(page, 'You have exceeded');
    await expect(page).toHaveURL('/tabs/home');

    await page.goto(LIST);
    // The limit also holds for the finder, after a fresh load of the list.
    await button(page, 'AVAILABLE OPTIONS').click();
    await answer(page, 'You have exceeded');
    await expect(page).toHaveURL('/tabs/home');
    await expect(page.locator('ion-modal')).toHaveCount(0);
    // The alert has closed the dialog below it, too.
    await expect(page.getByRole('navigation')).toBeVisible();
  });
});

test('the table that a visitor has chosen is still there after the log-in', async ({ open, page }) => {
  await page.addInitScript(() => {
    // Another guest has logged out here before.
    Object.assign(localStorage, { hotelId: '2', groupHotelId: '2', lastCustomerId: '77' });
    sessionStorage.setItem('urlTexts', '["Thalassa"]');
  });
  await open(THALASSA, 'Querrow');
  await page.getByRole('textbox', { name: 'NAME' }).fill('Ada Marlow');
  await add(page, { adults: 2 });
  await pickDay(page);
  // For a visitor this leads to the log-in form first; the search has to wait until the guest is
  // known.
  await press(page, button(page, FIND));
  await fill(page, ada);
  await submitLogIn(page);
  await expect(page.getByRole('heading', { name: 'DETAILS' })).toBeVisible();
  // The day was chosen before the log-in, so seeing it here shows that the form's content was
  // carried across.
  await expect(page.locator('app-restaurants-booking-details')).toContainText(SHOWN);
});
