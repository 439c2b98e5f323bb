/*
 * Walks guests through their stays against a back end whose answers the tests set: connecting a
 * booking, activating or unlinking it, and cancelling what the itinerary lists. What the screen
 * shows is compared with the bodies posted and with the login kept in localStorage, which
 * activating and unlinking change. An answer with times: 1 stands for a single failure or delay,
 * so the same step can be repeated and succeed. Delays and hold make answers arrive late, to show
 * that a newer choice or an ended session wins over them.
 */
import type { Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { bodies, button, card, confirm, enter, FAILED, settled } from './booking-steps.ts';
import { hold } from './hold.ts';
import { press, type } from './keyboard.ts';
import { onPhone } from './phone.ts';
import { arrived, goTo, visit } from './visit.ts';

const ITINERARY = '/tabs/home/my-list-reservations';
const CANCELLED = /Confirmation\s*Your reservation has been cancelled/;

/**
 * Counts from today in the time zone of the test process, not the one a test sets for the browser
 * with timezoneId. On 28 January, day(10, 'dd MMM') gives 07 Feb.
 */
const day = (offset: number, pattern = 'yyyy-MM-dd') => format(addDays(new Date(), offset), pattern);
/**
 * A missing entry reads as an empty object. An expectation that a property is absent therefore
 * also holds when nobody is logged in at all.
 */
const login = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem('userInfo') ?? '{}') as object);
/**
 * Without exact, the title may be just a part of the button’s name, so a tile that also tells its
 * time is still found.
 */
const tile = (page: Page, title: string) => page.getByRole('button', { name: title });

const fillGuest = async (page: Page, bookingNumber: string) => {
  await page.locator('.iti').waitFor();
  // The entries keep this order, so the phone number is typed last, and callers press Enter
  // straight afterwards to submit the form. An empty booking number leads on to the page for hotel
  // and dates.
  for (const [label, text] of Object.entries({
    'Booking Number': bookingNumber,
    'First Name': 'Theo',
    'Last Name': 'Lindqvist',
    Email: 'theo@lindqvist.example',
    'Phone Number': '+46701740605',
  })) {
    await type(page, page.getByRole('textbox', { name: label }), text);
  }
};

const chooseStay = async (page: Page, from: number, to: number) => {
  await press(page, page.locator('ion-select'));
  await expect(page.getByRole('radio', { name: 'Generic' })).toHaveCount(0);
  await page.getByRole('radio').first().click();
  // The popover has to be gone before the calendar behind it is used.
  await expect(page.locator('ion-popover')).toHaveCount(0);
  for (const offset of [from, to]) {
    // Checked before each date: first with none chosen, then with just the arrival. SUBMIT must
    // stay disabled both times.
    await expect(button(page, 'SUBMIT')).toBeDisabled();
    const date = button(page, day(offset, 'EEEE d MMMM yyyy'));
    // Turns at most one page for each date. On 20 May a stay from 10 to 14 days ahead starts on 30
    // May, which is in view, and ends on 3 June, which needs one turn. count doesn’t wait, so the
    // calendar must already be drawn.
    if (!(await date.count())) await press(page, button(page, 'Next month'));
    await press(page, date);
  }
};

