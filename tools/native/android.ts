import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { edit, type NativeApp } from './project.ts';

const MANIFEST = 'app/src/main/AndroidManifest.xml';
const PERMISSIONS = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'READ_CALENDAR', 'WRITE_CALENDAR', 'POST_NOTIFICATIONS'];

const everything = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `    <exclude domain="${domain}" path="." />\n`)
  .join('');
const NO_EXTRACTION = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${everything}  </cloud-backup>
  <device-transfer>
${everything}  </device-transfer>
</data-extraction-rules>
`;

/** The file of the property's Firebase project, without which the push plugin ends the app as soon as that registers. */
export const firebaseFile = ({ folder }: Pick<NativeApp, 'folder'>): string => `${folder}/app/google-services.json`;

/** The packages whose plugins the app gets. */
export const androidPlugins = (app: Pick<NativeApp, 'folder'>): string[] => {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as { dependencies: object };
  return Object.keys(dependencies).filter((name) => name !== '@capacitor/push-notifications' || existsSync(firebaseFile(app)));
};

/** Sets up a new project: permissions, and the app's id as URL scheme for deep links. */
export const prepareAndroid = ({ folder }: NativeApp): void =>
  edit(`${folder}/${MANIFEST}`, [
    [
      /(?=\n<\/manifest>)/,
      PERMISSIONS.map((permission) => `\n    <uses-permission android:name="android.permission.${permission}" />`).join(''),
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

/** Brings a project up to date: the version, and rules that keep a guest's data out of clouds and off other phones. */
export const updateAndroid = ({ folder, version, build }: NativeApp): void => {
  const resources = `${folder}/app/src/main/res/xml`;
  mkdirSync(resources, { recursive: true });
  writeFileSync(`${resources}/data_extraction_rules.xml`, NO_EXTRACTION);
  edit(`${folder}/${MANIFEST}`, [
    // From version 12 on, Android still copies the data to a new phone where `allowBackup` alone forbids it.
    [
      /android:allowBackup="\w+"(\s+android:dataExtractionRules="[^"]+")?/,
      'android:allowBackup="false"\n        android:dataExtractionRules="@xml/data_extraction_rules"',
    ],
  ]);
  edit(`${folder}/app/build.gradle`, [
    [/versionCode \d+/, `versionCode ${build}`],
    [/versionName ".*"/, `versionName "${version}"`],
  ]);
};
