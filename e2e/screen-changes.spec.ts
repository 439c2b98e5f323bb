/*
 * Checks where the focus stands, and what the document's title says, after a change of screen, a
 * dialog, a menu or an exchange of content. The tests open an address in the set of one property
 * and go on mainly by key, since browsers outline a focus that was reached by key and may leave it
 * plain after a touch. A change of screen is judged by heading and title together. Steps within a
 * test build on each other: a bare key press acts on whatever the step before has left focused.
 */
import type { Page } from '@playwright/test';
import type { PropertyName } from '../src/app/configurations';
import { choose, expect, test } from './app.ts';
import { expectAccessible, pageHasSlidIn } from './axe.ts';
import { press, tabTo, type } from './keyboard.ts';

/**
 * A plain string matches part of a name, whatever its case. Ionic keeps screens that were left in
 * the document, hidden, so the visible buttons are sorted out before the first one is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first();

/** A screen reader reads what gets the focus, and finds the screen's name in the document's title. */
const expectAnnounced = async (page: Page, name: string, app: string) => {
  // With exact, the whole name has to agree, case included: a heading "EAT & DRINK" doesn't pass
  // for "Eat & drink".
  await expect(page.getByRole('heading', { name, level: 1, exact: true })).toBeFocused();
  await expect(page).toHaveTitle(`${name} – ${app}`);
};

/**
 * The tile and the heading it leads to are listed apart because the heading is compared with its
 * case. In Brannock, the tile "Experiences" has to lead to the heading "EXPERIENCES" and the title
 * "EXPERIENCES – Brannock Bay".
 */
const layouts: readonly [set: PropertyName, app: string, tile: string, screen: string][] = [
  ['CalverinResort', 'Calverin Resort', 'Eat & drink', 'Eat & drink'],
  ['Brannock', 'Brannock Bay', 'Experiences', 'EXPERIENCES'],
  ['Dessarine', 'Dessarine', 'What’s on', 'What’s on'],
  // Its lists hold a heading in a picture that isn't displayed.
  ['Drumvale', 'Drumvale Sands', 'Eat & drink', 'Eat & drink'],
  ['Pellathor', 'Pellathor', 'Eat & drink', 'EAT & DRINK'],
  ['StayvaneDemo', 'Stayvane Demo', 'Eat & drink', 'Eat & drink'],
];
for (const [set, app, tile, screen] of layouts) {
  test(`a change of screen is announced in ${set}, and the way back leads to where the guest was`, async ({ open, page }) => {
    await choose(page, 3);
    await open('/tabs/home', set);
    await expect(page).toHaveTitle(app);
    await press(page, button(page, tile));
    await expectAnnounced(page, screen, app);
    await page.goBack();
    await expect(button(page, tile)).toBeFocused();
    await expect(page).toHaveTitle(app);
    // It can still be reached by key.
    await page.keyboard.press('Tab');
    // Going one stop forward and one back returns to the tile only if it is a tab stop. An element
    // that merely got the focus by script, with a tabindex of -1, would be skipped here.
    await page.keyboard.press('Shift+Tab');
    await expect(button(page, tile)).toBeFocused();
  });
}

test('the way back from home leads to the property that the guest has chosen, though the side menu goes meanwhile', async ({
  open,
  page,
}) => {
  // An init script runs before the page's own scripts, so the app finds the entry when it first
  // looks.
  await page.addInitScript(() => localStorage.setItem('walkthroughNeverShow', 'true'));
  await open('/', 'Brannock');
  await press(page, button(page, 'Brannock Bay'));
  const menu = page.locator('ion-menu');
  // A closed menu is in the document but not visible, so waiting for visibility, the default,
  // would time out.
  await menu.waitFor({ state: 'attached' });
  await page.goBack();
  // The focus is checked after the menu has gone, as its removal is what could take the focus
  // away.
  await expect(menu).toHaveCount(0);
  await expect(button(page, 'Brannock Bay')).toBeFocused();
});

