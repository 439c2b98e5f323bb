import { expect, type Locator, type Page } from '@playwright/test';

const DIALOGS = 'ion-alert, ion-action-sheet, ion-modal, ion-popover';

/** Whether the focus is in the dialog that holds a control, if one does: also for a control in another's shadow, as the time in a calendar. */
const hasDialogFocus = (control: Locator): Promise<boolean> =>
  control.evaluate((element, dialogs) => {
    let part: Element | undefined = element;
    while (part && !part.closest(dialogs)) part = (part.getRootNode() as Partial<ShadowRoot>).host;
    return part?.closest(dialogs)?.contains(document.activeElement) ?? true;
  }, DIALOGS);

/** Focuses a control using only the Tab key, which it presses `most` times at most. */
export const tabTo = async (page: Page, control: Locator, most = 80): Promise<void> => {
  await control.waitFor();
  // A dialog takes the focus once it has slid in, even from its own buttons. Later it may have none, as after a tap that took its button away.
  const hasSlidIn = expect.poll(() => hasDialogFocus(control), { timeout: 3000 }).toBe(true);
  await hasSlidIn.catch(() => undefined);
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
