/*
 * Opens the app through links, both in its URL and as events of a phone, and checks what they can
 * change, show and open. A link must not move the guest to another property, put its own words on
 * a screen or give an outside page a hold on the app's tab. The tests set the back end's replies
 * and the stored values first, then open the app, and compare storage, requests and screens
 * afterwards. The last tests run the app in a browser whose storage fails.
 */
import type { Page } from '@playwright/test';
import type { PropertyName } from '../src/app/configurations';
import { type BackEnd, choose, expect, test } from './app.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { onPhone } from './phone.ts';

const NOWHERE = 999_999;

test.describe('a property id that leads nowhere', () => {
  // Copies the entries into a plain object, so that two moments can be compared by value.
  const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }));

  // Both kinds of failure must end alike: a request that is refused, and one that succeeds with a
  // body that has no page tree in it.
  for (const [answer, reply] of Object.entries({ 'is refused': { status: 404 }, 'brings no page tree': { body: {} } })) {
    test(`and ${answer} changes nothing when a link names it`, async ({ open, page, backEnd, logIn, expectedErrors }) => {
      expectedErrors.push(/404/);
      const tell = await onPhone(page);
      await backEnd.answer({ path: `extract/${NOWHERE}/`, ...reply });
      await choose(page, 1);
      await logIn();
      await open('/', 'Derwyn');
      const dining = page.getByRole('button', { name: /^Eat & drink/ });
      await expect(dining).toBeVisible();
      // The app is still saving while the first screen shows. Without this wait, an entry written
      // late would look like a change made by the link.
      await expect.poll(async () => Object.keys(await stored(page))).toEqual(expect.arrayContaining(['profileInfo', 'nodeLinks']));
      const before = await stored(page);

      await tell('appUrlOpen', { url: `stayvane://open/${NOWHERE}/ABC` });
      await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
      expect(await stored(page)).toEqual(before);
      await expect(page).toHaveURL('/tabs/home');
      // A restart reads the storage again, so this shows that the link has left nothing behind
      // that leads elsewhere later.
      await page.reload();
      await expect(dining).toBeVisible();
      expect(await backEnd.requests('mobile/logout')).toEqual([]);
    });

    test(`and ${answer} is forgotten where the app of one hotel has stored it`, async ({ open, page, backEnd, expectedErrors }) => {
      expectedErrors.push(/404/);
      await backEnd.answer({ path: `extract/${NOWHERE}/`, ...reply });
      // Here the id is in place before the first start, so the app has to drop it by itself and
      // still reach its own menu.
      await choose(page, NOWHERE);
      await open();
      await expect(page.getByRole('button', { name: /^Eat & drink/ })).toBeVisible();
      expect(Object.values(await stored(page))).not.toContain(String(NOWHERE));
    });
  }
});

for (const property of ['CalverinResort', 'Pellathor'] as const) {
  test(`no link leads ${property} to another property, and what else it names opens`, async ({ open, page, backEnd, logIn }) => {
    const tell = await onPhone(page);
    // The user's entry is reduced to whether it exists, so ['1', true] means the first hotel with
    // the guest still logged in.
    const hotels = () => page.evaluate(() => [localStorage.getItem('hotelId'), !!localStorage.getItem('userInfo')]);
    await page.addInitScript(() => localStorage.setItem('walkthroughNeverShow', 'true'));
    await backEnd.answer({ path: '/android/version', body: {} });
    // The reply names h: 2 while the app is at hotel 1: the facility must open, but the hotel must
    // stay.
    await backEnd.answer({ path: 'getwebapplink', body: { status: { code: 0 }, data: { h: 2, b: 22, type: 1, id: 101 } } });
    await logIn();
    await open('/page/5', property);
    await expect(page).toHaveURL(/final-view-facility/);
    await expect.poll(hotels).toEqual(['1', true]);

    await tell('appUrlOpen', { url: 'stayvane://open/2/ABC' });
    await expect(page).toHaveURL(/sclak-keys/);
    await page.goto('/');
    await expect(page.locator('app-home app-tile').first()).toBeVisible();
    expect(await hotels()).toEqual(['1', true]);
    // This looks through all requests so far and therefore stands last: neither the links nor the
    // restart may have asked for property 2 or logged the guest out.
    expect((await backEnd.requests()).filter(({ path }) => /extract\/2|list.json\/2|logout/.test(path))).toEqual([]);
  });
}

/**
 * The text goes into a regular expression unescaped, so it must stay free of special characters.
 * Its first word also marks where a forged path is cut off below.
 */
const FORGED = 'Your card was refused';

