import { expect, test } from './app.ts';

test('the app starts on the home screen, with the property’s picture and a tile for each way on', async ({ open, page }) => {
  await open();
  await expect(page.getByRole('img', { name: 'logo', exact: true })).toBeVisible();
  for (const name of ['Eat & drink', 'Spa', 'Beach & pools', 'Out & about']) await expect(page.getByRole('button', { name })).toBeVisible();
});
