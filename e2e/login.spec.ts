/*
 * Plays guests who log in, come back, fail and leave, and checks three things: where the app leads
 * them, what it sends to the back end and what stays on the phone. Most tests open a log-in page,
 * fill the form and submit it with the shared helpers, which also tick the consents; those about
 * the keyboard press keys instead. Requests recorded by `backEnd` are read afterwards to compare
 * their fields. What is stored is read from the browser itself, so checks for something absent
 * first wait until the app has got far enough to have stored it.
 */
import type { Page } from '@playwright/test';
import { format } from 'date-fns';
import { type BackEnd, choose, expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { press, type } from './keyboard.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { visit } from './visit.ts';

const alert = (page: Page) => page.getByRole('alertdialog');
const consents = (page: Page) => page.locator('ion-modal');

/** What a login that failed may not leave. */
const ofLogin = (page: Page) =>
  page.evaluate(() => ['userInfo', 'rememberMeAction', 'loggedInWithRoom'].filter((key) => key in localStorage));

/** All that the phone holds. */
const everything = async (page: Page): Promise<string> => {
  // `storageState` covers cookies, local storage and, as asked for here, IndexedDB, but not
  // session storage, which is therefore read in the page. Stored JSON is escaped once more in the
  // result, so search it for plain words such as Marlow and not for quoted pairs.
  const session = await page.evaluate(() => JSON.stringify({ ...sessionStorage }));
  return session + JSON.stringify(await page.context().storageState({ indexedDB: true }));
};

test('a remembered guest is there again after a restart, or reads why not, and the password stands nowhere', async ({
  open,
  page,
  backEnd,
}) => {
  await open('/log-in');
  await fill(page, ada);
  await page.getByText('Keep me logged in').click();
  await submitLogIn(page);
  // Waits for the log-in to be through before the storage is read; the check for the missing
  // password would otherwise prove little.
  await expect(page).toHaveURL('/tabs/home');
  expect(await everything(page)).toContain('rememberMeAction');
  expect(await everything(page)).not.toContain('seabreeze');

  // `page.request` shares its cookies with the page, so this ends the guest's session while the
  // app isn't told.
  await page.request.get('/backend/calverinresort/mobile/logout');
  await page.goto('/tabs/home/app-settings');
  // The first request came from the form, the second from the app itself when it started again
  // without a session.
  await expect.poll(async () => (await backEnd.requests('login_check')).length).toBe(2);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('profileInfo'))).toContain('Marlow');
  await expect(page).toHaveURL('/tabs/home/app-settings');

  // This time the renewal is refused, and the guest has to read that the session has ended.
  await backEnd.answer({ path: 'login_check', body: { result: { nor: '0' } } });
  await page.goto('/preferences');
  await expect(page.getByText('Your session has ended.')).toBeVisible();
});

// Each row gives the details, the hotel numbers expected in the log-in requests, and where
// /preferences leads at Derwyn Meadows. With an account the numbers are 1 for the form, 2 at
// Meadows and 1 back at Cliffs. By room, Meadows sends no request and leads to the sign-in, which
// leaves 1 and 1.
for (const [how, details, hotels, url] of [
  ['with an account is renewed at the hotel that the guest has chosen since', ada, ['1', '2', '1'], '/preferences'],
  ['by room is renewed at its own hotel only', { 'Room number': '214', Surname: 'Marlow' }, ['1', '1'], /sign-in\?path=/],
] as const) {
  test(`in a group, a remembered login ${how}`, async ({ open, page, backEnd }) => {
    await choose(page, 1);
    await open('/log-in', 'Derwyn');
    await fill(page, details);
    await page.getByText('Keep me logged in').click();
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
    for (const [hotel, next] of [
      ['Derwyn Meadows', url],
      ['Derwyn Cliffs', '/preferences'],
    ] as const) {
      await visit(page, '/landing');
      await page.getByRole('button', { name: hotel }).click();
      await expect(page).toHaveURL('/tabs/home');
      // The address is /preferences from the outset, so a check made too early could pass before
      // the app leads elsewhere. Waiting for a quiet network lets a renewal finish first.
      await page.goto('/preferences', { waitUntil: 'networkidle' });
      await expect(page).toHaveURL(next);
    }
    // Compares by identity, which works because the first row holds the very object `ada`; a copy
    // of it would pick the wrong request.
    const logIns = await backEnd.requests(details === ada ? 'login_check' : 'login_room');
    expect(logIns.map(({ body }) => new URLSearchParams(body).get('hotelId'))).toEqual(hotels);
  });
}

