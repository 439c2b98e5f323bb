/*
 * Draws a finger across the screen of a touch phone and checks what the gesture moves: the page, a
 * slider, a side menu or a signature. The helper swipe waits for the page to finish sliding in,
 * draws at mid-height of an element, and waits again, so that the expectations after it meet a
 * page at rest.
 */
import type { Page } from '@playwright/test';
import { detail, pageTree } from '../src/app/configurations/shared/page-tree.ts';
import { expect, test } from './app.ts';
import { pageHasSlidIn } from './axe.ts';
import { draw } from './finger.ts';

test.use({ hasTouch: true, viewport: { width: 360, height: 740 } });

/** Draws a finger across the middle of an element, by default to the right from near the screen's left edge. */
const swipe = async (page: Page, element: string, from = 35, to = 290): Promise<void> => {
  // Pages that are covered may stay in the document, so only a visible match counts.
  const target = page.locator(element).filter({ visible: true }).first();
  await target.waitFor();
  await pageHasSlidIn(page);
  // boundingBox gives null for an element that isn’t visible, which the wait above rules out.
  const { y, height } = (await target.boundingBox())!;
  await draw(page, { x: from, y: y + height / 2 }, { x: to, y: y + height / 2 });
  await pageHasSlidIn(page);
};

for (const [where, taps, element, goesBack] of [
  ['a page', ['Good to know', 'Weather'], 'app-weather ion-content', true],
  ['a wizard’s header', ['At your service', 'Check in online'], 'app-fast-check-in ion-header', false],
  ['a map', ['Out & about', 'Around the bay'], '.map-view', false],
] as const) {
  test(`a swipe from the edge of ${where} ${goesBack ? 'goes' : 'doesn’t go'} back`, async ({ open, page }) => {
    await open('/tabs/home');
    // The name is matched from its start, because a tile’s name may go on after the title.
    for (const name of taps) await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
    await swipe(page, element);
    // Going back leaves no visible match; a swipe that is ignored leaves the one that was there.
    await expect(page.locator(element).filter({ visible: true })).toHaveCount(goesBack ? 0 : 1);
    await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/);
  });
}

test('a swipe from the edge of a slider only slides', async ({ open, page, backEnd }) => {
  // Two pictures give the slider somewhere to slide to.
  const tree = pageTree({ hotelId: 3, hotelName: 'The hotel' }, { id: 1, tiles: [2] }, { 2: detail('Garden', ['one.jpg', 'two.jpg']) });
  await backEnd.answer({ path: 'pagetree/extract', body: tree });
  await open('/tabs/home');
  await page.getByRole('button', { name: 'Garden' }).click();
  await swipe(page, '.swiper-slide-active');
  // The heading still shows, so the swipe didn’t leave the page.
  await expect(page.getByRole('heading', { name: 'Garden' })).toBeVisible();
});

test('a side menu on the right doesn’t open under a page that covers it', async ({ open, page }) => {
  await open('/tabs/home', 'Silvanu');
  await expect(page.locator('ion-menu')).toHaveClass(/menu-enabled/);
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await page.locator('ion-menu').getByRole('button', { name: 'Log in' }).click();
  // Runs leftwards from 30 pixels inside the right edge of the 360 pixel screen, the way a menu on
  // that side would be pulled out.
  await swipe(page, 'app-log-in ion-content', 330, 60);
  await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/);
});

test('a signature may begin near the edge of the screen', async ({ open, page }) => {
  await open('/tabs/home');
  for (const name of [/^At your service/, /^Check in online/, /^By confirmation number/]) await page.getByRole('button', { name }).click();
  await page.getByRole('textbox', { name: 'Confirmation number' }).fill('CR-21930');
  await page.getByRole('textbox', { name: 'Last name' }).fill('Lindqvist');
  await page.getByRole('button', { name: 'Find my booking' }).click();
  for (let step = 0; step < 3; step++) await page.locator('app-wizard ion-footer').getByRole('button', { name: 'Next' }).click();
  // Starts 35 pixels from the left, where a swipe on an ordinary page goes back; here the wizard
  // has to stay open for the check-in to finish.
  await swipe(page, 'canvas');
  await page.getByRole('button', { name: 'Check in' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('You are checked in');
});
