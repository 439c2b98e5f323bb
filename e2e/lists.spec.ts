/*
 * Drives the app in a browser through its list and tile pages, mostly by opening an address with
 * parameters and then tapping buttons found by their accessible names. Answers of the back end are
 * replaced before the app asks for them, either through the `backEnd` fixture or through a route
 * on the page, so that empty and failed loads can be provoked. The tests then check that the guest
 * reads a message, can try again, or still reaches the entries. Tests that provoke a 503 first add
 * its pattern to `expectedErrors`.
 */
import { expect, test } from './app.ts';
import { callsOf, onPhone } from './phone.ts';
import { goTo } from './visit.ts';

/**
 * Parameters are appended to these paths with semicolons, so `${LIST};data=40` opens
 * /tabs/home/list-page;data=40.
 */
const LIST = '/tabs/home/list-page';
const TILES = '/tabs/home/scroll-view-holder';

test('a list leads to its entries and back to itself', async ({ open, page }) => {
  await open();
  await page.getByRole('button', { name: /^Eat & drink/ }).click();
  // A locator is looked up anew on each use, so the same constant finds the entry again after the
  // way back.
  const entry = page.getByRole('button', { name: /^The Olive Press/ });
  await entry.click();
  await expect(page.getByRole('heading', { name: 'The Olive Press' })).toBeVisible();
  await page.goBack();
  await expect(entry).toBeVisible();
});

test('a start without content offers another try, on every screen', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/503/);
  // Because of `times: 1` the failure is used up by the start, and the second try gets the usual
  // answer.
  await backEnd.answer({ path: '/pagetree/extract/', status: 503, times: 1 });
  await open(`${LIST};data=40`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Excursions' })).toBeVisible();
});

test('a group leads to its categories, and a reload finds the category again', async ({ open, page }) => {
  await open(`${LIST};data=20`);
  await page.getByRole('button', { name: /^Massages/ }).click();
  const treatment = page.getByRole('button', { name: /^Deep tissue massage/ });
  await expect(treatment).toBeVisible();
  // A reload drops what the app holds in memory, so the category has to be found again without the
  // tap that led to it.
  await page.reload();
  await expect(treatment).toBeVisible();
});

for (const [products, status] of [
  ['', 200],
  [', also without the list of products', 503],
] as const) {
  test(`a treatment opens from a category that a link has opened on a new phone${products}`, async ({ open, page, expectedErrors }) => {
    expectedErrors.push(/503/);
    // Unlike an answer with `times: 1`, this route holds for the whole test, so the list of
    // products stays out of reach.
    if (status !== 200) await page.route('**/nodelink/**', (route) => route.fulfill({ status }));
    await open(`${LIST};facilityGroup=spa;caption=Massages`);
    await page.getByRole('button', { name: /^Deep tissue massage/ }).click();
    await expect(page.getByRole('heading', { name: 'Deep tissue massage' })).toBeVisible();
    // The closing `$` matters: with the products the address ends in linkNode=20, and without them
    // the parameter is there but empty.
    await expect(page).toHaveURL(status === 200 ? /linkNode=20$/ : /linkNode=$/);
  });
}

for (const [tile, path, body] of [
  [/^Eat & drink/, '/facilitycategory/', { result: { facilities: [] } }],
  [/^Spa/, '/bygroup/', { result: [] }],
  [/^Spa/, '/nodelink/', { result: [] }],
] as const) {
  // The answer is empty once. For the first two paths the first opening shows the empty text, and
  // the second has to ask again and show tiles; an empty answer that was kept would fail here. For
  // /nodelink/ the first tap must already lead to tiles.
  test(`an empty answer from ${path} empties no list for good`, async ({ open, page, backEnd }) => {
    await backEnd.answer({ path, body, times: 1 });
    await open('/tabs/home');
    await page.waitForLoadState('networkidle');
    await page.getByRole('button', { name: tile }).click();
    if (path !== '/nodelink/') {
      await expect(page.getByText('Nothing here just yet')).toBeVisible();
      await page.goBack();
      // Waits until the old list page has left the DOM, so that the next tap starts from the page
      // beneath and the last check can't be met by leftovers.
      await expect(page.locator('app-list-page')).toHaveCount(0);
      await page.getByRole('button', { name: tile }).click();
    }
    await expect(page.locator('app-scroll-view').first()).toBeVisible();
  });
}

test('the list of a map names its places with their distance', async ({ open, page }) => {
  await open(`${LIST};poiScrollCategoriesId=72`);
  await page.getByRole('button', { name: 'Walks' }).click();
  await expect(page.getByText('Walks', { exact: true }).last()).toBeVisible();
  // The name is matched from its start, with any white space between the place and its distance.
  await expect(page.getByRole('button', { name: /^Pine cove\s+1\.3 km away/ })).toBeVisible();
});

