import type { Page } from '@playwright/test';
import { expect } from './app.ts';
import { pageHasSlidIn } from './axe.ts';
import { button } from './booking-steps.ts';
import { press } from './keyboard.ts';

/** Waits until no request is pending and no page is sliding in. */
export const still = async (page: Page): Promise<void> => {
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  await expect(page.locator('app-loader div')).toHaveCount(0);
  await pageHasSlidIn(page);
};

/** Presses buttons with the keyboard, one screen after the other. A name stands for its beginning. */
export const go = async (page: Page, ...names: string[]): Promise<void> => {
  for (const name of names) {
    const target = button(page, new RegExp(`^${name}`, 'i')).first();
    await target.waitFor();
    await still(page);
    await press(page, target);
    await still(page);
  }
};

/** Opens a select and picks an option. */
export const choose = async (page: Page, select: string, option: string): Promise<void> => {
  await go(page, select);
  await page.getByRole('radio', { name: option, exact: true }).click();
  await expect(page.locator('ion-popover')).toHaveCount(0);
};
