import { choose, expect, test } from './app.ts';
import { answerNative, callsOf, nativeCalls, onPhone, pressBack } from './phone.ts';

test('a link for another property starts the app anew for it, and the guest is gone', async ({
  open,
  page,
  logIn,
  backEnd,
  expectedErrors,
}) => {
  expectedErrors.push(/logout/);
  await page.route(/mobile\/logout/, (route) => route.abort(), { times: 1 });
  const unsent = page.waitForEvent('requestfailed', (request) => request.url().includes('/logout'));
  const tell = await onPhone(page);
  await logIn();
  await backEnd.answer({ path: 'customer/show.json', delay: 1000 });
  await choose(page, 1);
  await open('/', 'Derwyn');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('hotelId'))).toBe('1');
  await expect.poll(async () => (await backEnd.requests('healthcheck')).length).toBe(1);

  await tell('appUrlOpen', { url: 'https://hotel.example/offers/summer' });
  expect(await page.evaluate(() => !!localStorage.getItem('userInfo'))).toBe(true);
  await tell('appUrlOpen', { url: 'stayvane://open/2/ABC' });
  await expect.poll(() => backEnd.requests('pagetree/extract/2/iphone/en_us')).toHaveLength(1);
  await unsent;
  expect(await page.evaluate(() => ({ ...localStorage }))).toMatchObject({ hotelId: '2', groupHotelId: '2', language: 'en' });
  expect(await page.evaluate(() => localStorage.getItem('userInfo'))).toBeNull();
  await page.reload();
  await expect.poll(() => backEnd.requests('/logout')).toHaveLength(1);
});

test('an app that is too old sends its guest to the store, until the next look says otherwise', async ({ open, page, backEnd }) => {
  const tell = await onPhone(page);
  await backEnd.answer({ path: '/android/version', body: { status: '1', version: { latest: '4.5.0', recommended: '4.5.0' } }, times: 1 });
  await backEnd.answer({ path: 'version/update', body: {} });
  await open('/', 'Yavrel');
  await expect(page.getByRole('alertdialog', { name: 'Update Required' })).toBeVisible();
  await pressBack(page);
  await backEnd.answer({ path: '/android/version', body: { status: '0' } });
  await tell('resume');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect
    .poll(async () => (await backEnd.requests('version/update')).map(({ body }) => body))
    .toEqual(['{"appName":"yavrel","platform":"android","latestVersion":"4.4.2"}']);
  expect(await nativeCalls(page)).not.toContain('App.minimizeApp {}');
});

test.describe('A new version', () => {
  const keys = { iosCodePushDeployKey: 'ios', androidCodePushDeployKey: 'android', codePushPublicKey: 'key' };
  const liveUpdates = (bundleId: string) => ({
    LiveUpdate: {
      ready: {},
      setConfig: null,
      fetchLatestBundle: { bundleId, downloadUrl: 'https://updates.example/new' },
      getCurrentBundle: { bundleId: 'old' },
      getDownloadedBundles: { bundleIds: ['new'] },
      getBlockedBundles: { bundleIds: [] },
      setNextBundle: null,
      reload: null,
    },
  });

  test('runs at once while the guest has done nothing yet', async ({ open, page }) => {
    await onPhone(page, liveUpdates('new'));
    const installed = page.waitForEvent('console', (message) => message.text() === 'Installation succeeded.');
    await open('/', 'CalverinResort', keys);
    await installed;
    expect(await callsOf(page, 'LiveUpdate.reload')).toHaveLength(1);
  });

  test('waits for the next start while the guest is writing', async ({ open, page }) => {
    const tell = await onPhone(page, liveUpdates('old'));
    await open('/sign-up', 'CalverinResort', keys);
    await page.getByLabel('First name').click();
    await page.keyboard.type('Zoë');
    await answerNative(page, 'LiveUpdate.fetchLatestBundle', { bundleId: 'new', downloadUrl: 'https://updates.example/new' });
    const installed = page.waitForEvent('console', (message) => message.text() === 'Installation succeeded.');
    await tell('resume');
    await installed;
    expect(await callsOf(page, 'LiveUpdate.setNextBundle')).toEqual([{ bundleId: 'new' }]);
    expect(await callsOf(page, 'LiveUpdate.reload')).toEqual([]);
  });
});

test('a request that the phone neither answers nor ends gives way to another try', async ({ open, page, logIn, expectedErrors }) => {
  expectedErrors.push(/customerPreferences/);
  await onPhone(page);
  await logIn();
  // The native layer replaces `fetch`, and ignores its abort signal.
  await page.addInitScript(() => {
    const { fetch } = globalThis;
    globalThis.fetch = (url, options) => (options?.method === 'POST' ? new Promise(() => undefined) : fetch(url, options));
  });
  await page.clock.install();
  await open('/preferences');
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  await expect(page.locator('app-loader [role=status]')).toBeVisible();
  await page.clock.fastForward('01:01');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.locator('app-loader [role=status]')).toBeHidden();
  await expect(send).toBeEnabled();
});

test('an Android app without a Firebase project starts, and asks for no push messages', async ({ open, page }) => {
  await onPhone(page, { PushNotifications: null });
  await open('/tabs/home');
  await expect.poll(() => callsOf(page, 'StatusBar.setStyle')).toHaveLength(1);
  await expect(page.getByRole('button', { name: 'Eat & drink' })).toBeVisible();
});

