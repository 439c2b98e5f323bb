import type { PropertyName } from '../src/app/configurations';
import { expect, test } from './app.ts';

const property = { groupHotelId: '1', hotelId: '1' };
const seen = { walkthroughNeverShow: 'true' };
const remembered = { rememberMeAction: 'sealed' };

interface Phone {
  readonly stored?: Readonly<Record<string, string>>;
  readonly loggedIn?: boolean;
  /** By default the root. */
  readonly address?: string;
}

const starts: [PropertyName, Phone, screen: string][] = [
  ['CalverinResort', {}, '/tabs/home'],
  // Starts with the login page.
  ['CostaLusandroNew', {}, '/log-in'],
  ['CostaLusandroNew', { address: '/tabs/home' }, '/log-in'],
  ['CostaLusandroNew', { stored: { ...remembered, hotelId: '4' } }, '/tabs/home'],
  ['CostaLusandroNew', { stored: remembered }, '/log-in'],
  ['CostaLusandroNew', { stored: { hotelId: '4' }, loggedIn: true }, '/tabs/home'],
  ['CostaLusandroNew', { loggedIn: true }, '/log-in'],
  // Has a walkthrough, then a choice of properties.
  ['Morvayne', {}, '/walkthrough'],
  ['Morvayne', { stored: seen }, '/landing'],
  ['Morvayne', { stored: { ...seen, ...property } }, '/tabs/home'],
  // Needs a property and a login.
  ['Nurbain', {}, '/landing'],
  ['Nurbain', { stored: property }, '/landing'],
  ['Nurbain', { stored: property, loggedIn: true }, '/tabs/home'],
  ['Nurbain', { loggedIn: true, address: '/tabs/home' }, '/landing'],
  // Chooses the property on a screen of its own.
  ['Drumvale', {}, '/landing/results'],
  ['Drumvale', { address: '/tabs/home' }, '/landing/results'],
  // Has lost the hotel that the guest had chosen.
  ['Querrow', { stored: property }, '/landing'],
  // Opened where no login may be held.
  ['CalverinResort', { loggedIn: true, address: '/log-in' }, '/tabs/home'],
];

for (const [name, { stored = {}, loggedIn = false, address = '/' }, screen] of starts) {
  const phone = [...Object.keys(stored), ...(loggedIn ? ['a login'] : [])].join(', ') || 'nothing';
  test(`${name} with ${phone} opens ${address} at ${screen}`, async ({ open, page, logIn }) => {
    await page.addInitScript((values) => Object.assign(localStorage, values), stored);
    if (loggedIn) await logIn();
    await open(address, name);
    await expect(page).toHaveURL(screen);
    await expect(page.locator('ion-router-outlet > :not(.ion-page-invisible) ion-content').first()).toBeVisible();
  });
}
