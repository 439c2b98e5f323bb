/*
 * Tests the app against the page tree that the test back end serves. The first test walks the tree
 * depth-first from the root's three lists of buttons: `walk` taps the entries of a list, `visit`
 * checks where a tap leads and comes back, and calls `walk` again for a screen with buttons of its
 * own. A set of unvisited nodes shows at the end whether one was missed. The other two tests serve
 * an altered copy of the tree and check that the app still shows its texts.
 */
import type { Locator, Page } from '@playwright/test';
import type { NodeLink } from '../src/app/models/node-link';
import type { PageTreeDocument, PageTreeLink, PageTreeNode } from '../src/app/models/page-tree';
import { captionOf, rootOf } from '../src/app/models/page-tree.ts';
import { servicesMap } from '../src/app/models/service-code.ts';
import { expect, test } from './app.ts';
import { goTo } from './visit.ts';

const API = '/backend/calverinresort/mobile';

/**
 * The request shares its cookies with the page, so it is answered for the same session. The type
 * is a plain cast; nothing checks the reply against it.
 */
const get = async <T>(page: Page, path: string): Promise<T> => (await (await page.request.get(`${API}/${path}`)).json()) as T;
const treeOf = (page: Page) => get<PageTreeDocument>(page, 'public/pagetree/extract/1/iphone/en_us');

/** The words with which a name begins. */
const begins = (name = ''): RegExp => new RegExp(`^\\s*${name.replace(/[^\w\s]/g, '\\$&')}`);

/** The name of the first product for which a node stands. */
const productName = async (page: Page, { productType, product, group }: NodeLink): Promise<string> => {
  interface Product {
    readonly name: string;
    readonly facilities?: readonly Product[];
  }
  const path = group
    ? `public/facilitycategory/bygroup/show.json/${group}/1/en_us`
    : `facilityinfo/${productType}/${product}/show.json/en_us`;
  const { result } = await get<{ result: Product | readonly Product[] }>(page, path);
  const found = Array.isArray(result) ? (result as readonly Product[])[0] : (result as Product);
  // A product that holds facilities is named by the first of them, unless it came from a group.
  // With `{ name: 'A', facilities: [{ name: 'B' }] }` the result is B without a group and A with
  // one. An empty list gives an empty name, and `visit` then skips its checks of content and
  // caption.
  return (found?.facilities && !group ? found.facilities[0]?.name : found?.name) ?? '';
};

/** The services that open a dialog, each with the button that closes it. The tests' back end has no tip and no offer of the day. */
const DIALOGS: Readonly<Record<string, string>> = { contactus: 'Cancel', directions: 'Close', tipperday: 'OK', offerperday: 'OK' };

const SERVICES: Readonly<Record<string, string>> = {
  ...servicesMap,
  dreamservice: '/tabs/home/scroll-view-holder;data=dreamservice',
};

/** Where a node leads that opens a screen. */
const addressOf = (node: PageTreeNode): string | undefined => {
  // A service missing from the table gives undefined, and no path begins with that, so the check
  // in `visit` fails.
  if (node.class === 'Service') return SERVICES[node.title.toLowerCase()];
  if (node.class === 'SuperMap') return `/tabs/home/${node.ResortMap ? 'map' : 'supermap'}`;
  // The closing slash matters: home itself, `/tabs/home`, must not pass for a node's screen.
  return node.class === 'ImgView' ? '/tabs/home/photo-library' : '/tabs/home/';
};

