import type { Page } from '@playwright/test';

/** What the phone's functions answer, by plug-in and function. */
export type PhoneAnswers = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

interface App {
  readonly listeners: Record<string, ((data: unknown) => void)[]>;
}

const USUAL: PhoneAnswers = {
  App: { getInfo: { name: 'Stayvane', id: 'app.stayvane', version: '4.4.2', build: '40402' } },
  AppUpdate: { getAppUpdateInfo: { currentVersionCode: '40402', availableVersionCode: '40410' }, openAppStore: null },
  Device: { getInfo: { model: 'Phone', osVersion: '17', platform: 'android' }, getId: { identifier: 'phone-1' } },
  PushNotifications: { requestPermissions: { receive: 'denied' } },
  StatusBar: { setStyle: null },
};

/** Lets the app believe that it runs on a phone. The result tells it what happens there, such as a link that opens it. */
export const onPhone = async (page: Page, answers: PhoneAnswers = {}): Promise<(event: string, data?: object) => Promise<void>> => {
  await page.addInitScript(
    (plugins) => {
      const listeners: App['listeners'] = {};
      Object.assign(globalThis, {
        listeners,
        CapacitorCustomPlatform: { name: 'android' },
        Capacitor: {
          isNativePlatform: () => true,
          PluginHeaders: Object.entries(plugins).map(([name, functions]) => ({
            name,
            methods: [
              ...Object.keys(functions).map((key) => ({ name: key, rtype: 'promise' })),
              { name: 'addListener', rtype: 'callback' },
            ],
          })),
          nativePromise: (name: string, key: string) => Promise.resolve(plugins[name]?.[key]),
          nativeCallback: (_name: string, _key: string, { eventName }: { eventName: string }, listener: (data: unknown) => void) => {
            (listeners[eventName] ??= []).push(listener);
            return Promise.resolve('1');
          },
        },
      });
    },
    { ...USUAL, ...answers },
  );
  return async (event, data) => {
    // A phone keeps its news until the app listens.
    await page.waitForFunction((name) => (globalThis as unknown as App).listeners[name], event);
    await page.evaluate(([name, value]) => (globalThis as unknown as App).listeners[name]?.forEach((listener) => listener(value)), [
      event,
      data,
    ] as const);
  };
};
