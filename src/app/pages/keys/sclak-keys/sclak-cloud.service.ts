/*
 * Turns a guest's code into a key for one lock, in steps that each need the result of the one
 * before: a project token reads the coupon, the coupon's privilege names the guest, and the
 * guest's own token activates that privilege if needed. Refusals by error code come back as
 * values, while failed requests and logins without a token are errors of the stream, which callers
 * must catch. The service keeps no tokens or keys itself.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Service } from '@angular/core';
import { Device } from '@capacitor/device';
import { from, map, Observable, of, switchMap } from 'rxjs';
import { settings } from '../../../../environments/settings';
import type { NumberOrText } from '../../../models/number-or-text';
import { JSON_TYPE } from '../../../services/api/http.service';
import { urlTag } from '../../../services/utils/backend/addresses';

interface AuthToken {
  readonly token?: string;
}

interface Privilege {
  /** 0 until the privilege has been activated. */
  readonly user_id?: number;
  readonly user_email?: string;
  readonly user_phone_number?: string;
  readonly coupon?: { readonly code: string };
}

/** A lock. */
interface Peripheral {
  readonly name?: string;
  readonly privileges?: readonly Privilege[] | null;
}

export interface Coupon {
  /** 0 on success. */
  readonly error_code?: number;
  readonly privilege_id?: NumberOrText;
  readonly privilege?: Privilege | null;
  readonly peripheral?: Peripheral | null;
}

/** What opens one lock: `entry` and `guestToken` go to the vendor's plugin whole. */
export interface SmartKey {
  readonly code: string;
  readonly entry: Peripheral;
  readonly guestToken: AuthToken;
}

/** A key, or the cloud's error code. */
export type LookUp = SmartKey | { readonly errorCode?: number };

const { url, apiKey, apiSecret, username, password } = settings.smartLocks;
const cloud = urlTag(url);

/** Without an account, the cloud's proxy adds these. */
const project = { ...(apiKey && { 'project-api-key-v2': apiKey }), ...(apiSecret && { 'project-api-secret-v2': apiSecret }) };

/**
 * Carries only the token; the project headers go with the login alone.
 */
const bearer = ({ token }: AuthToken) => ({ headers: { 'Content-Type': JSON_TYPE, Authorization: `Bearer ${token}` } });

/**
 * Adds the coupon's own privilege to those of its lock, in a new object, so the reply stays
 * unchanged. Anything incomplete becomes an `errorCode`, even 0 if the lock is absent, so callers
 * should tell a key by its `entry`.
 */
const keyOf = (code: string, guestToken: AuthToken, { error_code, peripheral, privilege }: Coupon): LookUp =>
  error_code === 0 && peripheral && privilege
    ? { code, guestToken, entry: { ...peripheral, privileges: [...(peripheral.privileges ?? []), privilege] } }
    : { errorCode: error_code };

/** The smart-lock vendor's cloud, which turns codes into keys. */
@Service()
export class SclakCloudService {
  private readonly http = inject(HttpClient);

  fetchAuthToken(): Observable<AuthToken> {
    // JSON leaves out undefined fields, so without an account in the settings the body is an empty
    // object.
    return this.logIn({ username, password });
  }

  /** Looks a code up, and activates its privilege on first use. */
  lookUp(code: string, projectToken: AuthToken): Observable<LookUp> {
    // Sent anew on each subscription, which is what lets the same observable read the coupon again
    // after the activation.
    const fetchCoupon = this.http.get<Coupon>(cloud`coupons/${code}`, bearer(projectToken));
    return fetchCoupon.pipe(
      switchMap((coupon) => {
        const { error_code, privilege, privilege_id: id = '' } = coupon;
        // Stops before any guest login when the cloud has refused the code or named no privilege.
        if (error_code !== 0 || !privilege) return of({ errorCode: error_code });
        return this.fetchGuestUserToken(privilege).pipe(
          switchMap((guestToken) => {
            // Only prepared here; nothing is sent unless the next line subscribes. It runs under
            // the guest's token, unlike the coupon request.
            const activate = this.http.put(cloud`privileges/${id}/activate`, { id, activation_code: code }, bearer(guestToken));
            // Only an explicit 0 activates. The coupon is then read again, so that the key holds
            // the privilege as it is after activation; otherwise the first reply serves without
            // another request.
            const active = privilege.user_id === 0 ? activate.pipe(switchMap(() => fetchCoupon)) : of(coupon);
            return active.pipe(map((latest) => keyOf(code, guestToken, latest)));
          }),
        );
      }),
    );
  }

  private fetchGuestUserToken({ user_email, user_phone_number }: Privilege): Observable<AuthToken> {
    // The guest logs in with the device's identifier instead of a password, by e-mail or, if that
    // is absent or empty, by phone number.
    return from(Device.getId()).pipe(
      switchMap(({ identifier }) => this.logIn({ username: user_email || user_phone_number, device_unique_id: identifier })),
    );
  }

  private logIn(account: object): Observable<AuthToken> {
    const headers = { 'Content-Type': JSON_TYPE, ...project };
    return this.http.post<AuthToken | null>(cloud`auth_tokens`, account, { headers }).pipe(
      map((reply) => {
        // Ends the lookup here, before a request could go out with "Bearer undefined".
        if (!reply?.token) throw new Error('The cloud gave no token.');
        return reply;
      }),
    );
  }
}
