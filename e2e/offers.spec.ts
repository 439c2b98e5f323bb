/*
 * Walks through the offers, the photo library with its viewer and the inbox, largely by keyboard,
 * with accessibility checks on the way. Where native plugins matter, `onPhone` stands in for them
 * before `open`, and the calls they receive are read back as strings in the order made. Replies of
 * the back end are changed between steps, because the list of offers is asked for again when the
 * guest returns to it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { press } from './keyboard.ts';
import { nativeCalls, onPhone } from './phone.ts';
import { REFUSED } from './submitting.ts';

const OFFERS = '/tabs/home/offers';
/**
 * `exact` applies to string names; with a regular expression it has no effect, so `/spa morning/`
 * matches part of a name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const goBack = (page: Page) => press(page, button(page, 'Back').last());
/**
 * An entry reads like `Browser.open {"url":…}`, so the prefix may name a plugin or a single
 * method: 'Share.share' leaves out the calls of `Share.canShare`.
 */
const callsOf = async (page: Page, plugin: string) => (await nativeCalls(page)).filter((call) => call.startsWith(plugin));

const fromMenu = async (page: Page, entry: string) => {
  // The menu is lazy-loaded, and doesn't open before it is there.
  await expect(page.locator('ion-menu.menu-enabled')).toBeAttached();
  await button(page, 'Menu').click();
  await page.locator('ion-menu').getByRole('button', { name: entry }).click();
  // Waits until the menu has closed, so that it doesn’t cover the page for the next step.
  await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/);
};

test('an offer is read and followed by keyboard alone, and withdrawn offers go', async ({ open, page, backEnd }) => {
  await onPhone(page, { Browser: { open: null } });
  await open('/tabs/home');
  await fromMenu(page, 'Special offers');
  await expect(page.locator('app-offers-list ion-title')).toHaveText('Special offers');
  await expect(button(page, /spa morning/)).toBeVisible();
  await expectAccessible(page);
  await press(page, button(page, /spa morning/));
  await expect(page.getByRole('heading', { name: 'A spa morning for two' })).toBeVisible();
  await expectAccessible(page);
  await press(page, button(page, 'Ask for a time'));
  await expect.poll(() => callsOf(page, 'Browser')).toEqual(['Browser.open {"url":"https://www.example.com/offers/spa-morning"}']);

  // The offers are withdrawn while the details are open. Going back has to fetch the list anew,
  // and offer 12 is then unknown even when its address is opened directly.
  await backEnd.answer({ path: 'generaloffers/1/offers.json/en_us', body: { result: [] } });
  await goBack(page);
  await expect(page.getByText('Our offers will wait for you here.')).toBeVisible();
  await page.goto('/tabs/home/offer-details;id=12');
  await expect(page.getByText('We can’t find this offer')).toBeVisible();
});

test('a failed list of offers can be tried again, keeps its rows, and takes no late answer', async ({
  open,
  page,
  backEnd,
  expectedErrors,
}) => {
  expectedErrors.push(/500/);
  const rows = page.locator('app-offers-list li');
  const closeAlert = () => page.getByRole('alertdialog').filter({ hasText: 'Oops' }).getByRole('button', { name: 'OK' }).click();
  // One round trip to an offer, which makes the list ask again on return. Waiting for the list to
  // hide and for the details to be gone keeps a following trip from pressing something in a page
  // that is still moving.
  const visitOffer = async () => {
    await press(page, rows.first().getByRole('button'));
    await expect(page.getByRole('heading', { name: /Seven nights/ })).toBeVisible();
    await expect(page.locator('app-offers-list')).toBeHidden();
    await goBack(page);
    await expect(page.locator('app-offer-details')).toHaveCount(0);
  };
  await backEnd.answer({ path: 'generaloffers', status: 500, times: 1 });
  await open(OFFERS);
  await closeAlert();
  await button(page, 'Try again').click();
  await expect(rows).toHaveCount(4);

  // The refusal hits the reload on return: it raises an alert, but the rows already there have to
  // stay, as the next visit needs them.
  await backEnd.answer({ path: 'generaloffers', body: REFUSED, times: 1 });
  await visitOffer();
  await closeAlert();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // The first return gets an empty list four seconds late, the second one the usual four rows. If
  // the late answer were applied, it would wipe out the newer rows.
  await backEnd.answer({ path: 'generaloffers', body: { result: [] }, delay: 4000, times: 1 });
  await visitOffer();
  await visitOffer();
  // A fixed wait is needed, since a count of 4 holds at once and would pass before the late answer
  // arrives.
  await page.waitForTimeout(4000);
  await expect(rows).toHaveCount(4);
});

