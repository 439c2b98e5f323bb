const APP = ['AppFunctionality'];

/**
 * What an installation's servers receive about a guest, with the purposes; Apple's names. Firebase's manifest tells what that collects itself.
 * Nothing is used for tracking. A guest's position goes to the phone's map app alone, for directions.
 */
const COLLECTED: Readonly<Record<string, readonly string[]>> = {
  Name: APP,
  EmailAddress: APP,
  PhoneNumber: APP,
  PhysicalAddress: APP,
  /** Allergies, in an order of food. */
  Health: APP,
  /** The card that secures a room booking. */
  PaymentInfo: APP,
  PurchaseHistory: APP,
  /** Travel documents, at the online check-in. */
  PhotosorVideos: APP,
  /** Messages to the reception. */
  CustomerSupport: APP,
  /** Feedback, and notes on a request. */
  OtherUserContent: APP,
  UserID: [...APP, 'Analytics'],
  /** The token for push messages, and the phone's id at the smart locks. */
  DeviceID: APP,
  /** The names of the screens that a guest opens. */
  ProductInteraction: ['Analytics'],
  /** Birthday, nationality and signature, at the online check-in. */
  OtherDataTypes: APP,
};

/** The system functions that Apple wants a reason for. The live-update plugin keeps its state in the user defaults, and has no manifest. */
const ACCESSED = { UserDefaults: 'CA92.1' };

const strings = (values: readonly string[]): string => `<array>${values.map((value) => `<string>${value}</string>`).join('')}</array>`;

const collected = Object.entries(COLLECTED).map(
  ([type, purposes]) => `
    <dict>
      <key>NSPrivacyCollectedDataType</key><string>NSPrivacyCollectedDataType${type}</string>
      <key>NSPrivacyCollectedDataTypeLinked</key><true/>
      <key>NSPrivacyCollectedDataTypeTracking</key><false/>
      <key>NSPrivacyCollectedDataTypePurposes</key>${strings(purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`))}
    </dict>`,
);

const accessed = Object.entries(ACCESSED).map(
  ([category, reason]) => `
    <dict>
      <key>NSPrivacyAccessedAPIType</key><string>NSPrivacyAccessedAPICategory${category}</string>
      <key>NSPrivacyAccessedAPITypeReasons</key>${strings([reason])}
    </dict>`,
);

/** The contents of an iPhone app's PrivacyInfo.xcprivacy. */
export const privacyManifest = `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
  <key>NSPrivacyTracking</key><false/>
  <key>NSPrivacyTrackingDomains</key><array/>
  <key>NSPrivacyCollectedDataTypes</key>
  <array>${collected.join('')}
  </array>
  <key>NSPrivacyAccessedAPITypes</key>
  <array>${accessed.join('')}
  </array>
</dict>
</plist>
`;
