import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import type { LoginRequest } from '../../../models/login';
import { LocalStorageService } from './local-storage.service';
import { RememberedLogin } from './remembered-login.service';

const LOGIN: LoginRequest = {
  _csrf_token: '',
  hotelId: 3,
  device: 'ionic',
  devicetoken: 'fffff',
  nickname: 'ada',
  password: 'seabreeze',
  loginType: 'user',
};

interface SecretItem {
  readonly data: string;
  readonly sync: boolean;
  readonly access: number;
}

describe('a login remembered on a phone', () => {
  /** What lies in the web view's database, and what the phone's key store was given. */
  const database = new Map<string, unknown>();
  const keyStore = new Map<string, SecretItem>();
  let login: RememberedLogin;

  /** Stands for the phone behind the native bridge. */
  const onPhone = () => {
    Object.assign(window, { androidBridge: {} });
    Object.assign(Capacitor, {
      PluginHeaders: [
        { name: 'SecureStorage', methods: ['internalGetItem', 'internalSetItem'].map((name) => ({ name, rtype: 'promise' })) },
      ],
      nativePromise: (_plugin: string, method: string, { prefixedKey, ...item }: SecretItem & { prefixedKey: string }) => {
        if (method === 'internalSetItem') keyStore.set(prefixedKey, item);
        return Promise.resolve({ data: keyStore.get(prefixedKey)?.data ?? null });
      },
    });
  };

  const remember = async () => login.hold(await login.seal(LOGIN));

  beforeEach(() => {
    for (const store of [database, keyStore, localStorage]) store.clear();
    const store = {
      get: (key: string) => Promise.resolve(database.get(key)),
      set: (key: string, value: unknown) => Promise.resolve(void database.set(key, value)),
      remove: (key: string) => Promise.resolve(void database.delete(key)),
    };
    TestBed.configureTestingModule({ providers: [{ provide: LocalStorageService, useValue: store }] });
    login = TestBed.inject(RememberedLogin);
  });

  afterEach(() => {
    Object.assign(window, { androidBridge: undefined });
    Object.assign(Capacitor, { PluginHeaders: undefined });
  });

  it('has its key in the key store alone, bound to this phone', async () => {
    onPhone();
    await remember();
    await remember();
    expect([...keyStore.values()]).toEqual([{ data: expect.any(String) as string, sync: false, access: 1 }]);
    expect(database.size).toBe(0);
    expect(await login.read()).toEqual(LOGIN);

    // As after a backup has been restored on another phone.
    keyStore.clear();
    expect([await login.read(), login.isHeld]).toEqual([null, false]);
  });

  it('is sealed anew if its key lies in the web view', async () => {
    await remember();
    expect(database.size).toBe(1);
    onPhone();
    for (const start of ['first', 'second']) expect(await login.read(), start).toEqual(LOGIN);
    expect([database.size, keyStore.size]).toEqual([0, 1]);
  });

  it('serves once more where the app has no key store', async () => {
    await remember();
    onPhone();
    Object.assign(Capacitor, { nativePromise: () => Promise.reject(new Error('Not implemented')) });
    expect([await login.read(), login.isHeld, await login.read(), database.size]).toEqual([LOGIN, false, null, 0]);
  });

  it('is forgotten if no key opens it, also where the web view refuses its database', async () => {
    await remember();
    onPhone();
    database.clear();
    vi.spyOn(TestBed.inject(LocalStorageService), 'remove').mockRejectedValue(new Error('Refused'));
    expect([await login.read(), login.isHeld]).toEqual([null, false]);
  });
});
