import { inject, Injectable, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, finalize, merge, Observable, Subject, switchMap, tap } from 'rxjs';
import { LocalStorage } from '../../../constants/local-storage';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { storedJson } from '../../../services/utils/session/stored-record';
import { SclakCloudService, type SmartKey } from './sclak-cloud.service';

const INVALID_CODE = 29;
const TOO_MANY_REQUESTS = 32;

const storedCodes = (): string[] => {
  const codes = storedJson<unknown>(LocalStorage.sclakCodes);
  return Array.isArray(codes) ? codes.filter((code) => typeof code === 'string') : [];
};

/** The guest's stored codes, and the keys that the cloud gives for them. Provided by the page, so that keys and tokens end with it. */
@Injectable()
export class KeyRing {
  private readonly alerts = inject(AlertService);
  private readonly cloud = inject(SclakCloudService);
  private readonly text = injectTexts();

  private readonly fetches = new Subject<void>();
  /** The code that the guest has just entered or followed. Older ones go without a word when the cloud rejects them. */
  private newCode?: string;

  readonly codes = signal<readonly string[]>(storedCodes());
  /** In the order in which they arrived. */
  readonly keys = signal<readonly SmartKey[]>([]);
  /** True from the start, since the page opens with a fetch. */
  readonly fetching = signal(true);

  constructor() {
    this.fetches
      .pipe(
        switchMap(() => this.getKeys()),
        takeUntilDestroyed(),
      )
      .subscribe();
  }

  /** Fetches the keys of all stored codes, and ends an earlier fetch. */
  fetch(): void {
    this.fetches.next();
  }

  add(code: string): void {
    this.newCode = code;
    this.store([...new Set([...storedCodes(), code])]);
  }

  remove(code: string): void {
    this.store(storedCodes().filter((other) => other !== code));
    this.keys.update((keys) => keys.filter((key) => key.code !== code));
  }

  private store(codes: readonly string[]): void {
    localStorage.setItem(LocalStorage.sclakCodes, JSON.stringify(codes));
    this.codes.set(codes);
  }

  private getKeys(): Observable<unknown> {
    const codes = storedCodes();
    this.codes.set(codes);
    this.keys.set([]);
    if (!codes.length) return EMPTY;

    const told = new Set<string>();
    const tellOnce = (message: string) => {
      if (!told.has(message)) this.alerts.presentAlertMessage('', message);
      told.add(message);
    };
    const lookUp = (code: string, token: object) =>
      this.cloud.lookUp(code, token).pipe(
        tap((result) => {
          if ('entry' in result) this.keys.update((keys) => [...keys, result]);
          else if (result.errorCode === INVALID_CODE) {
            this.remove(code);
            if (code === this.newCode) tellOnce(this.text('keys.invalidCode'));
          } else if (result.errorCode === TOO_MANY_REQUESTS) tellOnce('Too many requests. Please try again later');
          else tellOnce('Unknown error, please contact the developers');
        }),
        catchError(() => EMPTY),
      );

    // A failed request leaves its code without a key, which the page tells.
    this.fetching.set(true);
    return this.cloud.fetchAuthToken().pipe(
      switchMap((token) => merge(...codes.map((code) => lookUp(code, token)))),
      catchError(() => EMPTY),
      finalize(() => this.fetching.set(false)),
    );
  }
}
