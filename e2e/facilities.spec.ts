/*
 * Drives the booking forms in a browser and checks both what the guest sees and the exact requests
 * the back end receives. A test typically scripts replies through backEnd, opens a page, fills the
 * form with the small helpers below, closes the alerts and compares the recorded bodies with JSON
 * strings. closeAlert, pickDate and pickTime return only once their overlay is gone, so the next
 * step can follow directly. The tests go from the sign-in redirect through the reservation form
 * and the spa and golf engines to appointments with staff.
 */
import type { Page } from '@playwright/test';
import { addDays, format, nextTuesday, setHours } from 'date-fns';
import { dateOf } from '../demo/guests.ts';
import { type BackEnd, expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { hold } from './hold.ts';
import { press, tabTo, type } from './keyboard.ts';

const RESERVE = 'reservation/v4/receive.json';
const TIMETABLE = 'facility/v2/timetable.json';
const REFUSAL = { result: { nor: '0', msg: 'Fully booked.' } };

/** Within Ada's stay, and still to come in every time zone. */
const soon = () => addDays(new Date(), 2);

/**
 * Playwright ignores exact when the name is a pattern: a string has to match the whole name, while
 * a RegExp decides for itself how much it matches. Buttons that are in the DOM but hidden are left
 * out.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * Several visible buttons may share a name, and clicking such a locator as it is would fail in
 * strict mode, so the last one in document order is taken.
 */
const tap = (page: Page, name: string | RegExp) => button(page, name).last().click();
/**
 * The bodies are compared as text with the output of JSON.stringify, so the order of the keys
 * counts, and so does the difference between 1 and '1'.
 */
const sent = async (backEnd: BackEnd, path: string) => (await backEnd.requests(path)).map(({ body }) => body);
const timeField = (page: Page) => page.locator('app-reservation ion-select').last();

/**
 * The text only has to occur somewhere in the alert. The wait for zero alerts matters because a
 * second one opened too early would make the alertdialog locator ambiguous.
 */
const closeAlert = async (page: Page, text: string | RegExp) => {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(text);
  await press(page, alert.getByRole('button', { name: 'OK', exact: true }));
  await expect(page.locator('ion-alert')).toHaveCount(0);
};

/**
 * Chooses a day by dispatching the ionChange event on the ready picker instead of tapping through
 * its calendar; the last button of the modal then confirms it. The opening pattern also matches a
 * name that goes on after these words, so the helper can be called again to change a day already
 * picked.
 */
const pickDate = async (page: Page, day: Date) => {
  await press(page, button(page, /^Choose a day/));
  const picker = page.locator('ion-datetime');
  await expect(picker).toHaveClass(/datetime-ready/);
  await picker.evaluate((element, value) => element.dispatchEvent(new CustomEvent('ionChange', { detail: { value } })), dateOf(day));
  await page.locator('app-datetime-modal > .buttons ion-button').last().click();
  await expect(picker).toHaveCount(0);
};

/**
 * Waiting for the enabled field lets this run straight after pickDate, while the times of the new
 * day may still be loading. The staff test passes its own select, because the default one looks
 * inside the reservation form.
 */
const pickTime = async (page: Page, time: string, field = timeField(page)) => {
  await expect(field).not.toHaveClass(/select-disabled/);
  await press(page, field);
  await page.getByRole('radio', { name: time }).click();
  await expect(page.locator('ion-popover')).toHaveCount(0);
};

const pickDay = async (page: Page, day: Date) => {
  const cell = button(page, format(day, 'EEEE d MMMM yyyy'));
  // count() answers at once without waiting, so the calendar has to be there first; a cell not yet
  // drawn would otherwise pass for a day of another month.
  await page.locator('app-date-picker').waitFor();
  // One step forward is enough for the days used here, which lie two days ahead: on 30 January the
  // cell for 1 February is found after a single tap.
  if (!(await cell.count())) await tap(page, 'Next month');
  await press(page, cell);
};

/** The booking shows in the itinerary of its day, and in a list of the bookings hub. */
const expectListed = async (page: Page, title: string, day: Date, list = 'Requests and orders') => {
  await page.goto(`/tabs/home/reservations?date=${dateOf(day)}`);
  await expect(page.getByText(title).first()).toBeVisible();
  await page.goto('/bookings');
  await tap(page, list);
  // Exactly one article is expected, so a booking recorded twice, through a double click or a
  // repeated try, would fail here.
  await expect(page.getByRole('article').filter({ hasText: title })).toHaveCount(1);
};

test('without a login, each form leads to the sign-in', async ({ open, page }) => {
  await open('/tabs/home');
  const engines = ['mervana-spa', 'golf-manager', 'mervana-spa/details', 'golf-manager/details'];
  for (const path of ['excursion', 'restaurant', 'spa', 'selectdate/1/a/2/3', 'selecttimeslot', ...engines]) {
    await page.goto(`/tabs/home/${path}`);
    // Either /sign-in or /log-in will do, as long as the address carries a path parameter; its
    // value is not checked.
    await expect(page).toHaveURL(/\/(sign|log)-in\?path=/);
  }
});

test.describe('the reservation form', () => {
  test.beforeEach(({ logIn }) => logIn());

  test('sends an excursion only when it is complete, and keeps it until it is accepted', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/500/);
    // The boat goes on three days of the week, of which one comes soon enough for this stay.
    const day = [1, 2, 3].map((days) => addDays(new Date(), days)).find((date) => [1, 3, 5].includes(date.getDay()))!;
    await open('/tabs/home/excursion;data=401');
    await expect(button(page, 'Book now')).toBeDisabled();
    await press(page, page.getByRole('checkbox'), 'Space');
    await press(page, button(page, 'Book now'));
    // Ticking the box is enough to enable the button, and the alert tells what else is missing.
    // The time is not mentioned yet; it is asked for once a day has been picked.
    await closeAlert(page, 'A day is missing, the number of guests is missing.');

    await type(page, page.getByLabel('Comments'), 'Front seats');
    // Tuesday is not among the weekdays 1, 3 and 5 that the boat goes on, so the form turns it
    // down and the button keeps its bare name, with no day chosen.
    await pickDate(page, nextTuesday(new Date()));
    await closeAlert(page, 'Please try another one!');
    await expect(button(page, 'Choose a day')).toBeVisible();
    // A day is sure to have been found: the longest gap between those weekdays is Saturday and
    // Sunday, so three days in a row contain one of them. On a Friday the candidates are Saturday,
    // Sunday and Monday, and Monday is taken.
    await pickDate(page, day);
    for (const who of ['Adults', 'Adults', 'Children', 'Infants']) await press(page, button(page, `More ${who}`));
    await expect(page.locator('ion-footer')).toContainText('Total: 280.00 €');
    await tap(page, 'Book now');
    await closeAlert(page, 'A time is missing.');
    await pickTime(page, '09:30');
    await expectAccessible(page);
    // Up to here each attempt was stopped in the form itself, without a request.
    expect(await sent(backEnd, RESERVE)).toEqual([]);

    // A failed request gets the general message, a refusal the text from its body. Nothing is
    // filled in again between the rounds, which shows that the form keeps its contents after both.
    for (const [answer, message] of [
      [{ status: 500 }, 'Oops'],
      [{ body: REFUSAL }, 'Fully booked.'],
    ] as const) {
      await backEnd.answer({ path: RESERVE, ...answer, times: 1 });
      await tap(page, 'Book now');
      await closeAlert(page, message);
    }
    // Both clicks happen inside one call in the page, so there is no pause between them in which a
    // test step could see the button change. Only one of them may lead to a request.
    await button(page, 'Book now').evaluate((element: HTMLElement) => [element.click(), element.click()]);
    await closeAlert(page, 'Island by boat is booked for you');
    const party = { product: 401, people: '2', children: '1', infants: '1' };
    const body = JSON.stringify({
      ...party,
      date: `${dateOf(day)} 09:30`,
      text: 'Front seats',
      voucher: '',
      named_room: '',
      lang: 'en_us',
    });
    // The three equal bodies are the failed try, the refused one and the accepted one. A fourth
    // would mean that the double click had booked twice.
    expect(await sent(backEnd, RESERVE)).toEqual([body, body, body]);
    // Only acceptance empties the form: the comment and the total are gone, and the button is
    // disabled as it was at the start.
    await expect(page.getByLabel('Comments')).toHaveValue('');
    await expect(page.locator('ion-footer')).toHaveText('Book now');
    await expect(button(page, 'Book now')).toBeDisabled();
    await expectListed(page, 'Island by boat', day);
  });

  // The two cases differ in their limit and in one key of the body: the spa sends an empty
  // named_room, the restaurant leaves the key out. It is spread in before lang because the bodies
  // are compared as text.
  for (const { path, name, product, limit, time, room } of [
    { path: ['Eat & drink', 'The Olive Press'], name: 'The Olive Press', product: 102, limit: 12, time: '13:30', room: {} },
    { path: ['Spa', 'Hammam'], name: 'Hammam ritual', product: 221, limit: 2, time: '14:00', room: { named_room: '' } },
  ]) {
    test(`books ${name} from its page, for a party within the limit`, async ({ open, page, backEnd }) => {
      await open('/tabs/home');
      for (const step of path) await tap(page, new RegExp(`^${step}`));
      await tap(page, 'Book now');
      await pickDate(page, soon());
      await pickTime(page, time);
      // The loop runs limit + 1 times, so a limit of 12 gives 13 adults. That party is refused
      // with the limit in the alert, and one tap on Fewer Adults brings it to the 12 that are
      // sent.
      for (let i = 0; i <= limit; i++) await tap(page, 'More Adults');
      await tap(page, 'Book now');
      await closeAlert(page, `:${limit}`);
      await tap(page, 'Fewer Adults');
      await expectAccessible(page);
      await tap(page, 'Book now');
      await closeAlert(page, 'is booked for you');
      const party = { product, people: String(limit), children: '0', infants: '0' };
      expect(await sent(backEnd, RESERVE)).toEqual([
        JSON.stringify({ ...party, date: `${dateOf(soon())} ${time}`, text: '', voucher: '', ...room, lang: 'en_us' }),
      ]);
      await page.goto(`/tabs/home/reservations?date=${dateOf(soon())}`);
      await expect(page.getByText(name)).toBeVisible();
    });
  }

  test('takes the day and the time from the keyboard', async ({ open, page, backEnd }) => {
    // With the page's clock held in the hour after noon, today's 19:00 and 20:00 are still to
    // come, whatever the real time of the run.
    await page.clock.setFixedTime(setHours(new Date(), 12));
    await backEnd.answer({ path: TIMETABLE, body: { result: ['19:00', '20:00'] } });
    await open('/tabs/home/restaurant;data=101');
    await press(page, button(page, 'Choose a day'));
    await expect(page.locator('ion-modal')).toBeFocused();
    await expectAccessible(page);
    await tabTo(page, button(page, 'OK'));
    await press(page, button(page, /^Today/));
    await press(page, button(page, 'OK'));
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await expect(timeField(page)).not.toHaveClass(/select-disabled/);
    await press(page, timeField(page));
    await expect(page.locator('ion-popover')).toBeFocused();
    await expectAccessible(page);
    // The arrow key only has to move the focus from 19:00 to 20:00; Enter then takes the focused
    // time and closes the popover.
    await press(page, page.getByRole('radio', { name: '19:00' }), 'ArrowDown');
    await expect(page.getByRole('radio', { name: '20:00' })).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(page.locator('ion-popover')).toHaveCount(0);
    await press(page, button(page, 'More Adults'));
    await press(page, button(page, 'Book now'));
    // No alert is awaited here, so the request may still be on its way and has to be polled for.
    // The list must hold one body, with the second time and not the first.
    await expect.poll(() => sent(backEnd, RESERVE)).toEqual([expect.stringContaining(`"date":"${dateOf(new Date())} 20:00"`)]);
  });

  test('gives up a day that has passed while the app lay open', async ({ open, page, backEnd }) => {
    await page.clock.setFixedTime(setHours(new Date(), 12));
    await backEnd.answer({ path: TIMETABLE, body: { result: ['19:00'] } });
    await open('/tabs/home/restaurant;data=101');
    await pickDate(page, new Date());
    await pickTime(page, '19:00');
    await page.clock.setFixedTime(setHours(addDays(new Date(), 1), 8));
    // Changing the clock alone sends no event to the page. This one stands for the app coming back
    // into view the next morning, when the chosen day is already past.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(button(page, 'Choose a day')).toBeVisible();
    await expect(timeField(page)).toHaveClass(/select-disabled/);
  });

  test('books only a time of the day shown, and offers another try for what has failed', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/500/);
    await backEnd.answer({ path: 'facility/101/show', status: 500, times: 1 });
    await open('/tabs/home/restaurant;data=101');
    await tap(page, 'Try again');
    await pickDate(page, soon());
    await pickTime(page, '19:00');

    // The form now holds 19:00 from the first day, while the times of the second day fail to load.
    // The next reply offers just 22:00, so the earlier choice must not survive, and booking ends
    // in the alert about the missing time.
    await backEnd.answer({ path: TIMETABLE, status: 500, times: 1 });
    await pickDate(page, addDays(soon(), 1));
    await closeAlert(page, 'Oops');
    await expect(button(page, 'Book now')).toBeDisabled();
    await backEnd.answer({ path: TIMETABLE, body: { result: ['22:00'] }, times: 1 });
    await tap(page, 'Try again');
    await tap(page, 'More Adults');
    await tap(page, 'Book now');
    await closeAlert(page, 'A time is missing.');
    expect(await sent(backEnd, RESERVE)).toEqual([]);
  });

  test('leaves the next form alone when the reply to a closed one comes', async ({ open, page }) => {
    // The hold is set before the form is used, so the reply stays back until release() is called,
    // after the first form has closed and a second one has opened.
    const release = await hold(page, RESERVE);
    await open('/tabs/home');
    for (const step of [/^Eat & drink/, /^Thalassa/, 'Book now']) await tap(page, step);
    await pickDate(page, soon());
    await pickTime(page, '19:00');
    await tap(page, 'More Adults');
    await tap(page, 'Book now');
    await page.goBack();
    await expect(page.locator('app-reservation')).toHaveCount(0);
    await page.goForward();
    // The loading overlay takes the taps meanwhile.
    await button(page, 'More Children').dispatchEvent('click');
    release();
    await closeAlert(page, 'is booked for you');
    // The alert for the first booking still appears, but the second form keeps its one child. Had
    // the late reply reset it, as acceptance does for the form that sent it, the guest would be
    // gone.
    await expect(page.locator('ion-footer')).toContainText('Guests: 1');
  });
});

