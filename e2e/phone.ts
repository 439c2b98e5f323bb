import type { Page } from '@playwright/test';

/** Mocked results of native calls, by plugin and method. `{ rejects: message }` makes a call fail. */
export type PhoneAnswers = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

interface MockGlobals {
  readonly listeners: Record<string, ((data: unknown) => void)[]>;
  readonly nativeAnswers: Record<string, Record<string, unknown>>;
  readonly nativeCalls: { readonly method: string; readonly options: unknown }[];
}

const DEFAULT_ANSWERS: PhoneAnswers = {
  App: { getInfo: { name: 'Stayvane', id: 'app.stayvane', version: '4.4.2', build: '40402' } },
  AppUpdate: { getAppUpdateInfo: { currentVersionCode: '40402', availableVersionCode: '40410' }, openAppStore: null },
  Device: { getInfo: { model: 'Phone', osVersion: '17', platform: 'android' }, getId: { identifier: 'phone-1' } },
  PushNotifications: { requestPermissions: { receive: 'denied' } },
  StatusBar: { setStyle: null },
};

/** Mocks Capacitor's native bridge. Returns a function that emits a native event, such as a deep link opening the app. */
export const onPhone = async (page: Page, answers: PhoneAnswers = {}): Promise<(event: string, data?: object) => Promise<void>> => {
  await page.addInitScript(
    (plugins) => {
      const listeners: MockGlobals['listeners'] = {};
      const nativeCalls: MockGlobals['nativeCalls'] = [];
      Object.assign(globalThis, {
        listeners,
        nativeAnswers: plugins,
        nativeCalls,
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
          nativePromise: (name: string, key: string, options: unknown) => {
            nativeCalls.push({ method: `${name}.${key}`, options });
            const answer = plugins[name]?.[key] as { rejects?: string } | null | undefined;
            return answer?.rejects ? Promise.reject(new Error(answer.rejects)) : Promise.resolve(answer);
          },
          nativeCallback: (_name: string, _key: string, { eventName }: { eventName: string }, listener: (data: unknown) => void) => {
            (listeners[eventName] ??= []).push(listener);
            return Promise.resolve('1');
          },
        },
      });
    },
    { ...DEFAULT_ANSWERS, ...answers },
  );
  return async (event, data) => {
    // Like the native bridge, hold the event until the app has a listener.
    await page.waitForFunction((name) => (globalThis as unknown as MockGlobals).listeners[name], event);
    await page.evaluate(([name, value]) => (globalThis as unknown as MockGlobals).listeners[name]?.forEach((listener) => listener(value)), [
      event,
      data,
    ] as const);
  };
};

/** The options of each call so far of a native method, such as "Camera.getPhoto". */
export const callsOf = (page: Page, method: string): Promise<unknown[]> =>
  page.evaluate(
    (wanted) => (globalThis as unknown as MockGlobals).nativeCalls.filter((call) => call.method === wanted).map(({ options }) => options),
    method,
  );

/** Changes the result of a method that `onPhone` has mocked. */
export const answerNative = (page: Page, method: string, answer: unknown): Promise<void> =>
  page.evaluate(
    ([[plugin = '', key = ''], value]) =>
      void Object.assign((globalThis as unknown as MockGlobals).nativeAnswers[plugin] ?? {}, { [key]: value }),
    [method.split('.'), answer] as const,
  );
