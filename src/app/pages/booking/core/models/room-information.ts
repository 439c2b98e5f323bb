import type { NumberOrText } from '../../../../models/number-or-text';

/** What WebHotelier tells of a room, a rate and their hotel. All longer texts are HTML. */
export interface RoomInformation {
  readonly data?: {
    readonly description?: string;
    readonly capacity?: { readonly max_pers?: NumberOrText; readonly max_adults?: NumberOrText };
    readonly amenities?: readonly string[];
  };
  readonly rateNotes?: {
    readonly data?: { readonly presentation?: string; readonly policies?: { readonly payment?: string; readonly cancellation?: string } };
  };
  readonly hotelGeneralInformation?: {
    readonly data?: {
      readonly children?: { readonly policy?: string };
      readonly operation?: { readonly checkin_time?: string; readonly checkout_time?: string };
      readonly general_terms?: string;
      readonly facilities?: readonly string[];
    };
  };
}