test('markup in an offer runs no script, and its links open no other scheme', async ({ open, page, backEnd }) => {
  const script = 'globalThis.ran = 1';
  // Three ways for a script to run: a handler on an image that can’t load, a script element and a
  // link. Each would set `ran`, which is looked for after both clicks.
  const body = `<img src="data:," onerror="${script}"><script>${script}</script><a href="javascript:${script}">Details</a>`;
  const offer = { id: 5, title: body, body, showBody: true, showTitle: 0, showButton: '1', buttonText: 'Go', link: `javascript:${script}` };
  // The null entry must not draw a row: the click on `li` below demands a single match.
  await backEnd.answer({ path: 'generaloffers', body: { result: { offers: [null, offer] } } });
  await onPhone(page, { Browser: { open: null } });
  await open(OFFERS);
  await page.locator('app-offers-list li').click();
  await page.getByRole('link', { name: 'Details' }).click();
  await button(page, 'Go').click();
  await expect(page.getByRole('heading')).toHaveCount(0);
  expect(await page.evaluate(() => 'ran' in globalThis)).toBe(false);
  expect(await callsOf(page, 'Browser')).toEqual([]);
});

test('the viewer opens at the tapped photo, zooms and shares the one shown, while the phone may turn', async ({ open, page, baseURL }) => {
  await onPhone(page, { Share: { canShare: { value: true }, share: {} }, ScreenOrientation: { lock: null, unlock: null } });
  const photo = page.locator('ion-modal .swiper-slide-active img');
  // An image that isn’t drawn has no box and counts as 0, so polling goes on instead of throwing.
  const width = async () => Math.round((await photo.boundingBox())?.width ?? 0);
  await open('/tabs/home');
  await fromMenu(page, 'Photos');
  await expect(page.locator('app-photo-library ion-title')).toHaveText('PHOTOS');
  await expectAccessible(page);
  await press(page, button(page, 'Photo 3 of 8'));
  await expect(photo).toHaveAttribute('src', /pool-long/);
  await expect(photo).toBeInViewport({ ratio: 0.99 });
  await expectAccessible(page);

  await press(page, button(page, 'Zoom'));
  // Zoomed, the photo is three times its width at rest: 3 × 390 = 1170. Enter then presses the
  // button still in focus and brings back 390.
  await expect.poll(width).toBe(3 * 390);
  await page.keyboard.press('Enter');
  await expect.poll(width).toBe(390);
  await page.keyboard.press('ArrowRight');
  await expect(photo).toHaveAttribute('src', /restaurant-terrace/);
  await page.setViewportSize({ width: 844, height: 390 });
  // On its side the screen is 844 wide but 390 high, so the height sets the limit: 390 × 4/3 =
  // 520.
  await expect.poll(width).toBe(520);
  await expect(photo).toBeInViewport({ ratio: 0.99 });
  await press(page, button(page, 'Share'));
  // Names the photo reached with the arrow key, not the one that was tapped.
  const url = `${baseURL}/bucket/calverinresort/gallery/restaurant-terrace-sea.jpg`;
  await expect
    .poll(() => callsOf(page, 'Share.share'))
    .toEqual([`Share.share ${JSON.stringify({ title: '', text: '', url, dialogTitle: 'Share with friends' })}`]);

  await press(page, button(page, 'Close'));
  await expect(page.locator('ion-modal')).toHaveCount(0);
  // Closing the viewer mustn’t lock the screen yet; the lock to portrait follows on leaving the
  // library, and `slice(1)` skips this first call.
  expect(await callsOf(page, 'ScreenOrientation')).toEqual(['ScreenOrientation.unlock {}']);
  await goBack(page);
  await expect
    .poll(async () => (await callsOf(page, 'ScreenOrientation')).slice(1))
    .toEqual(['ScreenOrientation.lock {"orientation":"portrait"}']);
});

test('a browser without a share sheet gets no button, and an unknown gallery says that it is empty', async ({ open, page }) => {
  await open('/tabs/home/photo-library;id=80');
  await button(page, 'Photo 1 of 8').click();
  // Waits for the viewer, without which the missing button would prove nothing.
  await expect(page.locator('ion-modal .swiper-slide-active')).toBeVisible();
  await expect(button(page, 'Share')).toHaveCount(0);
  await page.goto('/tabs/home/photo-library;id=31');
  await expect(page.getByText('Nothing here just yet')).toBeVisible();
});

test('a message is removed from the inbox by keyboard alone', async ({ open, page }) => {
  const tell = await onPhone(page);
  await open('/tabs/home');
  // Sent one after the other, so that both messages are in before the button is expected to count
  // 2.
  for (const title of ['Beach fire', 'Yoga']) await tell('pushNotificationReceived', { data: { b: '0', title, message: 'At nine.' } });
  await press(page, button(page, 'News, 2'));
  await expect(page.locator('app-notifications li')).toHaveCount(2);
  await expect(page.locator('ion-toast')).toHaveCount(0);
  await expectAccessible(page);
  await press(page, button(page, 'Remove Yoga'));
  // Given an array, the assertion demands exactly one row, so it also shows that Yoga is gone.
  await expect(page.locator('app-notifications li')).toHaveText([/Beach fire/]);
});
