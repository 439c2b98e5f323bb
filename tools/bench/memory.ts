import { chromium } from '@playwright/test';

const WARM_UP = 20;
const VISITS = 100;

/** The number of home tiles that open a list. */
const LISTS = 5;

/** Without these flags V8 keeps JIT-compiling hot code, which adds to the measured heap. */
const NO_JIT_FLAGS = '--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode';

/** Heap size in bytes after the warm-up visits to screens and back, and after a hundred more. */
export const heapAfterVisits = async (executablePath: string, home: string): Promise<[number, number]> => {
  const browser = await chromium.launch({ executablePath, args: [NO_JIT_FLAGS] });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: 'block' });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  const heap = async (): Promise<number> => {
    await cdp.send('HeapProfiler.collectGarbage');
    return (await cdp.send('Runtime.getHeapUsage')).usedSize;
  };
  const visit = async (times: number): Promise<void> => {
    for (let i = 0; i < times; i++) {
      await page
        .locator('app-home-root app-tile')
        .nth(i % LISTS)
        .dispatchEvent('click');
      // Like a guest, go back only after the page transition has hidden the previous screen.
      await page.locator('app-home.ion-page-hidden').waitFor({ state: 'attached' });
      await page.goBack();
      await page.locator('app-list-page').waitFor({ state: 'detached' });
    }
  };
  await page.goto(home);
  // Page transitions take a second a visit, and the heap doesn't depend on their pace.
  await cdp.send('Animation.enable');
  await cdp.send('Animation.setPlaybackRate', { playbackRate: 20 });
  await visit(WARM_UP);
  const before = await heap();
  await visit(VISITS);
  const after = await heap();
  await browser.close();
  return [before, after];
};