test('the events have a name also where a tab without a caption leads to them', async ({ open, page }) => {
  await open('/tabs/home', 'Gorvath');
  await press(page, page.getByRole('navigation').getByRole('button', { name: 'What’s on' }));
  await expectAnnounced(page, 'What’s on', 'Gorvath');
});

test('a screen is named by its own heading, or else by the title of its toolbar', async ({ open, page }) => {
  const headings = page.locator('ion-app').getByRole('heading', { level: 1 }).filter({ visible: true });
  await open('/tabs/home/booking/booking-search');
  await press(page, button(page, 'Check availability'));
  await expectAnnounced(page, 'Your booking', 'Calverin Resort');
  await press(page, button(page, 'Garden Room'));
  await expectAnnounced(page, 'Garden Room', 'Calverin Resort');
  // While one screen slides over the other, both may show a heading. The list below has to hold
  // exactly one, so the toolbar's title must not count as a second heading of level 1.
  await pageHasSlidIn(page);
  await expect(headings).toHaveText(['Garden Room']);
});

test.describe('the main button comes soon after the name that has the focus, though it stands above it', () => {
  const home = '/tabs/home';
  // The taps lead from the start to the screen called name, where main is the button to reach. In
  // the first row, "Eat & drink" and then "The Olive Press" lead to "Book now".
  const ways: readonly [set: PropertyName, start: string, taps: (string | RegExp)[], name: string, main: string][] = [
    ['CalverinResort', home, ['Eat & drink', 'The Olive Press'], 'The Olive Press', 'Book now'],
    ['Pellathor', home, ['Eat & drink', 'The Olive Press'], 'The Olive Press', 'Order to your table'],
    ['CalverinResort', `${home}/events1/3`, [/Sailing/], 'Sailing for beginners', 'Book a lesson'],
    ['CalverinResort', `${home}/offers`, [/spa morning/], 'A spa morning for two', 'Ask for a time'],
    ['CalverinResort', `${home}/booking/booking-search`, ['Check availability', 'Garden Room'], 'Garden Room', 'Book now'],
  ];
  for (const [set, start, taps, name, main] of ways) {
    test(`${main} of ${name} in ${set}`, async ({ open, page }) => {
      await open(start, set);
      // One after the other, since a later button may stand on the screen that the tap before it
      // opens.
      for (const tap of taps) await press(page, button(page, tap));
      await expect(page.getByRole('heading', { name, level: 1, exact: true })).toBeFocused();
      await pageHasSlidIn(page);
      // Tabbing sets out from the heading, so both the focus and the end of the slide are awaited
      // before.
      await tabTo(page, button(page, main), 4);
    });
  }
});

test('the focus stays in a section whose content makes way for other', async ({ open, page }) => {
  await open('/fast-check-in');
  await press(page, button(page, /By confirmation number/));
  await type(page, page.getByLabel('Confirmation number'), 'CR-21930');
  await type(page, page.getByLabel('Last name'), 'Lindqvist');
  await press(page, button(page, 'Find my booking'));
  await expect(page.getByRole('heading', { name: 'Your stay' })).toBeVisible();
  // The button that was pressed goes with the old content. Without a new place, the focus would
  // fall back to the body, and a guest with a keyboard would start again at the top.
  await expect(page.getByRole('region', { name: 'Stay' })).toBeFocused();
});

