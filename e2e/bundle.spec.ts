/*
 * Checks what goes into a build, mostly without a browser: bundles are made in memory and searched
 * as text for brands, module paths, locale codes and salts, and the settings helpers are called
 * with made-up installations. Lists of names are mostly compared exactly, so an extra entry fails
 * just as a missing one does. The later tests cover the Android push plugin, the scripts that home
 * loads in a browser, and commands that must stop with a sentence and exit status 1.
 */
import { build } from 'esbuild';
import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import type { PropertyName } from '../src/app/configurations';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { defaultSalts } from '../src/environments/settings.ts';
import { demoSettings, missingDocuments, settingsFor } from '../tools/accounts.ts';
import { configurationBundle } from '../tools/configuration-bundle.ts';
import { localSettings } from '../tools/local-settings.ts';
import { androidPlugins, firebaseFile } from '../tools/native/android.ts';
import { globalsOf } from '../tools/property.ts';
import { NODE } from '../tools/run.ts';
import { expect, test } from './app.ts';

test('a build holds the configuration of its own property alone', async () => {
  for (const [property, { hotelName }] of Object.entries(properties)) {
    const bundle = await configurationBundle(property);
    const brands = [...bundle.matchAll(/brand\("(.+?)"\)/g)].map(([, key]) => key);
    expect(brands, property).toEqual([hotelName]);

    // The bundler heads each module with its path.
    const folders = (file: string) => [...new Set(bundle.match(new RegExp(`(?<=^// src/app/configurations/)[\\w-]+(?=/${file})`, 'gm')))];
    const isEmbedded = !!sets[property as PropertyName].global.zelmalConfig;
    // In an embedded build the zelmar- files must come from the same folders as the global ones,
    // and the page tree from "shared". Otherwise the bundle may hold neither.
    expect(folders('zelmar-'), property).toEqual(isEmbedded ? folders('global') : []);
    expect(folders('page-tree'), property).toEqual(isEmbedded ? ['shared'] : []);
  }
});

