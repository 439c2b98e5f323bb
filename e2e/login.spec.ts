import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';

const fill = async (page: Page, texts: Readonly<Record<string, string>>) => {
  for (const [label, text] of Object.entries(texts)) await page.getByLabel(label, { exact: true }).fill(text);
};
const submit = (page: Page) => page.locator('form').getByRole('button', { name: 'Log in', exact: true }).click();
const alert = (page: Page) => page.getByRole('alertdialog');
const consents = (page: Page) => page.locator('ion-modal');
const ada = { 'User name': 'ada@marlow.example', Password: 'seabreeze' };

/** All that the phone holds. */
const everything = async (page: Page): Promise<string> => {
  const session = await page.evaluate(() => JSON.stringify({ ...sessionStorage }));
  return session + JSON.stringify(await page.context().storageState({ indexedDB: true }));
};

test('a remembered guest is there again after a restart, and the password stands nowhere', async ({ open, page, backEnd }) => {
  await open('/log-in');
  await fill(page, ada);
  await page.getByText('Keep me logged in').click();
  await submit(page);
  await expect(page).toHaveURL('/tabs/home');
  expect(await everything(page)).toContain('rememberMeAction');
  expect(await everything(page)).not.toContain('seabreeze');

  await page.request.get('/backend/calverinresort/mobile/logout');
  await page.reload();
  await expect.poll(async () => (await backEnd.requests('login_check')).length).toBe(2);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('profileInfo'))).toContain('Marlow');
});

test('a guest who is sent to the log-in goes on to where the way led', async ({ open, page, backEnd }) => {
  await open('/preferences', 'Wystra');
  await page.getByRole('button', { name: 'Log in' }).click();
  await fill(page, { 'Room number': '214', Surname: 'Mar+low & 50%' });
  await submit(page);
  await expect(alert(page)).toContainText('We could not find you');
  await alert(page).getByRole('button').click();
  await fill(page, { Surname: 'Marlow' });
  await submit(page);
  await expect(page).toHaveURL('/preferences');

  const [first] = await backEnd.requests('login_room');
  expect([...new URLSearchParams(first?.body)].slice(1)).toEqual([
    ['hotelId', '1'],
    ['device', 'ionic'],
    ['devicetoken', 'fffff'],
    ['room', '214'],
    ['surname', 'Mar+low & 50%'],
    ['loginType', 'room'],
  ]);
});

const failures: [string, string, (tools: { page: Page; answer: (status?: number) => Promise<void> }) => Promise<void>][] = [
  ['the details are wrong', 'We could not find you', async ({ page }) => fill(page, { Password: 'wrong' })],
  ['the back end fails', 'An error occurred', async ({ answer }) => answer(500)],
  ['no answer comes', 'An error occurred', async ({ page }) => void (await page.route('**/login_check', (route) => route.abort()))],
  ['there is no network', 'Internet is required', async ({ page }) => page.context().setOffline(true)],
];
for (const [what, message, prepare] of failures) {
  test(`a guest is told that the log-in failed when ${what}, and nothing is stored`, async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/login_check|Failed to load|ERR_/);
    await open('/log-in');
    await fill(page, ada);
    await page.getByText('Keep me logged in').click();
    await prepare({ page, answer: (status) => backEnd.answer({ path: 'login_check', status }) });
    await submit(page);
    await expect(alert(page)).toContainText(message);
    expect(await page.evaluate(() => ['userInfo', 'rememberMeAction', 'loggedInWithRoom'].filter((key) => key in localStorage))).toEqual(
      [],
    );
  });
}

test('the next guest finds nothing of one whose session was lost', async ({ open, page }) => {
  await open('/log-in');
  await fill(page, { 'Room number': '214', Surname: 'Marlow' });
  await submit(page);
  await expect.poll(() => everything(page)).toContain('PMS20714');

  // The present stay of this phone's guest has ended, and somebody else logs in.
  await page.evaluate(() => localStorage.removeItem('userInfo'));
  await page.goto('/log-in');
  await fill(page, { 'User name': 'theo@lindqvist.example', Password: 'harbour' });
  await submit(page);
  await consents(page).getByRole('button', { name: 'Go on' }).click();
  await expect(page).toHaveURL('/tabs/home');
  await expect.poll(() => everything(page)).toContain('Lindqvist');
  expect(await everything(page)).not.toMatch(/Marlow|20714|5014|rememberMeAction/);
});

test('a guest without consents is asked for them, by keyboard alone', async ({ open, page, backEnd }) => {
  // This property has the lightest of all main colours.
  await open('/sign-in', 'Harrowdel');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page.getByLabel('User name')).toBeVisible();
  await expectAccessible(page);
  await page.getByLabel('User name').focus();
  await page.keyboard.type('theo@lindqvist.example');
  await page.keyboard.press('Tab');
  await page.keyboard.type('harbour');
  await page.keyboard.press('Enter');
  const dialog = consents(page);
  await dialog.getByRole('checkbox').first().focus();
  await page.keyboard.press('Space');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Go on' }).focus();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/tabs/home');
  expect((await backEnd.requests('login_consent')).map(({ body }) => JSON.parse(body) as unknown)).toEqual([
    { acceptTermsAndConditions: true, acceptPrivacyPolicy: true, allowMarketingEmail: true, allowPersonalDataProcessing: false },
  ]);
});

test('a guest who has yet to confirm the address can ask for the e-mail again', async ({ open, page, backEnd }) => {
  await open('/log-in', 'Yavrel');
  await fill(page, { 'User name': 'iris@okafor.example', Password: 'lagoon' });
  await submit(page);
  await page.getByRole('button', { name: 'Send the e-mail again' }).click();
  await expect(alert(page)).toContainText('We have sent you the e-mail again.');
  expect((await backEnd.requests('resendvalidation')).map(({ body }) => JSON.parse(body) as unknown)).toEqual([
    { source: 'ionic', email: '', encrypted: btoa('iris@okafor.example') },
  ]);
});

test('where the app starts with the log-in, the guest first chooses a hotel', async ({ open, page, backEnd }) => {
  await open('/', 'CostaLusandroNew');
  await page.getByPlaceholder('E-mail address').fill('ada@marlow.example');
  await page.getByPlaceholder('Password').fill('seabreeze');
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeDisabled();
  await page.getByRole('radio', { name: 'Lusandro Village' }).click();
  await expectAccessible(page);
  await submit(page);
  await expect(page).toHaveURL('/tabs/home');
  expect((await backEnd.requests('login_check')).map(({ body }) => new URLSearchParams(body).get('hotelId'))).toEqual(['5']);
});