for (const address of [`${LIST};data=10`, `${TILES};data=10;viewType=final-view`]) {
  test(`${address} says so when it fails or holds nothing`, async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/503/);
    await backEnd.answer({ path: '/facilitycategory/', body: { result: { facilities: [] } } });
    // Set after the lasting empty answer, yet expected to be served before it: the first load
    // fails with 503, and the second try finds the empty list.
    await backEnd.answer({ path: '/facilitycategory/', status: 503, times: 1 });
    await open(address);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('Nothing here just yet')).toBeVisible();
  });
}

// Opens the address directly, with no tap on a group before it, so the page has nothing to show
// and must still offer a way back.
test('the screen of a tapped group says so when none is held, and leads home', async ({ open, page }) => {
  await open('/tabs/home/single-facility-category-group');
  await expect(page.getByText('Nothing here just yet')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('button', { name: /^Eat & drink/ })).toBeVisible();
});

test('tiles show the nearest place first', async ({ open, page }) => {
  await open(`${TILES};data=72;viewType=poiScrollCategories;caption=Walks & swims`);
  await page.getByRole('button', { name: 'Swims' }).click();
  // Given an array, `toHaveText` checks number and order: exactly three buttons, with Long pool
  // first.
  await expect(page.getByRole('button', { name: /km away/ })).toHaveText([/^\s*Long pool/, /^\s*Quiet pool/, /^\s*Bay beach/]);
});

test('the analytics get the name of the tiles once, however often the guest comes back', async ({ open, page }) => {
  await onPhone(page, { FirebaseAnalytics: { setUserId: null, setCurrentScreen: null } });
  await open(`${TILES};data=30;viewType=ScrollView;caption=Beach & pools`);
  await page.getByRole('button', { name: /^Long pool/ }).click();
  await expect(page.getByText('Thirty metres with a lane')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: /^Quiet pool/ }).click();
  const names = ['Tabs Page', 'Beach & pools PAGE', 'long_pool page', 'quiet_pool page'].map((screenName) => ({ screenName }));
  // Compares the full list of calls, so a second 'Beach & pools PAGE' after `goBack` would fail.
  // Polling gives the last call time to arrive.
  await expect.poll(() => callsOf(page, 'FirebaseAnalytics.setCurrentScreen')).toEqual(names);
});

test('a node without a list opens its page in place of the tiles', async ({ open, page }) => {
  await open('/tabs/home');
  await page.getByRole('button', { name: /^Beach & pools/ }).click();
  await expect(page.getByRole('button', { name: /^Long pool/ })).toBeVisible();
  await goTo(page, `${TILES};data=32;viewType=final-view`);
  await expect(page.getByText('Thirty metres with a lane')).toBeVisible();
  // The node's number moves from `data=32` in the address asked for to `id=32` in the one that
  // takes its place.
  await expect(page).toHaveURL(/final-view-holder;id=32/);
});

test('the facilities of a node are tiles, also where those of a banner take turns on slides', async ({ open, page }) => {
  await open(`${TILES};data=49;viewType=final-view`, 'TravenDemo');
  await expect(page.getByRole('button', { name: /^Thalassa/ })).toBeVisible();
  // Here the name is looked for as a heading, where the node above shows it as a button.
  await open(`${TILES};data=1;viewType=facility-category`, 'TravenDemo');
  await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
});

test('without the list of products a page offers another try, which leads to them', async ({ open, page, expectedErrors }) => {
  expectedErrors.push(/503/);
  await page.route('**/nodelink/**', (route) => route.fulfill({ status: 503 }));
  await open('/tabs/home');
  await page.getByRole('button', { name: /^Eat & drink/ }).click();
  // The failure must be on screen before the route is lifted; otherwise a late request could
  // succeed and the button would not appear.
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  await page.unroute('**/nodelink/**');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: /^Thalassa/ })).toBeVisible();
});

test('the only category of a group shows its treatments at once', async ({ open, page, backEnd }) => {
  const facilities = [{ id: 1, name: 'Foot bath', subtitle: '20 minutes' }];
  // One group entry with its facilities inside: the treatment must show without a tap on 'Baths'
  // first.
  await backEnd.answer({ path: '/bygroup/', body: { result: [{ name: 'Baths', facilities }] } });
  await open(`${TILES};data=20;viewType=final-view;caption=Καφέ`);
  await expect(page.getByRole('button', { name: /^Foot bath/ })).toBeVisible();
});
