/*
 * Starts the app under several phone languages and checks that its words, its requests to the back
 * end, its calendars and its fonts follow. The tables make one test per row, and the guests' tests
 * look up the expected words in the merged texts of the property. Stored values have to be planted
 * before the app opens, since an init script reaches only pages that load later. The font tests
 * finally ask the browser itself which fonts drew the letters.
 */
import type { Page } from '@playwright/test';
import { embeddedIn } from '../demo/resort/embedded.ts';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { globalVariables } from '../src/app/configurations/global-variables.ts';
import type { AppLanguage } from '../src/app/configurations/model';
import { type Texts, textsOf } from '../tools/merged-texts.ts';
import { expect, test } from './app.ts';

/**
 * The script runs before the app's own code on every later load, so a reload or page.goto writes
 * these values again, over whatever the app has saved under the same keys.
 */
const store = (page: Page, values: Record<string, string>) => page.addInitScript((stored) => Object.assign(localStorage, stored), values);

/**
 * Walks down the nested texts one dot at a time: 'Preferences.QuietRoom' reads the group
 * Preferences and then its entry QuietRoom, while 'App Settings' is read at the top. An unknown
 * entry gives undefined, an unknown group throws.
 */
const textIn = (property: PropertyName, language: AppLanguage) => {
  const texts = textsOf(properties[property].hotelName, language);
  return (key: string) => key.split('.').reduce<string | Texts>((group, part) => (group as Texts)[part]!, texts) as string;
};

/** The phone's language, the one that the guest then chooses, and the language that results, with its code for the back end. */
const GUESTS: readonly (readonly [PropertyName, phone: string, choice: string, language: AppLanguage, code: string])[] = [
  ['Morvayne', 'el-GR', '', 'gr', 'el_gr'],
  ['Morvayne', 'el-GR', 'Русский', 'ru', 'ru-ru'],
  ['Morvayne', 'en-GB', 'Deutsch', 'de', 'de-de'],
  ['Nurbain', 'bg-BG', '', 'bg', 'bg-bg'],
  ['Selvarin', 'ru-RU', 'Қазақша', 'kk', 'kk-KZ'],
  ['Brisquel', 'ru-RU', 'Français', 'fr', 'FR'],
  ['Pirrel', 'el', '', 'gr', 'el_gr'],
  ['Trevallo', 'en-GB', 'Ελληνικά', 'gr', 'el_gr'],
  ['Pellathor', 'de', '', 'de', 'de-de'],
];

for (const [property, phone, choice, language, code] of GUESTS) {
  test.describe(() => {
    // Playwright sets a locale for a file or a group, not within a running test, so each row has
    // its own group.
    test.use({ locale: phone });

    test(`${property} speaks "${language}" on a phone in ${phone}${choice && `, once ${choice} is chosen`}`, async ({
      open,
      page,
      logIn,
      backEnd,
      expectedErrors,
    }) => {
      const { global } = sets[property];
      const text = textIn(property, language);
      const menu = page.locator('ion-menu');
      // Opening is repeated until the class appears, as a single call may come before the menu can
      // react. The short timeout lets a lost call give way to the next.
      const openMenu = () =>
        expect(async () => {
          await menu.evaluate((element: HTMLIonMenuElement) => element.open(false));
          await expect(menu).toHaveClass(/show-menu/, { timeout: 1000 });
        }).toPass();

      // Spreading a false value adds nothing, so only a property with a landing page gets its
      // hotel in advance.
      await store(page, { walkthroughNeverShow: 'true', ...(global.hasLandingPage && { hotelId: '1', groupHotelId: '1' }) });
      await logIn();
      await open('/tabs/home', property);
      await expect(page.locator('app-home ion-content').first()).toBeVisible();
      if (choice) {
        await openMenu();
        await menu.locator('button.language').click();
        await page.getByRole('radio', { name: choice }).click();
        // The choice reloads the page, and the wait must begin before the click, or the load could
        // pass unnoticed.
        await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'OK' }).click()]);
      }

      await expect(page.locator('html')).toHaveAttribute('lang', language === 'gr' ? 'el' : language);
      await expect(page.locator('app-home ion-content').first()).toBeVisible();
      // Where there is an embedded tree for the language, the session's configuration must hold
      // its screens. Otherwise the path of the last page tree request must end in the code, as in
      // '/el_gr'. Only the last counts, because the start before a choice may have asked in the
      // phone's language.
      const tree = embeddedIn(sets[property]).find(({ keys }) => keys.includes(language));
      if (tree) {
        const shown = await page.evaluate(() => JSON.parse(sessionStorage.zelmarConfiguration as string) as unknown);
        expect(shown).toMatchObject({ screens_data: tree.document.screens_data });
      } else {
        await expect.poll(async () => (await backEnd.requests('pagetree')).at(-1)?.path).toMatch(new RegExp(`/${code}$`));
      }
      if (!global.disableSidebar) {
        await openMenu();
        await expect(menu.getByRole('button', { name: text('App Settings') })).toBeVisible();
      }

      // Each of these starts the app again.
      await page.goto('/preferences');
      await page.getByRole('checkbox', { name: text('Preferences.QuietRoom') }).click();
      expectedErrors.push(/500/);
      await backEnd.answer({ path: 'customerPreferences/set', status: 500 });
      await page.getByRole('button', { name: text('Common.Submit') }).click();
      await expect(page.getByRole('alertdialog')).toContainText(globalVariables.globalErrorMap[language]);

      // The app starts afresh here without another choice, so this request also shows that the
      // language outlasts a reload.
      await page.goto('/fast-check-in');
      await expect(page.getByText(text('FastCheckIn.FAST CHECK-IN')).first()).toBeVisible();
      await expect.poll(async () => (await backEnd.requests('fastcheckin/jsonform')).at(-1)?.path).toMatch(new RegExp(`/${code}$`));
    });
  });
}