for (const [property, locales] of [
  ['CalverinResort', ['en-US']],
  ['Morvayne', ['de', 'el', 'en-US', 'ru']],
  ['Dessarine', ['de', 'en-US', 'fr']],
] as const) {
  test(`a build of ${property} holds the names of days and months in its own languages alone`, async () => {
    const { outputFiles } = await build({
      entryPoints: ['src/app/services/utils/format/date-locale.ts'],
      define: { LEFT_OUT: '{}', ...globalsOf(property) },
      bundle: true,
      format: 'esm',
      minify: true,
      write: false,
    });
    // The pattern has no room for a space after the colon, so it relies on the minified form. If
    // nothing matches, the result is undefined and the comparison fails.
    expect(outputFiles[0]?.text.match(/(?<=code:")[\w-]+/g)?.sort()).toEqual(locales);
  });
}

test('a build holds the accounts that its set uses, and no other', () => {
  // Passwords and salts are spelled as a name followed by "-password", which is how the search
  // below recognises the account. The name itself must have no hyphen: "check-in-password" would
  // be found as "in".
  const installation = {
    smartLocks: { url: '/locks', apiKey: 'lock-key', apiSecret: 'lock-secret', username: 'lock-user', password: 'lock-password' },
    taxi: { user: 'taxi-user', password: 'taxi-password' },
    swapTestApi: { url: '/rooms', username: 'room-user', password: 'room-password', imageApi: '/rooms/images' },
    loyalty: { client: '100', salt: 'loyalty-password' },
    webCheckIn: { url: '/check-in', salt: 'checkIn-password', alphabet: 'abc' },
  };
  const accounts = (property: PropertyName, switches = {}) => {
    const settings = settingsFor(property, { ...installation, property: switches });
    // Addresses have to survive even where the account beside them is left out.
    expect(settings).toMatchObject({ smartLocks: { url: '/locks' }, swapTestApi: { url: '/rooms', imageApi: '/rooms/images' } });
    return JSON.stringify(settings).match(/\w+(?=-password)/g) ?? [];
  };
  // The names come in the order in which the settings are written out, so these lists depend on
  // that order.
  expect(accounts('Zandrel')).toEqual(['lock', 'room', 'loyalty']);
  expect(accounts('Morvayne')).toEqual(['taxi', 'room', 'loyalty', 'checkIn']);
  expect(accounts('Pirrel')).toEqual(['loyalty']);
  expect(accounts('Selvarin')).toEqual([]);
  // The back end's page tree may lead anywhere.
  expect(accounts('Selvarin', { zelmarPagetree: true })).toEqual(['taxi', 'room', 'loyalty']);
});

for (const [property, salts] of [
  ['Morvayne', ['loyalty', 'webCheckIn']],
  ['Pirrel', ['loyalty']],
  ['Selvarin', []],
] as const) {
  test(`a build of ${property} without accounts of its own holds the default salts that it uses, and no other`, async () => {
    const { outputFiles } = await build({
      entryPoints: ['src/environments/environment.ts'],
      define: { LEFT_OUT: '{}', ...globalsOf(property, {}) },
      bundle: true,
      format: 'esm',
      write: false,
    });
    // Looks for the salts themselves in the text. The names found follow the order of
    // defaultSalts, which the table above has to keep.
    const held = Object.entries(defaultSalts).filter(([, salt]) => outputFiles[0]?.text.includes(salt));
    expect(held.map(([name]) => name)).toEqual(salts);
  });
}

test('a build names the settings that its set uses and that only the local back end understands', () => {
  const ofAll = ['backEnd', 'assetsSrc', 'map', 'privacyPolicy', 'termsAndConditions'];
  expect(demoSettings('Feldra', {})).toEqual(ofAll);
  expect(demoSettings('Morvayne', {})).toEqual(expect.arrayContaining([...ofAll, 'publicIpUrl', 'cabsApiUrl', 'loyalty', 'webCheckIn']));
  const installation = {
    backEnd: 'https://hotel.example/backend',
    assetsSrc: 'https://hotel.example/bucket/',
    map: { tiles: '/backend/outside/tiles/{z}/{x}/{y}.svg', credit: 'A map' },
    property: { termsAndConditions: 'https://hotel.example/terms' },
  };
  // The map is still named because its tiles come from a path under /backend. The terms are not,
  // as the property sets its own address for them.
  expect(demoSettings('Feldra', installation)).toEqual(['map', 'privacyPolicy']);
  // Empty general addresses count as missing, but the property's own terms outweigh the empty one,
  // so only the privacy policy is left.
  expect(missingDocuments('Feldra', { ...installation, privacyPolicy: '', termsAndConditions: '' })).toEqual(['privacyPolicy']);
});

test('npm start keeps what a developer tries out, and leaves out what leads away from the local back end', () => {
  const swapTestApi = { url: '/backend/outside/swap', username: 'demo', password: 'demo', imageApi: '/bucket/swap/booking' };
  // None of these may survive: a bare host, an address without a scheme, a full address inside an
  // object, and even "/ip.json", which is a local path but not under /backend or /bucket as those
  // of swapTestApi are.
  const outside = {
    backEnd: 'hotel.example',
    assetsSrc: '//hotel.example/bucket/',
    publicIpUrl: '/ip.json',
    map: { tiles: 'https://hotel.example/{z}/{x}/{y}.png', credit: 'A map' },
    firebase: { projectId: 'hotel' },
  };
  const property = { homeGuestInfo: true, additionalBookingTypes: { iHost: true } };
  const installation = { appName: 'Trial', swapTestApi, ...outside, property: { ...property, didorazUrl: 'https://tables.example/' } };
  // Within the property's settings only the outside address goes; the switches beside it stay.
  expect(localSettings(installation)).toEqual({ appName: 'Trial', swapTestApi, property });
});

// Playwright insists on a destructured first parameter, so the empty braces have to stay to reach
// testInfo.
test('an Android app gets the push plugin once the file of its Firebase project is there', ({}, testInfo) => {
  const app = { folder: testInfo.outputPath() };
  // Taken before the file exists, so that the comparison below shows only what the file adds.
  const without = androidPlugins(app);
  mkdirSync(`${app.folder}/app`);
  writeFileSync(firebaseFile(app), '{}');
  expect(androidPlugins(app).filter((name) => !without.includes(name))).toEqual(['@capacitor/push-notifications']);
});

test('home loads a handful of scripts, not one for each piece that Angular cuts', async ({ open, page }) => {
  // What loads once the browser is idle doesn't count, so here it never is.
  await page.addInitScript(() => Object.assign(globalThis, { requestIdleCallback: () => 0 }));
  const scripts: string[] = [];
  // Listens before the page is opened, or the first scripts would be missed.
  page.on('request', (request) => {
    if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname);
  });
  await open('/tabs/home');
  await expect(page.getByRole('button', { name: 'Eat & drink' })).toBeVisible();
  const message = `Guests wait for all of these before they see home, so joinHome in tools/app-build.ts should join them:\n${scripts.join('\n')}`;
  expect(scripts.length, message).toBeLessThan(10);
});

test('a set that is registered but gone stops a build with a sentence', ({}, testInfo) => {
  const folder = testInfo.outputPath('src/app/configurations');
  mkdirSync(folder, { recursive: true });
  // The index names a module that is never written, which is all that the command has to trip
  // over.
  writeFileSync(`${folder}/index.ts`, `export { default as Gone } from './gone';`);
  const { status, stderr } = spawnSync('node', [...NODE, `${folder}/index.ts`], { encoding: 'utf8' });
  // Anchored at both ends, and the dot doesn't match a line break, so a stack trace after the
  // sentence would fail.
  expect(stderr).toMatch(/^src\/app\/configurations\/index\.ts names "\.\/gone", which is gone\. .+\n$/);
  expect(status).toBe(1);
});

test('the Angular CLI alone stops with a sentence', ({}, testInfo) => {
  // Overrides a value that the tests may have inherited from the script that started them.
  const env = { ...process.env, FROM_SCRIPTS: '' };
  const { status, stderr } = spawnSync('ng', ['build', '--output-path', testInfo.outputPath()], { encoding: 'utf8', env });
  expect(stderr).toContain('Use npm run build, or npm start.');
  expect(status).toBe(1);
});