/** Every screen that takes a text from its URL, with the parameters that have carried one. */
const SCREENS: Partial<Record<PropertyName, readonly string[]>> = {
  CalverinResort: [
    `/tabs/home/final-view-holder;viewType=final-view-pois;poiTitle=${FORGED};poiText=${FORGED};kms=${FORGED}`,
    `/bookings/zelmar-reservations;reservations=${encodeURIComponent(`[{"id":1,"title":"${FORGED}"}]`)}`,
    `/tabs/home/map;latitude=35.2;longitude=25.7;title=${FORGED}`,
    `/tabs/home/cuisine/availability?restaurantId=101&restaurant=${FORGED}`,
    ...[
      'scroll-view-holder;data=10;viewType=ScrollView',
      'scroll-view-holder;viewType=facility-group',
      'list-page;data=10',
      'list-page;facilityGroup=spa',
      'photo-library;id=60',
      'supermap;id=70',
      'map',
      'weather',
      'offers',
      'events2',
      'laundry',
      'amenities',
      'check-in',
      'select-day-and-time',
      'dreams',
      'dream-item-details;data=1;category=Wine',
    ].map((path) => `/tabs/home/${path};caption=${FORGED}`),
    ...['/chat', '/contact', '/feedback', '/bookings/restaurant-reservations'].map((path) => `${path}?caption=${FORGED}`),
  ],
  Pellathor: [`/tabs/home/selectdate/8211/${FORGED}/${FORGED}/${FORGED}`],
  Pemmory: [
    `/specific-hotel-pages/pemmory/book-excursion;foreignId=THE01;excursionName=${FORGED}`,
    ...['fast-check-in', 'my-cruise', 'my-balance', 'book-your-excursions', 'crew-categories'].map(
      (path) => `/specific-hotel-pages/pemmory/${path};caption=${FORGED}`,
    ),
  ],
  Nurbain: [`/specific-hotel-pages/nurbain/casino-confirmation;points=${FORGED}`],
  Quellis: [`/specific-hotel-pages/quellis/bookwize-reservations;caption=${FORGED}`],
};

for (const [property, urls] of Object.entries(SCREENS)) {
  test(`no text of a forged link shows in ${property}`, async ({ open, page, logIn }) => {
    // One test visits all URLs of a property, 24 of them for CalverinResort, so it gets three
    // times the usual time.
    test.slow();
    await choose(page, 1);
    await logIn();
    await open('/tabs/home', property as PropertyName);
    for (const url of urls) {
      await page.goto(url);
      // A text that is absent proves little while the screen is still loading, so the requests
      // have to settle first.
      await page.waitForLoadState('networkidle');
      // Keeps the part that names the screen: '/tabs/home/selectdate/8211/Your card…' becomes
      // '/tabs/home/selectdate/8211'. If the app had gone elsewhere, the missing text would say
      // nothing about that screen.
      const path = url.split(/[;?]/)[0]!.replace(/\/Your.*/, '');
      expect.soft(decodeURIComponent(page.url()), 'the screen of the link').toContain(path);
      // Soft checks let the remaining URLs run after a failure, and ignoring case also finds the
      // text where the app has put it into capitals.
      expect.soft(await page.locator('ion-app').textContent(), url).not.toMatch(new RegExp(FORGED, 'i'));
    }
  });
}

test('a place that a link names comes from the page tree, and so does a title that it holds', async ({ open, page }) => {
  await open(`/tabs/home/final-view-holder;viewType=final-view-pois;poiTitle=Thalassa;poiText=${FORGED}`);
  await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
  await expect(page.getByText('Fish from the morning boats.')).toBeVisible();
  // The ampersand is written as %26, since a bare one would end the parameter after 'Eat '. Unlike
  // the forged captions, this title is in the page tree and may therefore show.
  await page.goto('/tabs/home/weather?caption=Eat %26 drink');
  await expect(page.locator('app-weather ion-title')).toHaveText('Eat & drink');
});

test('a title that the app itself has put into a URL shows there after a first login, too', async ({ open, page }) => {
  // The list stands for titles that the app has put into URLs itself. It is what lets 'Pressing'
  // show, where the same screen refuses a forged caption.
  await page.addInitScript(() => sessionStorage.setItem('urlTexts', '["Pressing"]'));
  await open('/tabs/home/laundry;caption=Pressing');
  await fill(page, ada);
  await submitLogIn(page);
  await expect(page.locator('app-request ion-title')).toHaveText('Pressing');
});

