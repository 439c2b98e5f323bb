import { choose, expect, servedTree, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { callsOf, onPhone } from './phone.ts';

test.describe('the tiles', () => {
  for (const [name, address] of [
    ['Eat & drink', /list-page;data=10/],
    ['Beach & pools', /list-page;data=30/],
    ['Good to know', /list-page;data=60/],
  ] as const) {
    test(`${name} opens its screen`, async ({ open, page }) => {
      await open();
      await page.getByRole('button', { name }).click();
      await expect(page).toHaveURL(address);
    });
  }

  test('stand in the columns that the property has ordered', async ({ open, page }) => {
    await open('/', 'TravenDemo', servedTree);
    const left = async (name: string) => Math.round((await page.getByRole('button', { name }).boundingBox())?.x ?? 0);
    const columns = [await left('Eat & drink'), await left('Beach & pools'), await left('Things to do')];
    expect([await left('Spa'), await left('At your service')]).toEqual([columns[0], columns[2]]);
    expect(new Set(columns).size).toBe(3);
    await expect(page.getByRole('button', { name: 'Good to know' })).toHaveCount(0);
  });

  test('lead a group’s guest through five places', async ({ open, page }) => {
    await choose(page, 3);
    await open('/', 'Brannock');
    await expect(page.locator('app-home-root')).toHaveCount(5);
    const [wide, , , right] = await Promise.all([0, 1, 2, 3].map((i) => page.locator('app-home-root').nth(i).boundingBox()));
    expect((wide?.width ?? 0) / (right?.width ?? 1)).toBeGreaterThan(1.7);
  });
});

test.describe('the home menu', () => {
  test('shows what stands behind each tile and finds it by name', async ({ open, page, backEnd }) => {
    await choose(page, 4);
    await page.addInitScript(() => localStorage.setItem('rememberMeAction', 'sealed'));
    await open('/tabs/home', 'CostaLusandroNew', servedTree);
    await expect(page.getByRole('button', { name: 'Thalassa' })).toBeVisible();
    expect(await backEnd.requests('facilitycategory/1/')).toHaveLength(1);
    await page.getByRole('button', { name: 'Search' }).click();
    await page.getByRole('searchbox').fill('kumo');
    await expect(page.locator('app-search ion-item')).toHaveCount(2);
    await page.locator('app-search').getByText('Kumo').click();
    await expect(page).toHaveURL(/final-view-holder/);
  });

  test('is searched by a guest who opens the search by its URL', async ({ open, page }) => {
    await choose(page, 4);
    await page.addInitScript(() => localStorage.setItem('rememberMeAction', 'sealed'));
    await open('/tabs/home/search', 'CostaLusandroNew', servedTree);
    await page.getByRole('searchbox').fill('kumo');
    await page.locator('app-search').getByText('Kumo').click();
    await expect(page).toHaveURL(/final-view-holder/);
  });

  test('keeps the place of a group that is loading', async ({ open, page, backEnd }) => {
    await choose(page, 1);
    await backEnd.answer({ path: 'facilitycategory/1/', delay: 1500 });
    await open('/tabs/home', 'Drumvale');
    await expect(page.getByRole('button', { name: 'Find a restaurant' }).first()).toBeVisible();
    await expect(page.locator('.swiper-slide-active').getByRole('button', { name: 'View More' })).toBeVisible();
    const shifted = await page.evaluate(() => {
      const observer = new PerformanceObserver(() => undefined);
      observer.observe({ type: 'layout-shift', buffered: true });
      return (observer.takeRecords() as (PerformanceEntry & { value: number })[]).reduce((sum, { value }) => sum + value, 0);
    });
    expect(shifted).toBeLessThan(0.1);
  });

  for (const [name, answer] of [
    ['fail', { status: 500 }],
    ['are none', { body: { result: { facilities: [] } } }],
  ] as const) {
    test(`keeps the heading of a group whose pictures ${name}, and asks again when the guest does`, async ({
      open,
      page,
      backEnd,
      expectedErrors,
    }) => {
      expectedErrors.push(/500/);
      await backEnd.answer({ path: 'facilitycategory/1/', ...answer });
      const answered = page.waitForResponse(/facilitycategory\/1\//);
      await open('/', 'StayvaneDemo');
      await answered;
      await page.waitForLoadState('networkidle');
      await expect(page.getByRole('button', { name: 'Eat & drink' })).toBeVisible();
      await expect(page.getByRole('button', { name: 'Thalassa' })).toHaveCount(0);

      await page.route(/facilitycategory\/1\//, (route) =>
        route.fulfill({ json: { result: { facilities: [{ id: 1, name: 'Thalassa' }] } } }),
      );
      await page.locator('ion-refresher').dispatchEvent('ionRefresh');
      await expect(page.getByRole('button', { name: 'Thalassa' })).toBeVisible();
    });
  }
});

test('a guest of a group goes back to the choice, and the next property has its own name', async ({ open, page }) => {
  await choose(page, 2);
  await open('/', 'Zandrel');
  await expect(page.getByRole('heading', { name: 'West Coast' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL('/landing');
  expect(await page.evaluate(() => [localStorage.getItem('hotelId'), localStorage.getItem('groupHotelId')])).toEqual([null, null]);
  await page.getByRole('button', { name: 'Zandrel Olive Grove' }).click();
  await expect(page.getByRole('heading', { name: 'In the Hills' })).toBeVisible();
});

test.describe('the timeline', () => {
  test.beforeEach(({ page }) => page.addInitScript(() => localStorage.setItem('walkthroughNeverShow', 'true')));

  test('shows the week to everyone', async ({ open, page, backEnd }) => {
    await open('/', 'Yavrel');
    await expect(page.getByText('THIS WEEK AT YAVREL')).toBeVisible();
    await expect(page.getByText('Sunrise yoga')).toBeVisible();
    const [request] = await backEnd.requests('public/events/consolidated');
    expect(JSON.parse(request?.body ?? '')).toMatchObject({ type: 'TODAY', hotelId: 7, demo: '0', entityType: [] });
    await expect(page.locator('app-flow-buttons').getByRole('button')).toHaveText(['']);
  });

  test('shows guests their own days, and greets them', async ({ open, page, logIn }) => {
    await logIn();
    await open('/', 'Yavrel');
    await expect(page.getByRole('heading', { name: 'My Stay' })).toBeVisible();
    await expect(page.getByText('Welcome back Ada')).toBeVisible();
    await expect(page.getByText('Dinner at Thalassa')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Chat with us' })).toBeVisible();
    await page.getByRole('button', { name: 'TODAY AT YAVREL' }).click();
    await expect(page.getByText('Sunrise yoga')).toBeVisible();
    await expect(page).toHaveURL('/tabs/home?type=TODAY');
  });

  test('is where the guest has left it on the way back from an event', async ({ open, page, backEnd }) => {
    await open('/', 'Yavrel');
    const last = page.locator('app-facility-tile').last();
    await last.click();
    await expect(page).toHaveURL(/event-final.*date=/);
    await expect(page.locator('app-home')).toBeHidden();
    await page.goBack();
    await expect(page.locator('app-event-final')).toHaveCount(0);
    await expect(last).toBeInViewport({ ratio: 0.9 });
    expect(await backEnd.requests('events/consolidated')).toHaveLength(1);
  });
});

test.describe('what the property has to say', () => {
  test('a welcome opens once in a run, and only for guests', async ({ open, page, backEnd, logIn }) => {
    await backEnd.answer({ path: 'hotelsettings', body: { result: { welcomeMessage: 'Welcome to our hotel' } } });
    await open();
    await page.waitForLoadState('networkidle');
    await logIn();
    await open();
    await page.getByText('Welcome to our hotel').click();
    await expect(page.getByText('Welcome to our hotel')).toHaveCount(0);
    await page.reload();
    await expect(page.getByRole('button', { name: 'Spa' })).toBeVisible();
    await expect(page.getByText('Welcome to our hotel')).toHaveCount(0);
  });

  test('two questions come once after a log-in', async ({ open, page, backEnd, logIn }) => {
    const questions = { shortFeedbackId: 3, questionStars: 'All well?', questionDescription: 'What else?', submitBtn: 'Send' };
    await backEnd.answer({ path: 'shortfeedback', body: { hasFeedback: true, feedbackData: questions } });
    await logIn();
    await open();
    await expect(page.getByText('All well?')).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await page.reload();
    await page.waitForTimeout(1500);
    expect(await backEnd.requests('shortfeedback')).toHaveLength(1);
  });
});

test('pulling the page down asks again what stands behind the tiles, but not for the page tree', async ({ open, page, backEnd }) => {
  await open();
  await expect(page.getByRole('button', { name: 'Spa' })).toBeVisible();
  await page.waitForLoadState('networkidle');
  await page.locator('ion-refresher').dispatchEvent('ionRefresh');
  await expect.poll(async () => (await backEnd.requests('nodelink')).length).toBe(2);
  expect(await backEnd.requests('pagetree')).toHaveLength(1);
});

test('the analytics get the names of the screens in the order of opening', async ({ open, page }) => {
  await onPhone(page, { FirebaseAnalytics: { setUserId: null, setCurrentScreen: null } });
  await open();
  await page.getByRole('button', { name: 'Spa' }).click();
  const names = ['Tabs Page', 'Calverin Resort Home Page', 'Spa page'].map((screenName) => ({ screenName }));
  await expect.poll(() => callsOf(page, 'FirebaseAnalytics.setCurrentScreen')).toEqual(names);
});

/** Google's script, as far as it decides which address an event carries: its own, the configured one, the default one, or else the page's. */
const COUNTER = `
  const held = { set: {}, config: {} };
  globalThis.counted = [];
  const read = ([command, name, parameters = {}]) => {
    if (command in held) Object.assign(held[command], command === 'set' ? name : parameters);
    const pageOnly = { page_location: location.href, page_referrer: document.referrer };
    if (command === 'config' || command === 'event') counted.push({ ...pageOnly, ...held.set, ...held.config, ...parameters });
  };
  dataLayer.forEach(read);
  dataLayer.push = read;
`;

test('the analytics of a browser get no parameters of a page’s address', async ({ open, page, baseURL }) => {
  const firebase = { apiKey: 'key', appId: '1:1:web:1', projectId: 'stayvane', measurementId: 'G-1' };
  const installation = { fid: 'dIsVQ2QVRT-TW7L6VfeAMh', refreshToken: 'r', authToken: { token: 't', expiresIn: '604800s' } };
  await page.route(/googleapis/, (route) =>
    route.fulfill({ json: { ...firebase, ...installation }, headers: { 'Access-Control-Allow-Origin': '*' } }),
  );
  await page.route(/googletagmanager/, (route) => route.fulfill({ contentType: 'text/javascript', body: COUNTER }));

  const counted = () =>
    page.evaluate(() => {
      const events = (globalThis as unknown as { counted?: Record<'page_location' | 'page_referrer', string>[] }).counted ?? [];
      return [...new Set(events.flatMap((event) => [event.page_location, event.page_referrer]))].filter(Boolean);
    });
  await open('/tabs/home?guest=Marlow#top', 'CalverinResort', { firebase });
  await expect.poll(counted).toEqual([`${baseURL}/tabs/home`]);
  await page.getByRole('button', { name: 'Spa' }).click();
  await expect(page).toHaveURL(/[;?]/);
  await expect.poll(async () => (await counted()).length).toBe(2);
  expect((await counted()).join()).not.toMatch(/[;?#]/);
});

test('a flag switches the language and with it the content', async ({ open, page, backEnd }) => {
  await open('/', 'Trevallo', servedTree);
  await page.getByRole('button', { name: 'Ελληνικά' }).click();
  await expect(page.getByRole('button', { name: 'English' })).toBeVisible();
  expect((await backEnd.requests('pagetree')).map(({ path }) => path.split('/').at(-1))).toEqual(['en_us', 'el_gr']);
});

test('everyone can use it', async ({ open, page }) => {
  await open();
  await expect(page.getByRole('button', { name: 'Spa' })).toBeVisible();
  await expectAccessible(page);
});

test('a quick button keeps its caption, also one that is the name of a group of texts', async ({ open, page }) => {
  await open('/', 'Tamsora');
  await expect(page.locator('app-flow-buttons button').first()).toHaveAccessibleName('Offers');
});
