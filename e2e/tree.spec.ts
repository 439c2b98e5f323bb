import type { Page } from '@playwright/test';
import type { NodeLink } from '../src/app/models/node-link';
import type { PageTreeDocument, PageTreeLink, PageTreeNode } from '../src/app/models/page-tree';
import { rootOf } from '../src/app/models/page-tree.ts';
import { servicesMap } from '../src/app/services/utils/navigation/services-map.ts';
import { expect, test } from './app.ts';

const API = '/backend/calverinresort/mobile';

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
  return (found?.facilities && !group ? found.facilities[0]?.name : found?.name) ?? '';
};

/** Where a node leads that is neither a list nor a page of content, if it is a screen below the start. */
const addressOf = (node: PageTreeNode): string | undefined => {
  if (node.class === 'Service') return servicesMap[node.title.toLowerCase()];
  if (node.class === 'SuperMap') return `/tabs/home/${node.ResortMap ? 'map' : 'supermap'}`;
  return node.class === 'ImgView' ? '/tabs/home/photo-library' : undefined;
};

test('every node that a tile or a list links to opens from the start, and the way back leads there', async ({
  open,
  page,
  context,
  logIn,
}) => {
  test.slow();
  await context.route('https://www.example.com/**', (route) => route.fulfill({ body: '' }));
  const tree = await treeOf(page);
  const nodes = tree.screens_data;
  const { result: links } = await get<{ result: readonly NodeLink[] }>(page, 'nodelink/list.json/1');

  const visit = async (entries: readonly PageTreeLink[]): Promise<void> => {
    for (const { title, id = Number(title), titleHTML5: caption } of entries) {
      const node = nodes[id]!;
      const address = addressOf(node);

      const from = page.url();
      const popup = node.class === 'Advert' ? context.waitForEvent('page') : undefined;
      await page
        .getByRole('button', { name: begins(caption) })
        .last()
        .click();

      if (node.class === 'Advert') {
        const outside = await popup!;
        await expect(outside).toHaveURL(node.link);
        await outside.close();
        continue;
      }
      if (node.class === 'Service' && node.title === 'contactus') {
        await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
        await expect(page.getByRole('alertdialog')).toBeHidden();
        continue;
      }

      if (address) await expect(page).toHaveURL((url) => url.pathname.startsWith(address));
      else if (node.class === 'ScrollView' || node.class === 'FinalView') {
        const link = links.find((entry) => Number(entry.node) === id);
        const text = node.class === 'ScrollView' ? node.buttons[0]?.titleHTML5 : /<p>([^<]+)/.exec(node.text.join(''))?.[1];
        const content = page.getByText(begins(link ? await productName(page, link) : text));
        const screen = page.locator('app-list-page, app-facility-final, app-final-view-holder').filter({ has: content });
        await expect(screen).toBeVisible();
        if (link?.productType !== 'facility') await expect(screen.getByText(begins(caption)).first()).toBeVisible();
        if (node.class === 'ScrollView') await visit(node.buttons);
      } else throw new Error(`Nothing opens node ${id}, "${caption}".`);
      await page.goBack();
      await expect(page).toHaveURL(from);
    }
  };

  await logIn();
  await open('/tabs/home');
  await visit(rootOf(tree)!.buttons);
  await expect(page).toHaveURL('/tabs/home');
});

test('markup in the texts of the page tree runs nowhere', async ({ open, page, backEnd }) => {
  const markup = '<img src="x" onerror="globalThis.ran = 1"><a href="javascript:globalThis.ran=1">x</a><script>globalThis.ran = 1</script>';
  const texts = ['Title', 'Subtitle', 'subtitle', 'titleHTML5', 'text', 'hotelName'];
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
    await page.evaluate((to) => {
      history.pushState(null, '', `/tabs/home/${to}`);
      dispatchEvent(new PopStateEvent('popstate'));
    }, address!);
    await expect(page.locator('.ion-page:not(.ion-page-hidden)').last().getByText(text!).first()).toBeVisible();
  }
  for (const link of await page.locator('app-rich-text a').all()) await link.dispatchEvent('click');
  expect(await page.evaluate(() => 'ran' in globalThis)).toBe(false);
});

test('a page tree with null in place of its lists still shows what it has', async ({ open, page, backEnd }) => {
  const lists = ['image', 'images', 'imagebg', 'slideBtns', 'homeFlowButtons', 'categories', 'poiLinks'];
  const body: unknown = JSON.parse(JSON.stringify(await treeOf(page)), (key, value: unknown) => (lists.includes(key) ? null : value));
  await backEnd.answer({ path: '/pagetree/extract/', body });
  await open('/tabs/home');
  await page.getByRole('button', { name: begins('Beach & pools') }).click();
  await expect(page.getByRole('button', { name: begins('Long pool') })).toBeVisible();
  await page.reload();
  await page.getByRole('button', { name: begins('Long pool') }).click();
  await expect(page.getByText('Thirty metres')).toBeVisible();
});
