import { inject, Service } from '@angular/core';
import { LocalStorage } from '../../../constants/local-storage';
import type { LoginRequest } from '../../../models/login';
import { LocalStorageService } from './local-storage.service';

const CIPHER = 'AES-GCM';
const IV_LENGTH = 12;

/** Keeps a guest's log-in for the next start, readable only with a key that can't leave this phone's web view. */
@Service()
export class RememberedLogin {
  private readonly store = inject(LocalStorageService);

  get isHeld(): boolean {
    return !!localStorage.getItem(LocalStorage.rememberMeAction);
  }

  /** Takes what `seal` made in place of an earlier log-in; nothing forgets it. */
  hold(sealed: string | null): void {
    if (sealed) localStorage.setItem(LocalStorage.rememberMeAction, sealed);
    else localStorage.removeItem(LocalStorage.rememberMeAction);
  }

  /** Null on a phone that can't keep the key; the guest is logged in all the same. */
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

  /** A log-in that can't be read with this phone's key is forgotten. */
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
