/** The phone's settings pages that the app sends its guests to. iOS opens none but the app's own. */
const PAGES = { location: 'Location', nfc: 'NfcSettings' } as const;

/** Opens a page of the phone's settings; where there is none, as in a browser, nothing happens. */
export const openSettings = (page: keyof typeof PAGES): void =>
  void import('capacitor-native-settings')
    .then(({ AndroidSettings, IOSSettings, NativeSettings }) =>
      NativeSettings.open({ optionAndroid: AndroidSettings[PAGES[page]], optionIOS: IOSSettings.App }),
    )
    .catch(() => undefined);
