interface NativeSettings {
  openAndroid(page: { option: string }): Promise<unknown>;
  openIOS(page: { option: string }): Promise<unknown>;
}

/** The phone's settings pages that the app sends its guests to. iOS opens none but the app's own. */
const PAGES = { location: 'location', nfc: 'nfc_settings' } as const;

const open = async (option: string): Promise<void> => {
  const { Capacitor, registerPlugin } = await import('@capacitor/core');
  const settings = registerPlugin<NativeSettings>('NativeSettings');
  await (Capacitor.getPlatform() === 'ios' ? settings.openIOS({ option: 'app' }) : settings.openAndroid({ option }));
};

/** Opens a page of the phone's settings; where there is none, as in a browser, nothing happens. */
export const openSettings = (page: keyof typeof PAGES): void => void open(PAGES[page]).catch(() => undefined);
