/*
 * Plays a guest in the loyalty pages: the state of the membership, the registration, vouchers and
 * an outside tier card. The `visit` fixture logs the guest in, stores the chosen hotel and records
 * the URLs the app would open in new tabs before it loads a page under the loyalty path. Tests
 * replace, delay or fail answers of the back end by path, and have to do so before the step that
 * asks for them. Results are then read from the screen and from the request bodies that the back
 * end has received. Many steps use `press` and `type` in place of clicks, to prove that a keyboard
 * is enough.
 */
import type { Page } from '@playwright/test';
import { format } from 'date-fns';
import type { Otherwise } from '../demo/session.ts';
import { type BackEnd, test as base, expect } from './app.ts';
import { expectAccessible } from './axe.ts';
import { hold } from './hold.ts';
import { press, type } from './keyboard.ts';
import { fill, submitLogIn } from './log-in-form.ts';
import { REFUSED } from './submitting.ts';
import { goTo, openMenu } from './visit.ts';

const MAIN = '/tabs/home/loyalty';
/**
 * These four texts, together with 'My points', are the states that expectState tells apart. They
 * have to match the app's words.
 */
const LOG_IN = 'Log in to see your points';
const PENDING = 'We have received your membership request';
const NO_MEMBER = 'You are not a member yet';
/**
 * The apostrophe is the typographic one, as in the app; a straight one would not match.
 */
const FAILED = 'We can’t check your membership';

/** The chosen property of the groups. */
const HOTELS = { CalverinResort: 1, Brannock: 2, Derwyn: 1, Gorvath: 1, Nurbain: 1, Trevallo: 1, Yavrel: 7 };

/**
 * The property is typed by the keys of HOTELS, so a test of another property needs an entry with
 * its hotel there first.
 */
const test = base.extend<{ visit: (path: string, property: keyof typeof HOTELS, guest?: 'Ada' | 'Theo') => Promise<void> }>({
  visit: async ({ open, logIn, page, expectedErrors }, use) => {
    // Many tests make the back end answer with 500, so errors that mention it are expected in
    // every test that uses this fixture.
    expectedErrors.push(/\b500\b/);
    await use(async (path, property, guest) => {
      if (guest) await logIn('user', guest);
      // The script runs in the browser and can't see variables of the test, so the id is handed
      // over as an argument. It runs again on each load, which restores both ids and empties the
      // record of opened URLs.
      await page.addInitScript((id) => {
        Object.assign(localStorage, { hotelId: id, groupHotelId: id });
        const opened: string[] = [];
        // Not the empty tab that waits for a URL.
        Object.assign(globalThis, { opened, open: (url: string) => void (url && opened.push(url)) });
      }, HOTELS[property]);
      // Comes last: the login and the init script have to be in place when the app starts.
      await open(MAIN + path, property);
    });
  },
});

/**
 * The type of globalThis knows nothing of the list that the fixture adds, hence the cast by way of
 * unknown.
 */
const opened = (page: Page) => page.evaluate(() => (globalThis as unknown as { opened: string[] }).opened);
/**
 * Playwright applies `exact` to strings only. A regular expression such as /Active/ still matches
 * a part of the name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * Ionic keeps earlier pages in the document but hidden, so without the filter their texts would be
 * found too.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });
/**
 * Leaves out requests without a body, so that what remains can be compared with the JSON that was
 * sent.
 */
const bodies = async (backEnd: BackEnd, path: string) => (await backEnd.requests(path)).map(({ body }) => body).filter(Boolean);

/** Waits for the page transition, during which there are two back buttons. */
const goBack = async (page: Page) => {
  await expect(button(page, 'Back')).toHaveCount(1);
  await press(page, button(page, 'Back'));
};

/**
 * Waits until the alert is gone, so that a later one with the same text can't be mistaken for it.
 */
const closeAlert = async (page: Page, text: string) => {
  const alert = page.getByRole('alertdialog').filter({ hasText: text });
  await press(page, alert.getByRole('button', { name: 'OK' }));
  await expect(alert).toBeHidden();
};

/**
 * The choices open in a popover or in an alert, so both are looked for. The country's list needs
 * an OK after the choice, while the others close on the choice itself.
 */
