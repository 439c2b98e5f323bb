import type { Locator, Page } from '@playwright/test';
import { type BackEnd, expect } from './app.ts';
import { press } from './keyboard.ts';

export const REFUSED = { result: { nor: '0', msg: 'Not today' } };

export const button = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name, exact: true });

/** Waits for an alert with a text, and closes it by keyboard. */
export const answerAlert = async (page: Page, text: string | RegExp, answer = 'OK'): Promise<void> => {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(text);
  await press(page, button(alert, answer));
  await expect(alert).toHaveCount(0);
};

/** The bodies that were posted to a path of the guest API. */
export const bodiesOf = async (backEnd: BackEnd, path: string): Promise<string[]> =>
  (await backEnd.requests()).filter((request) => request.path.endsWith(`/mobile/${path}`)).map(({ body }) => body);
