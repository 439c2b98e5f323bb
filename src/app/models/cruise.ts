import type { NumberOrText } from './number-or-text';
import { recordsOf, textOf } from './records';

/** A reply in which the cruise system may advise of a failure. */
export interface Advised {
  readonly AdvisoryInfo?: { readonly AdvisoryMessage?: { readonly MessageType?: string; readonly MessageText?: string } };
}

interface PassportData {
  readonly PassportNo?: string;
  readonly PassportExpireDate?: string;
  readonly PassportIssuedDate?: string;
  readonly PassportIssuedAt?: string;
}

export interface Participant {
  /** "UPD" in a check-in. */
  readonly Action?: string;
  readonly PersonNo?: NumberOrText;
  readonly LastName?: string;
  readonly FirstName?: string;
  readonly LanguageCode?: string;
  readonly NationalityCode?: string;
  readonly DateOfBirth?: string;
  readonly Gender?: string;
  readonly PassportData?: PassportData;
}

export interface CruiseBookingRequest {
  readonly SessionInfo: Readonly<Record<'Profile' | 'Language' | 'Version', string>>;
  readonly BookingContext: Readonly<Record<'BookingNo' | 'Email' | 'PaxName' | 'LockBooking', string>>;
}

/** A booking as it is looked up, and as the check-in sends it back. */
export interface CruiseBooking {
  readonly SessionInfo?: unknown;
  readonly BookingContext?: unknown;
  readonly ParticipantList?: { readonly ParticipantData?: readonly Participant[] };
}

/** A decimal number; a credit has the suffix "CR". */
export type Amount = NumberOrText;

interface Tour {
  readonly tourcd?: string;
  readonly abbrv?: string;
  readonly startdate?: string;
  /** "BOOKED", in any letter case, for a tour that stands. */
  readonly bookstat?: string;
}

/** A passenger's on-board statement. */
export interface CruiseStatement {
  /** The cruise system's own spelling. */
  readonly StementViewResp?: {
    readonly ttheader?: readonly { readonly chargesttl?: Amount; readonly balancedue?: Amount }[];
    readonly ttpassenger?: readonly {
      readonly passno?: NumberOrText;
      readonly firstname?: string;
      readonly lastname?: string;
      readonly total?: Amount;
    }[];
    readonly ttsales?: readonly {
      readonly passno?: NumberOrText;
      readonly location?: string;
      readonly saledate?: string;
      readonly totalamt?: Amount;
    }[];
    readonly ttpayment?: readonly { readonly paydate?: string; readonly pmttyp?: string; readonly payamt?: Amount }[];
  };
  readonly ViewBookedToursResp?: { readonly pxlutour?: readonly Tour[] };
  readonly ViewBookedDrinkPkgResp?: { readonly pxludrinkpkg?: readonly { readonly pkgcd?: string; readonly pkgdescr?: string }[] };
}

export const bookedTours = (statement: CruiseStatement | null): Tour[] =>
  recordsOf(statement?.ViewBookedToursResp?.pxlutour).filter(({ bookstat }) => textOf(bookstat).toUpperCase() === 'BOOKED');

export interface CabinMember {
  readonly firstname?: string;
  readonly lastname?: string;
  /** This person's price for the excursion. */
  readonly price?: number;
  readonly cardno?: string;
  /** The guest's own entry, which every booking covers. */
  readonly isDefault?: boolean;
}

export interface TourBookingReply {
  readonly result?: {
    readonly OfferselResp?: {
      /** `bkgstat` is "BKD" or "ERR"; `errmsg` holds the text for both. */
      readonly ttresult?: readonly { readonly bkgstat?: string; readonly errmsg?: string }[];
    };
  };
}

export interface CrewCategory {
  readonly DepartmentCode?: string;
  readonly DepartmentName?: string;
}

export interface CrewMember {
  readonly CrewID?: NumberOrText;
  readonly FirstName?: string;
  readonly LastName?: string;
  readonly Rank?: string;
  /** A JPEG in Base64. */
  readonly Photo?: string;
  readonly Department?: string;
  /** "1" if the guest has voted for this member. */
  readonly vote?: string;
}

export interface Crew {
  readonly crew?: readonly CrewMember[];
  readonly totalVotes?: number;
}

export interface CrewVote {
  /** The room with which the guest has logged in. */
  readonly personalId?: string;
  readonly votes: readonly [{ readonly CrewId?: NumberOrText; readonly Score: '0' | '1' }];
}

export interface CrewVoteReply {
  readonly response?: {
    readonly PostCrewScoreResponse?: { readonly ttadvisorymsg?: readonly { readonly msgtype?: string; readonly msgtext?: string }[] };
  };
  readonly totalVotes?: number;
}
