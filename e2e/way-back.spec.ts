/*
 * Drives the app through log-ins, log-outs, lost sessions and steps back, and checks which pages
 * remain and which one comes next. Pages that lie covered stay in the document, so many checks
 * count elements instead of asking what is visible: a covered page could still hold a guest's data
 * or come up again. Most steps wait for the previous page to be hidden or removed before going on,
 * because a step taken during a transition would test something else. `page.goBack` steps through
 * the browser's history, while `pressBack` goes through the simulated phone.
 */
import type { Page } from '@playwright/test';
import { choose, expect, servedTree, test } from './app.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { nativeCalls, onPhone, pressBack } from './phone.ts';
import { arrived, inPages, openMenu, visit } from './visit.ts';

/**
 * `exact` counts for strings only; a regular expression decides for itself. A name that fits two
 * buttons makes the click fail, so patterns are anchored where a name goes on after its first
 * words.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

/** Waits until the page transition has ended. */
const settled = (page: Page) => expect(page.locator('ion-router-outlet > .ion-page:not(app-tabs):visible')).toHaveCount(1);

const logOutInMenu = async (page: Page) => {
  await openMenu(page);
  await page.locator('app-profile-info').getByRole('button').click();
  await tap(page, 'Log out');
};

// Outer hooks run before those of the groups, so this reply is in place for the tests below before
// they open the app.
test.beforeEach(({ backEnd }) => backEnd.answer({ path: '/android/version', body: {} }));

