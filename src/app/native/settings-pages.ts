/** The system settings pages that the app opens. iOS allows only the app's own page. */
const PAGES = { location: 'Location', nfc: 'NfcSettings' } as const;

/** Opens a system settings page; does nothing where there is none, as in a browser. */
export const openSettings = (page: keyof typeof PAGES): void =>
  void import('capacitor-native-settings')
    .then(({ AndroidSettings, IOSSettings, NativeSettings }) =>
      NativeSettings.open({ optionAndroid: AndroidSettings[PAGES[page]], optionIOS: IOSSettings.App }),
    )
    .catch(() => undefined);
