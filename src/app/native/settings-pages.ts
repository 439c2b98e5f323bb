import { Capacitor, registerPlugin } from '@capacitor/core';

interface NativeSettings {
  openAndroid(page: { option: string }): Promise<unknown>;
  openIOS(page: { option: string }): Promise<unknown>;
}

const NativeSettings = registerPlugin<NativeSettings>('NativeSettings');

/** The phone's settings pages that the app sends its guests to. iOS opens none but the app's own. */
const PAGES = { location: 'location', nfc: 'nfc_settings' } as const;

/** Opens a page of the phone's settings; where there is none, as in a browser, nothing happens. */
export const openSettings = (page: keyof typeof PAGES): void => {
  const opened =
    Capacitor.getPlatform() === 'ios' ? NativeSettings.openIOS({ option: 'app' }) : NativeSettings.openAndroid({ option: PAGES[page] });
  opened.catch(() => undefined);
};