test.describe('The next guest', () => {
  test('finds the log-in form empty, and is not counted as the last one', async ({ open, page }) => {
    await onPhone(page, { FirebaseAnalytics: { setUserId: null, setCurrentScreen: null } });
    await open('/log-in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
    await logOutInMenu(page);
    // Must come before the next line: `inPages` reads the document once and doesn't retry, so it
    // would still find the guest's data while the log-out is under way.
    await expect(page.locator('app-profile-info')).toHaveCount(0);
    expect(await inPages(page)).not.toMatch(/marlow|seabreeze/i);
    await openMenu(page);
    await tap(page, /Log in/);
    await expect(page.getByLabel('Password', { exact: true })).toHaveValue('');
    // The last call counts, because the log-in may have set an id earlier.
    expect((await nativeCalls(page)).findLast((call) => call.includes('setUserId'))).toContain('{"userId":null}');
  });

  test('finds no password of a sign-up by going back', async ({ open, page, backEnd }) => {
    await open('/sign-up');
    const passwords = { Password: 'harbour1!', 'Repeat the password': 'harbour1!' };
    await fill(page, { 'First name': 'Zoë', Surname: 'Neil', 'E-mail address': 'zoe@neil.example', ...passwords });
    await page.getByRole('checkbox', { name: 'I accept the terms and conditions.' }).press('Space');
    await tap(page, 'Create my account');
    await tap(page, 'OK');
    await expect(page).toHaveURL('/log-in');
    expect(await inPages(page)).not.toMatch(/harbour1|zoe@/);
    expect((await backEnd.requests('autoregister'))[0]?.body).toContain('"acceptTermsAndConditions":true');
  });

  test('finds empty forms where the app starts with the log-in', async ({ open, page }) => {
    await open('/', 'LusandroResidences');
    await page.getByPlaceholder('E-mail address').fill(ada['E-mail address']);
    await page.getByPlaceholder('Password').fill(ada.Password);
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
    await logOutInMenu(page);
    await expect(page.getByPlaceholder('Password')).toBeVisible();
    await expect(page.locator('app-tabs')).toHaveCount(0);
    expect(await inPages(page)).not.toMatch(/marlow|seabreeze/i);
  });

  test('finds only the chooser after a session is lost where everything needs a login', async ({ open, page }) => {
    await open('/', 'Nurbain');
    await tap(page, /Nurbain Beach/);
    await tap(page, 'Log in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
    // Puts two more pages on the stack, so that there is something to clear away when the session
    // ends.
    for (const url of ['events1', 'app-settings']) await visit(page, `/tabs/home/${url}`);
    // Ends the session at the back end with the page's own cookies. The app isn't told; it has to
    // find out by itself once the menu opens.
    await page.request.get('/backend/nurbain/mobile/logout');
    await openMenu(page);
    await expect(page).toHaveURL('/landing');
    await expect(page.locator('app-tabs, app-log-in, app-sign-in')).toHaveCount(0);
    await tap(page, 'OK');
    await page.goBack();
    // The step back stays on the chooser. The log-in appears merely as the return path in the
    // query, where `%2F` stands for a slash.
    await expect(page).toHaveURL('/landing?path=%2Flog-in');
  });

  test('finds no dialog that was open at the log-out', async ({ open, page, logIn }) => {
    const tell = await onPhone(page);
    await choose(page, 1);
    await logIn();
    await open('/fast-check-in', 'Querrow', servedTree);
    await tap(page, /^By confirmation number/);
    await page.getByRole('textbox', { name: 'Confirmation number' }).fill('CR-21930');
    await page.getByRole('textbox', { name: 'Last name' }).fill('Lindqvist');
    await tap(page, 'Find my booking');
    await tap(page, 'Next');
    await page.locator('.guest').getByText('Theo Lindqvist').click();
    // A trial click waits until the button can be clicked but doesn't click it. So the dialog is
    // surely open, and the changes unsaved, when the link arrives.
    await page.getByRole('button', { name: 'Save' }).click({ trial: true });
    await tell('appUrlOpen', { url: 'stayvane://open/2/ABC' });
    // `[^?]*` keeps the match within the path: `/landing?path=/log-in` would not pass.
    await expect(page).toHaveURL(/^[^?]*\/log-in/);
    // Polled, since the dialog may close a moment after the URL has changed.
    await expect.poll(() => inPages(page)).not.toMatch(/lindqvist/i);
  });

  for (const how of ['logs out', 'loses the session']) {
    test(`finds no covered page of one who ${how}`, async ({ open, page, logIn }) => {
      await logIn();
      await open('/tabs/home/profile/my-details');
      await expect(page.locator('app-my-details')).toBeVisible();
      await openMenu(page);
      await tap(page, 'App Settings');
      // The details page has to be covered, not left, or the count below would prove nothing about
      // covered pages.
      await expect(page.locator('app-my-details')).toBeHidden();
      if (how === 'logs out') await logOutInMenu(page);
      else {
        await page.request.get('/backend/calverinresort/mobile/logout');
        await openMenu(page);
      }
      await expect(page.locator('app-my-details')).toHaveCount(0);
      // Logging out leads home, whereas a guest who loses the session stays on the settings, which
      // can be seen without a login.
      await expect(page).toHaveURL(how === 'logs out' ? '/tabs/home' : '/tabs/home/app-settings');
    });
  }
});

test.describe('Back', () => {
  test.beforeEach(({ page }) => onPhone(page));

  // The two links take different ways to the form: the first leads straight to it, the second to a
  // page where "Log in" must be tapped first. The presence of `url` tells them apart in the test.
  const bookingLinks = {
    'the log-in page': { destination_type: 'didorazrestaurant' },
    'both sign-in pages': { url: 'tabs/home/cuisine/availability' },
  };
  for (const [pages, link] of Object.entries(bookingLinks)) {
    test(`leads from a booking past ${pages} to the screen before`, async ({ open, page, backEnd }) => {
      const bookinglinks = [{ name: 'Book a table', nameOfClass: 'infoleft', ...link }];
      await backEnd.answer({ path: '/facilityinfo/facility/101/', body: { result: { id: 101, name: 'Thalassa', bookinglinks } } });
      await open('/tabs/home');
      await tap(page, /^Eat & drink/);
      await expect(page.locator('app-home')).toBeHidden();
      // Read after home has gone, so that this is the list's address and not still that of home.
      const list = page.url();
      await tap(page, /^Thalassa/);
      await expect(page).not.toHaveURL(list);
      const facility = page.url();
      await tap(page, 'Book a table');
      if ('url' in link) await tap(page, 'Log in');
      await fill(page, ada);
      await submitLogIn(page);
      // The log-in returns the guest to the facility, and the pages passed on the way are gone
      // from the document, so the next step back must reach the list.
      await expect(page).toHaveURL(facility);
      await expect(page.locator('app-log-in, app-sign-in')).toHaveCount(0);
      await ('url' in link ? page.goBack() : pressBack(page));
      await expect(page).toHaveURL(list);
    });
  }

  test('leads from a guarded page past the sign-in pages to home', async ({ open, page }) => {
    // Runs ahead of the app's own scripts on each load, so the app starts with a property already
    // chosen.
    await page.addInitScript(() => Object.assign(localStorage, { groupHotelId: '1', hotelId: '1' }));
    await open('/tabs/home', 'Drumvale');
    await tap(page, 'Profile');
    await tap(page, 'Log in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home/profile');
    await settled(page);
    await pressBack(page);
    await expect(page).toHaveURL('/tabs/home');
  });

  test('leads home from a tab’s screen', async ({ open, page }) => {
    await open('/tabs/home');
    await tap(page, /^Eat & drink/);
    await expect(page.locator('app-home')).toBeHidden();
    await tap(page, 'News');
    await expect(page).toHaveURL('/tabs/home/notifications');
    // Back is pressed once the transition is over. The list was open before this tab, yet home is
    // what must follow.
    await settled(page);
    await pressBack(page);
    await expect(page).toHaveURL('/tabs/home');
  });

  test('leads home from a page that opened while a log-out was closing all others', async ({ open, page, logIn }) => {
    await logIn();
    await open('/tabs/home');
    await openMenu(page);
    await page.locator('app-profile-info').getByRole('button').click();
    // Both steps happen in one go inside the page, so the log-in page starts to open while the
    // log-out is still closing the others. Two separate commands would leave a gap between them.
    // `pushState` fires no event of its own, hence the one sent by hand.
    await page.getByRole('button', { name: 'Log out' }).evaluate((logOut: HTMLElement) => {
      logOut.click();
      history.pushState(null, '', '/log-in');
      dispatchEvent(new PopStateEvent('popstate'));
    });
    await expect(page.locator('app-log-in')).toBeVisible();
    await settled(page);
    await tap(page, 'Back');
    await expect(page.locator('app-home')).toBeVisible();
  });

  test('leaves a screen that the app was opened on, and the app from its first screen', async ({ open, page }) => {
    await open('/forgot-password', 'Querrow');
    // The recorded calls read as plugin, method and arguments. This one shows that the app has
    // begun to talk to the phone before back is pressed.
    await expect.poll(() => nativeCalls(page)).toContain('Device.getId {}');
    await expect(page.getByLabel('E-mail address')).toBeVisible();
    await pressBack(page);
    await expect(page).toHaveURL('/landing');
    await settled(page);
    // Nothing lies below the first screen, so this time the app itself is put away.
    await pressBack(page);
    await expect.poll(() => nativeCalls(page)).toContain('App.minimizeApp {}');
  });

  test('leads to the page below also after steps back and forward in the browser', async ({ open, page }) => {
    await open('/tabs/home');
    await tap(page, /^Eat & drink/);
    await expect(page.locator('app-home')).toBeHidden();
    const list = page.url();
    await tap(page, /^Thalassa/);
    await expect(page.locator('app-list-page')).toBeHidden();
    // The stack goes from home, list and facility down to home and up again. A step back removes a
    // page, hence the count of 0; a step forward covers one, hence the check for hidden. At the
    // end the facility lies above the list once more, and back must find the list.
    await page.goBack();
    await expect(page.locator('app-facility-final')).toHaveCount(0);
    await page.goBack();
    await expect(page.locator('app-list-page')).toHaveCount(0);
    await page.goForward();
    await expect(page.locator('app-home')).toBeHidden();
    await page.goForward();
    await expect(page.locator('app-list-page')).toBeHidden();
    await pressBack(page);
    await expect(page).toHaveURL(list);
  });

  test('and forward lead past a name with an apostrophe', async ({ open, page }) => {
    // Browsers write an apostrophe in a query as `%27`, so the address that they report differs
    // from the one given here.
    const event = `/tabs/home/events1?caption=What's%20on`;
    await open('/tabs/home');
    await arrived(page);
    await visit(page, event);
    await visit(page, '/tabs/home/app-settings');
    await page.goBack();
    await arrived(page);
    await expect(page.locator('app-app-settings')).toHaveCount(0);
    await page.goForward();
    await expect(page.locator('app-app-settings')).toBeVisible();
  });

  test('doesn’t lead forward to a page that the guest has left after a reload', async ({ open, page }) => {
    await open('/tabs/home');
    await tap(page, /^Eat & drink/);
    await expect(page.locator('app-home')).toBeHidden();
    await tap(page, /^Thalassa/);
    await expect(page.locator('app-list-page')).toBeHidden();
    await page.reload();
    await expect(page.locator('app-facility-final')).toBeVisible();
    await page.goBack();
    await expect(page.locator('app-list-page')).toBeVisible();
    // The reload has emptied the app's memory, so the list page is built anew. It must still count
    // as a step back: if the facility stayed below, the next press would lead there instead of
    // home.
    await expect(page.locator('app-facility-final')).toHaveCount(0);
    await pressBack(page);
    await expect(page).toHaveURL('/tabs/home');
  });

  test('leads away from a URL to which the guest has added a fragment', async ({ open, page }) => {
    await open('/tabs/home');
    await arrived(page);
    await visit(page, '/tabs/home/app-settings');
    // The browser adds this history entry by itself, without a navigation begun by the app. `void`
    // keeps the assigned value from being returned.
    await page.evaluate(() => void (location.hash = 'abc'));
    // Counting from 0, home is at 0, the settings at 1 and the fragment at 2. Until the app has
    // written its state into the new entry there is no position, and a step back would come too
    // early.
    await expect.poll(() => page.evaluate(() => (history.state as { position?: number } | null)?.position)).toBe(2);
    await page.goBack();
    await expect(page).toHaveURL('/tabs/home/app-settings');
    await page.goBack();
    await expect(page).toHaveURL('/tabs/home');
  });

  test('takes the choices of a field away with its page', async ({ open, page }) => {
    await open('/tabs/home/booking/booking-search');
    const field = page.locator('app-booking-search ion-select').first();
    await expect(field).toBeVisible();
    // A quick guest taps the field while the page is on its way out.
    const back = await page.getByRole('button', { name: 'Back', exact: true }).elementHandle();
    // Both clicks are made inside the page, 20 ms apart, so the second falls into the transition.
    // A click by Playwright would first wait for the field to stand still.
    await field.evaluate(async (select: HTMLElement, button) => {
      (button as HTMLElement).click();
      await new Promise((resolve) => setTimeout(resolve, 20));
      select.click();
    }, back);
    await expect(page.locator('app-home')).toBeVisible();
    await expect(page.locator('app-booking-search')).toHaveCount(0);
    await expect(page.locator('ion-popover')).toHaveCount(0);
  });

  test('takes an alert away with its page', async ({ open, page }) => {
    await open('/log-in');
    await tap(page, 'Forgotten your password?');
    await page.locator('app-forgot-password').getByLabel('E-mail address').press('Enter');
    // Focus inside the alert shows that it is fully open; going back sooner might test a page
    // without one.
    await page.waitForFunction(() => document.activeElement?.closest('ion-alert'));
    await page.goBack();
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
});

test.describe('A tapped item opens, and not the one before it,', () => {
  test('after a reload and a step back', async ({ open, page }) => {
    await open('/tabs/home', 'StayvaneDemo');
    await tap(page, /^Salt Bar/);
    await expect(page.locator('app-home')).toBeHidden();
    await page.reload();
    await expect(page.locator('app-final-view-holder')).toContainText('Salt Bar');
    await page.goBack();
    await tap(page, /^Kumo/);
    await expect(page.locator('app-home')).toBeHidden();
    // Restricted to the visible page, as a covered one of the same kind may still be in the
    // document with the other item.
    await expect(page.locator('app-final-view-holder:visible')).toContainText('Kumo');
  });

  test('after a step forward to home, which then lies above the other', async ({ open, page }) => {
    await open('/tabs/home', 'StayvaneDemo');
    await tap(page, /^Salt Bar/);
    await expect(page.locator('app-home')).toBeHidden();
    await tap(page, 'Back');
    await expect(page.locator('app-final-view-holder')).toHaveCount(0);
    // The app's Back button has added an entry instead of stepping back, so the history is home,
    // item, home. One step back shows the item again, and the step forward lays home above it,
    // where the second item is then opened.
    await page.goBack();
    await expect(page.locator('app-final-view-holder')).toContainText('Salt Bar');
    await page.goForward();
    await expect(page.locator('app-final-view-holder')).toBeHidden();
    await tap(page, /^Kumo/);
    await expect(page.locator('app-home')).toBeHidden();
    await expect(page.locator('app-final-view-holder:visible')).toContainText('Kumo');
  });

  test('above an older page of the same URL', async ({ open, page, logIn }) => {
    await logIn();
    await open('/tabs/home/my-list-reservations');
    await tap(page, /^Olive oil massage/);
    await expect(page.locator('app-my-list-reservations')).toBeHidden();
    await visit(page, '/tabs/home/cuisine/reservations');
    await tap(page, /^Dinner at Thalassa/);
    await expect(page.locator('app-restaurants-history')).toBeHidden();
    // The locator is evaluated afresh at each use, so it means whichever detail page is visible:
    // first the newer, and after two steps back the older one beneath.
    const detail = page.locator('app-my-reservation-detail:visible');
    await expect(detail).toContainText('Dinner at Thalassa');
    await pressBack(page);
    await expect(page).toHaveURL(/cuisine/);
    await settled(page);
    await pressBack(page);
    await expect(detail).toContainText('Olive oil massage');
  });
});

// The browser's query is decoded once, after which some paths are still encoded:
// `%2F%256Cog%252Din` becomes `/%6Cog%2Din`, and only a second decoding shows the log-in. The
// first path ends in an incomplete escape, which `decodeURIComponent` refuses with an error.
for (const [what, path] of [
  ['can’t be parsed', '%25E0%25A4%25A'],
  ['leads back to the log-in', '%2Flog-in'],
  ['names the log-in in code', '%2F%256Cog%252Din'],
  ['leads to a page on the way there', '%2Fforgot-password'],
]) {
  test(`a return path that ${what} gives way to the first screen`, async ({ open, page }) => {
    await open(`/log-in?path=${path}`);
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
  });
}

test.describe('A remembered login', () => {
  // Goes through the form, unlike the fixture of the same name, because the box that makes the
  // login last has to be ticked there.
  const logIn = async (page: Page) => {
    await fill(page, ada);
    await page.getByText('Keep me logged in').click();
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
  };

  test.beforeEach(({ page }) => page.addInitScript(() => localStorage.setItem('walkthroughNeverShow', 'true')));

  test('is renewed although a reply has said that the session is gone before the page tree came', async ({ open, page, backEnd }) => {
    await open('/log-in', 'Yavrel', servedTree);
    await logIn(page);
    // Else home's own requests hear of it first.
    await page.waitForLoadState('networkidle');
    await page.request.get('/backend/yavrel/mobile/logout');
    // Leaves local storage untouched, so the remembered login survives while what was kept for
    // this session is gone.
    await page.evaluate(() => sessionStorage.clear());
    await backEnd.answer({ path: 'pagetree/extract', delay: 1500 });
    // Answers once that nobody is logged in, and faster than the delayed page tree. Later requests
    // get the back end's usual reply.
    await backEnd.answer({ path: 'customerPreferences/list', body: { result: { nor: '0', isLoggedIn: '0' } }, times: 1 });
    await page.goto('/preferences');
    // The first request came from the form and the second is the renewal. The ticked box below
    // then shows that the preferences were loaded with the new session.
    await expect.poll(() => backEnd.requests('login_form_active_booking')).toHaveLength(2);
    await expect(page.getByRole('checkbox', { name: 'A balcony' })).toBeChecked();
  });

  test('brings the guest from the splash page to where the app was opened', async ({ open, page, backEnd }) => {
    await open('/log-in', 'Yavrel', servedTree);
    await logIn(page);
    await page.goto('/tabs/home/profile');
    await expect.poll(() => backEnd.requests('login_form_active_booking')).toHaveLength(2);
    await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  });

  for (const pending of ['mobile/logout', 'mobile/login_check']) {
    test(`ends at the back end when a link to another property comes during ${pending}`, async ({ open, page, backEnd }) => {
      await choose(page, 1);
      await open('/log-in', 'Querrow', servedTree);
      await logIn(page);
      const tell = await onPhone(page);
      // The log-in may already have made such requests, so the test counts from here on.
      const before = (await backEnd.requests(pending)).length;
      await backEnd.answer({ path: pending, delay: 3000, times: 1 });
      // Starts to listen before the reload. The limit of 2000 ms picks the reply that was held
      // back for 3000 and passes over quick ones with the same path.
      const answered = page.waitForResponse((reply) => reply.url().includes(pending) && reply.request().timing().responseStart > 2000);
      await page.reload();
      // The request must be on its way before the link arrives, or the two would not overlap.
      await expect.poll(() => backEnd.requests(pending)).toHaveLength(before + 1);
      await tell('appUrlOpen', { url: 'stayvane://open/2/ABC' });
      await answered;
      await expect.poll(async () => (await backEnd.requests('mobile/logout')).length).toBeGreaterThan(1);
      // Asks the back end itself: without a customer in the reply the session has really ended
      // there, whatever the app shows.
      await expect.poll(async () => (await page.request.get('/backend/querrow/mobile/login_form')).text()).not.toContain('customerId');
      expect(await page.evaluate(() => localStorage.getItem('userInfo'))).toBeNull();
    });
  }
});
