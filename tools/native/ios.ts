import { readFileSync, writeFileSync } from 'node:fs';
import { privacyManifest } from './privacy-manifest.ts';
import { edit, type NativeApp } from './project.ts';

const PROJECT = 'App/App.xcodeproj/project.pbxproj';

const place = 'Shows where you are on the map of the resort.';
const calendar = 'Adds your bookings to your calendar.';
const camera = 'Takes a photo of your travel document for the online check-in.';
const USAGE = {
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

const forwardingMethod = (event: string, argument: string, type: string, name: string): string => `
    func application(_ application: UIApplication, ${event} ${argument}: ${type}) {
        NotificationCenter.default.post(name: .${name}, object: ${argument})
    }
`;

/** Sets up a new project: usage descriptions, the app's id as URL scheme for deep links, and the events of push messages. */
export const prepareIos = ({ folder, id }: NativeApp): void => {
  const entries = Object.entries(USAGE).map(([key, text]) => `\t<key>${key}</key>\n\t<string>${text}</string>\n`);
  const scheme = `\t<key>CFBundleURLTypes</key>\n\t<array><dict><key>CFBundleURLSchemes</key><array><string>${id}</string></array></dict></array>\n`;
  edit(`${folder}/App/App/Info.plist`, [[/(?=<\/dict>\s*<\/plist>)/, entries.join('') + scheme]]);
  edit(`${folder}/App/App/AppDelegate.swift`, [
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
};

/** Writes the privacy manifest, and adds it to the app's target if it isn't there yet. */
const addPrivacyManifest = (folder: string): void => {
  const file = 'PrivacyInfo.xcprivacy';
  writeFileSync(`${folder}/App/App/${file}`, privacyManifest);
  if (readFileSync(`${folder}/${PROJECT}`, 'utf8').includes(file)) return;
  // Any ids will do that the project doesn't have yet.
  const [reference, resource] = ['5AFE00010000000000000000', '5AFE00020000000000000000'];
  edit(`${folder}/${PROJECT}`, [
    [
      /(?=\/\* End PBXBuildFile section)/,
      `\t\t${resource} /* ${file} in Resources */ = {isa = PBXBuildFile; fileRef = ${reference} /* ${file} */; };\n`,
    ],
    [
      /(?=\/\* End PBXFileReference section)/,
      `\t\t${reference} /* ${file} */ = {isa = PBXFileReference; lastKnownFileType = text.xml; path = ${file}; sourceTree = "<group>"; };\n`,
    ],
    [/(?<=\/\* App \*\/ = \{\s+isa = PBXGroup;\s+children = \(\n)/, `\t\t\t\t${reference} /* ${file} */,\n`],
    [/(?<=isa = PBXResourcesBuildPhase;[^(]+files = \(\n)/, `\t\t\t\t${resource} /* ${file} in Resources */,\n`],
  ]);
};

/** Brings a project up to date: the version, the least iOS version and the privacy manifest. */
export const updateIos = ({ folder, version, build }: NativeApp, leastVersion: string): void => {
  addPrivacyManifest(folder);
  edit(`${folder}/${PROJECT}`, [
    [/CURRENT_PROJECT_VERSION = .*;/g, `CURRENT_PROJECT_VERSION = ${build};`],
    [/MARKETING_VERSION = .*;/g, `MARKETING_VERSION = ${version};`],
    [/IPHONEOS_DEPLOYMENT_TARGET = .*;/g, `IPHONEOS_DEPLOYMENT_TARGET = ${leastVersion};`],
  ]);
};