test.describe('connecting a booking', () => {
  test('by number and activating it moves the login and the itinerary', async ({ open, page, logIn, backEnd, expectedErrors }) => {
    // Announces the failure that the 500 answer further down causes.
    expectedErrors.push(FAILED);
    await backEnd.answer({ path: 'currentguest', body: { result: { nor: '1' } } });
    await enter(page);
    await logIn('user', 'Theo');
    await open('/tabs/home/profile', 'Yavrel');
    await button(page, 'My Stays').click();
    await expect(page.getByRole('heading', { level: 2 })).toHaveText(['UPCOMING BOOKINGS']);
    await settled(page);
    await expectAccessible(page);
    await press(page, button(page, 'CONNECT A NEW BOOKING'));
    await fillGuest(page, 'CR-22481');
    await expectAccessible(page);
    await page.keyboard.press('Enter');
    // The list has to match in number and order: the new booking comes before the one that was
    // there.
    await expect(page.getByRole('article')).toHaveText([/PMS22481\s*Yavrel Bay, /, /PMS21930/]);
    // With a booking number, the number and the last name are enough; the first name, e-mail
    // address and phone number stay out of the request.
    expect(await bodies(backEnd, 'connectbooking')).toEqual(['{"bookingNumber":"CR-22481","lastName":"Lindqvist"}']);
    await expectAccessible(page);
    await press(page, button(page, 'Ref: PMS22481'));
    await expect(page.getByRole('definition')).toHaveText(['CR-22481', `${day(10, 'dd MMM')} - ${day(14, 'dd MMM. yyyy')}`, 'Yavrel Bay']);
    await expectAccessible(page);

    // Activation can fail in three places: the request breaks, the back end refuses it, or the
    // login that follows brings nothing back. After none of them may the stored login hold a
    // reservation, or the app would act for a stay that isn’t active.
    for (const otherwise of [
      { path: 'setactivebooking', status: 500 },
      { path: 'setactivebooking', body: { result: { nor: '0' } } },
      { path: 'login_form', body: {} },
    ]) {
      await backEnd.answer({ ...otherwise, times: 1 });
      await press(page, button(page, 'ACTIVATE BOOKING'));
      await confirm(page, 'Oops');
      expect(await login(page)).not.toHaveProperty('reservationId');
    }
    await press(page, button(page, 'ACTIVATE BOOKING'));
    await expect(page).toHaveURL('/tabs/home');
    expect((await bodies(backEnd, 'setactivebooking')).at(-1)).toBe('{"reservationId":"PMS22481"}');
    // The request carries the reference PMS22481, but the stored login keeps the bare number
    // 22481, which later requests send as resId.
    expect(await login(page)).toMatchObject({ reservationId: 22481, checkin: day(10), checkout: day(14), nickname: expect.any(String) });
    await expect(button(page, day(10, 'EEEE d MMMM'))).toHaveAttribute('aria-pressed', 'true');
    // Cuts each path down to what follows its last slash, query included. From the first
    // activation attempt on, the requests for the guest must all carry the new id; the Set folds
    // repeats, so their count doesn’t matter.
    const paths = (await backEnd.requests()).map(({ path }) => path.replace(/.*\//, ''));
    const reloads = paths.slice(paths.indexOf('setactivebooking')).filter((path) => path.startsWith('currentguest'));
    expect([...new Set(reloads)]).toEqual(['currentguest.json?resId=22481']);

    // The URL still names a day of the stay before.
    await page.goto(`${ITINERARY}?date=${day(0)}`);
    // Days 10 to 14 with both ends included make five buttons.
    await expect(page.locator('app-calendar-bar-menu button')).toHaveCount(5);
    await expect(button(page, day(10, 'EEEE d MMMM'))).toHaveAttribute('aria-pressed', 'true');
    await expect(page.getByText('Nothing planned for this day')).toBeVisible();
    // The day in the URL lies outside the new stay, so the request must ask for the first day of
    // the stay instead.
    expect((await bodies(backEnd, 'requests/consolidated')).at(-1)).toBe(
      `{"entityType":[],"type":"ITINERARY","date":"${day(10)}","resId":22481,"demo":"0"}`,
    );

    // An e-mail address was enough for this login, but the web check-in asks for the surname.
    await page.context().route('https://www.example.com/**', (route) => route.fulfill({ body: '' }));
    await page.goto('/tabs/home/profile');
    // Starts listening before the press, as the popup could otherwise open unnoticed.
    const opened = page.waitForEvent('popup');
    await press(page, button(page, 'Pre Check In'));
    await expect(await opened).toHaveURL(/yavrel-bay\?code=22481&lastname=Lindqvist$/);
  });

  test('by hotel and dates follows a number that isn’t found', async ({ open, page, logIn, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    await enter(page, '2');
    await logIn('user', 'Theo');
    await open('/my-room-reservations', 'Querrow');
    await button(page, 'CONNECT BOOKING').click();
    // Five digits are one short of the minimum, so Enter must show the message and send nothing.
    await fillGuest(page, '12345');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Must be at least 6 digits')).toBeVisible();
    await expect(button(page, 'CONNECT BOOKING')).toBeDisabled();
    expect(await backEnd.requests('connectbooking')).toEqual([]);

    // The list of hotels fails once, on the page that follows the form; Try again has to load it
    // in place.
    await backEnd.answer({ path: 'mobile/hotels', status: 500, times: 1 });
    await page.getByRole('textbox', { name: 'Booking Number*' }).fill('123456');
    await button(page, 'CONNECT BOOKING').click();
    await press(page, button(page, 'Try again'));
    await expect(page).toHaveURL('/register-booking-main/details');
    // What the guest typed must outlive the reload: the body expected below still has the name,
    // e-mail address and phone number.
    await page.reload();
    await chooseStay(page, 10, 14);
    await expectAccessible(page);
    // The booking is accepted but missing from the account’s list the first time, which the guest
    // is told. The second SUBMIT finds it, so the last body posted is the one to compare.
    await backEnd.answer({ path: 'allreservations', body: { data: [] }, times: 1 });
    await press(page, button(page, 'SUBMIT'));
    await confirm(page, 'it isn’t in your account yet');
    await press(page, button(page, 'SUBMIT'));
    await expect(page.getByText('your bookings are now connected')).toBeVisible();
    expect((await bodies(backEnd, 'connectbooking')).at(-1)).toBe(
      `{"firstName":"Theo","lastName":"Lindqvist","email":"theo@lindqvist.example","phone":"+46701740605","hotelId":1,"checkIn":"${day(10)}","checkOut":"${day(14)}"}`,
    );
    await expect(page.getByRole('article')).toHaveCount(2);
    await expect(page.getByRole('article').getByRole('button')).toHaveCount(0);
    await press(page, button(page, 'HOME'));
    await expect(page).toHaveURL('/tabs/home');
  });

  test('opens the only booking of an account at once', async ({ open, page, logIn, backEnd }) => {
    // A single booking with nothing but its number: the guest skips the list, and the details show
    // that one value and no empty rows for dates or hotel.
    await backEnd.answer({ path: 'allreservations', body: { data: [{ confirmationNo: 'CR-1' }] } });
    await enter(page);
    await logIn('user', 'Theo');
    await open('/tabs/home/register-booking-main', 'Yavrel');
    await fillGuest(page, 'CR-22481');
    // A refusal that brings its own message shows that message to the guest.
    await backEnd.answer({ path: 'connectbooking', body: { result: { nor: '0', msg: 'Please try tomorrow' } }, times: 1 });
    await page.keyboard.press('Enter');
    await confirm(page, 'Please try tomorrow');
    await press(page, button(page, 'CONNECT BOOKING'));
    await expect(page).toHaveURL('/register-booking-main/reservation-details');
    await expect(page.getByRole('definition')).toHaveText(['CR-1']);
    await expect(page.locator('app-register-booking-main')).toHaveCount(0);
    // The details don’t survive a reload. The page must then say that it has nothing, and not
    // claim that a booking was found.
    await page.reload();
    await expect(page.locator('app-reservation-details')).toContainText('Nothing here just yet');
    await expect(page.locator('app-reservation-details')).not.toContainText('We have found your booking');
  });

  test('goes on for a guest who has left the form', async ({ open, page, logIn, backEnd }) => {
    await enter(page);
    await logIn('user', 'Theo');
    await open('/tabs/home/profile', 'Yavrel');
    await settled(page);
    await goTo(page, '/register-booking-main');
    await fillGuest(page, 'CR-22481');
    // Keeps the reply back until the guest has left, so that it arrives with the form out of
    // sight.
    const release = await hold(page, 'connectbooking');
    await page.keyboard.press('Enter');
    await expect.poll(() => page.locator('app-loader div').count()).toBe(1);
    await page.goBack();
    await expect(page.locator('app-register-booking-main')).toBeHidden();
    release();
    // The outcome is still told on the page the guest went to, without moving them from there, and
    // the booking is sent just once.
    await confirm(page, 'we have received it');
    await expect(page).toHaveURL('/tabs/home/profile');
    expect(await bodies(backEnd, 'connectbooking')).toHaveLength(1);
  });

  test('sends what the guest has corrected after a tapped message', async ({ open, page, logIn, backEnd }) => {
    const tell = await onPhone(page);
    await backEnd.answer({ path: 'version', body: { status: '0' } });
    await enter(page, '1');
    await logIn();
    await open('/tabs/home', 'Zandrel');
    await settled(page);
    await visit(page, '/register-booking-main');
    await fillGuest(page, '');
    await page.keyboard.press('Enter');
    await expect(page).toHaveURL(/details$/);
    // Tapping the message takes the guest away and removes the form from the page. When it is
    // opened again, only the first name is filled in, so the Lindqvist in the request below comes
    // from the first visit.
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '10', id: '10' } } });
    await expect(page.locator('app-register-booking-main')).toHaveCount(0);
    await arrived(page);
    await visit(page, '/register-booking-main');
    await page.getByRole('textbox', { name: 'First Name' }).fill('Thea');
    await press(page, button(page, 'CONNECT BOOKING'));
    await chooseStay(page, 1, 2);
    await backEnd.answer({ path: 'connectbooking', body: { messageDescription: 'SUCCESS_BOOKING_FOUND' } });
    await press(page, button(page, 'SUBMIT'));
    await expect
      .poll(() => bodies(backEnd, 'connectbooking'))
      .toEqual([expect.stringContaining('"firstName":"Thea","lastName":"Lindqvist"')]);
    await expect(page).toHaveURL('/register-booking-main/confirmation');
    await settled(page);
    // Going back from the confirmation must lead to the tabs, not into a form that has already
    // been sent.
    await page.goBack();
    await expect(page).toHaveURL(/tabs/);
    await expect(page.locator('app-register-booking-main, app-register-booking-details')).toHaveCount(0);
  });

  for (const close of ['button', 'Escape']) {
    test(`that isn’t found offers the hotel’s address, and the ${close} leads to the start`, async ({ open, page, logIn, backEnd }) => {
      await enter(page, '1');
      await logIn();
      await open('/register-booking-main', 'Zandrel');
      await fillGuest(page, '');
      await page.keyboard.press('Enter');
      await chooseStay(page, 1, 2);
      // Without a number, nothing is posted until the dates are submitted as well.
      expect(await backEnd.requests('connectbooking')).toEqual([]);
      await button(page, 'SUBMIT').click();
      await expect(page.getByRole('link')).toHaveAttribute('href', 'mailto:reservations1@zandrel.example');
      // Waits until the focus has moved into the modal, so that the accessibility check and the
      // Escape key meet it open.
      await page.waitForFunction(() => document.activeElement?.closest('ion-modal'));
      await expectAccessible(page);
      if (close === 'button') await button(page, 'Back to the start').click();
      else await page.keyboard.press('Escape');
      await expect(page).toHaveURL('/tabs/home');
    });
  }
});

