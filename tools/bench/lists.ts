import type { Browser } from '@playwright/test';
import { detail, list, pageTree, to } from '../../src/app/configurations/shared/page-tree.ts';

const ENTRIES = 10;

/** A page tree of `size` nodes, with a list of ten on its home screen. */
const treeOf = (size: number) => {
  const ids = Array.from({ length: size - 2 }, (_, i) => i + 3);
  return pageTree(
    { hotelId: 1, hotelName: 'Bench' },
    { id: 1, tiles: [to(2, '')] },
    {
      2: list('Places', ids.slice(0, ENTRIES)),
      ...Object.fromEntries(ids.map((id) => [id, detail(`Place ${id}`, [], '<p>By the sea</p>')])),
    },
  );
};

/** Milliseconds from each tap on the list's tile until its entries render, in a page tree of `size` nodes. */
export const listTimes = async (browser: Browser, address: string, size: number, runs: number): Promise<number[]> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: 'block' });
  await context.route('**/pagetree/extract/**', (route) => route.fulfill({ json: treeOf(size) }));
  const page = await context.newPage();
  await page.goto(address);
  const tile = page.locator('app-home-root app-tile');
  const times: number[] = [];
  // The first tap also lazy-loads the screen, so it isn't counted.
  for (let i = 0; i <= runs; i++) {
    await tile.waitFor();
    const time = await tile.evaluate(async (element: HTMLElement, entries) => {
      const start = performance.now();
      element.click();
      while (document.querySelectorAll('app-list-page app-scroll-view').length < entries) await new Promise(requestAnimationFrame);
      return performance.now() - start;
    }, ENTRIES);
    if (i) times.push(time);
    // Go back only after the page transition has ended.
    await page.locator('app-home.ion-page-hidden').waitFor({ state: 'attached' });
    await page.goBack();
    await page.locator('app-list-page').waitFor({ state: 'detached' });
  }
  await context.close();
  return times;
};