const choose = async (page: Page, label: string, option: string) => {
  await press(page, page.locator('ion-select').filter({ hasText: label }));
  const choices = page.locator('ion-popover, ion-alert');
  // It takes the focus once it has slid in.
  await expect(page.locator(':is(ion-popover, ion-alert):focus-within')).toHaveCount(1);
  await choices.getByRole('radio', { name: option, exact: true }).press('Space');
  if (label === 'Country') await choices.getByRole('button', { name: 'OK' }).press('Enter');
  // An overlay that is still closing would get in the way of the next key press.
  await expect(choices).toHaveCount(0);
};

/** Expects the main page to show this state and no other. */
const expectState = async (page: Page, state: string) => {
  // Waits for the wanted state first. Before anything has loaded the other texts are missing too,
  // so their absence alone would prove nothing.
  await expect(shown(page, state)).toBeVisible();
  for (const other of [LOG_IN, PENDING, NO_MEMBER, FAILED, 'My points'].filter((text) => text !== state)) {
    await expect(shown(page, other)).toHaveCount(0);
  }
};

test.describe('the main page', () => {
  test('follows log-ins and log-outs, waits for the token, and drops a former guest’s answer', async ({ visit, page, backEnd }) => {
    const menu = page.locator('app-profile-info');
    // Logs in through the app's own form and not through the fixture, because the change has to
    // happen while the app is running.
    const logIn = async (user: string, password: string) => {
      await goTo(page, `/log-in?path=${MAIN}`);
      await fill(page, { 'E-mail address': user, Password: password });
      await submitLogIn(page);
    };
    // Holds the token back for 800 ms, so the main page is reached before it has come.
    await backEnd.answer({ path: 'api/login', delay: 800 });
    await visit('', 'CalverinResort');
    await expectState(page, LOG_IN);
    // A visitor without a login must not cause a single loyalty request.
    expect(await backEnd.requests('loyalty/')).toEqual([]);

    await logIn('ada@marlow.example', 'seabreeze');
    await expectState(page, 'My points');
    expect(await backEnd.requests('api/login')).toHaveLength(1);

    // The back end ends the session while the page is open and a second check is under way.
    await button(page, 'My points').click();
    await button(page, 'My vouchers').click();
    await expect(button(page, /Active/)).toBeVisible();
    // Slows the check that the return to the main page starts, so it is still under way when the
    // session ends. 5014 is Ada's number.
    await backEnd.answer({ path: 'customer/info/5014', delay: 3000 });
    await goBack(page);
    await expect(page).toHaveURL(MAIN);
    // Ends the session at the back end only; the app finds out through the request that opening
    // the menu makes.
    await page.request.get('/backend/calverinresort/mobile/logout');
    await openMenu(page);
    await expect(menu).toContainText('Log in');
    await page.keyboard.press('Escape');
    // The menu holds the focus until it has closed.
    await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/);
    await expectState(page, LOG_IN);

    await logIn('theo@lindqvist.example', 'harbour');
    // Another guest than before has logged in, and the app asks before it goes on.
    await page.locator('ion-modal').getByRole('button', { name: 'Go on' }).click();
    await expectState(page, NO_MEMBER);
    // Outlasts the delay of Ada's answer. If it were still taken, Theo would now see her points.
    await page.waitForTimeout(3000);
    await expectState(page, NO_MEMBER);
  });

  // Each entry pairs an answer that goes wrong with a part of the hint shown for it. The last one
  // arrives as a normal response and fails only by its code, so the back end's own message has to
  // appear.
  const failures: Readonly<Record<string, [Otherwise, string]>> = {
    'a token that fails to come': [{ path: 'api/login', status: 500 }, 'check your connection'],
    'a failed request check': [{ path: 'requests/pending', status: 500 }, 'check your connection'],
    'an error code': [{ path: 'customer/info/5', body: { status: { code: 9, msg: 'Closed for the night.' }, data: [] } }, 'Closed for'],
  };
  for (const [name, [answer, hint]] of Object.entries(failures)) {
    test(`tells of ${name}, and tries again`, async ({ visit, page, backEnd }) => {
      // Fails just once, so that 'Try again' meets the usual answer.
      await backEnd.answer({ ...answer, times: 1 });
      await visit('', 'CalverinResort', 'Ada');
      await expectState(page, FAILED);
      await expect(shown(page, hint)).toBeVisible();
      await expectAccessible(page);
      await press(page, button(page, 'Try again'));
      await expectState(page, 'My points');
    });
  }

  test('sends one automatic request a visit, and another only when the guest asks', async ({ visit, page, backEnd }) => {
    const leaveAndReturn = async () => {
      // Counts the checks beforehand and waits for one more after the return. Only then has the
      // page had its chance to send a second request by itself.
      const checks = (await backEnd.requests('customer/info/5')).length;
      await openMenu(page);
      await page.locator('ion-menu').getByRole('button', { name: 'App Settings' }).click();
      await expect(page.locator('app-loyalty')).toBeHidden();
      await goBack(page);
      await expect.poll(async () => (await backEnd.requests('customer/info/5')).length).toBe(checks + 1);
    };
    await backEnd.answer({ path: 'loyalty/requests', body: { success: false, message: 'No requests today' }, times: 1 });
    // Of two answers for one path the later one is used first. The automatic request therefore
    // gets the 500, the first 'Try again' the refusal, and the second the usual answer.
    await backEnd.answer({ path: 'loyalty/requests', status: 500, times: 1 });
    // This answer names no request, so the pending state that is still there after the return
    // can't come from it.
    await backEnd.answer({ path: 'requests/pending', body: { status: { code: 0 } } });
    await visit('', 'Nurbain', 'Theo');
    await expectState(page, FAILED);
    await leaveAndReturn();
    await expectState(page, FAILED);

    await button(page, 'Try again').click();
    await expect(page.getByText('No requests today')).toBeVisible();
    await button(page, 'Try again').click();
    await expect(page.getByRole('alertdialog')).toContainText(/Information.*We have your request/);
    await page.keyboard.press('Escape');
    await expectState(page, PENDING);
    await leaveAndReturn();
    await expectState(page, PENDING);
    const request = '{"source":100,"receive_card":2,"otherinfo":100,"customer":"5077","hotel":1}';
    // One automatic request and two by 'Try again' make three. Coming back to the page twice has
    // added none.
    expect(await bodies(backEnd, 'loyalty/requests')).toEqual([request, request, request]);
  });

  test('opens one card at a time, by keyboard alone', async ({ visit, page }) => {
    await visit('', 'Brannock', 'Ada');
    for (const [card, content] of [
      ['Benefits', 'Subject to availability'],
      ['My points', 'To next level1250'],
      ['My history', 'Thalassa'],
      ['Our partners', 'Show your card'],
    ] as const) {
      await press(page, button(page, card));
      // With more than one body visible this would fail, because Playwright accepts a single
      // element only. So it also proves that the card opened before has closed.
      await expect(page.locator('app-loyalty-card .body:visible')).toContainText(content);
      await expectAccessible(page);
    }
    // The focus is still on the last card's button, so Enter closes that card and none is left
    // open.
    await page.keyboard.press('Enter');
    await expect(page.locator('app-loyalty-card .body:visible')).toHaveCount(0);
  });

  // The columns include the one that names the benefits. Derwyn has 5, so 4 tiers with 21 rows
  // each make 84 cells.
  for (const [property, columns, rows] of [
    ['Derwyn', 5, 21],
    ['Nurbain', 4, 15],
    ['Brannock', 4, 13],
  ] as const) {
    test(`names every tier and benefit of ${property}`, async ({ visit, page }) => {
      await visit('', property, 'Ada');
      await button(page, 'Benefits').click();
      await expect(page.getByRole('columnheader')).toHaveCount(columns);
      await expect(page.getByRole('cell')).toHaveCount((columns - 1) * rows);
      // A benefit that all tiers have must show its picture once for each tier.
      await expect(page.getByRole('row', { name: /Points on every stay/ }).getByRole('img', { name: 'Included' })).toHaveCount(columns - 1);
      // A text with 'loyalty.' in it would be a key that stands where its words should be.
      await expect(page.getByRole('table')).not.toContainText('loyalty.');
    });
  }

  test('shows Gorvath’s benefits at once to a guest without a login, who can’t open the vouchers', async ({ visit, page }) => {
    await visit('', 'Gorvath');
    await expect(shown(page, 'Every stay counts')).toBeVisible();
    // Loads the address directly, as a bookmark would, and not by a button within the app.
    await page.goto(`${MAIN}/list`);
    // The wanted page travels in the query, so its slashes are encoded: the value begins with
    // %2Ftabs%2Fhome.
    await expect(page).toHaveURL(`/log-in?path=${encodeURIComponent(`${MAIN}/list`)}`);
  });

  test('prints the number on Trevallo’s card in place of points and buttons', async ({ visit, page }) => {
    await visit('', 'Trevallo', 'Ada');
    await button(page, 'My points').click();
    // toHaveText compares the whole text, so points or the label of a button in the card would
    // fail it.
    await expect(page.locator('app-my-points-card')).toHaveText('Loyalty No: 8705014');
  });

  test('shows what there is of a record with missing parts', async ({ visit, page, backEnd }) => {
    // The card is null, the points come as a text, and other parts are left out altogether.
    await backEnd.answer({ path: 'customer/info/5', body: { data: { cardData: null, points: { points: '12' } } } });
    await visit('', 'CalverinResort', 'Ada');
    await button(page, 'My points').click();
    await expect(shown(page, '12 points')).toBeVisible();
    await button(page, 'Turn points into a voucher').click();
    await choose(page, 'Hotel', 'Calverin Bay');
    await page.getByLabel('Points to spend').fill('10');
    // The label and its value have no space between them in the document's text. 10 points at 0.05
    // each give 0.5.
    await expect(page.locator('form')).toContainText('Voucher value0.5');
  });

  test('shows under each history tab only its own rows', async ({ visit, page, backEnd }) => {
    const history = page.locator('app-history-card');
    await visit('', 'Brannock', 'Ada');
    await button(page, 'My history').click();
    await expect(history).toContainText('Thalassa');
    await button(page, 'Earned').click();

    // Delays the spent points, so that the guest can change to another tab while they are still on
    // their way.
    await backEnd.answer({ path: 'redemption/customer', delay: 1500, times: 1 });
    await press(page, button(page, 'Spent'));
    await expect(history.locator('app-skeleton')).toBeVisible();
    // The rows of the tab before must be gone at once, while the skeleton stands in for the new
    // ones.
    await expect(history).not.toContainText('Thalassa');
    await press(page, button(page, 'Stays'));
    // The first stay has its hotel's id as a text.
    await expect(history.getByRole('listitem')).toHaveText([/Hotel: Brannock Bay/, /Hotel: Brannock Pool Villas/]);
    // Gives the delayed answer time to arrive. The next line then proves that it wasn't put under
    // 'Stays'.
    await page.waitForTimeout(1500);
    await expect(history).not.toContainText('Voucher');
    // Opening the card and pressing 'Earned' have asked only once between them. Coming back from
    // another tab asks anew, as the empty list at the end shows.
    expect(await backEnd.requests('award/customer')).toHaveLength(1);

    await backEnd.answer({ path: 'getFacilities', status: 500, times: 1 });
    await button(page, 'At the hotel').click();
    // After a failure no rows of the previous tab may be left under this one.
    await expect(history.getByRole('listitem')).toHaveCount(0);
    await button(page, 'Try again').click();
    await expect(history.getByRole('listitem')).toHaveText([/Price: 180.00/, /Category: Spa/, /Sunrise yoga$/]);

    await backEnd.answer({ path: 'award/customer', body: { data: { history: [] } } });
    await button(page, 'Earned').click();
    await expect(history.getByRole('listitem')).toHaveText(['Nothing here just yet.']);
  });
});