test.describe('on a phone in another time zone', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a stay has the property’s days in the list and in its details', async ({ open, page, logIn, backEnd }) => {
    // The back end’s timestamps are in seconds. Midnight of 1 May at +03:00 is still the afternoon
    // of 30 April in New York, so formatting in the phone’s zone would show both days one too
    // early.
    const [checkInDateTimestamp, checkOutDateTimestamp] = ['2099-05-01T00:00+03:00', '2099-05-08T00:00+03:00'].map(
      (midnight) => Date.parse(midnight) / 1000,
    );
    await backEnd.answer({ path: 'allreservations', body: { data: [{ checkInDateTimestamp, checkOutDateTimestamp }] } });
    await enter(page, '7');
    await logIn('user', 'Theo');
    await open('/tabs/home/my-bookings', 'Yavrel');
    await expect(page.getByRole('article')).toContainText('01 May - 08 May. 2099');
    await press(page, button(page, 'Ref:'));
    await expect(page.getByRole('definition')).toHaveText(['01 May - 08 May. 2099']);
  });
});

test('unlinking releases the selected stay', async ({ open, page, logIn, backEnd }) => {
  await enter(page);
  await logIn();
  await open('/tabs/home/my-bookings', 'Yavrel');
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['SELECTED BOOKING', 'PAST BOOKINGS']);
  await button(page, 'Ref: PMS20714').click();
  // The late login leaves time to see the list without a selected booking before the app goes
  // home.
  await backEnd.answer({ path: 'login_form', delay: 1500, times: 1 });
  await button(page, 'UNLINK ACTIVE BOOKING').click();
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['CURRENT BOOKINGS', 'PAST BOOKINGS']);
  await expect(page).toHaveURL('/tabs/home');
  expect(await bodies(backEnd, 'unlinkbooking')).toEqual(['{"hotelId":"1"}']);
  expect(await login(page)).not.toHaveProperty('checkin');
});

