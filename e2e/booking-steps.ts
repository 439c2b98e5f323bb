import type { Page } from '@playwright/test';
import { type BackEnd, expect } from './app.ts';
import { press } from './keyboard.ts';

export const FAILED = /: 500|status of 500/;

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const card = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });

/** Skips the walkthrough and, in a group, the choice of a property. */
export const enter = (page: Page, hotelId?: string) =>
  page.addInitScript((values) => Object.assign(localStorage, values), {
    walkthroughNeverShow: 'true',
    ...(hotelId && { hotelId, groupHotelId: hotelId }),
  });

/** Waits until the start-up has brought the profile, and no request is pending. */
export const settled = async (page: Page): Promise<void> => {
  await page.waitForFunction(() => localStorage.getItem('profileInfo'));
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 50))));
  await expect(page.locator('app-loader div')).toHaveCount(0);
};

/** Expects an alert, and closes it with the keyboard. */
export const confirm = async (page: Page, text: string | RegExp, answer = 'OK'): Promise<void> => {
  const alert = page.getByRole('alertdialog').filter({ hasText: text });
  await alert.waitFor();
  await page.waitForFunction(() => document.activeElement?.closest('ion-alert'));
  await press(page, alert.getByRole('button', { name: answer, exact: true }));
  await expect(alert).toBeHidden();
};

export const bodies = async (backEnd: BackEnd, path: string): Promise<string[]> => (await backEnd.requests(path)).map(({ body }) => body);
