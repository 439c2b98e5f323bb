/*
 * Checks what Angular's service worker answers in place of the host: the app's addresses without a
 * network, with full storage, and icons after an update. The tests first let the worker install,
 * then cut off or change single requests by routes on the context, and finally load a page or file
 * again. That order matters, since what is cut off too early could not have been stored.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';

test.use({ serviceWorkers: 'allow' });

/** Waits until the service worker has stored the app: on localhost, it answers no page before. */
const installed = async (page: Page): Promise<void> => {
  // The controller is null until a worker has taken charge of this page, and the fetch below would
  // then go to the host.
  await page.waitForFunction(() => navigator.serviceWorker.controller);
  await page.evaluate(() => fetch('/index.html'));
};

test('the service worker answers the app’s own addresses, and leaves the terms to the host', async ({ open, page, context }) => {
  await open();
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.goto('/backend/outside/terms-and-conditions');
  await expect(page.getByText('You may change or cancel what you book')).toBeVisible();

  // With the host cut off for this address, the screen can come only from what the worker has
  // stored.
  await context.route('**/contact', (route) => route.abort());
  await page.goto('/contact');
  await expect(page.getByRole('heading', { name: 'Call me back' })).toBeVisible();
});

/**
 * Each entry completes a test's title and makes the phone's state worse just before the guest
 * returns.
 */
const fullPhone: [string, (page: Page) => Promise<unknown>][] = [
  ['also offline', (page) => page.context().route('**/contact', (route) => route.abort())],
  [
    'also if what the worker had noted is gone',
    (page) => page.evaluate(async () => (await caches.open('ngsw:/:db:control')).delete('/latest')),
  ],
];
for (const [also, prepare] of fullPhone) {
  test(`with a full phone, a returning guest can open the app, ${also}`, async ({ open, page, context }) => {
    await open();
    await installed(page);
    const devtools = await context.newCDPSession(page);
    // One byte for the whole origin, so nothing more can be stored. It has to follow the
    // installation, which needs the room itself. The session speaks Chromium's protocol, so other
    // browsers can't run this.
    await devtools.send('Storage.overrideQuotaForOrigin', { origin: new URL(page.url()).origin, quotaSize: 1 });
    await prepare(page);
    await page.goto('/contact');
    await expect(page.getByRole('heading', { name: 'Call me back' })).toBeVisible();
  });
}

test('icons that were seen show offline, also in the next version', async ({ open, page, context }) => {
  await open();
  await installed(page);
  // Icons have no hash in ngsw.json. Only a group with `prefetch` hands such files on.
  const icon = () => page.evaluate(async () => (await fetch('/svg/airplane.svg')).text());
  // This first request passes through the worker, which can keep the icon from then on.
  const seen = await icon();

  // Changed appData gives the manifest another hash, which the worker takes for a new version,
  // while the files stay the same.
  await context.route('**/ngsw.json?*', async (route) => {
    const manifest = (await (await route.fetch()).json()) as object;
    await route.fulfill({ json: { ...manifest, appData: 'next version' } });
  });
  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const { serviceWorker } = navigator;
        // The listener is in place before the check is asked for, so the answer can't be missed.
        // Other messages, such as that a version was detected, are passed over.
        serviceWorker.addEventListener('message', ({ data }: MessageEvent<{ type: string }>) => {
          if (data.type === 'VERSION_READY') resolve();
        });
        serviceWorker.controller?.postMessage({ action: 'CHECK_FOR_UPDATES' });
      }),
  );
  // An open page stays with the version it began with, and the reload moves it to the new one. The
  // icons are cut off after that.
  await page.reload();
  await context.route('**/svg/**', (route) => route.abort());
  expect(await icon()).toBe(seen);
});