test.describe('a page that the app opens in a browser has no hold on the app’s tab:', () => {
  const outside = 'https://outside.example/';

  // Makes a case in which the back end resolves the link to the given URL. The reply must be set
  // before the page that asks for it loads.
  const follow = (url: string) => async (page: Page, backEnd: BackEnd) => {
    await backEnd.answer({ path: 'getwebapplink', body: { status: { code: 0 }, data: { h: 1, b: 6, id: url } } });
    await page.goto('/page/5');
  };
  const tap = (page: Page, name: string) => page.getByRole('button', { name }).first().click();

  // Each run only has to make the app open an outside page; the shared test below does the
  // checking. A case without a property uses the default of open.
  const cases: Record<string, { property?: PropertyName; run: (page: Page, backEnd: BackEnd) => Promise<void> }> = {
    'a web page': { run: follow(outside) },
    'a PDF': { run: follow(`${outside}guide.pdf`) },
    'a WhatsApp chat': { run: (page) => tap(page, 'WhatsApp') },
    'a map': {
      run: async (page) => {
        await page.goto('/tabs/home/final-view-holder;viewType=final-view-pois;poiTitle=Thalassa');
        await tap(page, 'Directions');
        await tap(page, 'Use Google Maps');
      },
    },
    'a page whose URL comes with a reply': {
      // The URL is known only once the back end has answered, so the page opens some time after
      // the tap.
      run: async (page, backEnd) => {
        await backEnd.answer({ path: 'customer/encrypt/', body: { link: outside } });
        await page.goto('/log-in?path=/my-stay');
        await fill(page, ada);
        await submitLogIn(page);
        await page.getByText('My data preferences').click();
      },
    },
    'the notice on home': { property: 'Yavrel', run: (page) => tap(page, 'Health and safety') },
    'the rewards of a group': { property: 'Brannock', run: (page) => tap(page, 'Rewards') },
  };

  for (const [what, { property, run }] of Object.entries(cases)) {
    test(what, async ({ open, page, context, backEnd }) => {
      // The route is set on the context because the new tab is a page of its own, which a route on
      // the first page would not cover.
      await context.route(/^https:/, (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Outside</h1>' }));
      await page.addInitScript(() => localStorage.setItem('walkthroughNeverShow', 'true'));
      await open('/', property, { informationPage: outside, loyaltyUrl: outside });
      // The wait has to start before the action, or a tab that opens at once would be missed.
      const [opened] = await Promise.all([context.waitForEvent('page'), run(page, backEnd)]);
      await expect(opened.getByRole('heading', { name: 'Outside' })).toBeVisible();
      // Through window.opener an outside page could send the app's tab to another address, so it
      // must be null.
      expect(await opened.evaluate(() => window.opener as unknown)).toBeNull();
    });
  }
});

test('a phone shows a PDF in a window with its address', async ({ open, page, backEnd }) => {
  const guide = 'https://outside.example/guide.pdf';
  const calls: unknown[] = [];
  await page.exposeFunction('note', (...call: unknown[]) => void calls.push(call));
  await onPhone(page);
  // Replaces window.open before the app loads, so the call is recorded with its arguments and no
  // window opens. The recorder lives in the test process and is reached asynchronously, hence the
  // poll below.
  await page.addInitScript('window.open = (...call) => void note(...call)');
  await backEnd.answer({ path: 'getwebapplink', body: { status: { code: 0 }, data: { h: 1, b: 6, id: guide } } });
  await open('/page/5');
  await expect.poll(() => calls).toEqual([[guide, '_blank', 'location=yes']]);
});

for (const [property, url] of [
  ['CalverinResort', 'list-page;data=10'],
  ['Drumvale', 'scroll-view-holder;data=10;viewType=final-view'],
  ['StayvaneDemo', 'cuisine'],
] as const) {
  test(`a link in the opening hours of ${property}’s tiles opens outside, and the tile stays`, async ({ open, page, context, backEnd }) => {
    const hours = 'Open daily, see <a href="https://outside.example/">holidays</a>';
    const facilities = [{ id: 101, name: 'Thalassa', workingHoursDescription: hours }];
    await backEnd.answer({ path: 'facilityinfo/', body: { result: { id: 1, name: 'Dining', facilities } } });
    await context.route('https://outside.example/', (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Outside</h1>' }));
    await choose(page, 1);
    await open(`/tabs/home/${url}`, property);
    // The link lies inside a tile that reacts to taps itself. The click must open the outside page
    // without also moving the app on, which the URL shows at the end.
    const [opened] = await Promise.all([context.waitForEvent('page'), page.getByRole('link', { name: 'holidays' }).click()]);
    await expect(opened.getByRole('heading', { name: 'Outside' })).toBeVisible();
    expect(page.url()).toContain(url);
  });
}

/**
 * Playwright sends these functions to the browser as source text, so they can't use anything
 * defined outside their own bodies.
 */
const REFUSALS: Record<string, () => void> = {
  'refuses any access': () => {
    const refuse = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    // Even reading window.localStorage throws here, before any method is called. In the other case
    // reading still works and only setItem fails.
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { configurable: true, get: refuse });
    IDBFactory.prototype.open = refuse;
  },
  'is full': () => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
    };
  },
};

for (const [what, refuse] of Object.entries(REFUSALS)) {
  test(`where the browser’s storage ${what}, the app says so and runs`, async ({ open, page }) => {
    // The failure is in place before the app's first line runs, so the start, the login and the
    // way to a menu must all work with nothing saved.
    await page.addInitScript(refuse);
    await open('/log-in');
    await expect(page.getByText('This app can’t save anything on your device')).toBeVisible();
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL('/tabs/home');
    await page.getByRole('button', { name: /^Eat & drink/ }).click();
    await expect(page.getByRole('button', { name: /^Thalassa/ })).toBeVisible();
  });
}
