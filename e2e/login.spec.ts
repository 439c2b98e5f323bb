import { expect, test } from './app.ts';

test('a remembered guest is there again after a restart, and the password stands nowhere', async ({ open, page, context, backEnd }) => {
  const everything = async () => {
    const session = await page.evaluate(() => JSON.stringify({ ...sessionStorage }));
    return session + JSON.stringify(await context.storageState({ indexedDB: true }));
  };
  await open('/log-in');
  await page.getByLabel('User name').fill('ada@marlow.example');
  await page.getByLabel('Password', { exact: true }).fill('seabreeze');
  await page.getByText('Keep me logged in').click();
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL('/tabs/home');
  expect(await everything()).toContain('rememberMeAction');
  expect(await everything()).not.toContain('seabreeze');

  await page.request.get('/backend/calverinresort/mobile/logout');
  await page.reload();
  await expect.poll(async () => (await backEnd.requests('login_check')).length).toBe(2);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('profileInfo'))).toContain('Marlow');
});
