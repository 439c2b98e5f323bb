import { expect, test } from './app.ts';

test.use({ serviceWorkers: 'allow' });

test('the service worker answers the app’s own addresses, and leaves the terms to the host', async ({ open, page, context }) => {
  await open();
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.goto('/backend/outside/terms-and-conditions');
  await expect(page.getByText('You may change or cancel what you book')).toBeVisible();

  await context.route('**/contact', (route) => route.abort());
  await page.goto('/contact');
  await expect(page.getByRole('heading', { name: 'Call me back' })).toBeVisible();
});