test('a second log-in leads on where the session check after the first has failed', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  // Fails one session check, so the first log-in ends in an alert and the second goes through to
  // the decoded path, /preferences.
  await backEnd.answer({ path: 'healthcheck', status: 500, times: 1 });
  await open('/log-in?path=%2Fpreferences');
  await fill(page, ada);
  await submitLogIn(page);
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await fill(page, ada);
  await submitLogIn(page);
  await expect(page).toHaveURL('/preferences');
});

test('a guest who is sent to the log-in goes on to where the way led', async ({ open, page, backEnd }) => {
  await open('/preferences', 'Wystra');
  await page.getByRole('button', { name: 'Log in' }).click();
  // The plus sign, ampersand and percent sign each have a meaning in a form body. Sent unescaped,
  // the plus would be read as a space and the ampersand would end the field.
  await fill(page, { 'Room number': '214', Surname: 'Mar+low & 50%' });
  await submitLogIn(page);
  await expect(alert(page)).toContainText('We could not find you');
  expect(await ofLogin(page)).toEqual([]);
  await alert(page).getByRole('button').click();
  // Fills in the surname alone, relying on the form to have kept the room number after the
  // failure.
  await fill(page, { Surname: 'Marlow' });
  await submitLogIn(page);
  await expect(page).toHaveURL('/preferences');

  const [first] = await backEnd.requests('login_room');
  // The first request is the one that failed, with the odd surname. `slice(1)` leaves its first
  // field out of the comparison; the others must match in order as well as in value.
  expect([...new URLSearchParams(first?.body)].slice(1)).toEqual([
    ['hotelId', '1'],
    ['device', 'ionic'],
    ['devicetoken', 'fffff'],
    ['room', '214'],
    ['surname', 'Mar+low & 50%'],
    ['loginType', 'room'],
  ]);
});

test('the log-in says what it still needs, and only of fields in use that they are wrong', async ({ open, page }) => {
  await open('/log-in');
  const form = page.locator('app-log-in form');
  const wrong = form.locator('[aria-invalid=true]');
  await type(page, form.getByLabel('E-mail address'), ada['E-mail address']);
  // Going back from the last checkbox takes the focus through the form without filling more. One
  // field is then marked as wrong, but not the unused room number, and the status stays silent.
  await press(page, form.getByRole('checkbox').last(), 'Shift+Tab');
  await expect(form.getByRole('textbox', { name: 'Room number' })).not.toHaveAttribute('aria-invalid');
  await expect(wrong).toHaveCount(1);
  await expect(form.getByRole('status')).toBeEmpty();
  await fill(page, ada);
  await expect(wrong).toHaveCount(0);
  // With the fields in order, the missing consent is the one thing left to name, and it keeps the
  // button disabled.
  await expect(form).toMatchAriaSnapshot(`
    - status: Please give your consent above.
    - button "Log in" [disabled]
  `);
  await press(page, form.getByRole('checkbox').last(), 'Space');
  await expect(form.getByRole('status')).toBeEmpty();
  await expect(form.getByRole('button', { name: 'Log in', exact: true })).toBeEnabled();
});

/**
 * Each row holds a name for the case, the text of the alert and a step that brings the failure
 * about. That step runs between filling and submitting, so the page itself still loads normally,
 * which matters most for the row without a network.
 */
const failures: [string, string, (tools: { page: Page; answer: (status?: number) => Promise<void> }) => Promise<void>][] = [
  ['the details are wrong', 'We could not find you', async ({ page }) => fill(page, { Password: 'wrong' })],
  ['the back end fails', 'An error occurred', async ({ answer }) => answer(500)],
  ['no answer comes', 'An error occurred', async ({ answer }) => answer(0)],
  ['there is no network', 'Internet is required', async ({ page }) => page.context().setOffline(true)],
];
for (const [what, message, prepare] of failures) {
  test(`a guest is told that the log-in failed when ${what}, and nothing is stored`, async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/login_check|Failed to load|ERR_/);
    await open('/log-in');
    await fill(page, ada);
    await page.getByText('Keep me logged in').click();
    await prepare({ page, answer: (status) => backEnd.answer({ path: 'login_check', status }) });
    await submitLogIn(page);
    await expect(alert(page)).toContainText(message);
    // The guest asked to stay logged in, so a trace left too early would show among these keys.
    expect(await ofLogin(page)).toEqual([]);
  });
}

