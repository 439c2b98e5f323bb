/*
 * Drives the account pages in a browser against the demo back end: sign-up, forgotten password,
 * deletion, wishes, profile and stay. A test arranges a login or a special answer where it needs
 * one, works the page by role and label, and then checks the dialogs, the address, the requests
 * that the back end recorded or what is left in localStorage. The keyboard tests go through press
 * and type, and dialogs are mostly closed through closeDialog, which also waits until they are
 * gone.
 */
import type { Page } from '@playwright/test';
import { format } from 'date-fns';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { hold } from './hold.ts';
import { press, type } from './keyboard.ts';
import { fill } from './log-in-form.ts';

const dialog = (page: Page, text: string) => page.getByRole('alertdialog').filter({ hasText: text });

const closeDialog = async (page: Page, text: string) => {
  await press(page, dialog(page, text).getByRole('button', { name: 'OK' }));
  await expect(dialog(page, text)).toBeHidden();
};

/**
 * Runs in the browser and gives the names of those keys that hold a value, so an empty list means
 * that none of the four is left.
 */
const storedOfGuest = (page: Page) =>
  page.evaluate(() => ['userInfo', 'profileInfo', 'currentGuestInfo', 'roomNumber'].filter((key) => localStorage.getItem(key)));

test('nobody makes an account where the property shows no terms to accept', async ({ open, page }) => {
  await open('/sign-up', 'Silvanu');
  const entries = {
    'First name': 'Zoë',
    Surname: 'Neil',
    'E-mail address': 'zoe@neil.example',
    Password: 'harbour1!',
    'Repeat the password': 'harbour1!',
  };
  for (const [label, text] of Object.entries(entries)) await page.getByLabel(label, { exact: true }).fill(text);
  // With no invalid field left, the entries can't be what keeps the button disabled.
  await expect(page.locator('form .ng-invalid')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Create my account' })).toBeDisabled();
});

test('a new guest makes an account with the keyboard alone, and corrects an address that has one', async ({ open, page, backEnd }) => {
  await open('/sign-up', 'Trevallo');
  const submit = page.getByRole('button', { name: 'Create my account' });
  // Hides the imported fill within this test, so that text is entered through the keyboard helper.
  const fill = (label: string, text: string) => type(page, page.getByLabel(label, { exact: true }), text);
  const choices = page.locator('ion-popover');
  // The position counts the selects from 0, the choice counts from 1: choose(1, 2) opens the
  // second select and presses ArrowDown once more than choice 1 would. Waiting for the popover to
  // go keeps the next key presses out of it.
  const choose = async (position: number, choice: number) => {
    await press(page, page.locator('ion-select').nth(position));
    await expect(choices).toBeFocused();
    await press(page, choices.getByRole('radio').first(), 'ArrowDown');
    for (let i = 1; i < choice; i++) await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Space');
    await expect(choices).toHaveCount(0);
  };

  await fill('First name', 'Zoë');
  await fill('Surname', 'O’Neil & Sons');
  // This address already has an account, which leads to the refusal after the first submit.
  await fill('E-mail address', 'ada@marlow.example');
  await choose(0, 1);
  await choose(1, 2);
  await fill('Mobile phone', '+44 7700 900142');
  await fill('Street and number', '5 Quay + 1%');
  await press(page, page.getByRole('button', { name: 'Date of birth' }));
  await press(page, page.locator('ion-modal').getByRole('button', { name: 'OK' }));
  await expect(page.locator('ion-modal')).toHaveCount(0);
  // Safari proposes a password by this rule.
  await expect(page.locator('input[passwordrules*="required: [!@#$%^&*]"]')).toHaveCount(2);
  await fill('Password', 'harbour1!');
  await fill('Repeat the password', 'harbour2!');
  // Leaving the field is what brings up the message about the differing passwords.
  await page.keyboard.press('Tab');
  await expect(page.getByText('The two passwords differ.')).toBeVisible();
  await fill('Repeat the password', 'harbour1!');
  // The passwords agree by now, so the missing consent is what still holds the button back.
  await expect(submit).toBeDisabled();
  await expect(page.getByText('Please give your consent above.')).toBeVisible();
  await expectAccessible(page);
  await press(page, page.getByRole('checkbox', { name: 'I have read and accept the privacy policy.' }), 'Space');
  await press(page, submit);
  await closeDialog(page, 'There is already an account');

  // The form keeps its other entries after the refusal, so correcting the address is enough. The
  // plus sign has to reach the back end unchanged.
  await page.getByLabel('E-mail address').fill('zoe+1@oneil.example');
  await press(page, submit);
  await closeDialog(page, 'Welcome, Zoë');
  await expect(page).toHaveURL(/sign-in/);

  // The date picker was confirmed without a change, so the date of birth sent is today's.
  const dob = format(new Date(), 'yyyy-MM-dd');
  // The first request is the refused one with the taken address; the second carries the corrected
  // one.
  const [, sent] = await backEnd.requests('autoregister');
  // The comparison covers the whole body. The phone number loses its spaces, +44 7700 900142
  // becoming +447700900142, while the ampersand, the percent sign and the curly apostrophe stay as
  // typed. Fields and consents left alone go out as null.
  expect(JSON.parse(sent?.body ?? '')).toEqual({
    source: 'ionic',
    firstname: 'Zoë',
    surname: 'O’Neil & Sons',
    email: 'zoe+1@oneil.example',
    language: 'el',
    gender: '2',
    mobile: '+447700900142',
    street: '5 Quay + 1%',
    postalcode: null,
    city: null,
    state: null,
    dob,
    password: 'harbour1!',
    repeatPassword: 'harbour1!',
    acceptPrivacyPolicy: true,
    allowMarketingEmail: null,
    allowPersonalDataProcessing: null,
    loyaltyrequest: '1',
  });
});

test('a guest who leaves the sign-up before its answer still reads that the account awaits confirmation', async ({ open, page }) => {
  await open('/splash', 'Yavrel');
  await page.getByRole('button', { name: 'CREATE AN ACCOUNT' }).click();
  const passwords = { Password: 'harbour1!', 'Repeat the password': 'harbour1!' };
  await fill(page, {
    'First name': 'Zoë',
    Surname: 'Neil',
    'E-mail address': 'zoe@neil.example',
    'Mobile phone': '+447700900142',
    ...passwords,
  });
  // The hold has to be in place before the click that sends the request. It is released once the
  // sign-up page is gone from the DOM, so the answer surely arrives after the guest has left.
  const release = await hold(page, 'autoregister');
  await page.getByRole('button', { name: 'Create my account' }).click();
  await page.goBack();
  await expect(page.locator('app-sign-up')).toHaveCount(0);
  release();
  await closeDialog(page, 'We have sent you an e-mail.');
});

test('a forgotten password is asked for with the keyboard alone', async ({ open, page, backEnd }) => {
  await open('/forgot-password');
  const email = page.getByLabel('E-mail address');
  await expect(email).toBeVisible();
  await expectAccessible(page);
  // The first two entries are turned down on the page itself, which is why the back end sees two
  // requests below and not four.
  for (const [typed, answer] of [
    ['', 'Please enter your e-mail address.'],
    ['ada@marlow', 'This is not a complete e-mail address.'],
    ['nobody@marlow.example', 'We know no account'],
    ['ada@marlow.example', 'We have sent you an e-mail'],
  ] as const) {
    await email.fill(typed);
    await email.press('Enter');
    await expect(dialog(page, answer)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(dialog(page, answer)).toBeHidden();
  }
  // Angular marks a control as touched when it loses focus; after four dialogs the field still has
  // to count as untouched.
  await expect(page.locator('form ion-input')).toHaveClass(/ng-untouched/);
  expect((await backEnd.requests('forgotpass')).map(({ body }) => body)).toEqual([
    '{"email":"nobody@marlow.example","hotelId":1}',
    '{"email":"ada@marlow.example","hotelId":1}',
  ]);
  // Escape left the form in place in the loop above; closing the same dialog with OK leads on to
  // the login.
  await email.fill('ada@marlow.example');
  await email.press('Enter');
  await dialog(page, 'We have sent you an e-mail').getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL('/log-in');
});

test('an account that the back end keeps stays open; once deleted, nothing of the guest is left', async ({
  open,
  page,
  backEnd,
  logIn,
}) => {
  await logIn('user');
  // With times: 1 the refusal meets the first attempt, and the second one reaches the demo's
  // regular answer. The refusal comes with status 200, so the app has to notice it in the body.
  await backEnd.answer({ path: 'customer/delete', body: [{ success: false }], times: 1 });
  await open('/tabs/home/app-settings');
  const confirm = async () => {
    // A double tap asks once.
    await page.getByRole('button', { name: 'Delete account' }).dblclick();
    // Playwright's locators are strict: if the double click had opened two dialogs, this would
    // match two buttons and fail.
    await page.getByRole('alertdialog').getByRole('button', { name: 'DELETE', exact: true }).click();
  };
  await confirm();
  await closeDialog(page, 'Oops');
  // After the refused deletion the guest's data has to be still there.
  expect(await storedOfGuest(page)).toContain('userInfo');
  await expectAccessible(page);

  await confirm();
  await closeDialog(page, 'Your account has been successfully deleted.');
  await expect(page).toHaveURL('/tabs/home');
  expect(await storedOfGuest(page)).toEqual([]);
  // Two confirmations make two requests, in spite of the double clicks. The single log-out below
  // shows that the refused attempt didn't cause one.
  expect((await backEnd.requests('customer/delete')).map(({ body }) => body)).toEqual(['{}', '{}']);
  expect(await backEnd.requests('/logout')).toHaveLength(1);
});

test('a guest without any stored wishes gets the form', async ({ open, page, backEnd, logIn }) => {
  await logIn();
  await backEnd.answer({ path: 'customerPreferences/list', body: { result: [] } });
  await open('/preferences');
  await expect(page.getByRole('checkbox', { name: 'A balcony' })).not.toBeChecked();
});

test('wishes are sent with the keyboard alone, and only once the stored ones are known', async ({
  open,
  page,
  backEnd,
  logIn,
  expectedErrors,
}) => {
  // Announces the error that this test provokes itself with the status 500 below.
  expectedErrors.push(/500/);
  await logIn();
  // page.request shares the browser's cookies, so this reads the wishes of the same session. It
  // has to run before the override is set, or it would use up that one failing answer itself.
  const stored = await page.request.get('/backend/calverinresort/mobile/customerPreferences/list.json');
  const { result } = (await stored.json()) as { result: object };
  await backEnd.answer({ path: 'customerPreferences/list', status: 500, times: 1 });
  await open('/preferences');
  const send = page.getByRole('button', { name: 'Send' });
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  // The whole record is sent, as the last expectation shows, so sending before the stored wishes
  // are loaded would leave them out.
  await expect(send).toBeDisabled();

  await press(page, page.getByRole('button', { name: 'Try again' }));
  await expect(page.getByRole('checkbox', { name: 'A balcony' })).toBeChecked();
  await press(page, page.locator('ion-segment-button').first(), 'ArrowRight');
  await page.keyboard.press('Enter');
  await type(page, page.getByLabel('Other:'), 'Sesame & kiwi');
  // Goes back to the first segment after the entry under Allergies, so the test also shows that
  // text typed in one segment survives the change to another.
  await press(page, page.locator('ion-segment-button', { hasText: 'Allergies' }), 'ArrowLeft');
  await page.keyboard.press('Enter');
  await press(page, page.getByRole('checkbox', { name: 'A quiet room' }), 'Space');
  await expectAccessible(page);
  await press(page, send);
  await closeDialog(page, 'We will keep your wishes in mind.');
  const [sent] = await backEnd.requests('customerPreferences/set');
  // The stored wishes come back complete, with the two changes laid over them and the ampersand as
  // typed.
  expect(JSON.parse(sent?.body ?? '')).toEqual({ ...result, room_roomtype_quietroom: true, allergies_other: 'Sesame & kiwi' });
});

test('the profile menu follows the guest’s stay, and a log-out leaves nothing', async ({ open, page, backEnd, logIn }) => {
  await logIn();
  // The guest's details didn't come at the login.
  await open('/tabs/home/profile', 'Yavrel');
  await expect(page.locator('.selectedItem')).toHaveText('Profile');
  await expect(page.getByText('Ada Marlow')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'My Details' }).click();
  await expect(page.getByText('ada@marlow.example')).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Unlink Active Booking' }).click();
  await expect(page).toHaveURL('/tabs/home');
  // The hotel id is a string in this request, whereas the one for a forgotten password sends it as
  // a number.
  expect((await backEnd.requests('unlinkbooking')).map(({ body }) => body)).toEqual(['{"hotelId":"1"}']);
  await page.getByRole('navigation').getByRole('button', { name: 'Profile' }).click();
  // Waiting for the log-out button first makes sure that the menu is drawn; otherwise the check
  // for the hidden button could pass on a menu that isn't there yet.
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Unlink Active Booking' })).toBeHidden();

  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page).toHaveURL('/splash');
  expect(await storedOfGuest(page)).toEqual([]);
});

test('the stay leads to bookings, messages and the page about the guest’s data, in the guest’s language', async ({ open, page, logIn }) => {
  await logIn();
  // An init script runs before the page's own scripts, so the app finds the language in
  // localStorage when it starts.
  await page.addInitScript(() => Object.assign(localStorage, { languageChangedManually: 'true', language: 'bg' }));
  await open('/my-stay', 'Nurbain');
  await expect(page.getByRole('listitem')).toHaveText(['Моите резервации', 'Моите съобщения', 'Моите настройки за лични данни']);
  await expectAccessible(page);
  // The wait begins before the click and is awaited after it; begun later, it could miss the
  // popup.
  const opened = page.waitForEvent('popup');
  await page.getByText('Моите настройки за лични данни').click();
  // The guest's language bg appears at the end of the address as bg-bg.
  await expect(await opened).toHaveURL(/\/bg-bg$/);
});
