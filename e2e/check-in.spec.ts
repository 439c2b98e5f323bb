/*
 * Drives both check-in wizards in a browser page and compares the requests reaching the back end
 * with what was entered. The helpers at the top find controls by role and name and bundle repeated
 * gestures; the tests chain them in the wizards' order: stay, guests, consents and, in the fast
 * check-in, a signature. Failures are scripted with `backEnd.answer` before the click that meets
 * them, and `hold` keeps a reply or a file back until the test has moved on. Most helpers end by
 * waiting for a dialog or form to vanish, so the next click can't land on something that is still
 * closing.
 */
import type { Locator, Page } from '@playwright/test';
import { knownGuests } from '../demo/guests.ts';
import type { FastCheckInRequest, NpCheckInRequest } from '../src/app/models/check-in/fast-check-in.ts';
import { type BackEnd, expect, test } from './app.ts';
import { descriptionOf, expectAccessible, pageHasSlidIn } from './axe.ts';
import { still } from './food-steps.ts';
import { hold } from './hold.ts';
import { autofilled } from './fill-in.ts';
import { press, type } from './keyboard.ts';
import { answerNative, callsOf, onPhone, pressBack } from './phone.ts';
import { REFUSED } from './submitting.ts';
import { openMenu } from './visit.ts';

const SUBMIT = 'gcloudfastcheckin/api/submit';
const PNG = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==', 'base64');
/**
 * Spread first in an expected guest, so that the fields named after it win. Parsed JSON keeps null
 * apart from a missing key, so these entries demand that a field left empty is sent as null, not
 * dropped.
 */
const NOT_GIVEN = { gender: null, phone: null, street: null, countryCode: null, nationalityCode: null, birthday: null, document: null };

/**
 * A string must match the whole name, so 'OK' or 'Save' can't hit a longer label. A regular
 * expression brings its own anchors, and `exact` has no effect on it.
 */
const button = (scope: Page | Locator, name: string | RegExp) => scope.getByRole('button', { name, exact: typeof name === 'string' });
/**
 * Matches part of the name and ignores case, so 'Document number' also finds a field whose name
 * ends in the asterisk of a required one.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
/**
 * Limited to the wizard's footer because the page header has a 'Back' button of its own, which
 * leaves the wizard instead of going one step back.
 */
const footer = (page: Page, name: string) => button(page.locator('app-wizard ion-footer'), name);
/**
 * Comparing this with an array of texts checks the number of guests and their order as well as
 * their names.
 */
const rows = (page: Page) => page.locator('app-party-list strong');
const row = (page: Page, name: string) => page.locator('.guest', { hasText: name });
/**
 * Gives the bodies in the order in which the requests are listed, failed attempts included. `T` is
 * a cast and checks nothing at run time; the comparisons in the tests do that.
 */
const bodies = async <T = FastCheckInRequest>(backEnd: BackEnd, path = SUBMIT) =>
  (await backEnd.requests(path)).map(({ body }) => JSON.parse(body) as T);

/**
 * A click waits for its button to become enabled. A step that isn't complete therefore ends in a
 * timeout here and is never skipped.
 */
const go = async (page: Page, direction: 'Next' | 'Back', steps = 1) => {
  for (let i = 0; i < steps; i++) await footer(page, direction).click();
};

/**
 * Doubles as an assertion: without an alert containing this text the click times out. Waiting
 * until no alert is left keeps the overlay from catching the next click.
 */
const dismiss = async (page: Page, text: string) => {
  await button(page.getByRole('alertdialog').filter({ hasText: text }), 'OK').click();
  await expect(page.locator('ion-alert')).toHaveCount(0);
};

/**
 * Serves two kinds of select. One opens an alert that stays until OK is pressed, as for the
 * nationality; the other opens a popover that closes on the choice itself, as for the travel
 * document. `count()` looks once without waiting, which is enough because an alert can't leave
 * before its OK.
 */