const head = (page: Page) => page.locator('app-profile-info');
const openMenu = (page: Page) => page.getByRole('button', { name: 'Menu', exact: true }).click();

/**
 * Ways for the first guest to leave. Each one submits the form itself, because the first must
 * delay an answer before the log-in starts. On return the session is over, and the test below logs
 * in another guest on the same phone.
 */
const goodbyes: Readonly<Record<string, (page: Page, backEnd: BackEnd) => Promise<void>>> = {
  'logged out while answers were pending': async (page, backEnd) => {
    // Holds the guest's data back for two seconds, so that the log-out comes before the answer.
    await backEnd.answer({ path: 'customer/currentguest', delay: 2000, times: 1 });
    await submitLogIn(page);
    // Starts listening before the log-out and is awaited after it; a wait begun later could miss
    // the answer.
    const late = page.waitForResponse(/currentguest/);
    await openMenu(page);
    await head(page).getByRole('button').click();
    await head(page).getByRole('button', { name: 'Log out' }).click();
    // Waits for the body too, so that the storage is read after the late answer has fully arrived.
    await (await late).finished();
    expect(await everything(page)).not.toMatch(/Marlow|20714/);
  },
  'lost the session': async (page) => {
    await submitLogIn(page);
    // Makes sure that the guest's data has been stored, since otherwise there would be nothing to
    // clear.
    await expect.poll(() => everything(page)).toContain('PMS20714');
    await page.request.get('/backend/calverinresort/mobile/logout');
    await openMenu(page);
    await expect(head(page)).toContainText('Log in');
  },
};
for (const [how, leave] of Object.entries(goodbyes)) {
  test(`the next guest finds nothing of one who ${how}`, async ({ open, page, backEnd }) => {
    await open('/log-in');
    await fill(page, { 'Room number': '214', Surname: 'Marlow' });
    await leave(page, backEnd);

    await page.goto('/log-in');
    await fill(page, { 'E-mail address': 'theo@lindqvist.example', Password: 'harbour' });
    await submitLogIn(page);
    await consents(page).getByRole('button', { name: 'Go on' }).click();
    await expect(page).toHaveURL('/tabs/home');
    // The new guest's name must be stored before the check below; on a page still loading, the
    // absence of the old data would say nothing.
    await expect.poll(() => everything(page)).toContain('Lindqvist');
    expect(await everything(page)).not.toMatch(/Marlow|20714|5014/);
  });
}

test('a guest without consents is asked for them, by keyboard alone', async ({ open, page, backEnd }) => {
  // This property has the lightest of all main colours.
  await open('/sign-in', 'Harrowdel');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Log in' }).click();
  // Both pages show while one gives way to the other.
  await expect(page.locator('app-sign-in')).toBeHidden();
  await expectAccessible(page);
  await press(page, page.getByRole('checkbox', { name: 'I accept the terms and conditions.' }), 'Space');
  await page.getByLabel('E-mail address').focus();
  await page.keyboard.type('theo@lindqvist.example');
  await page.keyboard.press('Tab');
  await page.keyboard.type('harbour');
  // Submits from the password field. The shared `submitLogIn` would click the button, and the test
  // is about the keyboard.
  await page.keyboard.press('Enter');
  const dialog = consents(page);
  await dialog.getByRole('checkbox').first().focus();
  await page.keyboard.press('Space');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Go on' }).focus();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/tabs/home');
  // Demands exactly one consent request. The consent not given is sent as `false`, so leaving it
  // out would fail.
  expect((await backEnd.requests('login_consent')).map(({ body }) => JSON.parse(body) as unknown)).toEqual([
    { acceptTermsAndConditions: true, acceptPrivacyPolicy: true, allowMarketingEmail: true, allowPersonalDataProcessing: false },
  ]);
});

