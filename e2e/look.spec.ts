/*
 * Opens the app's screens in a browser and measures how they look: contrast of words over
 * pictures, words split or cut at large text sizes, tile shapes, the laptop column, and what the
 * edges of a phone cover. Most tests run in the same order: viewport, routes, stored choices and
 * log-in first, then the screen, because routes and init scripts act only on what loads after
 * them. Many then wait for a word from their table before they measure, so that an empty list of
 * bad words can't come from an empty screen. The measuring itself is left to the imported helpers.
 */
import type { Page } from '@playwright/test';
import * as sets from '../src/app/configurations';
import type { ConfigurationSet } from '../src/app/configurations/model';
import { choose, expect, test } from './app.ts';
import { addPhoneEdges, coveredThings } from './edges.ts';
import { brokenWords, cutWords, faintWords, luminances, wordsIn } from './legibility.ts';

type PropertyName = sets.PropertyName;

const HOME = '/tabs/home';
/**
 * Serves both the wait and the measurement, so the word a row waits for has to stand inside one of
 * these elements.
 */
const ON_PICTURES = 'app-tile, app-image-header, app-event-card, .over-picture, .chooser li';

/** Replaces every photo with a plain one: white is the worst case for light words, black for dark ones. */
const paintPhotos = (page: Page, fill: string) =>
  page.route(/\.jpg$/, (route) =>
    route.fulfill({
      contentType: 'image/svg+xml',
      body: `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><path d="M0 0h400v300H0z" fill="${fill}"/></svg>`,
    }),
  );

