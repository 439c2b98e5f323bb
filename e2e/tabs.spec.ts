import { expect, test } from './app.ts';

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
  await page.goBack();
  await expect(current).toHaveText('Home');
  // The URL no longer names the last day, so it is today again.
  await expect(day).toContainText('TODAY');
  await expect(day).toBeInViewport({ ratio: 1 });
});
