import { environment } from '../../../../environments/environment';
import { ScreenName } from '../../../models/analytics';

/** How the reservation form differs between the booking types. */
interface Variant {
  readonly screenName: string;
  /** The facility's name is the title of the standard toolbar, rather than a heading below the property's own. */
  readonly nameInToolbar?: boolean;
  readonly hasPolicy?: boolean;
  readonly sendsRoom?: boolean;
  /** Ends the message about a day without times. */
  readonly closedMark?: string;
  /** After a booking, the date picker still opens on the booked day. */
  readonly remembersDay?: boolean;
  readonly translatesPicker?: boolean;
  /** A booking enters the phone's calendar, where the set allows that for the spa. */
  readonly entersCalendar?: boolean;
  /** The property id at which the guest only requests an appointment, which needs no accepted policy. */
  readonly requestOnlyAt?: number;
  readonly cssClass?: string;
}

export type ReservationKind = 'excursion' | 'restaurant' | 'spa';

export const VARIANTS: Readonly<Record<ReservationKind, Variant>> = {
  excursion: { screenName: ScreenName.Excursion, nameInToolbar: true, hasPolicy: true, sendsRoom: true, closedMark: '!' },
  restaurant: { screenName: ScreenName.Restaurant, remembersDay: true },
  spa: {
    screenName: ScreenName.Spa,
    hasPolicy: true,
    sendsRoom: true,
    translatesPicker: true,
    entersCalendar: true,
    requestOnlyAt: 3,
    cssClass: environment.hotelEnvironment.config.finalViewHolder?.spaPageCssClass,
  },
};
