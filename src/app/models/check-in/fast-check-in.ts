import type { NumberOrText } from '../number-or-text';
import type { UserConsents } from '../sign-in/user-consents';

/** The form fields that a property asks of each guest, keyed by field name in the guest's record. */
export type CheckInFormFields = Readonly<Record<string, CheckInFormField | null>>;

export interface CheckInFormField {
  readonly title?: string;
  readonly required?: unknown;
  /** The options by value; each travel document type also lists its own fields. */
  readonly options?: Readonly<Record<string, { readonly title?: string; readonly fields?: CheckInFormFields }>>;
}

/** A guest in the party: the fields of the property's form plus some of the wizard's own. */
export type CheckInGuest = Readonly<Record<string, unknown>>;

export interface CheckInLookup {
  readonly confirmationNumber: string;
  readonly lastName: string;
}

export interface FastCheckInReservation {
  readonly resID?: NumberOrText;
  readonly arrival?: string;
  readonly departure?: string;
  readonly confirmationNumber?: NumberOrText;
  readonly people?: NumberOrText;
  readonly children?: NumberOrText;
  /** For a stay that is identified by its dates. */
  readonly tourOperator?: string;
  readonly hotelId?: number;
}

/** The check-in system's error fields. */
export interface CheckInReply {
  readonly status?: string;
  readonly message?: string;
}

export interface FastCheckInLookupReply extends CheckInReply, FastCheckInReservation {
  readonly guestInfos?: readonly CheckInGuest[];
}

export interface FastCheckInRequest {
  readonly reservation: FastCheckInReservation;
  readonly customers: readonly CheckInGuest[];
  readonly gdpr: UserConsents;
  /** PNG in Base64 */
  readonly signature: string;
}

/** The request body of the paperless check-in wizard. */
export interface NpCheckInRequest {
  readonly arrivalDate: string;
  readonly arrivalTime: string;
  readonly nights: number;
  readonly facilityCode: string;
  readonly fromWebCheckin: true;
  readonly reservationNumber: string;
  readonly reservationPrivacyList: readonly { readonly privacyType: string; readonly accepted: boolean }[];
  readonly reservationProfileList: readonly CheckInGuest[];
}