const choose = async (page: Page, label: string, option: string) => {
  await page.locator('ion-select', { hasText: label }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
  if (await page.locator('ion-alert').count()) await button(page.locator('ion-alert'), 'OK').click();
  await expect(page.locator('ion-alert, ion-popover')).toHaveCount(0);
};

/** Confirms the picker as it opens, or with a value such as its wheels would give. */
const pickDate = async (page: Page, label: string, value?: string) => {
  // Anchored at the start only, since the button's name may go on after the label, for instance
  // with the date already chosen.
  await button(page, new RegExp(`^${label}`)).click();
  const picker = page.locator('ion-datetime');
  // Until Ionic has set this class the picker isn't laid out, and a value or an OK could come too
  // early.
  await expect(picker).toHaveClass(/datetime-ready/);
  // Turning wheels by mouse would be slow and brittle, so the event they would raise is dispatched
  // by hand. The value crosses into the browser as the second argument, because the callback runs
  // there and can't see this scope.
  if (value) await picker.evaluate((element, detail) => element.dispatchEvent(new CustomEvent('ionChange', { detail })), { value });
  await button(page.locator('app-datetime-modal'), 'OK').click();
  await expect(picker).toHaveCount(0);
};

/** A photo as a phone's camera hands it over. */
const photoOf = (page: Page, width: number, height: number) =>
  page.evaluate((size) => Object.assign(document.createElement('canvas'), size).toDataURL('image/jpeg').split(',')[1], { width, height });

const save = async (page: Page) => {
  await button(page, 'Save').click();
  await expect(page.locator('app-guest-form')).toHaveCount(0);
};

/**
 * Returns right after the click, without waiting for an answer, because the callers expect
 * different ones: an alert for a failure, or an enabled 'Next' for a booking.
 */
const lookUp = async (page: Page, number = 'CR-21930') => {
  await field(page, 'Confirmation number').fill(number);
  await field(page, 'Last name').fill('Lindqvist');
  await button(page, 'Find my booking').click();
};

const toBookedGuests = async (page: Page) => {
  await button(page, /^By confirmation number/).click();
  await lookUp(page);
  await go(page, 'Next');
};

/** From the 5th to the 8th of next month. */
const toGuestsByDates = async (page: Page) => {
  await button(page, /^By dates/).click();
  await button(page, 'Arrival').click();
  await button(page, 'Next month').click();
  // An enabled 'Previous month' proves that the calendar has turned. Without this wait, day 5
  // could be picked in the month that is just leaving.
  await expect(button(page, 'Previous month')).toBeEnabled();
  // English weekday names end in "day", so the pattern fits a name like "Saturday 5 July" but
  // neither 15 nor 25, where another digit follows the space. One day is half a range, hence the
  // OK that must stay disabled until the second is picked.
  await button(page, /day 5 /).click();
  await expect(button(page, 'OK')).toBeDisabled();
  await button(page, /day 8 /).click();
  await button(page, 'OK').click();
  await go(page, 'Next');
};

/**
 * The e-mail address is built from the first name, because the form objects to one that somebody
 * else in the party has. Use a different first name for each guest in a test.
 */
const addGuest = async (page: Page, firstName: string) => {
  await button(page, 'Add a guest').click();
  await field(page, 'First name').fill(firstName);
  await field(page, 'Last name').fill('Berg');
  await field(page, 'E-mail address').fill(`${firstName}@berg.example`);
  await save(page);
};

/**
 * Draws one stroke. The positions count from the canvas's top left corner, and `hover` scrolls it
 * into view first, which bare mouse coordinates would not do.
 */
const sign = async (page: Page) => {
  await page.locator('canvas').hover({ position: { x: 40, y: 60 } });
  await page.mouse.down();
  await page.locator('canvas').hover({ position: { x: 200, y: 160 } });
  await page.mouse.up();
};

/** How many pixels of a signature are black. */
const inkOf = (page: Page, signature: string) =>
  page.evaluate(async (png) => {
    const picture = new Image();
    picture.src = `data:image/png;base64,${png}`;
    await picture.decode();
    const canvas = new OffscreenCanvas(picture.width, picture.height);
    const context = canvas.getContext('2d')!;
    context.drawImage(picture, 0, 0);
    const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
    // Pixels lie in the array as four bytes each: red, green, blue, alpha. Index 3, 7, 11 and so
    // on is the alpha, so a 10 by 10 picture has 100 candidates among 400 bytes. Transparent
    // background and faint edges, with an alpha of 200 or less, don't count; the colour itself
    // isn't read.
    return data.filter((value, i) => i % 4 === 3 && value > 200).length;
  }, signature);

test.describe('Fast check-in', () => {
  test('by booking: refusals and failures keep everything, and one request carries it', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/get-reservation|api\/submit/);
    // Collected from before the app opens, so that the privacy check at the end of this test also
    // covers what is logged during start-up.
    const logged: string[] = [];
    page.on('console', (message) => logged.push(message.text()));
    await onPhone(page, { Camera: { getPhoto: { rejects: 'User denied access to camera' } } });
    await open('/tabs/home');
    await button(page, /^At your service/).click();
    await button(page, /^Check in online/).click();
    await button(page, /^By confirmation number/).click();

    // Two ways to fail, an unknown number and a server error, have different messages. Neither may
    // let the wizard go on, and the third try must work without a reload.
    await lookUp(page, 'CR-1');
    await dismiss(page, 'We can’t find a booking');
    await backEnd.answer({ path: 'get-reservation', status: 500, times: 1 });
    await lookUp(page);
    await dismiss(page, 'Reservation not found!');
    await expect(footer(page, 'Next')).toBeDisabled();
    await lookUp(page);
    await go(page, 'Next');

    await expect(rows(page)).toHaveText(['Theo Lindqvist', 'Maja Lindqvist']);
    // The booking is for two people and both are listed. By dates there is no such limit: the
    // other test finds the button enabled with two guests.
    await expect(button(page, 'Add a guest')).toBeDisabled();
    await expect(row(page, 'Theo')).not.toContainText('Details are missing');
    await row(page, 'Details are missing').click();
    // This is the lead guest's address, entered for Maja on purpose to provoke the message about a
    // duplicate.
    await field(page, 'E-mail address').fill('theo@lindqvist.example');
    await choose(page, 'Nationality', 'Sweden');
    await expect(page.getByText('Somebody else in your party has this already.')).toBeVisible();
    await field(page, 'E-mail address').fill('maja@lindqvist.example');
    // A number typed for the ID card must not survive the change to a passport. That is why
    // 'Document number' is among the missing fields afterwards, although ID-1 had been filled in.
    await choose(page, 'Travel document', 'ID card');
    await field(page, 'Document number').fill('ID-1');
    await choose(page, 'Travel document', 'Passport');
    await expect(button(page, 'Save')).toBeDisabled();
    // While something is missing, the form offers this button, which names the gaps. Pressing it
    // marks both fields and moves the focus to the first; the descriptions and the status text
    // check that a screen reader is told the same.
    await button(page, 'Still needed: Document number, Valid until').click();
    await expect(page.getByText('Please fill this in.')).toHaveCount(2);
    await expect(field(page, 'Document number')).toBeFocused();
    expect(await descriptionOf(page, 'textbox', 'Document number *')).toBe('Please fill this in.');
    expect(await descriptionOf(page, 'button', 'Valid until')).toBe('Please fill this in.');
    await expect(page.getByRole('status').filter({ hasText: 'Document number' })).toHaveText('Document number: Please fill this in.');
    await field(page, 'Document number').fill('P-4711');
    // Half an hour before midnight, while the request must carry plain 2041-03-09. A detour
    // through UTC would make it the 10th wherever local time is at least an hour behind.
    await pickDate(page, 'Valid until', '2041-03-09T23:30:00');

    await button(page, 'Photograph the passport').click();
    await expect(page.getByText('We couldn’t take the photo')).toBeVisible();
    await answerNative(page, 'Camera.getPhoto', { rejects: 'User cancelled photos app' });
    await button(page, 'Photograph the passport').click();
    // The message from the refused permission is what should disappear, so the test first makes
    // sure that the second call was made. Cancelling is the guest's own choice and shows no error.
    await expect.poll(() => callsOf(page, 'Camera.getPhoto')).toHaveLength(2);
    await expect(page.getByText('We couldn’t take the photo')).toBeHidden();
    await answerNative(page, 'Camera.getPhoto', { base64String: await photoOf(page, 3000, 4000) });
    await button(page, 'Photograph the passport').click();
    await expect(button(page, 'Remove the photo')).toBeVisible();
    // The 3000 by 4000 photo comes out at 0.4 of its size, 1200 by 1600, with its proportions
    // kept.
    expect(
      await page.locator('app-photo-field img').evaluate((photo: HTMLImageElement) => [photo.naturalWidth, photo.naturalHeight]),
    ).toEqual([1200, 1600]);
    expect((await callsOf(page, 'Camera.getPhoto'))[0]).toMatchObject({ quality: 30, resultType: 'base64', saveToGallery: false });
    await save(page);

    await go(page, 'Next');
    await page.getByRole('checkbox', { name: /news and offers/ }).click();
    await go(page, 'Next');
    await sign(page);
    await button(page, 'Clear').click();
    await expect(footer(page, 'Check in')).toBeDisabled();
    await sign(page);
    // The answer registered last is used first. The first attempt thus meets the delayed 500 and
    // the second the 'Error' body; the third finds no scripted answer left and succeeds.
    await backEnd.answer({ path: SUBMIT, body: { status: 'Error' }, times: 1 });
    await backEnd.answer({ path: SUBMIT, status: 500, delay: 500, times: 1 });
    // The 500 ms delay keeps the first request under way when the second click of the pair
    // arrives, which must not send again. After a 500 nobody can tell whether the check-in was
    // stored, hence the cautious message.
    await footer(page, 'Check in').dblclick();
    await dismiss(page, 'may have gone through');
    await footer(page, 'Check in').click();
    await dismiss(page, 'Your entries are still here');
    await footer(page, 'Check in').click();
    await dismiss(page, 'You are checked in');
    await expect(page).toHaveURL('/tabs/home');
    await expect(page.locator('app-fast-check-in')).toHaveCount(0);

    const stay = knownGuests()[1]!.reservations[0]!;
    const sent = await bodies(backEnd);
    // Compares the list with its own first entry three times over: exactly three requests for the
    // double click and two retries, and nothing lost or changed between them.
    expect(sent).toEqual([sent[0], sent[0], sent[0]]);
    expect(sent[0]).toEqual({
      reservation: {
        resID: 21930,
        arrival: stay.checkInDate,
        departure: stay.checkOutDate,
        confirmationNumber: 'CR-21930',
        people: 2,
        children: 0,
      },
      customers: [
        {
          ...NOT_GIVEN,
          firstName: 'Theo',
          lastName: 'Lindqvist',
          gender: 'male',
          phone: '+46701740605',
          email: 'theo@lindqvist.example',
          isMaster: true,
          guestId: '5077',
          valid: true,
        },
        {
          ...NOT_GIVEN,
          firstName: 'Maja',
          lastName: 'Lindqvist',
          nationalityCode: 'SWE',
          email: 'maja@lindqvist.example',
          document: 'passport',
          documentInfo: { passNumber: 'P-4711', passExpiration: '2041-03-09', passPhoto: expect.stringMatching(/^\/9j\//) },
          isMaster: false,
          guestId: '5077-2',
          valid: true,
        },
      ],
      gdpr: { allowMarketingEmail: true, allowPersonalDataProcessing: false, acceptPrivacyPolicy: null, acceptTermsAndConditions: null },
      signature: expect.stringMatching(/^iVBOR/),
    });
    // Names, the document number, the photo and the signature may travel in the request body and
    // nowhere else. This gathers both storages, the history state, the console and the request
    // paths, and looks for the same beginnings of photo and signature that were expected above.
    const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]));
    expect([kept, ...logged, ...(await backEnd.requests()).map(({ path }) => path)].join()).not.toMatch(/Lindqvist|P-4711|\/9j\/|iVBOR/i);

    await page.goBack();
    await expect(page).not.toHaveURL(/check-in/);
  });

  // These zones lie 14 hours ahead of UTC and 11 behind it. Midnight on 5 July in Kiritimati is
  // still 4 July, 10:00, in UTC, so a date converted carelessly shows up as the wrong day in at
  // least one of them.
  for (const timezoneId of ['Pacific/Kiritimati', 'Pacific/Pago_Pago']) {
    test.describe(timezoneId, () => {
      test.use({ timezoneId });

      test('by dates, after a booking was looked up: what shows is sent', async ({ open, page, backEnd }) => {
        // Set before the app opens, so that "next month" is July 2031 in both zones and the
        // expected dates can be written out.
        await page.clock.setSystemTime('2031-06-15T12:00:00Z');
        await open('/fast-check-in');
        await toBookedGuests(page);
        await row(page, 'Maja').press('Tab');
        await press(page, button(page, 'Remove Maja Lindqvist'));
        await addGuest(page, 'Nils');
        await go(page, 'Next');
        await page.getByRole('checkbox', { name: /terms/ }).click();
        await go(page, 'Next');
        await sign(page);
        // Four steps lead from the signature to the start: consents, guests, stay, start. The
        // booking is then abandoned for dates; its own guests must go, while Nils, who was typed
        // in, stays.
        await go(page, 'Back', 4);

        await toGuestsByDates(page);
        await expect(rows(page)).toHaveText(['Nils Berg']);
        await addGuest(page, 'Ola');
        await expect(button(page, 'Add a guest')).toBeEnabled();
        await expect(footer(page, 'Next')).toBeDisabled();
        await field(page, 'Tour operator').fill('Sun & Sea');
        // Going back to the start and choosing dates once more must not clear what was entered:
        // the tour operator and the consent to the terms are both checked again.
        await go(page, 'Back', 2);
        await toGuestsByDates(page);
        await expect(field(page, 'Tour operator')).toHaveValue('Sun & Sea');
        await go(page, 'Next');
        await expect(page.getByRole('checkbox', { name: /terms/ })).toBeChecked();
        await go(page, 'Next');
        // The guest who had signed came with the booking, and has gone with it.
        await expect(footer(page, 'Check in')).toBeDisabled();
        await sign(page);
        await backEnd.answer({ path: 'tipperday/', body: { result: { id: 7, showTitle: true, title: 'Swim before breakfast' } } });
        // The wait starts before the click, or a quick response could be missed. Letting the tip
        // arrive while the alert is open tests the awkward order: its heading must still be there
        // once the alert is dismissed.
        const tip = page.waitForResponse(/tipperday/);
        await footer(page, 'Check in').click();
        await (await tip).finished();
        await still(page);
        await dismiss(page, 'You are checked in');
        await expect(page.getByRole('heading', { name: 'Swim before breakfast' })).toBeVisible();

        const added = { ...NOT_GIVEN, lastName: 'Berg', guestID: null, valid: true };
        expect(await bodies(backEnd)).toEqual([
          {
            reservation: { arrival: '2031-07-05', departure: '2031-07-08', tourOperator: 'Sun & Sea', hotelId: 1 },
            customers: [
              { ...added, firstName: 'Nils', email: 'Nils@berg.example', isMaster: true },
              { ...added, firstName: 'Ola', email: 'Ola@berg.example', isMaster: false },
            ],
            gdpr: {
              allowMarketingEmail: false,
              allowPersonalDataProcessing: false,
              acceptPrivacyPolicy: null,
              acceptTermsAndConditions: true,
            },
            signature: expect.stringMatching(/^iVBOR/),
          },
        ]);
      });
    });
  }

  test('the booking’s guests wait for a field map that was refused, and countries can be loaded again', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/countries/);
    // Each failure is good for one request, so 'Try again' meets the normal answer. Without the
    // field map the guests can't be shown, and 'Next' must stay disabled although the booking was
    // found.
    await backEnd.answer({ path: 'jsonform', body: REFUSED, times: 1 });
    await backEnd.answer({ path: 'countries', status: 500, times: 1 });
    await open('/fast-check-in');
    await toBookedGuests(page);
    await expect(page.getByText('We couldn’t load the guest form.')).toBeVisible();
    await expect(footer(page, 'Next')).toBeDisabled();
    await button(page, 'Try again').click();
    await row(page, 'Theo').click();
    await expect(page.getByText('We couldn’t load the list of countries.')).toBeVisible();
    await button(page, 'Try again').click();
    await choose(page, 'Country of residence', 'Sweden');
  });

  test('a minor needs no e-mail, also when the form opens again; closing it changes nothing', async ({ open, page }) => {
    await open('/fast-check-in', 'Querrow');
    await toBookedGuests(page);
    await row(page, 'Maja').click();
    await expect(button(page, 'Save')).toBeDisabled();
    // Without a value, the date the picker proposes is confirmed. It has to make Maja a minor,
    // because 'Save' becomes available although no e-mail address was given.
    await pickDate(page, 'Date of birth');
    await save(page);
    await row(page, 'Maja').click();
    await expect(button(page, 'Save')).toBeEnabled();
    // Typed and then abandoned with 'Close': the list below must still say Maja, so the form may
    // not write into the party before 'Save'.
    await field(page, 'First name').fill('Other');
    await button(page, 'Close').click();
    await expect(rows(page)).toHaveText(['Theo Lindqvist', 'Maja Lindqvist']);

    // Querrow locks the lead guest's names.
    await row(page, 'Theo').click();
    await expect(field(page, 'First name')).toHaveValue('Theo');
    await expect(field(page, 'First name')).not.toBeEditable();
    await expect(field(page, 'Last name')).not.toBeEditable();
  });

  test('the browser may fill in the lead guest’s own details, and nobody else’s', async ({ open, page }) => {
    await open('/fast-check-in');
    await toBookedGuests(page);
    for (const [guest, offered] of [
      ['Theo', ['given-name', 'family-name', 'tel', 'street-address', 'email']],
      ['Maja', []],
    ] as const) {
      await row(page, guest).click();
      await expect(field(page, 'First name')).toHaveValue(guest);
      expect(await autofilled(page.locator('app-guest-form'))).toEqual(offered);
      await button(page, 'Close').click();
      await expect(page.locator('ion-modal')).toHaveCount(0);
    }
  });

  test('a double tap opens one guest form, and one date picker', async ({ open, page }) => {
    // Both clicks happen in one go inside the browser, before any asynchronous work started by the
    // first can continue. Two Playwright clicks would leave time for the form to open and cover
    // the row.
    const tapTwice = (target: Locator) => target.evaluate((element: HTMLElement) => [element.click(), element.click()]);
    await open('/fast-check-in');
    await toBookedGuests(page);
    await tapTwice(row(page, 'Maja'));
    await tapTwice(button(page, /^Date of birth/));
    // This assertion accepts a single match, so a second picker would fail it. A second guest form
    // would be left over after 'Close' and show in the final count.
    await expect(page.locator('ion-datetime')).toHaveClass(/datetime-ready/);
    await button(page.locator('app-datetime-modal'), 'Cancel').click();
    await button(page, 'Close').click();
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('a date picker whose file comes after its form has closed stays away', async ({ open, page }) => {
    // The order matters: the picker's file is requested, the form closes, and only then is the
    // file let through. Waiting for the file and for the page to settle gives a late picker its
    // chance to appear; without that, the count of zero would pass at once and prove nothing.
    const bringPicker = await hold(page, 'datetime-modal');
    await open('/fast-check-in');
    await toBookedGuests(page);
    await row(page, 'Maja').click();
    const asked = page.waitForRequest(/datetime-modal/);
    await button(page, /^Date of birth/).click();
    await asked;
    await button(page, 'Close').click();
    await expect(page.locator('app-guest-form')).toHaveCount(0);
    const file = page.waitForResponse(/datetime-modal/);
    bringPicker();
    await (await file).finished();
    await still(page);
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('a refusal gives its reason, and leaving discards the wizard', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/api\/submit/);
    await open('/fast-check-in');
    // Checks the booking in behind the wizard's back, so that the third attempt, for which no
    // answer is scripted, is refused as a repeat.
    await page.request.post(`/backend/any/mobile/public/${SUBMIT}`, { data: { reservation: { confirmationNumber: 'CR-21930' } } });
    await toBookedGuests(page);
    await go(page, 'Next', 2);
    await sign(page);
    await backEnd.answer({ path: SUBMIT, body: { success: false, message: 'The front desk is closed.' }, times: 1 });
    // Registered last and therefore met first, which is why 'Check-in opens tomorrow.' leads the
    // list of reasons. The two bodies also carry their reason in different shapes, and both must
    // be understood.
    await backEnd.answer({ path: SUBMIT, body: { result: { nor: '0', msg: 'Check-in opens tomorrow.' } }, times: 1 });
    for (const reason of ['Check-in opens tomorrow.', 'The front desk is closed.', 'This booking is checked in already.']) {
      await footer(page, 'Check in').click();
      await dismiss(page, reason);
    }
    // Entry 0 is the direct request from the start of the test, so entry 1 is the wizard's first.
    // Maja's details were never completed: she is sent all the same, marked as not valid.
    expect((await bodies(backEnd))[1]?.customers[1]).toMatchObject({ email: null, valid: false });

    // A 400 is a definite refusal, so the message need not warn that the check-in may have gone
    // through. As the guest has left by 'Back' before the reply is released, the entries are gone
    // and the advice is to start again.
    await backEnd.answer({ path: SUBMIT, status: 400, times: 1 });
    const release = await hold(page, SUBMIT);
    await footer(page, 'Check in').click();
    await press(page, button(page.locator('app-page-header'), 'Back'));
    await expect(page.locator('app-fast-check-in')).toHaveCount(0);
    release();
    await dismiss(page, 'Please start your check-in again');
    await button(page, /^At your service/).click();
    await button(page, /^Check in online/).click();
    await toGuestsByDates(page);
    await expect(page.getByText('Who is coming?')).toBeVisible();
  });

  test('a tapped message interrupts it, also while it is sent: the side menu finds what was begun from a tile', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/api\/submit/);
    const tell = await onPhone(page);
    await open('/tabs/home', 'Harrowdel');
    await button(page, /^Guest services/).click();
    await button(page, /^Check in online/).click();
    await toBookedGuests(page);
    await go(page, 'Next', 2);
    await sign(page);
    await backEnd.answer({ path: SUBMIT, status: 400, times: 1 });
    const release = await hold(page, SUBMIT);
    await footer(page, 'Check in').click();
    // Unlike 'Back', a tapped notification isn't a decision to leave. The wizard disappears from
    // the page while its request is held, yet the message says the entries are still there, and
    // the side menu leads straight to the signature without a new look-up.
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '10', id: '33' } } });
    await expect(page.locator('app-fast-check-in')).toHaveCount(0);
    release();
    await dismiss(page, 'Your entries are still here');

    await openMenu(page);
    await button(page.locator('ion-menu'), 'Online check-in').click();
    await sign(page);
    await footer(page, 'Check in').click();
    await dismiss(page, 'You are checked in');
    await expect(page).toHaveURL('/tabs/home');
    expect((await bodies(backEnd)).map(({ customers }) => customers.length)).toEqual([2, 2]);
  });

  // The same path is walked with the phone's native back button and with the browser's history,
  // because the app receives them by different routes.
  for (const [where, goBack] of [
    ['phone', pressBack],
    ['browser', (page: Page) => page.evaluate(() => history.back())],
  ] as const) {
    test(`the ${where}’s back button closes a guest’s form, then leads from step to step`, async ({ open, page }) => {
      if (where === 'phone') await onPhone(page);
      await open('/tabs/home');
      await button(page, /^At your service/).click();
      await button(page, /^Check in online/).click();
      await toBookedGuests(page);
      await row(page, 'Maja').click();
      await expect(page.locator('app-guest-form')).toBeVisible();
      // Going back while the form is still sliding in would test the animation and not the
      // closing.
      await pageHasSlidIn(page);
      await goBack(page);
      await expect(page.locator('app-guest-form')).toHaveCount(0);
      for (const step of ['Guests', 'Stay', 'Start']) {
        await expect(page.getByRole('region', { name: step })).toBeVisible();
        await goBack(page);
      }
      await expect(page.locator('app-fast-check-in')).toHaveCount(0);
      await expect(page).toHaveURL(/list-page/);
    });
  }

  test('guests are reordered by dragging and removed by swiping', async ({ open, page }) => {
    const drag = async (from: Locator, x: number, y: number) => {
      // Hovering puts the pointer on the middle of the element and may scroll, so the box is
      // measured afterwards. The offsets then count from that middle, and the twelve small moves
      // let the gesture be recognised as a drag rather than a jump.
      await from.hover();
      const box = (await from.boundingBox())!;
      await page.mouse.down();
      await page.mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, { steps: 12 });
      await page.mouse.up();
    };
    await open('/fast-check-in');
    await toBookedGuests(page);
    await drag(page.locator('ion-reorder').last(), 0, -90);
    await expect(rows(page)).toHaveText(['Maja Lindqvist', 'Theo Lindqvist']);
    // A swipe of 120 pixels to the left uncovers the remove option. It begins on the row itself,
    // so the last check makes sure that it wasn't also taken for a tap that opens the guest's
    // form.
    await drag(row(page, 'Maja'), -120, 0);
    await page.locator('ion-item-option').first().click();
    await expect(rows(page)).toHaveText(['Theo Lindqvist']);
    await expect(page.locator('app-guest-form')).toHaveCount(0);
  });

  test('works by keyboard alone, and Veltrano requires both legal consents', async ({ open, page, backEnd }) => {
    await open('/fast-check-in', 'Veltrano');
    await press(page, button(page, /^By confirmation number/));
    await type(page, field(page, 'Confirmation number'), 'CR-21930');
    await type(page, field(page, 'Last name'), 'Lindqvist');
    await expectAccessible(page);
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name: 'Your stay' })).toBeVisible();
    await press(page, footer(page, 'Next'));
    await expect(page.getByRole('region', { name: 'Guests' })).toBeFocused();
    await press(page, button(page, 'Move Maja Lindqvist up'));
    // The focus has to follow the moved guest: the Enter further down goes to whatever is focused
    // and is meant to open Maja's form.
    await expect(row(page, 'Maja')).toBeFocused();
    await expectAccessible(page);

    await page.keyboard.press('Enter');
    await expect(page.locator('ion-modal')).toBeFocused();
    await type(page, field(page, 'E-mail address'), 'maja@lindqvist.example');
    await press(page, button(page, /^Nationality/));
    await press(page, page.getByRole('radio').first(), 'ArrowDown');
    await page.keyboard.press('Space');
    await press(page, button(page.locator('ion-alert'), 'OK'));
    await expect(page.locator('ion-alert')).toHaveCount(0);
    await press(page, button(page, /^Travel document/));
    await press(page, page.getByRole('radio', { name: 'ID card' }), 'Space');
    await expect(page.locator('ion-popover')).toHaveCount(0);
    await type(page, field(page, 'Document number'), 'ID-1');
    await press(page, button(page, /^Valid until/));
    await press(page, button(page.locator('app-datetime-modal'), 'OK'));
    await expect(page.locator('app-datetime-modal')).toHaveCount(0);
    // No phone is set up in this test, so the photo button opens the browser's file chooser, and
    // the listener must be in place before the key is pressed. The card goes in as a PNG, but the
    // expected `idPhoto` begins differently, so it is converted on the way.
    const chooser = page.waitForEvent('filechooser');
    await press(page, button(page, 'Photograph the ID card'));
    await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer: PNG });
    await expect(button(page, 'Remove the photo')).toBeVisible();
    await expectAccessible(page);
    await press(page, button(page, 'Save'));
    await expect(page.locator('app-guest-form')).toHaveCount(0);
    // Removing Theo makes Maja the lead guest, which the request confirms with `isMaster`.
    await press(page, button(page, 'Remove Theo Lindqvist'));
    await press(page, footer(page, 'Next'));

    await expect(button(page, 'Read it here (privacy policy)')).toHaveCount(3);
    await expect(button(page, 'Read them here (terms and conditions)')).toHaveCount(1);
    // One consent alone must not open the way. The offer of news stays unticked and is expected as
    // false, without holding anybody up.
    await press(page, page.getByRole('checkbox', { name: /privacy/ }), 'Space');
    await expect(footer(page, 'Next')).toBeDisabled();
    await press(page, page.getByRole('checkbox', { name: /terms/ }), 'Space');
    await expectAccessible(page);
    await press(page, footer(page, 'Next'));
    await expect(page.getByRole('region', { name: 'Sign' })).toBeFocused();
    await press(page, button(page, 'Sign as Maja Lindqvist'));
    await expect(page.getByRole('status').filter({ hasText: 'Signed as Maja Lindqvist' })).toHaveCount(1);
    await expectAccessible(page);
    await press(page, footer(page, 'Check in'));
    await expect(page.getByRole('alertdialog')).toContainText('You are checked in');
    const sent = await bodies(backEnd);
    // Signing by button must still deliver a real picture: an empty canvas would also encode to a
    // valid PNG, so the ink is counted.
    expect(await inkOf(page, sent[0]!.signature)).toBeGreaterThan(1000);
    expect(sent).toMatchObject([
      {
        customers: [
          {
            firstName: 'Maja',
            nationalityCode: 'AFG',
            isMaster: true,
            documentInfo: { idPhoto: expect.stringMatching(/^\/9j\//) },
          },
        ],
        gdpr: { allowMarketingEmail: false, acceptPrivacyPolicy: true, acceptTermsAndConditions: true },
      },
    ]);
  });
});

