import { inject, Service } from '@angular/core';
import { LocalStorage } from '../../../constants/local-storage';
import type { LoginRequest } from '../../../models/login';
import { isOnPhone } from '../../../native/on-phone';
import { readSecret, storeSecret } from '../../../native/secure-store';
import { LocalStorageService } from './local-storage.service';

const CIPHER = 'AES-GCM';
const IV_LENGTH = 12;

const toBase64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string): Uint8Array<ArrayBuffer> => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

/**
 * Stores a guest's login for the next start, encrypted. A phone's key store holds the key, and a browser's database a non-extractable one.
 * The login itself goes with the app's data, so a key that outlives the app opens nothing.
 */
@Service()
export class RememberedLogin {
  private readonly store = inject(LocalStorageService);

  get isHeld(): boolean {
    return !!localStorage.getItem(LocalStorage.rememberMeAction);
  }

  /** Stores the result of `seal`, replacing any earlier login; null removes it. */
  hold(sealed: string | null): void {
    if (sealed) localStorage.setItem(LocalStorage.rememberMeAction, sealed);
    else localStorage.removeItem(LocalStorage.rememberMeAction);
  }

  /** Encrypts a login. Resolves to null if the device can't store the key; the guest is still logged in. */
  async seal(request: LoginRequest): Promise<string | null> {
    try {
      const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
      const text = new TextEncoder().encode(JSON.stringify(request));
      const sealed = await crypto.subtle.encrypt({ name: CIPHER, iv }, (await this.key()) ?? (await this.newKey()), text);
      return toBase64(new Uint8Array([...iv, ...new Uint8Array(sealed)]));
    } catch {
      return null;
    }
  }

  /** Decrypts the stored login, and removes it if this device's key can't decrypt it. */
  async read(): Promise<LoginRequest | null> {
    const login = (await this.open(await this.key())) ?? (isOnPhone() ? await this.sealAnew() : null);
    if (!login) this.hold(null);
    return login;
  }

  /** Phones used to keep the key as browsers do, in files from which it can be recovered. */
  private async sealAnew(): Promise<LoginRequest | null> {
    const login = await this.open(await this.webKey());
    if (login) this.hold(await this.seal(login));
    // A web view that refuses its database holds no key either.
    await this.store.remove(LocalStorage.REMEMBERED_LOGIN_KEY).catch(() => undefined);
    return login;
  }

  private async open(key: CryptoKey | undefined): Promise<LoginRequest | null> {
    if (!key) return null;
    try {
      const bytes = fromBase64(localStorage.getItem(LocalStorage.rememberMeAction) ?? '');
      const text = await crypto.subtle.decrypt({ name: CIPHER, iv: bytes.slice(0, IV_LENGTH) }, key, bytes.slice(IV_LENGTH));
      return JSON.parse(new TextDecoder().decode(text)) as LoginRequest;
    } catch {
      return null;
    }
  }

  private async key(): Promise<CryptoKey | undefined> {
    if (!isOnPhone()) return this.webKey();
    // A live update may run in an app from before the key store.
    const secret = await readSecret(LocalStorage.REMEMBERED_LOGIN_KEY).catch(() => null);
    return secret ? crypto.subtle.importKey('raw', fromBase64(secret), CIPHER, false, ['encrypt', 'decrypt']) : undefined;
  }

  private webKey(): Promise<CryptoKey | undefined> {
    return this.store.get<CryptoKey>(LocalStorage.REMEMBERED_LOGIN_KEY);
  }

  private async newKey(): Promise<CryptoKey> {
    const key = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, isOnPhone(), ['encrypt', 'decrypt']);
    if (isOnPhone()) {
      await storeSecret(LocalStorage.REMEMBERED_LOGIN_KEY, toBase64(new Uint8Array(await crypto.subtle.exportKey('raw', key))));
    } else await this.store.set(LocalStorage.REMEMBERED_LOGIN_KEY, key);
    return key;
  }
}
