import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import * as sets from '../src/app/configurations';
import * as properties from '../src/app/configurations/environments';
import { appNameOf, settings as defaults } from '../src/environments/settings';
import { nameDemoValues } from './accounts.ts';
import { buildApp } from './app-build.ts';
import { languagesOf } from './languages.ts';
import { androidPlugins, firebaseFile, prepareAndroid, updateAndroid } from './native/android.ts';
import { prepareIos, updateIos } from './native/ios.ts';
import { oldWebViewPage } from './native/old-web-view.ts';
import type { NativeApp } from './native/project.ts';
import { chosenProperty, defines } from './property.ts';
import { fail, installation, run } from './run.ts';
import { writeTexts } from './texts.ts';

// npm run native -- android Nurbain
const [platform = '', ...names] = process.argv.slice(2);
if (platform !== 'android' && platform !== 'ios') {
  console.error('Name the kind of phone and the property: npm run native -- android Nurbain');
  process.exit(1);
}
const [property] = chosenProperty(names);
const settings = { ...defaults, ...installation() };
const { hotelName } = properties[property];

const name = appNameOf(property, settings);
const app: NativeApp = {
  folder: `${platform}/${property}`,
  // An app id may not contain the dash that a property key may.
  id: settings.appId || `app.stayvane.${hotelName.toLowerCase().replaceAll('-', '')}`,
  version: settings.appVersion,
  // 1.2.3 is 10203.
  build: settings.appVersion.split('.').reduce((sum, part) => sum * 100 + Number(part), 0),
};

/** The oldest version of a browser that the app is built for. */
const leastVersion = (browser: 'Chrome' | 'iOS'): string => {
  const [, version] = new RegExp(`^${browser} >= (\\S+)$`, 'm').exec(readFileSync('.browserslistrc', 'utf8')) ?? [];
  return version ?? fail(`.browserslistrc has no line "${browser} >= …".`);
};

writeTexts([property]);
await buildApp(defines(property), 'dist/app', name);

const errorPath = 'old-web-view.html';
const ofPlatform = {
  android: () => ({
    android: { path: app.folder, minWebViewVersion: Number(leastVersion('Chrome')), includePlugins: androidPlugins(app) },
    server: { errorPath },
  }),
  ios: () => ({ ios: { path: app.folder } }),
};
if (platform === 'android') writeFileSync(`dist/app/${errorPath}`, oldWebViewPage(name, languagesOf(sets[property].global)));

const LiveUpdate = {
  publicKey: settings.codePushPublicKey,
  readyTimeout: 10_000,
  autoBlockRolledBackBundles: true,
  autoDeleteBundles: true,
};
writeFileSync(
  'capacitor.config.json',
  JSON.stringify({
    appId: app.id,
    appName: name,
    webDir: 'dist/app',
    ...ofPlatform[platform](),
    plugins: {
      // The back end is another origin, whose session cookie an iPhone's web view may refuse. Text bodies go out unchanged.
      CapacitorHttp: { enabled: true },
      CapacitorCookies: { enabled: true },
      ...(settings.codePushPublicKey && { LiveUpdate }),
    },
  }),
);

const isNew = !existsSync(app.folder);
await run('cap', [isNew ? 'add' : 'sync', platform]);
if (platform === 'android') {
  if (isNew) prepareAndroid(app);
  updateAndroid(app);
} else {
  if (isNew) prepareIos(app);
  updateIos(app, leastVersion('iOS'));
}
console.log(`The project of ${name} is in ${app.folder}.`);
if (platform === 'android' && !existsSync(firebaseFile(app))) {
  console.warn(`Push messages are off. For them, add ${firebaseFile(app)} from the property's Firebase project, and run this again.`);
}
nameDemoValues(property);
