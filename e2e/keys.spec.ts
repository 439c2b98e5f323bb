import type { Page } from '@playwright/test';
import { choose, expect, servedTree, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { hold } from './hold.ts';
import { press } from './keyboard.ts';
import { answerNative, callsOf, onPhone, type PhoneAnswers, pressBack } from './phone.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/** Answers an alert by keyboard, and waits until it has gone. */
const answer = async (page: Page, text: string, choice = 'OK', entry?: string) => {
  const alert = page.locator('ion-alert', { hasText: text });
  if (entry === undefined) await expect(alert).toBeVisible();
  else {
    await expect(alert.locator('input')).toBeFocused();
    await page.keyboard.type(entry);
  }
  await press(page, alert.getByRole('button', { name: choice, exact: true }));
  await expect(alert).toHaveCount(0);
};

/** What the app itself logs; the browser's own line on a failed request is not its to change. */
const logOf = (page: Page): string[] => {
  const lines: string[] = [];
  page.on('console', (message) => message.text().startsWith('Failed to load resource') || lines.push(message.text()));
  return lines;
};

// On a phone this set checks its version, which the local back end doesn't answer.
test.beforeEach(({ backEnd }) => backEnd.answer({ path: '/version', body: { status: '0' } }));

test.describe('Mobile keys', () => {
  const PHONE: PhoneAnswers = {
    AssaAbloy: { submitInvitationCode: null, getKeys: { result: [] } },
    Device: { getInfo: { name: 'Ada/s Pixel 7', osVersion: '14' }, getId: { identifier: 'phone-1' } },
    PushNotifications: { requestPermissions: { receive: 'granted' }, register: null },
  };
  const TOKEN = { value: 'push:token' };
  const register = async (page: Page, code = '04821') => {
    await press(page, button(page, 'Register this phone'));
    await answer(page, '5 digit code', 'Ok', code);
  };

  test.beforeEach(({ logIn }) => logIn());

  test('a guest whose profile is still on its way isn’t asked for an address', async ({ open, page }) => {
    const tell = await onPhone(page, PHONE);
    const answerProfile = await hold(page, 'customer/show.json');
    await open('/keys', 'StayvaneDemo');
    await tell('registration', TOKEN);
    await button(page, 'Register this phone').click();
    answerProfile();
    await expect(page.getByRole('alertdialog')).toContainText('5 digit code');
  });

  test('a phone is registered with the right code, once the plugin has the invitation', async ({ open, page, backEnd }) => {
    const tell = await onPhone(page, PHONE);
    await open('/tabs/home', 'StayvaneDemo');
    await button(page, 'e-Key').click();
    await expect(page.getByText('Mobile keys need notifications')).toBeVisible();
    expect(await backEnd.requests('device/')).toEqual([]);
    await tell('registration', TOKEN);
    await expect(page.getByText('By using the e-key')).toBeVisible();
    await expect(button(page, 'Video')).toBeHidden();
    await expectAccessible(page);

    await register(page, '11111');
    await answer(page, 'Error Code 4');
    expect(await backEnd.requests('aalocks')).toEqual([]);

    await backEnd.answer({ path: 'device/validate/', body: { msg: 'Please come to reception.' }, times: 1 });
    await press(page, button(page, 'Register this phone'));
    await answer(page, 'Please come to reception.');

    await answerNative(page, 'AssaAbloy.submitInvitationCode', { rejects: 'No connection' });
    await register(page);
    await expect(page.getByRole('alertdialog')).toHaveText(/Unknown Error\s*An error occurred/);
    await answer(page, 'Unknown Error');
    expect(await stored(page, 'invitation-code')).toBeNull();

    await answerNative(page, 'AssaAbloy.submitInvitationCode', null);
    await register(page);
    await answer(page, 'You have successfully registered your device!');
    expect([await stored(page, 'invitation-code'), await stored(page, 'cid')]).toEqual(['INVITE-5014', '5014']);
    expect((await callsOf(page, 'AssaAbloy.submitInvitationCode'))[1]).toEqual({ invitationCode: 'INVITE-5014' });
    expect((await backEnd.requests('aalocks'))[0]?.path).toMatch(/aalocks\/register\/5014\/4\/push%3Atoken\/Ada%2Fs%20Pixel%207-14$/);
    expect((await backEnd.requests('device/validate'))[0]?.path).toMatch(/device\/validate\/4\/push%3Atoken$/);
    await expect(button(page, 'Register this phone')).toBeHidden();

    await answerNative(page, 'AssaAbloy.getKeys', { result: [{ label: 'Room 214' }, { label: 'Spa' }] });
    await button(page, 'Refresh').click();
    await expect(page.locator('app-keys h2')).toHaveText('Room 214');
  });

  test('a guest without an address is asked for one, and again when the back end says so', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/device\/validate/);
    const log = logOf(page);
    const tell = await onPhone(page, PHONE);
    await backEnd.answer({ path: 'customer/show.json', body: { result: { nor: '1', name: 'Ada' } } });
    await backEnd.answer({ path: 'device/validate/', status: 500, times: 1 });
    await backEnd.answer({ path: 'device/validate/', body: { error: '2', msg: 'Another address, please' }, times: 1 });
    await open('/keys', 'StayvaneDemo', { keyHelpVideo: 'https://video.example/keys' });
    await tell('registration', TOKEN);
    await expect(button(page, 'Video')).toBeVisible();
    await button(page, 'Register this phone').click();
    await answer(page, 'Email Required', 'OK', '..');
    await answer(page, 'not a complete e-mail address', 'OK', 'a/b?c@marlow.example');
    await answer(page, 'Another address, please', 'OK', 'ada@marlow.example');
    await answer(page, 'Unknown Error');
    const paths = (await backEnd.requests('device/validate')).map(({ path }) => path.split('token/')[1]);
    expect(paths).toEqual(['a%2Fb%3Fc%40marlow.example', 'ada%40marlow.example']);
    expect(log.join()).toMatch(/device\/validate\/…: 500/);
    expect(log.join()).not.toMatch(/token|marlow/);
  });

  test('the phone’s back button cancels the prompt for the code, and leaves its page open', async ({ open, page }) => {
    const tell = await onPhone(page, PHONE);
    await open('/keys', 'StayvaneDemo');
    await tell('registration', TOKEN);
    await button(page, 'Register this phone').click();
    await expect(page.getByRole('spinbutton')).toBeFocused();
    await pressBack(page);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    await expect(page).toHaveURL('/keys');
    await expect(button(page, 'Register this phone')).toBeVisible();
  });

  test('a prompt that is cancelled while it opens can be opened again', async ({ open, page }) => {
    const tell = await onPhone(page, PHONE);
    await open('/keys', 'StayvaneDemo');
    await tell('registration', TOKEN);
    const cancelled = page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          const cancel = ({ target }: Event) => (target as Element).querySelector<HTMLElement>('.alert-button')?.click();
          addEventListener('ionAlertWillPresent', cancel, { once: true });
          addEventListener('ionAlertDidDismiss', () => resolve(), { once: true });
        }),
    );
    await button(page, 'Register this phone').click();
    await cancelled;
    await button(page, 'Register this phone').click();
    await expect(page.getByRole('alertdialog')).toBeVisible();
  });

  test('a failed check can be repeated; polling is one run of three, which ends with the page', async ({
    open,
    page,
    backEnd,
    expectedErrors,
  }) => {
    expectedErrors.push(/isvalid/);
    const polls = async () => (await callsOf(page, 'AssaAbloy.getKeys')).length;
    const tell = await onPhone(page, { ...PHONE, Nfc: { isEnabled: { enabled: true } } });
    await backEnd.answer({ path: 'isvalid', body: { error: '0' } });
    await backEnd.answer({ path: 'isvalid', status: 500, times: 1 });
    await page.clock.install();
    await open('/keys', 'StayvaneDemo');
    await tell('registration', TOKEN);
    await expect(page.getByText('An error occurred')).toBeVisible();
    await button(page, 'Refresh').click();
    await answer(page, 'NFC is switched on', 'Cancel');
    await expect(page.getByText('Your Room key will be available')).toBeVisible();
    await expect.poll(polls).toBe(3);

    await button(page, 'Refresh').click({ clickCount: 3 });
    await page.clock.runFor(10_000);
    expect(await polls()).toBe(6);

    await button(page, 'Refresh').click();
    await button(page, 'Back').click();
    await expect(page.locator('app-keys')).toHaveCount(0);
    const before = await polls();
    await page.clock.runFor(10_000);
    expect(await polls()).toBe(before);
  });

  test('another guest’s key, which the plugin still holds, doesn’t show', async ({ open, page, backEnd }) => {
    const tell = await onPhone(page, { ...PHONE, AssaAbloy: { submitInvitationCode: null, getKeys: { result: [{ label: 'Room 305' }] } } });
    await backEnd.answer({ path: 'isvalid', body: { error: '0' } });
    await page.addInitScript(() => localStorage.setItem('cid', '5077'));
    await page.clock.install();
    await open('/keys', 'StayvaneDemo');
    await tell('registration', TOKEN);
    await expect(button(page, 'Register this phone')).toBeVisible();
    await button(page, 'Refresh').click();
    await page.clock.runFor(5000);
    expect(await callsOf(page, 'AssaAbloy.getKeys')).toEqual([]);

    await register(page);
    await answer(page, 'You have successfully registered your device!');
    await page.clock.runFor(5000);
    await expect(page.locator('app-keys h2')).toHaveText('Room 305');
  });

  test('without the plugin the page says so and sends nothing', async ({ open, page, backEnd }) => {
    await open('/keys', 'StayvaneDemo');
    await expect(page.getByText('Mobile keys need our app on your phone')).toBeVisible();
    await button(page, 'Refresh').click();
    await expectAccessible(page);
    expect(await backEnd.requests('device/')).toEqual([]);
  });
});

