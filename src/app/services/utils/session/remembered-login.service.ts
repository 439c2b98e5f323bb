import { inject, Service } from '@angular/core';
import { LocalStorage } from '../../../constants/local-storage';
import type { LoginRequest } from '../../../models/login';
import { LocalStorageService } from './local-storage.service';

const CIPHER = 'AES-GCM';
const IV_LENGTH = 12;

/** Stores a guest's login for the next start, encrypted with a non-extractable key that stays in this device's web view. */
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
      return btoa(String.fromCharCode(...iv, ...new Uint8Array(sealed)));
    } catch {
      return null;
    }
  }

  /** Decrypts the stored login, and removes it if this device's key can't decrypt it. */
  async read(): Promise<LoginRequest | null> {
    const key = await this.key();
    const login = key ? await this.open(key).catch(() => null) : null;
    if (!login) this.hold(null);
    return login;
  }

  private async open(key: CryptoKey): Promise<LoginRequest> {
    const bytes = Uint8Array.from(atob(localStorage.getItem(LocalStorage.rememberMeAction) ?? ''), (char) => char.charCodeAt(0));
    const text = await crypto.subtle.decrypt({ name: CIPHER, iv: bytes.slice(0, IV_LENGTH) }, key, bytes.slice(IV_LENGTH));
    return JSON.parse(new TextDecoder().decode(text)) as LoginRequest;
  }

  private key(): Promise<CryptoKey | undefined> {
    return this.store.get<CryptoKey>(LocalStorage.REMEMBERED_LOGIN_KEY);
  }

  private async newKey(): Promise<CryptoKey> {
    const key = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
    await this.store.set(LocalStorage.REMEMBERED_LOGIN_KEY, key);
    return key;
  }
}