/** Turns the browser into one without relative colours, which takes `oklch(from …)` for nonsense. */
const withoutRelativeColours = (page: Page) =>
  page.route(/\.(css|js)$/, async (route) => {
    // The real answer is fetched and passed on with its status and headers, so only the text of
    // the body differs.
    const response = await route.fetch();
    // The lookbehind keeps the function's name and replaces just the keyword: `oklch(from red l c
    // h)` becomes `oklch(by red l c h)`, an invalid value that a browser drops. It matches `lch(`
    // as the end of `oklch(` too.
    await route.fulfill({ response, body: (await response.text()).replace(/(?<=(?:lch|rgb)\()from /g, 'by ') });
  });

/**
 * Init scripts run before the page's own on each load, so the app finds the language when it
 * starts. It has to be called before the page is opened.
 */
const inGerman = (page: Page) => page.addInitScript(() => Object.assign(localStorage, { language: 'de', languageChangedManually: 'true' }));

/** Waits until the word shows, with its picture and nothing over it. */
const shown = async (page: Page, selector: string, word: string) => {
  // On an array, toContain compares whole entries and not parts of them. That is why a table says
  // 'kitchens,' with its comma.
  await expect.poll(async () => (await wordsIn(page, selector)).map(({ text }) => text)).toContain(word);
  await page.waitForLoadState('networkidle');
  // Words set in a fallback font have other widths, so measuring waits for the fonts. The promise
  // is mapped to undefined because evaluate has to send its result out of the browser.
  await page.evaluate(() => document.fonts.ready.then(() => undefined));
};

test.describe('words over a picture have a contrast of 4.5', () => {
  // The fourth entry is the colour that replaces the photos. A row without a hotelId opens its
  // screen without choosing a hotel first.
  const screens: readonly [what: string, PropertyName, address: string, photos: string, word: string, hotelId?: number][] = [
    ['on the labels of a home', 'CalverinResort', HOME, 'white', 'kitchens,'],
    ['on the labels of a light colour', 'Pirrel', HOME, 'white', 'CULTURE'],
    ['on white labels', 'Dessarine', HOME, 'black', 'Discover'],
    ['at the foot of small tiles', 'Silvanu', HOME, 'white', 'Dining'],
    ['at the foot of the home picture', 'Zandrel', HOME, 'white', 'Sands', 2],
    ['in a list', 'CalverinResort', `${HOME}/list-page;data=10`, 'white', 'Thalassa'],
    ['in a header and on reservations', 'Yavrel', HOME, 'white', 'Sailing'],
    ['on events', 'Yavrel', `${HOME}?type=TODAY`, 'white', 'beginners'],
    ['on the cards of the week', 'Halvesk', `${HOME}/events1`, 'white', 'pines'],
    ['in the chooser', 'Zandrel', '/landing', 'white', 'Palace'],
  ];
  const check = ([what, property, address, photos, word, hotelId]: (typeof screens)[number], inOldBrowser = false) =>
    test(what + (inOldBrowser ? ', without relative colours' : ''), async ({ open, page, logIn }) => {
      await page.setViewportSize({ width: 390, height: 1600 });
      if (inOldBrowser) await withoutRelativeColours(page);
      await paintPhotos(page, photos);
      if (hotelId) await choose(page, hotelId);
      // Both rows of Yavrel are opened with a guest logged in; the other rows are seen by a
      // visitor.
      if (property === 'Yavrel') await logIn();
      await open(address, property);
      await shown(page, ON_PICTURES, word);
      // The words are gathered anew for each try, so their places belong to the same moment as the
      // colours they are judged by.
      await expect.poll(async () => faintWords(page, await wordsIn(page, ON_PICTURES))).toEqual([]);
    });
  for (const screen of screens) check(screen);
  // Repeats the three rows about labels and the one about small tiles. The suffix in the title is
  // needed, as Playwright rejects two tests of the same name.
  for (const screen of screens.slice(0, 4)) check(screen, true);
});

test('a tile leaves most of its picture as bright as it is', async ({ open, page }) => {
  await paintPhotos(page, 'white');
  await open();
  await shown(page, 'app-tile', 'kitchens,');
  // The first entry exists for certain, because the wait above has already found a word in a tile.
  const { frame } = (await wordsIn(page, 'app-tile'))[0]!;
  // White has a luminance of 1, and toBeCloseTo allows a difference below 0.005 by default. As it
  // is the median that counts, a shade over less than half of the frame still passes.
  await expect.poll(async () => (await luminances(page, [{ box: frame, color: 'white' }]))[0]?.median).toBeCloseTo(1);
});

test.describe('tiles whose pictures bear the names have the same shape on a tablet as on a phone', () => {
  // The tests are made from the configurations, so a new property with the setting joins them by
  // itself. Only an explicit false counts, not a setting left out.
  for (const property of (Object.keys(sets) as PropertyName[]).filter((name) => sets[name].homepage.homeRootEnableCaption === false)) {
    test(property, async ({ open, page }) => {
      // Opens the screen again after each change of size, so the shape is that of a fresh start
      // and not of a resized page.
      const shapeAt = async (width: number, height: number) => {
        await page.setViewportSize({ width, height });
        await open(HOME, property);
        return page
          .locator('app-tile')
          .first()
          .evaluate((tile) => tile.clientWidth / tile.clientHeight);
      };
      // One digit of precision allows a difference below 0.05: 1.50 and 1.54 pass, 1.50 and 1.56
      // don't. Both calls use the same page, so they must run one after the other, as the two
      // awaits make them.
      expect(await shapeAt(820, 1180)).toBeCloseTo(await shapeAt(390, 844), 1);
    });
  }
});

test.describe('on a narrow phone no word is split or cut, even at twice the text size', () => {
  const screens: readonly [PropertyName, address: string, word: string, hotelId?: number][] = [
    ['Tamsora', HOME, 'island'],
    ['TravenDemo', HOME, 'services'],
    ['Harrowdel', HOME, 'Feedback'],
    ['Pirrel', HOME, 'WEATHER'],
    ['Zandrel', HOME, 'discovery', 2],
    ['Drumvale', HOME, 'Thalassa', 1],
    ['CalverinResort', '/preferences', 'Allergies'],
    ['Wendrel', `${HOME}/final-view-holder;id=102;viewType=final-view-facility`, 'Book'],
  ];
  for (const [property, address, word, hotelId] of screens) {
    test(`${property} at ${address}`, async ({ open, page, logIn }) => {
      const selector = 'app-tile, ion-segment, ion-button, .swiper-slide-active';
      await page.setViewportSize({ width: 320, height: 1600 });
      if (hotelId) await choose(page, hotelId);
      // The screens other than the home are opened with a guest logged in.
      if (address !== HOME) await logIn();
      await open(address, property);
      // Both sizes are measured on the same loaded page. The second style comes later in the
      // document with equal weight, so it overrides the first.
      for (const size of ['100%', '200%']) {
        await page.addStyleTag({ content: `html { font-size: ${size} }` });
        await shown(page, selector, word);
        // The size is passed as the message, so a failure tells which of the two rounds it belongs
        // to.
        expect(brokenWords(await wordsIn(page, selector)), size).toEqual([]);
      }
    });
  }
});

test.describe('at twice the text size, in German', () => {
  // The number is the least growth asked of the text when the root size doubles. It differs from
  // row to row, from 1.1 for the title to 1.9, since not every text has to double. The taps are
  // buttons pressed in turn to reach the text.
  const screens: readonly [what: string, address: string, selector: string, word: string, growth: number, taps?: readonly string[]][] = [
    ['the labels of the tabs', `${HOME}/app-settings`, 'nav button', 'Neuigkeiten', 1.5],
    ['the steps of a wizard', '/fast-check-in', 'app-wizard ol', 'Signatur', 1.9],
    ['the groups of the search', `${HOME}/search`, 'app-search ion-item', 'Spa', 1.9],
    ['a long title', `${HOME}/cleaning`, 'ion-toolbar', 'Zimmerreinigung', 1.1],
    ['a long row', '/my-account', 'ion-item', 'Datenschutzoptionen', 1.6],
    [
      'the total of a room, and the button that books it',
      `${HOME}/booking`,
      '[data-step-start], .buttons',
      'Gesamtpreis',
      1.9,
      ['Verfügbarkeit prüfen', 'Jetzt buchen', 'Weiter'],
    ],
  ];
  for (const [what, address, selector, word, growth, taps = []] of screens) {
    test(`words grow and stay whole: ${what}`, async ({ open, page, logIn }) => {
      // A locator is looked up again at each use, so it can be defined before the page is open and
      // still finds the element after the taps.
      const text = page.locator(selector).getByText(word).last();
      const sizeOfText = () => text.evaluate((element) => parseFloat(getComputedStyle(element).fontSize));
      await inGerman(page);
      await page.setViewportSize({ width: 360, height: 1600 });
      await choose(page, 1);
      await logIn();
      await open(address, 'Morvayne');
      for (const name of taps) await page.getByRole('button', { name }).first().click();
      // Taken after the taps, when the text is there, and before the style is added, or there
      // would be nothing to compare with.
      const before = await sizeOfText();
      await page.addStyleTag({ content: 'html { font-size: 200% }' });
      await text.scrollIntoViewIfNeeded();
      await shown(page, selector, word);
      // The growth must be exceeded: a label of 10px with a factor of 1.5 has to become larger
      // than 15px.
      await expect.poll(sizeOfText).toBeGreaterThan(before * growth);
      expect(brokenWords(await wordsIn(page, selector))).toEqual([]);
      // Ionic cuts off a row's text before its arrow.
      const rows = page.locator('ion-item .input-wrapper');
      // A row whose content is wider than its box has lost text at its edge. A screen without such
      // rows counts 0 and passes as well.
      expect(await rows.evaluateAll((elements) => elements.filter((row) => row.scrollWidth > row.clientWidth).length)).toBe(0);
    });
  }
});

test.describe('a word that is longer than its line breaks', () => {
  test('beside an icon, in German at twice the text size', async ({ open, page }) => {
    await inGerman(page);
    await page.setViewportSize({ width: 360, height: 2400 });
    await open('/fast-check-in', 'Morvayne');
    await page.addStyleTag({ content: 'html { font-size: 200% }' });
    await shown(page, '.tile', 'Bestätigungsnummer');
    // Looks for cut words and not for broken ones, because breaking is what a word longer than its
    // line is meant to do here.
    expect(cutWords(await wordsIn(page, '.tile'))).toEqual([]);
  });

  const [name, label] = ['Gesichtsbehandlung', 'Reservierungsanfrage'];
  // Four buttons with the same long label, one for each class, so that each way of laying out a
  // button is tried with it.
  const buttonlinks = ['image', 'info', 'infoleft', 'bottom'].map((nameOfClass) => ({
    name: label,
    link: 'https://www.example.com',
    nameOfClass,
  }));
  for (const address of ['facility-final?id=101&linkNode=10', 'final-view-holder;id=101;viewType=final-view-facility']) {
    test(`at ${address}`, async ({ open, page, backEnd }) => {
      // Set before the page is opened, so facility 101 arrives with the long name and the long
      // labels.
      await backEnd.answer({ path: '/facilityinfo/facility/101/', body: { result: { id: 101, name, buttonlinks } } });
      await page.setViewportSize({ width: 360, height: 2400 });
      await open(`${HOME}/${address}`);
      for (const size of ['100%', '200%']) {
        await page.addStyleTag({ content: `html { font-size: ${size} }` });
        await shown(page, 'article', name);
        expect(cutWords(await wordsIn(page, 'ion-content, article, ion-button')), size).toEqual([]);
      }
    });
  }
});

test('on a laptop the app is a centred column, and its side menu opens within it', async ({ open, page }) => {
  await page.setViewportSize({ width: 1280, height: 720 });
  await open();
  // A column of 600 in the middle of 1280 leaves (1280 - 600) / 2 = 340 on either side. The menu
  // has to start at the same 340, not at the window's edge.
  await expect.poll(() => page.locator('app-home').boundingBox()).toMatchObject({ x: 340, width: 600 });
  await page.getByRole('button', { name: 'Menu', exact: true }).click();
  await expect.poll(() => page.locator('ion-menu .menu-inner').boundingBox()).toMatchObject({ x: 340 });
});

test.describe('between the clock and the home indicator of a phone nothing is covered', () => {
  // Takes in the home of every configuration, and then further screens of some of them.
  const screens: readonly (readonly [PropertyName, address: string])[] = [
    ...(Object.keys(sets) as PropertyName[]).map((property) => [property, HOME] as const),
    ['Nurbain', '/landing'],
    ['LusandroResidences', '/log-in'],
    ['Pirrel', `${HOME}/map`],
    ['Zandrel', `${HOME}/map`],
    ['Zandrel', `${HOME}/search`],
    ['Zandrel', '/sign-up'],
    ['Feldra', `${HOME}/events2`],
    ['Drumvale', '/landing/results'],
  ];
  for (const [property, address] of screens) {
    test(`${property} at ${address}`, async ({ open, page, logIn }) => {
      const { global, chooser }: ConfigurationSet = sets[property];
      await addPhoneEdges(page);
      // Only screens under the home need a hotel chosen beforehand. The first tile with an id
      // decides it; without a chooser, or without such a tile, it is hotel 1.
      if (address.startsWith(HOME) && global.hasLandingPage) await choose(page, chooser?.tiles.find(({ id }) => id)?.id ?? 1);
      // Visitors of a group have a button more, which leads back to the choice of a property.
      if (address === HOME && (global.needLoginToNavigate || !global.hasLandingPage)) await logIn();
      await open(address, property);
      await page.waitForLoadState('networkidle');
      await expect.poll(() => coveredThings(page)).toEqual([]);
    });
  }
});
