/*
 * Starts the app of each property at the root and checks the first screen, its content and its
 * pictures. The record is typed by PropertyName, so a property without an entry fails to compile,
 * and each entry becomes a test of its own. Where the start lies under /landing, the test also
 * goes into a property and back.
 */
import type { PropertyName } from '../src/app/configurations';
import { expect, test } from './app.ts';

const home = '/tabs/home';

/** Where the app of each property starts on a new phone. */
const firstScreens: Readonly<Record<PropertyName, string>> = {
  Brannock: '/landing',
  Brisquel: home,
  CalverinResort: home,
  Corvessa: home,
  CostaLusandroNew: '/log-in',
  Derwyn: '/landing',
  Dessarine: home,
  Drumvale: '/landing/results',
  Feldra: home,
  Fenmarra: '/landing/results',
  Gorvath: home,
  Halvesk: home,
  Harrowdel: home,
  LusandroResidences: '/log-in',
  mirandelCollection: home,
  Morvayne: '/walkthrough',
  Nurbain: '/landing',
  Ombrith: home,
  Pellathor: '/walkthrough',
  Pemmory: home,
  Pirrel: home,
  Quellis: home,
  Querrow: '/landing',
  Selvarin: home,
  Silvanu: home,
  StayvaneDemo: home,
  Tamsora: home,
  Toldevin: '/landing',
  TravenDemo: home,
  Trevallo: home,
  Valquin: home,
  VazerEduz: home,
  Veltrano: '/landing',
  VeltranoStaff: '/landing',
  Wendrel: home,
  Wystra: home,
  Yavrel: '/walkthrough',
  Zandrel: '/landing',
};

// Object.entries widens the keys to string, so the cast gives them their type back for open().
for (const [property, screen] of Object.entries(firstScreens) as [PropertyName, string][]) {
  test(`${property} starts at ${screen}, with something to see and no error`, async ({ open, page }) => {
    await open('/', property);
    await expect(page).toHaveURL(screen);
    // Pages that Ionic keeps invisible are left out, and of the rest the last lies on top.
    const content = page.locator('ion-router-outlet > :not(.ion-page-invisible) ion-content').last();
    await expect(content.locator('img, button, ion-button, ion-input, ion-searchbar').filter({ visible: true }).first()).toBeVisible();
    await page.waitForLoadState('networkidle');
    // A picture that is complete but has no width has failed to load. One that is still loading
    // isn't complete and would be passed over, hence the wait for the network before.
    const broken = await page.evaluate(() =>
      [...document.images].filter((image) => image.complete && !image.naturalWidth).map(({ src }) => src),
    );
    expect(broken).toEqual([]);

    // In a group the guest chooses a property and leaves it again.
    if (!screen.startsWith('/landing')) return;
    // Also reached from /landing/results, as in Drumvale, but not from /walkthrough or /log-in.
    await content.locator('li button, .card').first().click();
    await expect(page).not.toHaveURL(screen);
    // The page below may have a "Back" of its own in the document, so the last one is taken.
    await page.getByRole('button', { name: 'Back', exact: true }).last().click();
    await expect(page).toHaveURL(screen);
  });
}
