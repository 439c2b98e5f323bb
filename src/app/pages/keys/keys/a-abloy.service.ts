import { inject, Service } from '@angular/core';
import { from, Observable, switchMap } from 'rxjs';
import type { NumberOrText } from '../../../models/number-or-text';
import { HttpService } from '../../../services/api/http.service';
import { UserService } from '../../../services/api/user.service';
import { guestApi, phalconApi } from '../../../services/utils/backend/addresses';
import { sha1 } from '../../../services/utils/backend/sha1';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { GlobalService } from '../../../services/utils/session/global.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { DeviceInfoService } from './device-info.service';

/** `error` is "0" on success. The registration alone reports success as `status` "OK", and may put a failure there too. */
export interface DeviceReply {
  readonly error?: NumberOrText;
  readonly msg?: string;
  readonly status?: string | { readonly code?: NumberOrText; readonly msg?: string } | null;
  readonly invitationCode?: string;
}

export const isSuccess = (reply: DeviceReply | null): boolean => String(reply?.error) === '0';

/** Registers the phone for mobile keys. The back end knows it by its push token. */
@Service()
export class AAbloyService {
  private readonly devices = inject(DeviceInfoService);
  private readonly global = inject(GlobalService);
  private readonly http = inject(HttpService);
  private readonly trees = inject(ZelmarService);
  private readonly users = inject(UserService);

  /** Empty until the phone has one, which may be well after the start. */
  get token(): string {
    return this.global.get('fcmToken') ?? '';
  }

  private get hotelId(): NumberOrText {
    return this.trees.getZelmarConfig()?.globals.hotelId ?? (storedHotel() || 1);
  }

  isValid(): Observable<DeviceReply | null> {
    return this.http.post(guestApi`device/isvalid`, { token: this.token });
  }

  /** Has a code sent to the given address, or else to that of the guest's profile. */
  requestCode(email?: string): Observable<DeviceReply | null> {
    const { hotelId, token } = this;
    return this.http.get(email ? guestApi`device/validate/${hotelId}/${token}/${email}` : guestApi`device/validate/${hotelId}/${token}`);
  }

  validateCode(code: string): Observable<DeviceReply | null> {
    return from(sha1(code)).pipe(
      switchMap((validationCode) => this.http.post<DeviceReply | null>(guestApi`device/validate`, { token: this.token, validationCode })),
    );
  }

  registerEndPoint(): Observable<DeviceReply | null> {
    const cid = this.users.getUserInfo()?.customerId ?? '';
    return this.http.get(phalconApi`aalocks/register/${cid}/${this.hotelId}/${this.token}/${this.devices.getDeviceNameOS()}`);
  }
}