test('the focus shows on the controls of Ionic, too', async ({ open, page }) => {
  const outline = () =>
    page.evaluate(() => {
      let element = document.activeElement!;
      // For a control inside a shadow root, document.activeElement names just the host. The loop
      // goes down to the innermost focused element, which is the one that carries the outline.
      while (element.shadowRoot?.activeElement) element = element.shadowRoot.activeElement;
      return getComputedStyle(element).outlineStyle;
    });
  await open('/fast-check-in');
  await press(page, button(page, /By confirmation number/));
  await type(page, page.getByLabel('Confirmation number'), 'X');
  await type(page, page.getByLabel('Last name'), 'X');
  await tabTo(page, button(page, 'Find my booking'));
  await expect.poll(outline).toBe('solid');
  // The entries "X" lead to no booking but to an alert, whose button is checked in the same way.
  await page.keyboard.press('Enter');
  await tabTo(page, page.getByRole('alertdialog').getByRole('button', { name: 'OK' }));
  await expect.poll(outline).toBe('solid');
});

test('a dialog returns the focus, or passes it on to the screen that it opens', async ({ open, page }) => {
  await open('/tabs/home/poi-map', 'Yavrel');
  await press(page, button(page, 'RESTAURANTS'));
  const pin = page.locator('.leaflet-marker-icon').first();
  const dialog = page.locator('ion-modal');
  await press(page, pin);
  await expectAccessible(page);
  await press(page, dialog.getByRole('button', { name: 'Close' }));
  await expect(dialog).toHaveCount(0);
  await expect(pin).toBeFocused();
  // The pin is opened again by a bare Enter, without being looked up: this works only if the focus
  // has truly come back to it.
  await page.keyboard.press('Enter');
  await press(page, dialog.getByRole('button', { name: 'SEE DETAILS' }));
  await expect(dialog).toHaveCount(0);
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
});

test('a visitor opens the side menu by key where others swipe, and Escape leads back', async ({ open, page }) => {
  await open('/tabs/home', 'Dessarine');
  // Without exact, any button with "menu" somewhere in its name would match as well.
  const opener = page.getByRole('button', { name: 'Menu', exact: true });
  await press(page, opener);
  await expect(page.locator('ion-menu').getByRole('button', { name: 'Log in' })).toBeVisible();
  // It takes the focus once it has slid in.
  await page.waitForFunction(() => document.activeElement?.closest('ion-menu'));
  await page.keyboard.press('Escape');
  await expect(page.locator('ion-menu')).toBeHidden();
  await expect(opener).toBeFocused();
});

test('pictures that move by themselves stop at a key or a touch', async ({ open, page }) => {
  await open('/tabs/home', 'Dessarine');
  // The result is undefined until the element has its swiper, so the callers poll instead of
  // reading once.
  const isMoving = () =>
    page
      .locator('swiper-container')
      .evaluate((element: HTMLElement & { swiper?: { autoplay: { running: boolean } } }) => element.swiper?.autoplay.running);
  await expect.poll(isMoving).toBe(true);
  await press(page, button(page, 'Stop the pictures'));
  await expect.poll(isMoving).toBe(false);
  // Enter goes to the button that still has the focus. It is not looked up by name, since "Stop
  // the pictures" need not fit once they stand still.
  await page.keyboard.press('Enter');
  await expect.poll(isMoving).toBe(true);
  // Just the start of a touch is sent, with no click after it, so the pictures have to stop at
  // pointerdown itself.
  await page.locator('swiper-container').dispatchEvent('pointerdown');
  await expect.poll(isMoving).toBe(false);
});

test.describe('with a finger', () => {
  // Playwright's tap() throws in a context without touch.
  test.use({ hasTouch: true });

  test('no outline shows after a change of screen', async ({ open, page }) => {
    await open('/tabs/home');
    await button(page, 'Eat & drink').tap();
    await expectAnnounced(page, 'Eat & drink', 'Calverin Resort');
    // Read once and not polled: the focus has been awaited before both readings, so the style
    // belongs to the heading first and to the tile later.
    const outline = () => page.evaluate(() => getComputedStyle(document.activeElement!).outlineStyle);
    expect(await outline()).toBe('none');
    await pageHasSlidIn(page);
    await button(page, 'Back').tap();
    await expect(button(page, 'Eat & drink')).toBeFocused();
    expect(await outline()).toBe('none');
  });
});