test('every node of the tree opens from the start, and the way back leads there', async ({ open, page, context, logIn }) => {
  test.slow();
  await context.route('https://www.example.com/**', (route) => route.fulfill({ body: '' }));
  // Sliding in and out would take most of the time.
  await page.addInitScript(() => Object.assign(globalThis, { Ionic: { config: { animated: false } } }));
  const tree = await treeOf(page);
  const nodes = tree.screens_data;
  const root = rootOf(tree)!;
  const { result: links } = await get<{ result: readonly NodeLink[] }>(page, 'nodelink/list.json/1');
  // Ionic keeps covered pages in the document, so hidden ones are left out, and so is the frame of
  // tabs around them. During a transition two pages can match; a count of 1 therefore means that
  // it has ended.
  const screen = page.locator('ion-router-outlet > .ion-page:not(app-tabs, .ion-page-hidden, .ion-page-invisible):visible');
  const menu = page.locator('ion-menu');
  // The root is home, where the walk starts, so no tap leads to it. It is recognised by identity,
  // which needs `rootOf` to return the very object from the tree.
  const unvisited = new Set(Object.keys(nodes).filter((id) => nodes[id] !== root));

  /** Words that only the node's own content has. */
  const contentOf = async (node: PageTreeNode, id: string): Promise<string | undefined> => {
    const link = links.find((entry) => String(entry.node) === id);
    if (link) return productName(page, link);
    if (node.class === 'ScrollView') return node.buttons[0]?.titleHTML5;
    // Takes the text from the first paragraph up to the next tag: `<p>Open <b>daily</b>` gives
    // "Open ". A text without a paragraph throws here and fails the test.
    return node.class === 'FinalView' ? /<p>([^<]+)/.exec(node.text.join(''))![1] : undefined;
  };

  const visit = async (id: string, tap: () => Promise<void>): Promise<void> => {
    const node = nodes[id]!;
    const from = page.url();
    // False or undefined for a node that opens no dialog; both lead on to the branch for screens.
    const closer = node.class === 'Service' && DIALOGS[node.title];
    // The wait has to begin before the tap, or the new page could open unnoticed.
    const popup = node.class === 'Advert' ? context.waitForEvent('page') : undefined;
    unvisited.delete(id);
    await tap();

    if (node.class === 'Advert') {
      const outside = await popup!;
      await expect(outside).toHaveURL(node.link);
      await outside.close();
    } else if (closer) {
      const dialog = page.locator('ion-alert, ion-action-sheet');
      await dialog.getByRole('button', { name: closer }).click();
      await expect(dialog).toHaveCount(0);
    } else {
      // The start of the path alone would not do: from one list to the next it is the same, and
      // the check would pass before the tap had taken effect.
      await expect(page).toHaveURL((url) => url.href !== from && url.pathname.startsWith(addressOf(node)!));
      const content = await contentOf(node, id);
      await expect(screen).toHaveCount(1);
      if (content) await expect(screen.getByText(begins(content)).first()).toBeVisible();
      // A facility's screen carries the facility's own name.
      const isFacility = links.some((link) => String(link.node) === id && link.productType === 'facility');
      if (content && !isFacility) await expect(screen.getByText(begins(captionOf(node))).first()).toBeVisible();
      await expect(screen.locator('app-skeleton')).toHaveCount(0);
      await expect(screen.getByRole('button', { name: 'Try again' })).toHaveCount(0);
      // The buttons are walked while their screen stands, before the step back. This relies on a
      // tree without loops: a list that led back to itself would be walked again and again.
      if (node.class === 'ScrollView') await walk(node.buttons, screen);
      await page.goBack();
    }
    await expect(page).toHaveURL(from);
    await expect(screen).toHaveCount(1);
  };

  const walk = async (entries: readonly PageTreeLink[], place: Locator, reveal?: () => Promise<void>): Promise<void> => {
    // An entry without an id is known by its title, which must then be a key among the nodes.
    for (const { title, id = title, titleHTML5: caption } of entries) {
      await test.step(`${id} ${caption}`, () =>
        visit(String(id), async () => {
          // Runs before each tap, because the menu has closed again after the entry before.
          await reveal?.();
          await place
            .getByRole('button', { name: begins(caption) })
            .last()
            .click();
        }));
    }
  };

  await logIn();
  await open('/tabs/home');
  await walk(root.buttons, screen);
  await walk(root.slideBtns, page.locator('app-tabs nav'));
  await walk(root.mainBtns, menu, async () => {
    await expect(menu).not.toHaveClass(/show-menu/);
    await page.getByRole('button', { name: 'Menu', exact: true }).click();
  });
  // Comparing with an empty list, rather than checking a size, makes a failure print the ids that
  // were missed.
  expect([...unvisited]).toEqual([]);
});

