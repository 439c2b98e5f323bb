/*
 * Opens the app in a browser with one setting switched on at a time and checks what the guest then
 * sees, what is stored or what the back end receives. Replies, routes and logins that a case
 * depends on are put in place before the `open` that uses them, so the app finds them on loading.
 */
import { expect, test } from './app.ts';
import { fill, submitLogIn } from './log-in-form.ts';

// Switches that no set has on; the setting `property` turns them on.

test('authorizedNavigation keeps the menu’s entries for guests who are logged in', async ({ open, page, logIn }) => {
  const entry = page.getByRole('button', { name: 'Tip of the day' });
  const openMenu = async () => {
    await open('/', 'CalverinResort', { property: { authorizedNavigation: true } });
    // A closed menu is in the document but not visible, so waiting for visibility here would time
    // out.
    await page.locator('ion-menu').waitFor({ state: 'attached' });
    await page.getByRole('button', { name: 'Menu' }).click();
    // Proves that the menu stands open. `toBeHidden` also passes for a missing element, so without
    // this the check on a logged-out guest would succeed before the menu had shown anything.
    await expect(page.getByRole('button', { name: 'Privacy' })).toBeVisible();
  };
  await openMenu();
  await expect(entry).toBeHidden();
  await logIn();
  await openMenu();
  await expect(entry).toBeVisible();
});

test('homeGuestInfo greets the guest', async ({ open, page, logIn }) => {
  await logIn('user', 'Iris');
  await open('/', 'CalverinResort', { property: { homeGuestInfo: true } });
  await expect(page.getByRole('heading', { name: 'Hi Iris Discover' })).toBeVisible();
});

test('homeBanner shows the banner that is meant for home', async ({ open, page, backEnd }) => {
  const banner = (file: string, showInRoot: boolean) => ({
    banner: `/bucket/calverinresort/gallery/${file}`,
    bannerlinks: [{ link_type: 1, link: 42 }],
    showInRoot,
  });
  // Three cases in one reply: an empty entry, a banner not meant for home, and the one expected.
  // Taking simply the first banner would show spa.jpg.
  await backEnd.answer({ path: 'inappbanner/1/en', body: [null, banner('spa.jpg', false), banner('boat.jpg', true)] });
  await open('/', 'CalverinResort', { property: { homeBanner: true } });
  const picture = page.getByRole('button', { name: 'Find out more' });
  await expect(picture.locator('img')).toHaveAttribute('src', /boat\.jpg/);
  await picture.click();
  await expect(page).toHaveURL(/data=42/);
});

test('dynamicFonts lets the guest enlarge a description', async ({ open, page }) => {
  await open('/tabs/home/final-view-holder;id=101;viewType=final-view-facility', 'CalverinResort', { property: { dynamicFonts: true } });
  const text = page.getByText('Twelve steps above the bay');
  const size = () => text.evaluate((element) => parseFloat(getComputedStyle(element).fontSize));
  const before = await size();
  await page.getByRole('button', { name: 'Larger text' }).click();
  await expect.poll(size).toBeGreaterThan(before);
});

test('hotelSpecificTNC opens the document of the current property', async ({ open, page, context }) => {
  // The route is set on the context because the document opens in a second page, which a route on
  // `page` would not cover.
  await context.route('https://www.example.com/**', (route) => route.fulfill({ body: '' }));
  const hotelSpecificTNC = { privacyPolicy1: 'https://www.example.com/one', privacyPolicy2: 'https://www.example.com/two' };
  await open('/tabs/home/app-settings', 'CalverinResort', { property: { hotelSpecificTNC } });
  // The stored id decides between the two documents: 1 goes with `privacyPolicy1`. Tapping earlier
  // could find no current property.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('hotelId'))).toBe('1');
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Privacy' }).click();
  await expect(await opened).toHaveURL('https://www.example.com/one');
});

test('marketingCoversPersonalData takes one consent for both', async ({ open, page, backEnd }) => {
  await open('/log-in', 'CalverinResort', { property: { marketingCoversPersonalData: true } });
  await fill(page, { 'E-mail address': 'theo@lindqvist.example', Password: 'harbour' });
  await submitLogIn(page);
  const dialog = page.locator('ion-modal');
  // One box is ticked, yet the request must carry both consents as true.
  await dialog.getByRole('checkbox').first().click();
  await dialog.getByRole('button', { name: 'Go on' }).click();
  await expect(page).toHaveURL('/tabs/home');
  const [consents] = await backEnd.requests('login_consent');
  expect(JSON.parse(consents?.body ?? '')).toMatchObject({ allowMarketingEmail: true, allowPersonalDataProcessing: true });
});