test.describe('the registration', () => {
  const REGISTER = 'autoregister/loyalty';

  test('is filled by keyboard alone, survives a refusal and a failure, and makes the guest pending', async ({ visit, page, backEnd }) => {
    await visit('', 'Brannock', 'Theo');
    await press(page, button(page, 'Become a member'));
    const [email, send] = [page.getByLabel('E-mail address'), button(page, 'Send my request')];
    const terms = page.getByRole('checkbox', { name: /I accept/ });
    await expect(email).toHaveValue('theo@lindqvist.example');
    // An incomplete address. Enter must not send it, and the hint has to appear once the guest
    // moves on to another field.
    await type(page, email, 'theo@');
    await page.keyboard.press('Enter');
    await choose(page, 'Title', 'Dr.');
    await expect(shown(page, 'not a complete e-mail address')).toBeVisible();
    await choose(page, 'Hotel', 'Brannock Bay');
    await press(page, page.getByRole('button', { name: 'Date of birth' }));
    // OK without turning the wheels takes the date the picker opens with, which is today. The
    // expected request therefore has today's date as `dob`.
    await press(page, page.locator('ion-modal').getByRole('button', { name: 'OK' }));
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await choose(page, 'Country', 'Norway');
    // OK without a new choice keeps the profile's entry.
    await press(page, page.locator('ion-select').filter({ hasText: 'Nationality' }));
    await closeAlert(page, 'Nationality');
    await press(page, button(page, 'Terms & Conditions'));
    await expect.poll(() => opened(page)).toEqual(['https://www.example.com/brannock/rewards/terms-and-privacy']);
    // The button that opens the terms stands by the checkbox, and pressing it must not tick the
    // box.
    await expect(terms).not.toBeChecked();
    await type(page, email, 'theo+1@lindqvist.example');
    await expect(shown(page, 'Please fill this in.')).toBeVisible();
    await expect(send).toBeDisabled();
    await expectAccessible(page);
    await press(page, terms, 'Space');
    await press(page, page.getByRole('checkbox', { name: /^I here by/ }), 'Space');

    await backEnd.answer({ path: REGISTER, body: { result: { nor: '0', msg: 'Not today.' } }, times: 1 });
    await press(page, send);
    await closeAlert(page, 'Not today.');
    // A 500 and an answer without a verdict both leave it open whether the request was taken, so
    // the guest is told just that and not that it failed.
    for (const answer of [{ status: 500 }, { body: { result: {} } }]) {
      await backEnd.answer({ path: REGISTER, times: 1, ...answer });
      await press(page, send);
      await closeAlert(page, 'may have gone through');
    }
    // A double click must send the form once. The four bodies below are one refusal, two unclear
    // answers and this one.
    await send.dblclick();
    await closeAlert(page, 'We have your request');
    await expect(page).toHaveURL('/tabs/home');

    // The bodies are compared as text, so the order of the keys counts, and so does 1 against '1'.
    // The nationality is the profile's, the country is sent as a code, and the marketing consent
    // stays 0 because nobody has ticked it.
    const request = JSON.stringify({
      source: '100',
      email: 'theo+1@lindqvist.example',
      prefix: 'Dr',
      gender: 'Male',
      firstname: 'Theo',
      surname: 'Lindqvist',
      hotel_id: 1,
      mobile: '+46701740605',
      dob: format(new Date(), 'yyyy-MM-dd'),
      nationality: 'Swedish',
      country: 'NO',
      acceptTermsAndConditions: 1,
      acceptPrivacyPolicy: 1,
      allowMarketingEmail: 0,
      allowPersonalDataProcessing: 1,
      loyaltyrequest: '1',
    });
    expect(await bodies(backEnd, REGISTER)).toEqual([request, request, request, request]);
    // The list of countries is fetched once, however often the form is sent.
    expect(await backEnd.requests('dictionary/countries')).toHaveLength(1);
    await button(page, 'Rewards').last().click();
    await expectState(page, PENDING);
  });

  test('is confirmed to a guest who has left its page', async ({ visit, page }) => {
    await visit('', 'Gorvath', 'Theo');
    await goTo(page, `${MAIN}/register`);
    await choose(page, 'Gender', 'Male');
    await page.getByRole('checkbox').click();
    // Holds the answer back until release is called, so the guest can leave before it arrives. It
    // has to be in place before the button is clicked.
    const release = await hold(page, REGISTER);
    await button(page, 'Send my request').click();
    await page.goBack();
    // The page must be gone before the answer is let through, or this would test the ordinary
    // case.
    await expect(button(page, 'Send my request')).toBeHidden();
    release();
    await closeAlert(page, 'We have your request');
    // The guest stays on the main page: a late success must not move somebody who has already left
    // the form.
    await expect(page).toHaveURL(MAIN);
  });

  test('sends the stored hotel and the profile’s values where the lists fail', async ({ visit, page, backEnd }) => {
    // Without `times` the two lists keep failing, so the form has to do without them for the whole
    // test.
    for (const path of ['getHotels', 'dictionary/countries']) await backEnd.answer({ path, status: 500 });
    await visit('/register', 'Gorvath', 'Theo');
    await expect(page.getByLabel('Surname')).toHaveValue('Lindqvist');
    // Only the gender is left to choose, as the selects for hotel and country have nothing to
    // offer.
    await expect(page.locator('ion-select')).toHaveCount(1);
    await choose(page, 'Gender', 'Male');
    await page.getByLabel('Mobile phone').clear();
    await page.getByRole('checkbox').click();
    await button(page, 'Send my request').click();
    await closeAlert(page, 'We have your request');
    // With no request at all the body is an empty text, and JSON.parse then fails the test.
    const [body = ''] = await bodies(backEnd, REGISTER);
    // The hotel is the text '1' because it comes from localStorage, whereas the list gives a
    // number. The country is the name in the profile and not a code, and the emptied phone number
    // is sent as null.
    expect(JSON.parse(body)).toMatchObject({ prefix: null, gender: 0, hotel_id: '1', mobile: null, dob: null, country: 'Sweden' });
  });
});