test('a guest who has yet to confirm the address can ask for the e-mail again', async ({ open, page, backEnd }) => {
  await open('/log-in', 'Yavrel');
  await fill(page, { 'E-mail address': 'iris@okafor.example', Password: 'lagoon' });
  await submitLogIn(page);
  await page.getByRole('button', { name: 'Send the e-mail again' }).click();
  await expect(alert(page)).toContainText('We have sent you the e-mail again.');
  // The address travels Base64-encoded in `encrypted`, while `email` is present but empty.
  expect((await backEnd.requests('resendvalidation')).map(({ body }) => JSON.parse(body) as unknown)).toEqual([
    { source: 'ionic', email: '', encrypted: btoa('iris@okafor.example') },
  ]);
});

test('an app for guests of the villas lets no other in, and ends the session', async ({ open, page, backEnd }) => {
  await open('/log-in', 'LusandroResidences');
  // The fields are found by placeholder here, as `fill` looks for labels.
  await page.getByPlaceholder('E-mail address').fill('theo@lindqvist.example');
  await page.getByPlaceholder('Password').fill('harbour');
  await submitLogIn(page);
  await expect(alert(page)).toContainText('For guests of the villas');
  expect(await ofLogin(page)).toEqual([]);
  // The session is ended with a single request, besides the alert and the empty storage.
  expect(await backEnd.requests('mobile/logout')).toHaveLength(1);
});

test('where the app starts with the log-in, the guest first chooses a hotel, by keyboard alone', async ({ open, page, backEnd }) => {
  await open('/', 'CostaLusandroNew');
  await type(page, page.getByPlaceholder('E-mail address'), 'ada@marlow.example');
  await type(page, page.getByPlaceholder('Password'), 'seabreeze');
  const logIn = page.getByRole('button', { name: 'Log in', exact: true });
  await expect(logIn).toBeDisabled();
  // In a radio group the arrow key moves to the next choice and checks it, so from the first hotel
  // it lands on the second. Until then the button is disabled although both fields are filled.
  await press(page, page.getByRole('radio').first(), 'ArrowDown');
  await expect(page.getByRole('radio', { name: 'Lusandro Village' })).toBeChecked();
  await expectAccessible(page);
  await press(page, logIn);
  await expect(page).toHaveURL('/tabs/home');
  expect((await backEnd.requests('login_check')).map(({ body }) => new URLSearchParams(body).get('hotelId'))).toEqual(['5']);
});

test('a log-in names the app’s own hotel, also if the page tree hasn’t come', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  // Without `times` the page tree keeps failing, so the hotel number 1 in the request has to come
  // from elsewhere in the app.
  await backEnd.answer({ path: 'pagetree/extract', status: 500 });
  await open('/log-in');
  await fill(page, ada);
  await submitLogIn(page);
  await expect(page).toHaveURL('/tabs/home');
  expect((await backEnd.requests('login_check')).map(({ body }) => new URLSearchParams(body).get('hotelId'))).toEqual(['1']);
});

test('the dates of a stay are enough to log in, by keyboard alone, and to check in on the web', async ({ open, page, backEnd }) => {
  await choose(page, 1);
  await open('/log-in', 'Morvayne');
  for (const name of ['Arrival', 'Departure']) {
    await press(page, page.getByRole('button', { name }));
    await press(page, page.locator('ion-modal').getByRole('button', { name: 'OK' }));
    // The first picker must be gone before the next opens, or the locator for 'OK' could match in
    // two dialogs.
    await expect(page.locator('ion-modal')).toHaveCount(0);
  }
  await type(page, page.getByLabel('Surname').first(), 'Marlow');
  await expectAccessible(page);
  await press(page, page.getByRole('button', { name: 'Log in', exact: true }));
  await expect(alert(page)).toContainText('Check in before you arrive');
  // `format` uses the local day, as a date picker does. `toISOString` would give the day in UTC:
  // at half past midnight, two hours ahead of UTC, that is still yesterday.
  const today = format(new Date(), 'yyyy-MM-dd');
  const [sent] = await backEnd.requests('login_reservation_date');
  // Both pickers were confirmed unchanged, so arrival and departure are today. The raw body is
  // compared as one stretch of text, which fixes the order of these fields too.
  expect(sent?.body).toContain(`&devicetoken=fffff&checkinDate=${today}&checkoutDate=${today}&surname=Marlow&loginType=dates`);
});