test.describe('room reservations', () => {
  test.use({ timezoneId: 'Europe/Athens' });

  test('show the newest segment, and one becomes the stay', async ({ open, page, logIn, backEnd }) => {
    // 22:30 UTC on 1 May is already 2 May in Athens. The card carries the back end’s own text, 2
    // May, while the details at the end are expected to show 2099-05-01.
    const [checkInDateTimestamp, checkOutDateTimestamp] = ['2099-05-01T22:30Z', '2099-05-03T08:00Z'].map((at) => Date.parse(at) / 1000);
    const next = { reservationId: 7, checkInDate: '2 May', room: '9', checkInDateTimestamp, checkOutDateTimestamp };
    await backEnd.answer({ path: 'activereservations/upcoming', body: { upcoming: [next] } });
    // The past bookings take a second, long enough for the guest to return to the tab before.
    await backEnd.answer({ path: 'activereservations/past', delay: 1000 });
    await enter(page, '2');
    await logIn();
    await open('/my-room-reservations', 'Querrow');
    const mark = page.getByRole('img', { name: 'Selected' });
    await expect(mark).toBeVisible();
    await settled(page);
    await press(page, page.getByRole('tab', { name: 'Past' }));
    await expect(page.getByRole('article')).toHaveCount(0);
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.press('Enter');
    await press(page, button(page, 'Check-in 2 May'));
    // Lets the delayed past bookings arrive while the other tab is open. They must not replace the
    // chosen card, which is activated next.
    await page.waitForTimeout(1200);
    await expectAccessible(page);

    // An empty booking must count as a failure and leave the stay selected so far, 20714, in the
    // login.
    await backEnd.answer({ path: 'getbookinginfo', body: {}, times: 1 });
    await press(page, button(page, 'ACTIVATE BOOKING'));
    await confirm(page, 'Oops');
    expect(await login(page)).toMatchObject({ reservationId: 20714 });
    await press(page, button(page, 'ACTIVATE BOOKING'));
    await expect(card(page, '2 May').filter({ has: mark })).toBeVisible();
    await expect(button(page, 'ACTIVATE BOOKING')).toBeHidden();
    expect(await login(page)).toMatchObject({ customerId: '5014', reservationSurname: 'Marlow', room: '9' });
    await press(page, page.getByRole('tab', { name: 'Selected' }));
    await expect(page.getByRole('definition')).toHaveText(['2099-05-01', '2099-05-03', '7', /Querrow/]);
  });

  test('log nobody in again whose session has ended meanwhile', async ({ open, page, logIn, backEnd }) => {
    await backEnd.answer({ path: 'activereservations/upcoming', body: { upcoming: [{ reservationId: 7, checkInDate: '2 May' }] } });
    await backEnd.answer({ path: 'show.json', body: { result: { isLoggedIn: '0' } } });
    // Both replies are held to fix their order: the session is found to have ended while the
    // activation still waits for its booking.
    const [endSession, sendBooking] = [await hold(page, 'show.json'), await hold(page, 'getbookinginfo')];
    await enter(page, '2');
    await logIn();
    await open('/my-room-reservations', 'Querrow');
    // The loading overlay takes clicks, not keys.
    await press(page, page.getByRole('tab', { name: 'Upcoming' }));
    await press(page, button(page, 'Check-in 2 May'));
    await press(page, button(page, 'ACTIVATE BOOKING'));
    endSession();
    await expect.poll(() => login(page)).toEqual({});
    // Listens before the release, so that the reply can’t be missed.
    const reply = page.waitForResponse((response) => response.url().includes('getbookinginfo'));
    sendBooking();
    await (await reply).finished();
    // The login is already empty before the booking arrives, so the last check means something
    // only once the reply is read and the overlay has gone.
    await expect(page.locator('app-loader div')).toHaveCount(0);
    expect(await login(page)).toEqual({});
  });
});

