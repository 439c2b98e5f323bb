/*
 * Checks the home screen a guest lands on, and when the loading overlay may cover a page. Three
 * tests keep requests pending with hold, which has to be set up before the app makes those
 * requests, and look at the overlay meanwhile. It goes away once the held answers are released, or
 * when the guest moves on to another page.
 */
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
  // Promise.all keeps the order of paths, so answerCheck releases the healthcheck and answers
  // holds the releases of the other three.
  const [answerCheck, ...answers] = await Promise.all(paths.map((path) => hold(page, path)));
  const overlay = page.locator('app-loader [role=status]');
  await open('/', 'Yavrel');
  await Promise.all(requests);
  await expect(overlay).toHaveCount(0);

  // The other three requests stay held: on home they brought up no overlay, but a page that
  // displays the guest’s details has to show it until they are answered.
  answerCheck?.();
  await page.goto('/tabs/home/profile/my-details');
  await expect(page.locator('app-my-details')).toBeVisible();
  await expect(overlay).toBeVisible();
  answers.forEach((answer) => answer());
  await expect(page.locator('app-my-details').getByText('Marlow', { exact: true })).toBeVisible();
  await expect(overlay).toHaveCount(0);
});

test('on a slow network, the guest sees that the menu and the log-in are on their way, and both open', async ({ open, page }) => {
  const [bringMenu, bringLogIn] = [await hold(page, 'main-menu.component'), await hold(page, 'log-in.page')];
  const overlay = page.locator('app-loader [role=status]');
  const wait = async () => {
    await page.clock.runFor(1000);
    await expect(overlay).toHaveCSS('opacity', '1');
    // Together with the second before it, nine seconds pass on the fake clock while the download
    // is still held.
    await page.clock.runFor(8000);
  };
  // Installed before the app opens, so that the timers it starts run on the fake clock.
  await page.clock.install();
  await open('/tabs/home');
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await wait();
  bringMenu();
  await page.locator('ion-menu').getByRole('button', { name: 'Log in' }).click();
  await wait();
  bringLogIn();
  await expect(page).toHaveURL('/log-in');
  await expect(overlay).toHaveCount(0);
});

test('a guest who has waited long enough for a page taps another', async ({ open, page }) => {
  await hold(page, 'notifications.page');
  await open('/tabs/home');
  await page.getByRole('button', { name: 'News' }).click();
  await expect(page.locator('app-loader [role=status]')).toHaveCSS('opacity', '1');
  await page.getByRole('button', { name: 'Spa' }).click();
  await expect(page).toHaveURL(/list-page/);
  await expect(page.locator('app-loader [role=status]')).toHaveCount(0);
});
