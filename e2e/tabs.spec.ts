/*
 * Checks the tab bar against the browser's history: which tab is marked after taps and a step
 * back, and that a repeated tap neither resets a form nor adds a history entry.
 */
import { expect, test } from './app.ts';
import { still } from './food-steps.ts';

test('the tab bar marks where the guest stands, and a return to home shows the chosen day', async ({ open, page }) => {
  await open('/tabs/home', 'Yavrel');
  const bar = page.getByRole('navigation');
  const current = bar.locator('[aria-current=page]');
  const day = page.locator('app-calendar-bar-menu [aria-pressed=true]');
  await expect(bar.getByRole('button')).toHaveText(['Home', 'Activities', 'Dining', 'Map', 'Profile']);
  await expect(current).toHaveText('Home');
  await page.locator('app-calendar-bar-menu button').last().click();
  await expect(page).toHaveURL(/date=/);

  await bar.getByRole('button', { name: 'Activities' }).click();
  await expect(page).toHaveURL(/list-page/);
  await expect(current).toHaveText('Activities');
  await bar.getByRole('button', { name: 'Dining' }).click();
  await expect(page).toHaveURL(/cuisine/);
  await expect(current).toHaveText('Dining');
  await expect(page.getByRole('heading', { name: 'DINING', level: 1 })).toBeFocused();
  // One step back from Dining lands on Home, not on Activities: a change between these tabs leaves
  // no entry of its own to return to.
  await page.goBack();
  await expect(current).toHaveText('Home');
  // The URL no longer names the last day, so it is today again.
  await expect(day).toContainText('TODAY');
  // Ratio 1 asks for the whole day to be in view, as the bar may still be scrolled to the last
  // day.
  await expect(day).toBeInViewport({ ratio: 1 });
});

test('"Book" tapped again leaves the room search as it is', async ({ open, page }) => {
  await open('/tabs/home', 'Halvesk');
  const book = page.getByRole('navigation').getByRole('button', { name: 'Book' });
  await book.click();
  await page.getByRole('button', { name: 'More Rooms' }).click();
  const entries = await page.evaluate(() => history.length);
  await book.click();
  // The expected state already holds at the moment of the tap, so the checks below would pass at
  // once. The pause gives an unwanted navigation time to show.
  await still(page);
  await expect(page.locator('app-number-picker output').first()).toHaveText('2');
  expect(await page.evaluate(() => history.length)).toBe(entries);
});
