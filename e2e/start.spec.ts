import { expect, test } from './app.ts';

test('the app starts', async ({ open, page }) => {
  await open();
  await expect(page.getByText('Welcome')).toBeVisible();
});
