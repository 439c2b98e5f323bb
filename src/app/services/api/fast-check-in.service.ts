import { inject, Service } from '@angular/core';
import { map, mergeMap, Observable, of, throwError } from 'rxjs';
import { globalVariables } from '../../configurations/global-variables';
import type {
  CheckInFormFields,
  CheckInGuest,
  CheckInLookup,
  CheckInReply,
  FastCheckInLookupReply,
  FastCheckInRequest,
  NpCheckInRequest,
} from '../../models/check-in/fast-check-in';
import type { NumberOrText } from '../../models/number-or-text';
import { isMarkedRefused, messageIn, requireAnswer } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode, textByLanguage } from '../utils/language/language';
import { HttpService } from './http.service';

/** Turns a rejected submission into an error with a message for the guest, like any other failed request. */
const failIfRefused = (reply: CheckInReply | null): Observable<CheckInReply | null> =>
  reply?.status === 'Error' || isMarkedRefused(reply)
    ? throwError(() => messageIn(reply) || textByLanguage(globalVariables.globalErrorMap))
    : of(reply);

/** Online check-in. */
@Service()
export class FastCheckInService {
  private readonly http = inject(HttpService);

  readonly getReservationByConfirmationNumber = (data: CheckInLookup) =>
    this.http.post<FastCheckInLookupReply | null>(guestApi`public/gcloudfastcheckin/api/get-reservation`, data);
  readonly getFormFields = (hotelId: NumberOrText) =>
    this.http.get<CheckInFormFields | null>(guestApi`public/fastcheckin/jsonform/${hotelId}/${languageCode()}`).pipe(map(requireAnswer));

  readonly postCheckIn = (data: FastCheckInRequest) => this.submit(guestApi`public/gcloudfastcheckin/api/submit`, data);
  readonly postNpCheckIn = (data: NpCheckInRequest, facilityCode: string) =>
    this.submit(guestApi`public/fastcheckin/npCheckin/${facilityCode}`, data);

  /** Whether a guest's record has a non-empty string or array for every required field. */
  isFormValid(formFields: CheckInFormFields, guest: CheckInGuest): boolean {
    const isFilled = (name: string) => Object.hasOwn(guest, name) && !!(guest[name] as ArrayLike<unknown> | null)?.length;
    return Object.entries(formFields).every(([name, field]) => !field?.required || isFilled(name));
  }

  private submit(url: string, data: object): Observable<CheckInReply | null> {
    return this.http.post<CheckInReply | null>(url, data).pipe(mergeMap(failIfRefused));
  }
}