test.describe('the itinerary', () => {
  test.beforeEach(async ({ page, logIn }) => {
    await enter(page);
    await logIn();
  });

  test('shows the answer to the newest kind and day', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(FAILED);
    await open(ITINERARY, 'StayvaneDemo');
    const list = page.locator('app-history-list li');
    await expect(list).toHaveText([/Dinner at Thalassa.*20:00/]);
    await settled(page);
    await expectAccessible(page);
    await backEnd.answer({ path: 'requests/consolidated', delay: 1500, times: 1 });
    await press(page, button(page, 'FACILITY'));
    // Makes sure the delayed answer is used up by FACILITY; otherwise the request for SPA might
    // take it.
    await expect.poll(async () => (await bodies(backEnd, 'requests/consolidated')).at(-1)).toContain('FACILITY');
    await press(page, button(page, 'SPA'));
    // Waits past the 1500 ms delay. Checked sooner, the list would look right even if the late
    // FACILITY answer replaced it afterwards.
    await page.waitForTimeout(1700);
    await expect(list).toHaveText([/Olive oil massage/]);

    await backEnd.answer({ path: 'requests/consolidated', status: 500, times: 1 });
    await press(page, button(page, day(3, 'EEEE d MMMM')));
    // The retry must ask for the kind and the day chosen last, not fall back to the defaults.
    await press(page, button(page, 'Try again'));
    await expect(page.getByText('Nothing planned for this day')).toBeVisible();
    expect((await bodies(backEnd, 'requests/consolidated')).at(-1)).toBe(
      `{"entityType":["SPA"],"type":"ITINERARY","date":"${day(3)}","resId":20714,"demo":"0"}`,
    );

    await button(page, 'EVENTS').click();
    await press(page, tile(page, 'Wine and cheese'));
    await expect(page.getByRole('term')).toHaveText(['Date', 'Time', 'Guests', 'Booking name', 'Email', 'Room number']);
    await expect(button(page, 'Cancel reservation')).toBeHidden();
  });

  // Each row names a reservation, the query under which the itinerary lists it, the answer that
  // refuses the cancel and the body of the one that succeeds. For Didoraz the refusal is an empty
  // list of the customer’s reservations, a different path from the cancel itself. In VidaZeduro’s
  // pattern, \1 repeats the booking id: 31 has to come with T-31.
  for (const { provider, query, title, path, refusal, sent, leadsHome } of [
    {
      provider: 'iHost',
      query: `?date=${day(1)}`,
      title: 'Lunch at Kumo',
      path: 'consolidation/booking/cancel',
      refusal: { path: 'consolidation/booking/cancel', body: { success: false } },
      sent: /^{"bookingId":\d+,"integrationType":"ihost"}$/,
    },
    {
      provider: 'VidaZeduro',
      query: '?type=FACILITY',
      title: 'Sailing lesson',
      path: 'vidazeduro/booking/cancelation',
      refusal: { path: 'vidazeduro/booking/cancelation', body: { status: 'ERROR' } },
      sent: /^{"test":false,"email":"ada@marlow.example","bookingId":(\d+),"orderId":"T-\1","voucher":20714}$/,
      leadsHome: true,
    },
    {
      provider: 'Didoraz',
      query: '',
      title: 'Dinner at Thalassa',
      path: 'v2/Reservations/9',
      refusal: { path: 'didoraz/Reservations/Customer/5014', body: [] },
      sent: /^{"id":\d+,"status":-1,.*"covers":2}$/,
      leadsHome: true,
    },
  ]) {
    test(`cancels at ${provider}, and says when it is refused`, async ({ open, page, backEnd }) => {
      await open(ITINERARY + query, 'StayvaneDemo');
      await settled(page);
      await tile(page, title).click();
      await backEnd.answer({ ...refusal, times: 1 });
      await press(page, button(page, 'Cancel reservation'));
      await confirm(page, 'Oops');
      await expectAccessible(page);
      // The refusal served once and left the guest on the details, so the same button now goes
      // through.
      await press(page, button(page, 'Cancel reservation'));
      await confirm(page, CANCELLED);
      expect((await bodies(backEnd, path)).at(-1)).toMatch(sent);
      await expect(page).toHaveURL(leadsHome ? '/tabs/home' : ITINERARY + query);
      if (leadsHome) {
        await expect(page.locator('app-my-reservation-detail')).toHaveCount(0);
        // Returning to the details of a cancelled reservation must show the placeholder, not the
        // old entry with its button.
        await page.goBack();
        await expect(page.locator('app-my-reservation-detail')).toContainText('Nothing here just yet');
        await page.goto(ITINERARY + query);
      }
      // Waits for a list or the placeholder first, since a page that is still loading wouldn’t
      // contain the title either.
      await expect(page.locator('app-history-list, app-itinerary app-empty-page-placeholder')).toBeVisible();
      await expect(page.locator('app-itinerary')).not.toContainText(title);
    });
  }

  test('on Yavrel’s home shows times as booked, and a cancel goes through after the guest has left', async ({ open, page, backEnd }) => {
    await open('/tabs/home', 'Yavrel');
    await expect(tile(page, 'Dinner at Thalassa')).toContainText('20:00');
    await tile(page, 'Dinner at Thalassa').click();
    // Slows down the lookup that comes before the cancel, so that the guest goes back while it is
    // pending. The cancel must still be sent once, and home must drop its tile but keep the other.
    await backEnd.answer({ path: 'didoraz/Reservations/Customer', delay: 1500 });
    await button(page, 'Cancel reservation').click();
    await page.goBack();
    await expect.poll(() => backEnd.requests('v2/Reservations/9')).toHaveLength(1);
    await confirm(page, CANCELLED);
    await expect(tile(page, 'Dinner at Thalassa')).toBeHidden();
    await expect(tile(page, 'Sailing lesson')).toBeVisible();
  });
});
