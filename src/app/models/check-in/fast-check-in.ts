import type { NumberOrText } from '../number-or-text';
import type { UserConsents } from '../sign-in/user-consents';

/** The fields that a property asks of each guest, by the member of the guest's record. */
export type CheckInFormFields = Readonly<Record<string, CheckInFormField>>;

export interface CheckInFormField {
  readonly title?: string;
  readonly required?: unknown;
  /** The choices, by value; of a travel document with the fields that each asks for. */
  readonly options?: Readonly<Record<string, { readonly title?: string; readonly fields?: CheckInFormFields }>>;
}

/** A guest of the party; its members are those of the property's form and some of the wizard's own. */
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
  /** Of a stay that is named by its dates. */
  readonly tourOperator?: string;
  readonly hotelId?: number;
}

/** How the check-in system refuses. */
export interface CheckInReply {
  readonly status?: string;
  readonly message?: string;
}

export interface FastCheckInLookupReply extends CheckInReply, FastCheckInReservation {
  readonly guestInfos?: readonly CheckInGuest[];
}

export interface FastCheckInRequest {
  readonly reservation?: FastCheckInReservation | null;
  readonly customers: readonly CheckInGuest[];
  readonly gdpr: UserConsents | null;
  /** PNG in Base64 */
  readonly signature?: string | null;
}

/** What the paperless wizard sends. */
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
