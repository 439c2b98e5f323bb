import { expect, test } from './app.ts';

test('the tab bar marks where the guest stands', async ({ open, page }) => {
  await open('/tabs/home', 'Yavrel');
  const bar = page.getByRole('navigation');
  await expect(bar.getByRole('button')).toHaveText(['Home', 'Activities', 'Dining', 'Map', 'Profile']);
  await expect(bar.locator('.selectedItem')).toHaveText('Home');
  await bar.getByRole('button', { name: 'Activities' }).click();
  await expect(page).toHaveURL(/list-page/);
  await expect(bar.locator('.selectedItem')).toHaveText('Activities');
  await page.goBack();
  await expect(bar.locator('.selectedItem')).toHaveText('Home');
});
