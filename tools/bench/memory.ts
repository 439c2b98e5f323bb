import { chromium } from '@playwright/test';

const WARM_UP = 20;
const VISITS = 100;

/** So many tiles of the home screen lead to a list. */
const LISTS = 5;

/** Without these the browser goes on compiling what runs often, and keeps the result in the memory that is measured. */
const NO_COMPILING = '--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode';

/** Bytes that the app holds after the first visits to screens and back, and after a hundred more. */
export const heapAfterVisits = async (executablePath: string, home: string): Promise<[number, number]> => {
  const browser = await chromium.launch({ executablePath, args: [NO_COMPILING] });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: 'block' });
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  const heap = async (): Promise<number> => {
    await tools.send('HeapProfiler.collectGarbage');
    return (await tools.send('Runtime.getHeapUsage')).usedSize;
  };
  const visit = async (times: number): Promise<void> => {
    for (let i = 0; i < times; i++) {
      await page
        .locator('app-home-root app-tile')
        .nth(i % LISTS)
        .dispatchEvent('click');
      // A guest looks at a screen before going back; only then has the last one left the stage.
      await page.locator('app-home.ion-page-hidden').waitFor({ state: 'attached' });
      await page.goBack();
      await page.locator('app-list-page').waitFor({ state: 'detached' });
    }
  };
  await page.goto(home);
  await visit(WARM_UP);
  const before = await heap();
  await visit(VISITS);
  const after = await heap();
  await browser.close();
  return [before, after];
};