test.describe('Smart locks', () => {
  const [ROOM, GATE, OTHER_ROOM] = ['214000000001', '214000000002', '305000000003'];
  const ACCOUNT = { smartLocks: { url: '/backend/outside/smart-locks', apiKey: 'k', apiSecret: 's', username: 'desk', password: 'p' } };
  const keys = (page: Page) => page.locator('app-sclak-keys h2');
  const codes = async (page: Page) => JSON.parse((await stored(page, 'sclakCodes')) ?? '[]') as string[];
  const unlock = (page: Page, name: string) => page.getByRole('region', { name }).getByRole('button', { name: 'Unlock' });
  const enter = async (page: Page, code: string) => {
    await press(page, page.getByRole('button', { name: /Add Key|Enter my 12-digit code/ }));
    await answer(page, 'Authentication required', 'OK', code);
  };

  test('typed codes give keys that unlock with their own guest’s token', async ({ open, page, backEnd, logIn }) => {
    await onPhone(page, { Sclak: { unlockPeripheral: null } });
    await logIn();
    await open('/sclak-keys', 'StayvaneDemo', ACCOUNT);
    await enter(page, '21400000000');
    await answer(page, 'A code has 12 digits');
    expect(await backEnd.requests('smart-locks')).toEqual([]);
    await enter(page, '999999999999');
    await answer(page, 'This code is not valid');
    await enter(page, ROOM);
    await expect(keys(page)).toHaveText(['Room 214']);
    await enter(page, ` ${ROOM.slice(0, 6)} ${ROOM.slice(6)}`);
    await answer(page, 'Key already added');
    await enter(page, OTHER_ROOM);
    await expect(keys(page)).toHaveCount(2);
    await expectAccessible(page);

    expect(await backEnd.requests('activate')).toMatchObject([
      { method: 'PUT', body: `{"id":3,"activation_code":"${OTHER_ROOM}"}`, headers: { authorization: 'Bearer token-of-+46701740605' } },
    ]);
    expect((await backEnd.requests('auth_tokens')).slice(1, 3)).toMatchObject([
      {
        body: '{"username":"desk","password":"p"}',
        headers: { 'project-api-key-v2': 'k', 'project-api-secret-v2': 's', 'content-type': 'application/json' },
      },
      { body: '{"username":"ada@marlow.example","device_unique_id":"phone-1"}' },
    ]);
    await press(page, unlock(page, 'Room 214'));
    await press(page, unlock(page, 'Room 305'));
    expect(await callsOf(page, 'Sclak.unlockPeripheral')).toMatchObject([
      { unlockData: { list: [{ name: 'Room 214' }], guest_auth_token: { token: 'token-of-ada@marlow.example' } } },
      { unlockData: { list: [{ privileges: [{ user_id: 5077 }] }], guest_auth_token: { token: 'token-of-+46701740605' } } },
    ]);
    await answerNative(page, 'Sclak.unlockPeripheral', { rejects: 'Out of range' });
    await press(page, unlock(page, 'Room 214'));
    await answer(page, 'The door did not open');

    await press(page, button(page, 'Delete Room 214'));
    await answer(page, 'Key Delete', 'DELETE');
    await expect(keys(page)).toHaveText(['Room 305']);
    expect(await codes(page)).toEqual([OTHER_ROOM]);
  });

  test('a link gives one key, before the log-in and on the open page', async ({ open, page, backEnd }) => {
    const tell = await onPhone(page);
    const follow = (code: string, hotel = 1) => tell('appUrlOpen', { url: `stayvane://open/${hotel}/${code}` });
    const logIn = async () => {
      await page.getByRole('textbox', { name: 'Room number' }).fill('214');
      await page.getByRole('textbox', { name: 'Surname' }).first().fill('Marlow');
      await page.getByRole('checkbox', { name: /terms/ }).click();
      await button(page, 'Log in').click();
    };
    await choose(page, 1);
    await open('/tabs/home', 'Querrow', servedTree);
    await expect(page.locator('app-home app-tile').first()).toBeVisible();
    await follow(ROOM);
    await logIn();
    await expect(keys(page)).toHaveText(['Room 214']);
    await expect(page).toHaveURL('/sclak-keys');

    // The late reply of the first fetch must not double a key.
    await backEnd.answer({ path: `coupons/${ROOM}`, delay: 1500, times: 1 });
    await follow(GATE);
    await expect(keys(page)).toHaveText(['Garden gate']);
    await follow(GATE);
    await expect(keys(page)).toHaveCount(2);
    await page.waitForTimeout(1500);
    await expect(keys(page)).toHaveCount(2);
    expect(await codes(page)).toEqual([ROOM, GATE]);

    await button(page, 'Back').click();
    await expect(page.locator('app-sclak-keys')).toHaveCount(0);
    await expect(page).toHaveURL('/tabs/home');
    await follow(ROOM);
    await expect(keys(page)).toHaveCount(2);

    await follow(OTHER_ROOM, 2);
    await logIn();
    await expect(keys(page)).toHaveText(['Room 305']);
    expect(await codes(page)).toEqual([OTHER_ROOM]);
  });

  test('only answer 29 removes a code, and each message shows once', async ({ open, page, backEnd, logIn, expectedErrors }) => {
    expectedErrors.push(/smart-locks/);
    const log = logOf(page);
    const all = [ROOM, GATE, '999999999999'];
    await page.addInitScript((list) => localStorage.setItem('sclakCodes', list), JSON.stringify(all));
    await logIn();
    await backEnd.answer({ path: 'auth_tokens', status: 500, times: 1 });
    await backEnd.answer({ path: 'coupons', body: { error_code: 32 }, times: 3 });
    await backEnd.answer({ path: 'coupons', status: 500, times: 3 });
    await open('/sclak-keys', 'StayvaneDemo');
    await button(page, 'Try again').click();
    await expect.poll(() => backEnd.requests('coupons')).toHaveLength(3);
    await button(page, 'Try again').click();
    await answer(page, 'Too many requests');
    expect(await codes(page)).toEqual(all);
    expect(log.join()).not.toContain(ROOM);

    await button(page, 'Try again').click();
    await expect(keys(page)).toHaveCount(2);
    await expect.poll(() => codes(page)).toEqual([ROOM, GATE]);
    await expect(button(page, 'Try again')).toBeHidden();
  });

  test('a key that can’t be loaded can be deleted', async ({ open, page, backEnd, logIn, expectedErrors }) => {
    expectedErrors.push(/smart-locks/);
    await page.addInitScript((list) => localStorage.setItem('sclakCodes', list), JSON.stringify([ROOM, GATE, OTHER_ROOM]));
    await logIn();
    for (const code of [GATE, OTHER_ROOM]) await backEnd.answer({ path: `coupons/${code}`, status: 500 });
    await open('/sclak-keys', 'StayvaneDemo');
    await expect(keys(page)).toHaveText(['Room 214', 'e-Key …0002', 'e-Key …0003']);
    await expectAccessible(page);
    await press(page, button(page, 'Delete e-Key …0002'));
    await answer(page, 'Key Delete', 'DELETE');
    await expect(keys(page)).toHaveText(['Room 214', 'e-Key …0003']);
    await expect(page.getByText('One of your keys could not be loaded')).toBeVisible();
    expect(await codes(page)).toEqual([ROOM, OTHER_ROOM]);
  });
});