test.describe(() => {
  test.use({ locale: 'ru-RU' });

  test('the walkthrough and the calendars follow the language', async ({ open, page }) => {
    // The clock has to stand still before the app opens: the calendar then begins in June 2030,
    // whose 21st is a Friday.
    await page.clock.setFixedTime('2030-06-20T12:00');
    await open('/', 'Morvayne');
    await expect(page.getByText('БРОНИРУЙТЕ ВЫГОДНО')).toBeVisible();

    await store(page, { hotelId: '1', groupHotelId: '1' });
    await page.goto('/booking/booking-search');
    await page.getByRole('button', { name: 'Заезд' }).click();
    await expect(page.getByText('июнь 2030')).toBeVisible();
    await expect(page.getByRole('columnheader').first()).toHaveText('Пн');
    await expect(page.getByRole('button', { name: 'пятница 21 июня 2030' })).toBeVisible();
  });
});

test('a Greek title in capitals has no accents', async ({ open, page }) => {
  await store(page, { language: 'gr', languageChangedManually: 'true' });
  await open('/tabs/home/photo-library', 'Pirrel');
  // toHaveText reads the text in the DOM, which a CSS text-transform leaves as it is, so the
  // capitals without accents must be in the text itself.
  await expect(page.locator('app-photo-library ion-title')).toHaveText('ΦΩΤΟΓΡΑΦΙΕΣ');
});

for (const [language, arrival, month] of [
  ['de', 'Anreise', /Juni 2030/],
  // Whether a browser has Kazakh names depends on its build.
  ['kk', 'Келу', /маусым|June 2030/],
] as const) {
  test(`the date dialog names the month for a guest who reads "${language}"`, async ({ open, page }) => {
    await page.clock.setFixedTime('2030-06-20T12:00');
    await store(page, { language, languageChangedManually: 'true', walkthroughNeverShow: 'true', hotelId: '1', groupHotelId: '1' });
    await page.route('**/i18n/morvayne/kk.json', (route) => route.fulfill({ json: textsOf('morvayne', 'kk') }));
    await open('/log-in', 'Morvayne');
    await page.getByRole('button', { name: arrival }).click();
    await expect(page.locator('ion-datetime').getByText(month)).toBeVisible();
  });
}

for (const [property, language, files] of [
  ['Morvayne', 'en', []],
  ['Morvayne', 'de', []],
  ['Brisquel', 'fr', []],
  ['Morvayne', 'gr', ['eb-garamond-greek', 'manrope-greek']],
  ['Nurbain', 'bg', ['eb-garamond-cyrillic', 'manrope-cyrillic']],
  ['Selvarin', 'ru', ['eb-garamond-cyrillic', 'manrope-cyrillic']],
  ['Selvarin', 'kk', ['eb-garamond-cyrillic', 'eb-garamond-cyrillic-ext', 'onest-cyrillic', 'onest-cyrillic-ext']],
] as const) {
  test(`the app's fonts have every letter of "${language}", and its guests load no other script`, async ({ open, page, context }) => {
    const loaded = new Set<string>();
    // A URL with 'manrope-greek-wght-normal' adds 'manrope-greek'; other requests match nothing
    // and are passed over. The listener must be there before the app opens, or early fonts would
    // be missed.
    page.on('request', (request) =>
      /([\w-]+)-wght-normal/
        .exec(request.url())
        ?.slice(1)
        .forEach((font) => loaded.add(font)),
    );
    await store(page, { language, languageChangedManually: 'true', walkthroughNeverShow: 'true', hotelId: '1', groupHotelId: '1' });
    await open('/log-in', property);
    await expect(page.locator('app-log-in form')).toBeVisible();

    // The languages' own names show only in the dialog that offers them.
    const texts = JSON.stringify({
      ...textsOf(properties[property].hotelName, language),
      Bulgarian: '',
      Greek: '',
      Kazakh: '',
      Russian: '',
    });
    // The copy in capitals adds letters that appear only when a text is shown in upper case. The
    // set keeps one of each, which makes a short sample of the whole language.
    const letters = [...new Set(`${texts.toUpperCase()}${texts}`.match(/\p{L}/gu))].join(' ');
    await page.evaluate(async (sample) => {
      document.body.insertAdjacentHTML('afterbegin', `<h1 id="heading">${sample}</h1><p id="body">${sample}</p>`);
      // Measuring forces a layout, which makes the browser request the fonts for the new letters.
      // Without it, fonts.ready could resolve before any of them had begun to load.
      document.body.getBoundingClientRect();
      await document.fonts.ready;
    }, letters);

    const devTools = await context.newCDPSession(page);
    await devTools.send('DOM.enable');
    await devTools.send('CSS.enable');
    const { root } = await devTools.send('DOM.getDocument');
    for (const selector of ['#heading', '#body']) {
      const { nodeId } = await devTools.send('DOM.querySelector', { nodeId: root.nodeId, selector });
      // The browser lists the fonts that really drew the node. [true] means that web fonts drew
      // every letter; a single letter from a system font would add false.
      const areOwn = async () => [
        ...new Set((await devTools.send('CSS.getPlatformFontsForNode', { nodeId })).fonts.map((font) => font.isCustomFont)),
      ];
      await expect.poll(areOwn, selector).toEqual([true]);
    }
    // The list is sorted, so the names in the table must be in alphabetical order. Latin files are
    // left out, but one ending in '-latin-ext' would count as another script.
    expect([...loaded].filter((font) => !font.endsWith('-latin')).sort()).toEqual(files);
  });
}
