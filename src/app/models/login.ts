import type { LoginType } from '../configurations/model';
import type { NumberOrText } from './number-or-text';
import type { ResultOutcome } from './result-envelope';

/** What the guest fills in; it is sent in the order in which it stands in the record. */
export interface LoginForm {
  readonly room?: string;
  readonly surname?: string;
  readonly nickname?: string;
  readonly password?: string;
  /** Confirmation number */
  readonly cn?: string;
  readonly email?: string;
  /** "yyyy-MM-dd" */
  readonly checkinDate?: string;
  readonly checkoutDate?: string;
  /** Which of the back end's log-ins takes the form. */
  readonly loginType: LoginType;
}

/** A log-in as it is sent, and as it is remembered. */
export interface LoginRequest extends LoginForm {
  readonly _csrf_token: string;
  readonly hotelId: number;
  readonly device: string;
  readonly devicetoken: string;
}

/** Whose login it is, and which stay it is bound to. */
export interface LoginIdentity {
  readonly customerId?: string;
  readonly reservationId?: NumberOrText;
  /** "yyyy-MM-dd"; absent without an active stay. */
  readonly checkin?: string;
  readonly checkout?: string;
  /** The reservation's number in the property's own reservation system. */
  readonly bookingNoOrigin?: string;
  readonly customerType?: string;
}

/** The form token, and for a guest who is logged in whose login the back end holds. */
export interface LoginToken extends ResultOutcome, LoginIdentity {
  readonly csrf: string;
  readonly hotelId?: number;
}

/** The back end's answer to a log-in. */
export interface LoginResult extends ResultOutcome, LoginIdentity {
  /** 1: the profile is anonymized, so screens greet by surname and room. */
  readonly isAnonymized?: number;
  readonly hasConsent?: unknown;
  /** The account's e-mail address in the form in which the back end takes it back. */
  readonly customerEmail?: string;
}

/**
 * What came of a log-in: "unverified" waits for the guest to confirm the e-mail address,
 * "restricted" is a guest whom the property doesn't let in here.
 */
export interface LoginOutcome {
  readonly state: 'loggedIn' | 'unverified' | 'restricted' | 'refused';
  readonly result: LoginResult;
}

/** The login that the app holds. */
export interface UserInfo
  extends
    LoginIdentity,
    Pick<LoginResult, 'isAnonymized'>,
    Partial<Pick<LoginRequest, 'devicetoken' | 'device' | 'hotelId' | '_csrf_token' | 'loginType' | 'room' | 'surname' | 'nickname'>> {
  /** Surname on the reservation. */
  readonly reservationSurname?: string;
}

export interface ProfileInfo {
  readonly name?: string;
  readonly surname?: string;
  readonly email?: string;
  readonly mobile?: string;
  readonly gender?: string;
  readonly nationality?: string;
  readonly country?: string;
  readonly roomNumber?: string;
}

/** The guest's current stay. */
export interface CurrentGuestInfo {
  /** "NO" while no room is assigned. */
  readonly roomNumber?: string;
  readonly roomType?: string;
  readonly ratePlanName?: string;
  readonly pmsReservationId?: string;
  readonly checkin?: string;
  readonly checkout?: string;
  /** The guest's id in an outside booking engine. */
  readonly customer?: NumberOrText;
  /** The guest's standing in an outside loyalty scheme. */
  readonly externalLoyalty?: {
    readonly level?: string;
    readonly cardId?: string;
    readonly cardName?: string;
    /** 0: the notice is still to be shown. */
    readonly welcomePopUp?: number;
    readonly upgradePopUp?: number;
  };
}