test.describe('the slot engines, west of Greenwich', () => {
  // Honolulu is ten hours behind UTC, so a bare date read as UTC midnight falls on the day before:
  // 2030-05-01 becomes 30 April, 14:00. The checks on days and dates below would reveal such a
  // slip.
  test.use({ timezoneId: 'Pacific/Honolulu' });
  test.beforeEach(({ logIn }) => logIn());

  test('book a spa slot once gender and stage are known', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/500/);
    const day = dateOf(soon());
    for (const path of ['timeperiods', 'mervana/availability']) await backEnd.answer({ path, status: 500, times: 1 });
    // A list with nothing but id 1 does not allow a booking: BOOK stays disabled until a further
    // try fetches the genders again. The body sent in the end carries genderId 3.
    await backEnd.answer({ path: 'genders', body: [{ id: 1 }], times: 2 });
    await open('/tabs/home/mervana-spa', 'StayvaneDemo');
    await press(page, button(page, 'Try again'));
    await pickDay(page, soon());
    await press(page, button(page, 'More Guests'));
    await expect(button(page, 'FIND AVAILABLE TIMES')).toBeDisabled();
    // The arrow key moves the choice from Morning to Afternoon, which is the period shown on the
    // next page and sent as timePeriodId 2.
    await press(page, page.getByRole('radio', { name: 'Morning' }), 'ArrowDown');
    await expectAccessible(page);
    await press(page, button(page, 'FIND AVAILABLE TIMES'));

    await expect(page.getByRole('definition')).toHaveText(['Afternoon', '1', format(soon(), 'EEEE dd MMM yyyy')]);
    await tap(page, 'Try again');
    await press(page, button(page, '13:00'));
    await expect(page.getByText('We can’t take your booking right now.')).toBeVisible();
    await expect(button(page, 'BOOK')).toBeDisabled();
    await tap(page, 'Try again');
    await type(page, page.getByLabel('Additional notes'), 'Quiet, please');
    await expectAccessible(page);
    await backEnd.answer({ path: 'appointment/book', body: REFUSAL, times: 1 });
    await press(page, button(page, 'BOOK'));
    await closeAlert(page, 'Fully booked.');
    await tap(page, 'BOOK');
    // The page has already gone home while the alert is still open, so the address can be checked
    // before the alert is closed.
    await expect(page).toHaveURL('/tabs/home');
    await closeAlert(page, /^\s*Book the spa\s*Thank you, we have received it./);

    // The search failed once before it succeeded, so only the last request is compared.
    expect((await sent(backEnd, 'mervana/availability')).at(-1)).toBe(
      JSON.stringify({ date: `${day} 13:00`, timePeriodId: 2, numberOfPeople: 1, serviceId: 1, revenueCenterId: 6 }),
    );
    // The slot's time is sent without an offset, as the local time at the hotel, so the guest's
    // own time zone must not shift it.
    const availability = { localizedDateFromTime: `${day}T13:00:00`, numberOfPeople: 1, timeLabel: '13:00', index: '0' };
    const body = JSON.stringify({ periodId: 2, availability, comments: 'Quiet, please', genderId: 3, stageId: 3 });
    expect(await sent(backEnd, 'appointment/book')).toEqual([body, body]);
    await expectListed(page, 'Mervana Spa', soon());
  });

  test('book a tee time for each player', async ({ open, page, backEnd }) => {
    const day = dateOf(soon());
    await open('/tabs/home');
    for (const step of [/^Things to do/, /^Activities/, /^Golf/, 'Book a tee time']) await tap(page, step);
    await pickDay(page, soon());
    for (let i = 0; i < 2; i++) await tap(page, 'More Players');
    await tap(page, 'FIND AVAILABLE TIMES');
    await expect(page.getByRole('definition')).toHaveText(['2', format(soon(), 'EEEE dd MMM yyyy')]);
    await expect(page.getByRole('textbox')).toHaveCount(2);
    await type(page, page.getByLabel('Player 1'), 'Ada');
    await press(page, button(page, '08:40'));
    await expectAccessible(page);
    await button(page, 'BOOK').evaluate((element: HTMLElement) => [element.click(), element.click()]);
    await expect(page).toHaveURL('/tabs/home');
    await closeAlert(page, /^\s*Book golf\s*Thank you, we have received it./);

    // The search asks with 10:00 although the slot taken is 08:40, so that hour does not come from
    // the guest's choice of a slot. idResource is a string here and a number in the booking.
    expect(await sent(backEnd, 'golfclubmanager/availability')).toEqual([
      JSON.stringify({ date: `${day} 10:00`, slots: 2, idResource: '12' }),
    ]);
    // There is one entry for each player, all with the same start. The field for the second player
    // was left empty and is sent as null.
    const players = ['Ada', null].map((name) => ({ idType: 9, start: `${day}T08:40:00`, idResource: 12, name }));
    expect(await sent(backEnd, 'bookSlot')).toEqual([JSON.stringify(players)]);
    await expectListed(page, 'Tee time', soon());
  });

  test('leave a guest who has moved on before the reply where they are', async ({ open, page, backEnd }) => {
    await backEnd.answer({ path: 'bookSlot', body: { result: { msg: 'See you on the green' } } });
    const release = await hold(page, 'bookSlot');
    await open(`/tabs/home/golf-manager?idResource=12&guests=1&date=${dateOf(soon())}`);
    for (const step of ['FIND AVAILABLE TIMES', '08:00', 'BOOK']) await tap(page, step);
    await page.goBack();
    await expect(page.locator('app-booking-engine-details')).toHaveCount(0);
    release();
    await closeAlert(page, 'See you on the green');
    // Going from 1 to 2 shows that the form the guest returned to still works and that the late
    // reply has neither reset it nor led the guest home.
    await tap(page, 'More Players');
    await expect(page.locator('output')).toHaveText('2');
    await expect(page).toHaveURL(/golf-manager\?/);
  });

  test('take the query within its limits, and return to the form after a reload', async ({ open, page, backEnd }) => {
    const form = (guests: number, day: Date) => `/tabs/home/golf-manager?idResource=12&guests=${guests}&date=${dateOf(day)}`;
    // Five guests and a day 30 days ahead are both out of range. The number falls back to 0 rather
    // than to the nearest allowed one, and the search stays disabled after a player is added
    // because the day was dropped as well.
    await open(form(5, addDays(new Date(), 30)));
    await expect(page.getByRole('status')).toHaveText('0');
    await tap(page, 'More Players');
    await expect(button(page, 'FIND AVAILABLE TIMES')).toBeDisabled();

    // The null and the empty object must not break the list. The third entry has a time to show,
    // 09:00, but lacks the other details, so it can be opened and not booked.
    await backEnd.answer({ path: 'availability', body: [null, {}, { localizedDateFromTime: '2030-05-01T09:00:00' }] });
    await page.goto(form(4, soon()));
    await expect(page.getByRole('button', { pressed: true })).toHaveAccessibleName(format(soon(), 'EEEE d MMMM yyyy'));
    await tap(page, 'FIND AVAILABLE TIMES');
    await tap(page, '09:00');
    await expect(page.getByText('This time can’t be booked here.')).toBeVisible();
    await expect(button(page, 'BOOK')).toBeDisabled();
    // The reload happens on the details page; the guest lands on the form with the same query,
    // from which the search can be started again at once.
    await page.reload();
    await expect(page).toHaveURL(form(4, soon()));

    await backEnd.answer({ path: 'availability', body: [] });
    await tap(page, 'FIND AVAILABLE TIMES');
    await expect(page.getByText('NO AVAILABLE TIMES')).toBeVisible();
  });
});

