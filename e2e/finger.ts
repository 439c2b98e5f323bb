import type { Locator, Page } from '@playwright/test';

interface Place {
  readonly x: number;
  readonly y: number;
}

/** In milliseconds: after a stroke that ends in motion, the browser takes the next tap for the one that stops the fling. */
const REST = 200;

/** Draws a finger over the screen, and rests before it lifts it, if asked. The test needs `hasTouch`. */
export const draw = async (page: Page, from: Place, to: Place, rests = false): Promise<void> => {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Place[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  for (let i = 1; i <= 16; i++) {
    await touch('touchMove', { x: from.x + ((to.x - from.x) * i) / 16, y: from.y + ((to.y - from.y) * i) / 16 });
  }
  if (rests) {
    await page.waitForTimeout(REST);
    await touch('touchMove', to);
  }
  await touch('touchEnd');
};

/** Taps twice on the same spot, with a guest's pause in between, whatever lies there by then. */
export const doubleTap = async (page: Page, target: Locator): Promise<void> => {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  for (const pause of [150, 0]) {
    await page.mouse.click(x + width / 2, y + height / 2);
    await page.waitForTimeout(pause);
  }
};
