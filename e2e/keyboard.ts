import type { Locator, Page } from '@playwright/test';

/** Focuses a control using only the Tab key, which it presses `most` times at most. */
export const tabTo = async (page: Page, control: Locator, most = 80): Promise<void> => {
  await control.waitFor();
  // A dialog takes the focus once it has slid in, even from its own buttons.
  if (await control.evaluate((element) => !!element.closest('ion-alert'))) {
    await page.waitForFunction(() => document.activeElement?.closest('ion-alert'));
  }
  for (let i = 0; i <= most; i++) {
    if (await control.evaluate((element) => element.matches(':focus, :focus-within'))) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard does not lead to ${control.toString()}`);
};

/** Tabs to a control and presses a key on it. */
export const press = async (page: Page, control: Locator, key = 'Enter'): Promise<void> => {
  await tabTo(page, control);
  await page.keyboard.press(key);
};

/** Tabs to a field and types over its content. */
export const type = async (page: Page, field: Locator, text: string): Promise<void> => {
  await press(page, field, 'ControlOrMeta+A');
  await page.keyboard.type(text);
};