test('Mindbody books the last pick among the staff', async ({ open, page, logIn, backEnd }) => {
  const staff = page.locator('app-select-timeslot ion-select');
  await logIn();
  await open('/tabs/home', 'Pellathor');
  for (const step of [/^Spa/, /^Face & body/]) await button(page, step).first().click();
  await button(page, 'BOOK NOW').first().click();
  await expect(page.getByText('(45 minutes) 80 CHF')).toBeVisible();
  await press(page, button(page, 'Send'));
  await closeAlert(page, 'A day is missing.');
  await backEnd.answer({ path: 'getappointments', body: { nor: 1, message: 'Closed today.' }, times: 1 });
  await pickDate(page, addDays(soon(), 1));
  await tap(page, 'Send');
  await closeAlert(page, 'Closed today.');
  await pickDate(page, soon());
  await expectAccessible(page);
  // The same button serves two steps: with a day picked it fetches the free times, and once they
  // are shown it books the chosen one.
  await tap(page, 'Send');

  await expect(staff).toHaveCount(2);
  await tap(page, 'Send');
  await closeAlert(page, 'A time is missing.');
  await pickTime(page, '11:00', staff.first());
  await pickTime(page, '14:00', staff.last());
  // Only one time can be held across the staff, so choosing 14:00 in the last select clears the
  // 11:00 in the first.
  await expect(staff.first()).not.toHaveClass(/has-value/);
  await expectAccessible(page);
  // A refusal without a text gets the general message, one with a text shows its own. The choice
  // survives both, so the same body goes out three times, the last time with success.
  for (const [body, text] of [
    [{ nor: 1 }, 'Something went wrong'],
    [{ result: { nor: '0', msg: 'Helen is ill today.' } }, 'Helen is ill today.'],
  ] as const) {
    await backEnd.answer({ path: 'bookappointment', body, times: 1 });
    await tap(page, 'Send');
    await closeAlert(page, text);
  }
  await tap(page, 'Send');
  await closeAlert(page, 'Thank you for the Reservation.');
  await expect(button(page, 'Choose a day')).toBeVisible();

  const date = dateOf(soon());
  expect((await sent(backEnd, 'getappointments')).at(-1)).toBe(JSON.stringify({ date, sessionid: '8211' }));
  const body = JSON.stringify({ sessionid: '8211', locationid: 2, staffid: 32, date, timeslot: '14:00' });
  expect(await sent(backEnd, 'bookappointment')).toEqual([body, body, body]);
  await page.goto('/bookings');
  await tap(page, 'Spa appointments');
  await expect(page.getByRole('article').filter({ hasText: 'After-sun face care' })).toHaveCount(2);

  // Opened by its address alone, the page has no search behind it and has to say so instead of
  // showing an empty form.
  await page.goto('/tabs/home/selecttimeslot');
  await expect(page.getByText('There are no free times to show')).toBeVisible();
});
