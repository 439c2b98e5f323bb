/*
 * Checks the pages that present a facility, reached either by a query on one route or by matrix
 * parameters on the other. Most tests replace a reply of the back end with a small body of their
 * own, open the address and look for the heading first, which shows that the facility has arrived
 * before anything is counted or found absent. The last two tests turn to the hotel settings, which
 * supply the currency, and to what happens when fetching them fails.
 */
import { expect, test } from './app.ts';
import { REFUSED } from './submitting.ts';
import { goTo } from './visit.ts';

const FACILITY = '/tabs/home/facility-final';

test('a restaurant shows what it is and what a guest can do there', async ({ open, page, backEnd }) => {
  const restaurant = {
    id: 101,
    name: 'Thalassa',
    isClickToCall: true,
    phone: '+302841000110',
    entityTags: ['Seafood', 'Greek'].map((name) => ({ name, categoryName: 'Cuisine Type', imagePath: null, showImage: false })),
    buttonlinks: [{ name: 'Wine list', link: 'https://www.example.com/wine-list', nameOfClass: 'info' }],
    bookinglinks: [{ name: 'Ask the restaurant', link_type: 9, nameOfClass: 'infoleft' }],
    restaurantMenus: {
      settings: { sliding: false },
      catalogsCategories: [{ id: 11, label: 'Thalassa', menus: ['Dinner', 'Wines'].map((title, id) => ({ id, title })) }],
    },
  };
  await backEnd.answer({ path: '/facilityinfo/facility/101/', body: { result: restaurant } });
  await open(`${FACILITY}?id=101&linkNode=10`);
  await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
  await expect(page.getByText('Seafood, Greek')).toBeVisible();
  // Contact goes with the phone number, Dinner and Wines with the menu category, and the other two
  // named links with their own lists. Book now appears although none of these lists mentions it.
  for (const name of ['Contact', 'Ask the restaurant', 'Dinner', 'Wines', 'Wine list', 'Book now']) {
    await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  }
  await page.getByRole('button', { name: 'Contact', exact: true }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Call');
});

test('a restaurant whose lists are odd can still be booked', async ({ open, page, backEnd }) => {
  // Each round puts one wrong shape in place of all four lists: an empty string, an array holding
  // null, and an object keyed by number. None of them may cost the page its heading or its booking
  // button.
  for (const odd of ['', [null], { 1: { name: 'Wine list' } }]) {
    const lists = { entityTags: odd, buttonlinks: odd, bookinglinks: odd, restaurantMenus: { catalogsCategories: odd } };
    await backEnd.answer({ path: '/facilityinfo/facility/101/', body: { result: { id: 101, name: 'Thalassa', ...lists } }, times: 1 });
    await open(`${FACILITY}?id=101&linkNode=10`);
    await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Book now' })).toBeVisible();
  }
});

test('the way back stays while a restaurant’s page scrolls', async ({ open, page }) => {
  // The low window makes sure that there is something to scroll.
  await page.setViewportSize({ width: 390, height: 500 });
  await open(`${FACILITY}?id=101&linkNode=10`);
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await expect(back).toBeInViewport();
  // The wheel acts at the position of the pointer, so the pointer first has to be over the content
  // that scrolls.
  await page.getByRole('heading', { name: 'Thalassa' }).hover();
  await page.mouse.wheel(0, 400);
  // This proves that the page did scroll; without it the check on the Back button would also pass
  // on a page that stood still.
  await expect(page.locator('app-image-header')).not.toBeInViewport();
  await expect(back).toBeInViewport();
  await back.click();
  await expect(page).toHaveURL('/tabs/home');
});

test('the address says where the facility is found', async ({ open, page, backEnd }) => {
  // Node 34 leads straight to a facility, while node 10 leads to a category and leaves the choice
  // to the id in the address.
  await backEnd.answer({
    path: '/nodelink/list.json',
    body: {
      result: [
        { node: 34, productType: 'facility', product: 501 },
        { node: 10, productType: 'facilitycategory', product: 1 },
      ],
    },
  });
  // Without its banner, which would cover the pages that follow.
  await backEnd.answer({ path: '/facilityinfo/facility/501/', body: { result: { id: 501, name: 'Pirates’ Cove kids’ club' } } });
  await open(FACILITY);
  // In the first case the node wins: id=3 is passed over and facility 501 is shown. In the others
  // the id decides, also with a leading zero, with a node that is not in the list, or with no node
  // at all.
  for (const [query, name] of [
    ['id=3&linkNode=34', 'Pirates’ Cove kids’ club'],
    ['id=0102&linkNode=10', 'The Olive Press'],
    ['id=221&linkNode=20', 'Hammam ritual'],
    ['id=103&restaurant=Kumo', 'Kumo'],
    ['id=31', 'Bay beach'],
  ]) {
    await goTo(page, `${FACILITY}?${query}`);
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
  // This concerns the last page of the loop, the beach, which offers no booking.
  await expect(page.getByRole('button', { name: 'Book now' })).toBeHidden();
});

test('a facility that can’t be had says so, and comes with the next try', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/503/);
  await backEnd.answer({ path: '/facilityinfo/', status: 503, times: 1 });
  // The links keep failing, whereas the facility fails only once. The second try must therefore
  // succeed with the id from the address alone.
  await backEnd.answer({ path: '/nodelink/', status: 503 });
  await open(`${FACILITY}?id=101&linkNode=10`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
});

const HOLDER = '/tabs/home/final-view-holder';

test('the detail screen shows what its address names', async ({ open, page }) => {
  await open(`${HOLDER};viewType=facility;id=34`);
  await expect(page.getByRole('heading', { name: 'Pirates’ Cove kids’ club' })).toBeVisible();
  // The id is read according to viewType: 34 above gives the club that the earlier test reaches
  // through link node 34, while 101 here is the facility's own number. The last case has no id and
  // brings its title and position along.
  for (const [parameters, name] of [
    ['viewType=final-view;id=31', 'Bay beach'],
    ['viewType=final-view-facility;id=101', 'Thalassa'],
    ['id=0102;linkNode=10', 'The Olive Press'],
    ['viewType=facility-group;id=221', 'Hammam ritual'],
    ['viewType=final-view-pois;poiTitle=Kumo;latitude=35.25808;longitude=25.73301', 'Kumo'],
  ]) {
    await goTo(page, `${HOLDER};${parameters}`);
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
  await expect(page.getByRole('region', { name: 'Map' })).toContainText('Kumo');
  // An id that is not known ends in a message instead of an empty screen.
  await goTo(page, `${HOLDER};viewType=final-view;id=999`);
  await expect(page.getByText('We can’t show this right now.')).toBeVisible();
});

test('each button of a facility stands in its place, and a choice of prices changes the price', async ({ open, page, backEnd }) => {
  const facility = {
    id: 7,
    name: 'Sunset cruise',
    bookinglinks: [
      { name: 'Adult', link: '20', nameOfClass: 'price' },
      { name: 'Child', link: '10', nameOfClass: 'price' },
      { name: 'Nowhere', link_type: 9, nameOfClass: 'elsewhere' },
    ],
    buttonlinks: [{ name: 'Snacks', link: 'https://www.example.com/snacks', nameOfClass: 'list_menu' }],
  };
  await backEnd.answer({ path: '/facilityinfo/facility/7/', body: { result: facility } });
  await open(`${HOLDER};viewType=final-view-facility;id=7`, 'Gorvath');
  // The first price is shown before anything is chosen. The links hold plain numbers as text, so
  // '20' appears as 20.00.
  await expect(page.getByText('20.00')).toBeVisible();
  await page.getByRole('button', { name: 'Child' }).click();
  await expect(page.getByText('10.00')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Snacks' })).toBeVisible();
  // The class name decides where a link goes. This one has the same link_type as the restaurant's
  // visible link above, but a class with no place on the page, so it is left out.
  await expect(page.getByRole('button', { name: 'Nowhere' })).toBeHidden();
});

test('a facility whose position was never entered shows no map and no way there', async ({ open, page, backEnd }) => {
  const place = (latitude: string, longitude: string) => ({ id: 7, name: 'Sunset cruise', latitude, longitude });
  for (const [property, control] of [
    ['Corvessa', 'Directions'],
    ['Pemmory', 'Map'],
  ] as const) {
    for (const [position, count] of [
      [place('35.2571', '25.7341'), 1],
      [place('0.000', '0.000'), 0],
    ] as const) {
      await backEnd.answer({ path: '/facilityinfo/facility/7/', body: { result: position }, times: 1 });
      await open(`${HOLDER};viewType=final-view-facility;id=7`, property);
      // The heading has to come first, because a count of 0 would also hold on a page that has not
      // loaded yet.
      await expect(page.getByRole('heading', { name: 'Sunset cruise' })).toBeVisible();
      await expect(page.getByRole('button', { name: control, exact: true })).toHaveCount(count);
    }
  }
});

test('a facility with a cruise behind it can be booked in two ways over its own pictures', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: '/facilityinfo/facility/401/', body: { result: { id: 401, name: 'Island by boat', foreignId: 'X1' } } });
  await open(`${HOLDER};viewType=final-view-facility;id=401`, 'Pemmory');
  await expect(page.getByRole('heading', { name: 'Island by boat' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Book now' })).toHaveCount(2);
});

test('settings that failed at the start are fetched again on the next screen', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  await backEnd.answer({ path: 'hotelsettings', status: 500, times: 1, delay: 1000 });
  // The listener is set up before the page opens, so the message cannot slip by. Waiting for it
  // before the tap on Spa makes sure that the first request has failed; until then the next screen
  // would have no reason to ask again.
  const failure = page.waitForEvent('console', (message) => message.location().url.includes('hotelsettings'));
  await open('/tabs/home');
  await failure;
  await page.getByRole('button', { name: /^Spa/ }).click();
  // Two requests are expected: the one that failed and the one made by the next screen.
  await expect.poll(() => backEnd.requests('hotelsettings')).toHaveLength(2);
});

test('a price has its currency without a visit to home, and keeps it over a reload', async ({ open, page, backEnd, expectedErrors }) => {
  await open(`${FACILITY}?id=201&linkNode=20`);
  await expect(page.getByText('95.00 €')).toBeVisible();
  expectedErrors.push(/500/);
  for (const failure of [{ status: 500 }, { body: REFUSED }]) {
    await backEnd.answer({ path: 'hotelsettings', ...failure });
    // The promise is created before the reload and awaited after it, so the price is checked once
    // the bad reply is in. Checked earlier, the currency could be seen before the failure had a
    // chance to remove it.
    const answered = page.waitForResponse(/hotelsettings/);
    await page.reload();
    await answered;
    await expect(page.getByText('95.00 €')).toBeVisible();
  }
});
