import type { Page } from '@playwright/test';

/** What the phone's functions answer, by plug-in and function. */
export type PhoneAnswers = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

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
      const listeners: Record<string, ((data: unknown) => void)[]> = {};
      Object.assign(globalThis, {
        tellApp: (event: string, data: unknown) => listeners[event]?.forEach((listener) => listener(data)),
        CapacitorCustomPlatform: { name: 'android' },
        Capacitor: {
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
  return (event, data) =>
    page.evaluate(([name, value]) => (globalThis as unknown as { tellApp: (event: string, data: unknown) => void }).tellApp(name, value), [
      event,
      data,
    ] as const);
};
