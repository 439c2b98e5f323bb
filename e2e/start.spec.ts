import { expect, test } from './app.ts';
import { hold } from './hold.ts';

test('the app starts on the home screen, with the property’s picture and a tile for each way on', async ({ open, page }) => {
  await open();
  await expect(page.getByRole('img', { name: 'logo', exact: true })).toBeVisible();
  for (const name of ['Eat & drink', 'Spa', 'Beach & pools', 'Out & about']) await expect(page.getByRole('button', { name })).toBeVisible();
});

test('a guest’s home is not covered for what the app asks by itself, but a page that shows the answer is', async ({
  open,
  page,
  logIn,
}) => {
  await page.addInitScript(() => localStorage.setItem('walkthroughNeverShow', 'true'));
  await logIn();
  const paths = ['healthcheck', 'show.json', 'currentguest.json', 'shortfeedback/'];
  const requests = paths.map((path) => page.waitForRequest((request) => request.url().includes(path)));
  const [answerCheck, ...answers] = await Promise.all(paths.map((path) => hold(page, path)));
  const overlay = page.locator('app-loader [role=status]');
  await open('/', 'Yavrel');
  await Promise.all(requests);
  await expect(overlay).toHaveCount(0);

  answerCheck?.();
  await page.goto('/tabs/home/profile/my-details');
  await expect(page.locator('app-my-details')).toBeVisible();
  await expect(overlay).toBeVisible();
  answers.forEach((answer) => answer());
  await expect(page.locator('app-my-details').getByText('Marlow', { exact: true })).toBeVisible();
  await expect(overlay).toHaveCount(0);
});