test.describe('vouchers', () => {
  const points = (page: Page) => page.getByLabel('Points to spend');
  // The form lists several values, and the voucher's is the last of them.
  const value = (page: Page) => page.locator('form dd').last();
  const create = (page: Page) => button(page, 'Create voucher');
  const active = (page: Page) => button(page, /Active/);

  // What differs between the properties: an extra key when creating, the path for deleting, and
  // how the returned amount is written. Derwyn gives back 150 points as a number, the other two
  // send the voucher's value as the text "12.00". The quotes and the comma are parts of the
  // expected JSON.
  const modes = [
    { property: 'Nurbain', hotel: 'Nurbain Gardens', type: '"apitype":0,', remove: 'webhotelierdeletevoucher', returned: '"12.00"' },
    { property: 'Brannock', hotel: 'Brannock Pool Villas', type: '', remove: 'webhotelierdeletevoucher', returned: '"12.00"' },
    { property: 'Derwyn', hotel: 'Derwyn Meadows', type: '', remove: 'coupons/delete', returned: '150' },
  ] as const;
  // `type` is renamed because the keyboard helper of that name is used in the loop.
  for (const { property, hotel, type: apitype, remove, returned } of modes) {
    test(`of ${property} take points and give them back, by keyboard alone`, async ({ visit, page, backEnd }) => {
      await visit('', property, 'Ada');
      await press(page, button(page, 'My history'));
      // Loads the spent points before there is a new voucher, so that the later checks prove that
      // this list is brought up to date.
      await press(page, button(page, 'Spent'));
      await press(page, button(page, 'My points'));
      await press(page, button(page, 'Turn points into a voucher'));
      await press(page, create(page));
      // Both the points and the hotel are still empty, so the hint appears twice.
      await expect(shown(page, 'Please fill this in.')).toHaveCount(2);
      await type(page, points(page), '-5');
      await choose(page, 'Hotel', hotel);
      await press(page, create(page));
      await expect(shown(page, 'At least 1')).toBeVisible();
      await expectAccessible(page);

      await type(page, points(page), '150');
      // At 0.08 a point, 150 points are worth 12.
      await expect(value(page)).toHaveText('12');
      await press(page, create(page));
      // A second Enter straight after the first must not create another voucher; the single body
      // below proves it.
      await page.keyboard.press('Enter');
      await expect(active(page)).toHaveCount(2);
      expect(await bodies(backEnd, 'createvoucher')).toEqual([
        `{${apitype}"card":"SILVER","cardid":2,"customer":"5014","hotelid":2,"points":150,"value":12}`,
      ]);
      await goBack(page);
      // 2450 points less the 150 just spent.
      await expect(page.locator('form')).toContainText('Points available2300');
      await expect(points(page)).toHaveValue('');
      await expect(page.locator('app-loyalty-list')).toHaveCount(0);
      await goBack(page);
      await expect(shown(page, '2300 points')).toBeVisible();
      // toContainText also reads hidden text, so the card's body needn't be open for this.
      await expect(page.locator('app-history-card')).toContainText('STAY-7305');

      await press(page, button(page, 'My vouchers'));
      await press(page, active(page).first());
      await expectAccessible(page);
      await press(page, button(page, 'Delete'));
      // Again a second key press, which must neither repeat the request nor delete the next
      // voucher.
      await page.keyboard.press('Enter');
      await expect(active(page)).toHaveCount(1);
      await expect(button(page, 'Delete')).toBeDisabled();
      expect(await bodies(backEnd, remove)).toEqual([`{"vcode":"STAY-7305","points":${returned},"customer":"5014"}`]);
      await goBack(page);
      // The 150 points are back: 2300 + 150 = 2450.
      await expect(shown(page, '2450 points')).toBeVisible();
      await expect(page.locator('app-history-card')).not.toContainText('STAY-7305');
    });
  }

  test('are worth what the hotel sent with them gives for the points', async ({ visit, page, backEnd }) => {
    await visit('/create', 'Derwyn', 'Ada');
    await points(page).fill('100');
    await choose(page, 'Hotel', 'Derwyn Meadows');
    await expect(value(page)).toHaveText('8');

    // The answer for Derwyn Cliffs comes 5 seconds late, and the next question about Derwyn
    // Meadows fails once. The guest therefore goes back to a hotel whose rate has to be asked for
    // again.
    await backEnd.answer({ path: 'forvouchers/0/2/1', delay: 5000, times: 1 });
    await backEnd.answer({ path: 'forvouchers/0/2/2', status: 500, times: 1 });
    const asked = Date.now();
    await choose(page, 'Hotel', 'Derwyn Cliffs');
    await expect(value(page)).toHaveText('–');
    // With no value known yet, Enter must not create anything. Only one body is expected at the
    // end.
    await points(page).press('Enter');
    await choose(page, 'Hotel', 'Derwyn Meadows');
    await press(page, button(page, 'Try again'));
    await points(page).fill('201');
    // Waits until 6 seconds after the slow question, less the time already spent, so the late
    // answer has come by now. After 2 seconds of other steps it waits 4 more.
    await page.waitForTimeout(Math.max(0, asked + 6000 - Date.now()));
    await points(page).press('Enter');
    await expect(active(page)).toHaveCount(2);
    // 201 points at 0.08 are 16.08. The closing brace makes sure that no further digits follow,
    // and the hotel has to be the one chosen last.
    expect(await bodies(backEnd, 'createvoucher')).toEqual([expect.stringContaining('"hotelid":2,"points":201,"value":16.08}')]);
    const lookUps = (await backEnd.requests('forvouchers')).map(({ path }) => path.split('forvouchers/')[1]);
    // Meadows, Cliffs, Meadows again, which fails, and Meadows once more through 'Try again'.
    expect(lookUps).toEqual(['0/2/2/null', '0/2/1/null', '0/2/2/null', '0/2/2/null']);
  });

  // The last entry tells where a refusal leaves the guest: on the list for Nurbain, on the form
  // for Derwyn.
  for (const [property, hotel, leadsToList] of [
    ['Derwyn', 'Derwyn Cliffs', false],
    ['Nurbain', 'Nurbain Beach', true],
  ] as const) {
    test(`that ${property} refuses or fails to create keep their entries`, async ({ visit, page, backEnd }) => {
      await visit('/list', property, 'Ada');
      await button(page, 'New voucher').click();
      await choose(page, 'Hotel', hotel);
      await points(page).fill('9000');
      await backEnd.answer({ path: 'createvoucher', status: 500, times: 1 });
      await create(page).click();
      await closeAlert(page, 'Oops');
      // After the 500 the form is still open and can be sent again. This time the back end itself
      // refuses, as 9000 is more than Ada has.
      await create(page).click();
      await closeAlert(page, 'not have enough points');
      await expect(page).toHaveURL(MAIN + (leadsToList ? '/list' : '/create'));
      if (leadsToList) await button(page, 'New voucher').click();
      // The entries have outlasted both failures, and for Nurbain the way over the list as well.
      await expect(points(page)).toHaveValue('9000');
      await points(page).fill('900');
      await create(page).click();
      await expect(active(page)).toHaveCount(2);
      await button(page, 'New voucher').click();
      // Only a voucher that was really created empties the form.
      await expect(points(page)).toHaveValue('');
    });
  }

  test('are confirmed to a guest who has left their page', async ({ visit, page }) => {
    await visit('', 'Nurbain', 'Ada');
    await button(page, 'My points').click();
    // Each round opens a page, prepares it, holds the answer and leaves. The second starts from
    // the main page, where the first has ended.
    for (const [opener, prepare, submit, path] of [
      [
        'Turn points into a voucher',
        async () => (await points(page).fill('150'), choose(page, 'Hotel', 'Nurbain Gardens')),
        'Create voucher',
        'createvoucher',
      ],
      ['My vouchers', () => active(page).first().click(), 'Delete', 'deletevoucher'],
    ] as const) {
      await button(page, opener).click();
      // The first preparation is a comma expression that ends in the promise of choose, so
      // awaiting it covers both steps.
      await prepare();
      const release = await hold(page, path);
      await button(page, submit).click();
      await page.goBack();
      await expect(button(page, submit)).toBeHidden();
      release();
      await closeAlert(page, 'we have received it');
      await expect(page).toHaveURL(MAIN);
    }
  });

  test('tell a failed list, a refused delete and an empty list apart, and copy their code', async ({ visit, page, backEnd, context }) => {
    // Without these permissions the test could not read back what the button has copied.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await backEnd.answer({ path: 'getuservouchers', body: { status: { code: 9, msg: 'Closed for the night.' } }, times: 1 });
    await visit('/list', 'CalverinResort', 'Ada');
    await expect(shown(page, 'Closed for the night.')).toBeVisible();
    await button(page, 'Try again').click();
    await button(page, /Used/).click();
    // A used voucher can't be deleted or booked with, but its code can still be copied.
    await expect(button(page, 'Delete')).toBeDisabled();
    await expect(button(page, 'Book a stay')).toHaveCount(0);
    await button(page, 'Copy code').click();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('STAY-7302');

    await active(page).click();
    await backEnd.answer({ path: 'deletevoucher', body: { status: { code: 1, msg: 'It is part of a booking.' } } });
    await button(page, 'Delete').click();
    await closeAlert(page, 'It is part of a booking.');
    // An empty list is a good answer, so the page must say that there are no vouchers and not show
    // an error.
    await backEnd.answer({ path: 'getuservouchers', body: { data: [] } });
    await button(page, 'Delete').click();
    await expect(shown(page, 'No vouchers yet')).toBeVisible();
  });

  for (const [property, list, failure, told, link] of [
    [
      'Nurbain',
      'getuservouchers',
      { body: REFUSED },
      REFUSED.result.msg,
      'https://nurbain-hills.reserve.example.com/?logintoken=a%2Bb%3D&voucher=A%26B%20%231',
    ],
    [
      'Derwyn',
      'coupons/5014',
      { status: 500 },
      'Oops',
      'https://derwyn-hills.book.example.com/?name=Ada&lastName=Marlow&theemail=ada%40marlow.example&mobile=%2B447700900142&voucher=A%26B%20%231&source=650',
    ],
  ] as const) {
    test(`of ${property} open the booking page with every value encoded`, async ({ visit, page, backEnd }) => {
      // The code has characters that would break a query: & would start a new parameter and #
      // would end the query. In the links they become %26 and %23, and the space %20.
      await backEnd.answer({ path: list, body: { data: [{ voucher_id: 1, voucher_code: 'A&B #1', status: 'Active', hotelid: '2' }] } });
      await backEnd.answer({ path: 'generatetoken', body: { data: { token: 'a+b=' } } });
      // Added last and for one time only, so it is used before the token above. The first click
      // fails and the second gets the token.
      await backEnd.answer({ path: 'generatetoken', ...failure, times: 1 });
      await visit('/list', property, 'Ada');
      await active(page).click();
      await button(page, 'Book a stay').click();
      await closeAlert(page, told);
      await button(page, 'Book a stay').click();
      // Exactly one URL, so the failed try has opened nothing.
      await expect.poll(() => opened(page)).toEqual([link]);
      expect(await bodies(backEnd, 'generatetoken')).toContain('{"memberid":"5014","timestamp":3}');
    });
  }
});

