import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import * as properties from '../src/app/configurations/environments';
import { buildApp } from './app-build.ts';
import { chosenProperty, defines } from './property.ts';
import { installation, run } from './run.ts';
import { writeTexts } from './texts.ts';

// npm run native -- android Nurbain
const [platform = '', ...names] = process.argv.slice(2);
if (platform !== 'android' && platform !== 'ios') {
  console.error('Name the kind of phone and the property: npm run native -- android Nurbain');
  process.exit(1);
}
const [property] = chosenProperty(names);

Object.assign(globalThis, { SETTINGS: installation() });
const { appNameOf, settings } = await import('../src/environments/settings');
const { hotelName } = properties[property];

// An app id may not contain the dash that a property key may.
const id = settings.appId || `app.stayvane.${hotelName.toLowerCase().replaceAll('-', '')}`;
const name = appNameOf(property);
const version = settings.appVersion;
/** Grows with the version: 1.2.3 is 10203. */
const build = version.split('.').reduce((sum, part) => sum * 100 + Number(part), 0);
const folder = `${platform}/${property}`;

const edit = (file: string, changes: readonly (readonly [RegExp, string])[]): void => {
  const text = readFileSync(`${folder}/${file}`, 'utf8');
  writeFileSync(
    `${folder}/${file}`,
    changes.reduce((changed, [from, to]) => changed.replace(from, to), text),
  );
};

/** Sets up a new native project: permissions, their usage descriptions, and the app's id as URL scheme for deep links. */
const prepare = {
  android: () => {
    const permissions = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'READ_CALENDAR', 'WRITE_CALENDAR', 'POST_NOTIFICATIONS'];
    edit('app/src/main/AndroidManifest.xml', [
      // Keeps a remembered login out of backups.
      [/allowBackup="true"/, 'allowBackup="false"'],
      [
        /(?=\n<\/manifest>)/,
        permissions.map((permission) => `\n    <uses-permission android:name="android.permission.${permission}" />`).join(''),
      ],
      [
        /(?=\n\s*<\/activity>)/,
        `
            <intent-filter>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="@string/custom_url_scheme" />
            </intent-filter>`,
      ],
    ]);
  },
  ios: () => {
    const place = 'Shows where you are on the map of the resort.';
    const calendar = 'Adds your bookings to your calendar.';
    const camera = 'Takes a photo of your travel document for the online check-in.';
    const texts = {
      NSCameraUsageDescription: camera,
      // The camera plugin refuses to start without these two, though no photo is read from or saved to the library.
      NSPhotoLibraryUsageDescription: camera,
      NSPhotoLibraryAddUsageDescription: camera,
      NSLocationWhenInUseUsageDescription: place,
      NSLocationAlwaysAndWhenInUseUsageDescription: place,
      NSCalendarsUsageDescription: calendar,
      NSCalendarsWriteOnlyAccessUsageDescription: calendar,
      NSCalendarsFullAccessUsageDescription: calendar,
    };
    const entries = Object.entries(texts).map(([key, text]) => `\t<key>${key}</key>\n\t<string>${text}</string>\n`);
    const scheme = `\t<key>CFBundleURLTypes</key>\n\t<array><dict><key>CFBundleURLSchemes</key><array><string>${id}</string></array></dict></array>\n`;
    edit('App/App/Info.plist', [[/(?=<\/dict>\s*<\/plist>)/, entries.join('') + scheme]]);
    const forwardingMethod = (event: string, argument: string, type: string, name: string) => `
    func application(_ application: UIApplication, ${event} ${argument}: ${type}) {
        NotificationCenter.default.post(name: .${name}, object: ${argument})
    }
`;
    edit('App/App/AppDelegate.swift', [
      [
        /(?=\}\s*$)/,
        forwardingMethod(
          'didRegisterForRemoteNotificationsWithDeviceToken',
          'deviceToken',
          'Data',
          'capacitorDidRegisterForRemoteNotifications',
        ) +
          forwardingMethod(
            'didFailToRegisterForRemoteNotificationsWithError',
            'error',
            'Error',
            'capacitorDidFailToRegisterForRemoteNotifications',
          ),
      ],
    ]);
  },
};

writeTexts([property]);
await buildApp(defines(property));

const LiveUpdate = {
  publicKey: settings.codePushPublicKey,
  readyTimeout: 10_000,
  autoBlockRolledBackBundles: true,
  autoDeleteBundles: true,
};
writeFileSync(
  'capacitor.config.json',
  JSON.stringify({
    appId: id,
    appName: name,
    webDir: 'dist/app',
    [platform]: { path: folder },
    plugins: {
      // The back end is another origin, whose session cookie an iPhone's web view may refuse. Text bodies go out unchanged.
      CapacitorHttp: { enabled: true },
      CapacitorCookies: { enabled: true },
      ...(settings.codePushPublicKey && { LiveUpdate }),
    },
  }),
);

if (existsSync(folder)) await run('cap', ['sync', platform]);
else {
  await run('cap', ['add', platform]);
  prepare[platform]();
}
if (platform === 'android') {
  edit('app/build.gradle', [
    [/versionCode \d+/, `versionCode ${build}`],
    [/versionName ".*"/, `versionName "${version}"`],
  ]);
} else {
  edit('App/App.xcodeproj/project.pbxproj', [
    [/CURRENT_PROJECT_VERSION = .*;/g, `CURRENT_PROJECT_VERSION = ${build};`],
    [/MARKETING_VERSION = .*;/g, `MARKETING_VERSION = ${version};`],
  ]);
}
console.log(`The project of ${name} is in ${folder}.`);