test('markup in the texts of the page tree runs nowhere', async ({ open, page, backEnd }) => {
  // Three ways for markup to run: an image that fails to load, a link and a script element. Each
  // would set the same global.
  const markup = '<img src="x" onerror="globalThis.ran = 1"><a href="javascript:globalThis.ran=1">x</a><script>globalThis.ran = 1</script>';
  const texts = ['Title', 'Subtitle', 'subtitle', 'titleHTML5', 'text', 'hotelName'];
  // Copies the tree and appends the markup to the texts. An array hands `isText` on to its
  // entries, while an object decides afresh for each key: in `{ text: ['a'], link: 'b' }` the a is
  // changed and the b is not.
  const spoil = (value: unknown, isText = false): unknown => {
    if (typeof value === 'string') return isText ? value + markup : value;
    if (Array.isArray(value)) return value.map((entry) => spoil(entry, isText));
    if (typeof value !== 'object' || !value) return value;
    // Of a place or a map the title is a text; elsewhere it names a node or a service.
    const named = 'latitude' in value || ('categories' in value && 'class' in value);
    return Object.fromEntries(
      Object.entries(value).map(([key, entry]) => [key, spoil(entry, texts.includes(key) || (named && key === 'title'))]),
    );
  };
  // The argument is worked out first, so `treeOf` still reads the tree as the back end serves it.
  await backEnd.answer({ path: '/pagetree/extract/', body: spoil(await treeOf(page)) });

  await open('/tabs/home');
  await expect(page.getByRole('button', { name: begins('Beach & pools') })).toBeVisible();
  for (const [address, text] of [
    ['list-page;data=30', 'Long pool'],
    ['list-page;poiScrollCategoriesId=72', 'Walks'],
    ['facility-final?id=31', 'Fine pebbles'],
    ['scroll-view-holder;data=30;viewType=ScrollView', 'Long pool'],
    ['scroll-view-holder;data=72;viewType=poiScrollCategories', 'Walks'],
    ['final-view-holder;id=31;viewType=final-view', 'Fine pebbles'],
  ]) {
    await goTo(page, `/tabs/home/${address}`);
    await expect(page.locator('.ion-page:not(.ion-page-hidden)').last().getByText(text!).first()).toBeVisible();
  }
  // Sends the event straight to the element, which also reaches links on covered pages; a real
  // click would wait for them to become visible.
  for (const link of await page.locator('app-rich-text a').all()) await link.dispatchEvent('click');
  expect(await page.evaluate(() => 'ran' in globalThis)).toBe(false);
});

test('a page tree with null in place of its lists still shows what it has', async ({ open, page, backEnd }) => {
  const lists = ['image', 'images', 'imagebg', 'slideBtns', 'homeFlowButtons', 'categories', 'poiLinks'];
  // The reviver sees the keys at every depth, so the lists become null wherever they occur, not
  // just at the top.
  const body: unknown = JSON.parse(JSON.stringify(await treeOf(page)), (key, value: unknown) => (lists.includes(key) ? null : value));
  await backEnd.answer({ path: '/pagetree/extract/', body });
  await open('/tabs/home');
  await page.getByRole('button', { name: begins('Beach & pools') }).click();
  await expect(page.getByRole('button', { name: begins('Long pool') })).toBeVisible();
  // After the reload the list page has to be built from the tree alone, with nothing left in
  // memory from home.
  await page.reload();
  await page.getByRole('button', { name: begins('Long pool') }).click();
  await expect(page.getByText('Thirty metres')).toBeVisible();
});