test.describe('an outside tier card', () => {
  test('shows when it arrives late, with its benefits, by keyboard alone', async ({ visit, page, backEnd }) => {
    // The answer about the guest comes 1.5 seconds late, so the page is open before the card is
    // known and has to add it afterwards.
    await backEnd.answer({ path: 'currentguest', delay: 1500 });
    await visit('', 'Yavrel', 'Theo');
    await press(page, button(page, 'See my benefits'));
    await expect(page.getByRole('heading', { name: 'Gold member' })).toBeVisible();
    await press(page, button(page, 'How it works'));
    await expect.poll(() => opened(page)).toEqual(['https://www.example.com/yavrel/rewards']);
    await expectAccessible(page);
    await goBack(page);

    await expect(page).toHaveURL(MAIN);
    await expectAccessible(page);
    await press(page, button(page, 'Show my card'));
    // The number is shown in the colour of the card, so this checks more than the text.
    await expect(shown(page, '4417 0052 0077')).toHaveCSS('color', 'rgb(191, 177, 138)');
    await expect(page.getByRole('img', { name: 'Gold' })).toHaveAttribute('src', /rewards\/gold_card.png$/);
    await expectAccessible(page);
    await press(page, button(page, 'Close my card'));
    // Closing the card leads back to the main page and not out of the loyalty pages.
    await expect(page).toHaveURL(MAIN);
  });

  test('is offered to a guest who has none', async ({ visit, page }) => {
    // Ada is logged in but has no outside card, so she is offered the membership where Theo sees
    // his card.
    await visit('', 'Yavrel', 'Ada');
    await expect(page.locator('app-image-header')).toContainText('Ada Marlow');
    await button(page, 'Become a member').click();
    await expect.poll(() => opened(page)).toEqual(['https://www.example.com/yavrel/rewards/join']);
  });
});