test('a message waits in the inbox until its guest has done with it', async ({ open, page }) => {
  const tell = await onPhone(page);
  await open('/tabs/home');
  await tell('pushNotificationReceived', {
    data: { b: '0', title: 'Beach fire', message: '<p>Tonight at <b>nine</b>.</p><p>With music.</p>' },
  });
  await expect(page.locator('ion-toast').getByText('Tonight at nine. With music.')).toBeVisible();
  await page.getByRole('button', { name: 'News, 1' }).click();
  await expect(page.getByRole('button', { name: 'News', exact: true })).toBeVisible();

  const inbox = page.locator('app-notifications');
  await expect(inbox.getByText('Tonight at nine. With music.')).toBeVisible();
  await tell('pushNotificationReceived', { data: { b: '0', title: 'Yoga', message: 'At nine.' } });
  await expect(inbox.getByText('Yoga')).toBeVisible();
  await page.getByRole('button', { name: 'News' }).click();
  await expect(page.getByRole('button', { name: 'News', exact: true })).toBeVisible();
  await inbox.locator('ion-item-option').first().dispatchEvent('click');
  await expect(inbox.getByText('Yoga')).toHaveCount(0);

  const row = inbox.getByText('Beach fire');
  await expect(row).toHaveCSS('font-weight', '700');
  await row.click();
  await page.locator('ion-modal').getByRole('button', { name: 'Close' }).click();
  await expect(row).toHaveCSS('font-weight', '400');
  await inbox.locator('ion-item-option').dispatchEvent('click');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
});

test.describe('a tapped message or an opened link closes what would cover its screen', () => {
  const covers: readonly [what: string, address: string, openers: string, cover: string][] = [
    ['a photo', '/tabs/home/photo-library;id=80', 'app-photo-library .grid button', 'ion-modal'],
    ['a date picker', '/tabs/home/wake-up', 'app-date-field', 'ion-modal'],
    ['the wheels for a time', '/tabs/home/wake-up', 'app-date-field, .time-body', 'ion-popover'],
    ['the countries of a phone number', '/tabs/home/register-booking-main', '.iti button', '.iti--fullscreen-popup'],
    ['a long list', '/tabs/home/loyalty/register', 'ion-select:has-text("Nationality")', 'ion-alert'],
    ['the side menu', '/tabs/home', 'ion-header ion-button', 'ion-menu.show-menu'],
  ];
  for (const [what, address, openers, cover] of covers) {
    test(what, async ({ open, page, logIn }) => {
      const tell = await onPhone(page);
      await logIn('user');
      await open(address);
      for (const opener of openers.split(', ')) await page.locator(opener).first().click();
      await expect(page.locator(cover)).toBeVisible();
      if (what === 'a photo') await tell('appUrlOpen', { url: 'stayvane://open/1/ABC' });
      else await tell('pushNotificationActionPerformed', { notification: { data: { b: '4' } } });
      await expect(page).toHaveURL(what === 'a photo' ? /sclak-keys/ : '/bookings');
      await expect(page.locator(cover)).toHaveCount(0);
    });
  }

  test('but no message that the guest has yet to read', async ({ open, page, context, logIn }) => {
    const tell = await onPhone(page);
    await context.grantPermissions([]);
    await logIn();
    await open('/tabs/home/map;superMapId=70');
    await page.getByRole('button', { name: 'Show where I am' }).click();
    const alert = page.getByRole('alertdialog', { name: 'Oops' });
    await expect(alert).toBeVisible();
    await tell('pushNotificationActionPerformed', { notification: { data: { b: '4' } } });
    await expect(page).toHaveURL('/bookings');
    // By then an alert that closes would be gone.
    await expect(page.locator('app-map')).toBeHidden();
    await expect(alert).toBeVisible();
  });
});

test('the phone’s back button closes a dialog below a notice, and not its page', async ({ open, page, logIn }) => {
  const tell = await onPhone(page);
  await logIn();
  await open('/tabs/home/wake-up');
  await page.locator('app-date-field').first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await tell('pushNotificationReceived', { data: { b: '0', title: 'Beach fire', message: 'Tonight at nine.' } });
  await expect(page.locator('ion-toast').getByText('Tonight at nine.')).toBeVisible();
  await pressBack(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL('/tabs/home/wake-up');
});

test('the phone’s back button is locked only while home is on top', async ({ open, page }) => {
  await onPhone(page);
  await open('/tabs/home');
  await page.getByRole('button', { name: /^Eat & drink/ }).click();
  await expect(page.getByRole('button', { name: /^Thalassa/ })).toBeVisible();
  await expect(page.locator('app-home')).toBeHidden();
  await pressBack(page);
  await expect(page).toHaveURL('/tabs/home');

  await page.getByRole('button', { name: 'Menu' }).click();
  const isOpen = () => page.locator('ion-menu').evaluate((menu: HTMLIonMenuElement) => menu.isOpen());
  await expect.poll(isOpen).toBe(true);
  await pressBack(page);
  expect(await isOpen()).toBe(true);
});