test.describe('Paperless check-in', () => {
  // Two hours ahead of UTC in winter, which pushes times shortly after midnight onto the previous
  // UTC day. The dates below are chosen to fall there.
  test.use({ timezoneId: 'Europe/Athens' });

  test('sends the latest arrival with every guest, and stays after a failure', async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/npCheckin/);
    const takePhoto = async (name: string) => {
      const chooser = page.waitForEvent('filechooser');
      await button(page, name).click();
      await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer: PNG });
      // The button gives way to the photo, so its disappearance shows that the file has been read.
      await expect(button(page, name)).toBeHidden();
    };
    await open('/tabs/home', 'StayvaneDemo');
    await button(page, /^At your service/).click();
    await button(page.locator('app-list-page'), /^Paperless check-in/).click();
    await field(page, 'Confirmation number').fill('CR-21930');
    await expect(footer(page, 'Next')).toBeDisabled();
    await choose(page, 'Hotel', 'Stayvane Old Town');
    await expectAccessible(page);
    await go(page, 'Next');

    await pickDate(page, 'Day and time of arrival');
    // Zero is below the minimum and 1.5 isn't whole. The message is looked for after the field
    // loses focus, and either mistake blocks 'Next'.
    for (const [nights, message] of [
      ['0', 'At least 1'],
      ['1.5', 'A whole number'],
    ] as const) {
      await page.getByRole('spinbutton').fill(nights);
      await page.getByRole('spinbutton').blur();
      await expect(page.getByText(message)).toBeVisible();
      await expect(footer(page, 'Next')).toBeDisabled();
    }
    await page.getByRole('spinbutton').fill('2');
    await expectAccessible(page);
    await go(page, 'Next');

    await button(page, 'Add a guest').click();
    await expect(field(page, 'First Name')).toBeVisible();
    const own = ['given-name', 'family-name', 'tel', 'address-level2', 'street-address', 'email'];
    expect(await autofilled(page.locator('app-guest-form'))).toEqual(own);
    // 'nils' is no e-mail address, and it is left that way until everything else is filled in, so
    // that the disabled 'Save' can be put down to it alone.
    const texts = {
      'First Name': 'Nils',
      'Last Name': 'Berg',
      'Primary Email': 'nils',
      'Document Number': 'P-1',
      'Document Issue Location': 'Lund',
    };
    for (const [label, text] of Object.entries(texts)) await field(page, label).fill(text);
    await choose(page, 'Birth Country', 'Sweden');
    // Taken before the document type changes to a passport, which must discard it: no photo is
    // left to remove, and the expected profile has no entry for a back side.
    await takePhoto('Photograph the back');
    await choose(page, 'Document Type', 'Passport');
    await expect(button(page, 'Remove the photo')).toHaveCount(0);
    await takePhoto('Photograph the front');
    // Ten past midnight in Athens is 22:10 on 31 January in UTC, yet the request must say
    // 2024-02-01.
    await pickDate(page, 'Document Issue Date', '2024-02-01T00:10:00');
    await pickDate(page, 'Document Expiration Date', '2034-02-01T00:10:00');
    await expect(button(page, 'Save')).toBeDisabled();
    await field(page, 'Primary Email').fill('nils@berg.example');
    await save(page);

    // Nils is saved already when the arrival and the nights change. His profile repeats both, so
    // it has to be filled from the stay at sending time and not from what held when he was added.
    await go(page, 'Back');
    await pickDate(page, 'Day and time of arrival', '2035-01-01T01:30:00');
    await page.getByRole('spinbutton').fill('3');
    await go(page, 'Next', 2);
    await expect(footer(page, 'Check in')).toBeDisabled();
    await page.getByRole('checkbox').click();
    await backEnd.answer({ path: 'npCheckin', status: 500, times: 1 });
    await footer(page, 'Check in').click();
    await dismiss(page, 'may have gone through');
    await footer(page, 'Check in').click();
    await dismiss(page, 'You are checked in');
    await expect(page).toHaveURL('/tabs/home');

    const blank = 'gender nationality phoneNumber residenceTown residenceAddress birthDate birthTown carBrand carModel carPlate carType';
    // The arrival appears in two forms. At the top it is the local day, 2035-01-01, with 01:30
    // beside it; in the profile it is the same moment in UTC, two hours earlier and so on 31
    // December 2034. Countries have two letters here, where the fast check-in sends three.
    const body: NpCheckInRequest = {
      arrivalDate: '2035-01-01',
      arrivalTime: '01:30',
      nights: 3,
      facilityCode: 'SVTOWN',
      fromWebCheckin: true,
      reservationNumber: 'CR-21930',
      reservationPrivacyList: [{ privacyType: 'STORE', accepted: true }],
      reservationProfileList: [
        {
          ...Object.fromEntries(blank.split(' ').map((key) => [key, null])),
          firstName: 'Nils',
          lastName: 'Berg',
          primaryEmail: 'nils@berg.example',
          birthCountry: 'SE',
          documentType: 'passport',
          documentNumber: 'P-1',
          documentIssueDate: '2024-02-01',
          documentExpirationDate: '2034-02-01',
          documentIssueLocation: 'Lund',
          documentFront: expect.stringMatching(/^\/9j\//),
          arrivalDate: '2034-12-31T23:30:00.000Z',
          arrivalTime: '01:30',
          nights: 3,
          primaryProfile: true,
        },
      ],
    };
    // One body for the failed attempt and one for the retry, both complete: the 500 must not cost
    // the guest any entry.
    expect(await bodies(backEnd, 'public/fastcheckin/npCheckin/SVTOWN')).toEqual([body, body]);
  });
});
