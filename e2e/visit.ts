import { expect, type Page } from '@playwright/test';
import { still } from './food-steps.ts';

/** Goes on at another URL in the running app, as a step in the browser's history would: a reload would empty the app's memory. */
export const goTo = (page: Page, url: string): Promise<void> =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, url);

/** The router writes its state into the history entry once the navigation has passed the guards. */
export const arrived = async (page: Page): Promise<void> => {
  await page.waitForFunction(() => {
    const state = history.state as { readonly navigationId?: number } | null;
    return !!state?.navigationId && !document.querySelector('app-blank');
  });
  await still(page);
};

/** Goes to a URL, and waits until its page stands. */
export const visit = async (page: Page, url: string): Promise<void> => {
  await goTo(page, url);
  await arrived(page);
};

/** Opens the side menu at once, without its animation. */
export const openMenu = async (page: Page): Promise<void> => {
  const menu = page.locator('ion-menu');
  await expect(menu).toHaveClass(/menu-enabled/);
  await expect(menu).not.toHaveClass(/show-menu/);
  await menu.evaluate((element: HTMLIonMenuElement) => void element.open(false));
};

/** The texts and field values of all pages, covered ones included. */
export const inPages = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const values = [...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value);
    return [document.body.textContent, ...values].join('\n');
  });
