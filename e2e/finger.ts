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

/** In milliseconds: what a guest's finger takes from tap to tap. */
const DOUBLE_TAP = 150;

/** Taps twice on the same spot, whatever lies there by then. The taps say when they were meant to come, as a busy machine may be late. */
export const doubleTap = (target: Locator): Promise<void> =>
  target.evaluate(async (element, pause) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const [clientX, clientY, start] = [x + width / 2, y + height / 2, performance.now()];
    for (const timeStamp of [start, start + pause]) {
      const tap = new MouseEvent('click', { bubbles: true, cancelable: true, composed: true, detail: 1, clientX, clientY });
      Object.defineProperty(tap, 'timeStamp', { value: timeStamp });
      document.elementFromPoint(clientX, clientY)?.dispatchEvent(tap);
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }, DOUBLE_TAP);
