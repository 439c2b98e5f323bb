/*
 * Turns the room, rate and hotel data of one offer into the titled blocks of the room dialog.
 * sectionsOf builds a fixed list in display order, with `undefined` wherever the data has a gap,
 * and drops the blocks without content at the end. Titles stay translation keys, while the lines
 * are already translated through `text`.
 */
import type { RoomInformation } from '../core/models/room-information';

export interface Section {
  /** A translation key; the room's description has no title. */
  readonly title?: string;
  readonly html?: string;
  readonly lines?: readonly string[];
  readonly bullets?: readonly string[];
}

/** The sections of the room dialog that have something to say. */
export const sectionsOf = (
  { data: room, rateNotes, hotelGeneralInformation }: RoomInformation,
  text: (key: string) => string,
): Section[] => {
  // Both answers and their `data` may be absent; the fallbacks to an empty object below let the
  // destructuring go on with undefined values.
  const [rate, hotel] = [rateNotes?.data, hotelGeneralInformation?.data];
  const { max_pers, max_adults } = room?.capacity ?? {};
  const { checkin_time, checkout_time } = hotel?.operation ?? {};
  // Drops 0, undefined and blank text, so a missing figure leaves no line. A `max_pers` of 0
  // short-circuits to 0 and vanishes here, and with no adults figure either, `lines` is empty.
  const lines = (...all: (string | 0 | undefined)[]) => all.filter((line): line is string => !!line);
  const sections: Section[] = [
    { html: room?.description },
    { title: 'Booking.RoomDetails.modalRateNotesTitle', html: rate?.presentation },
    {
      title: 'Booking.RoomDetails.modalRoomCapacityTitle',
      lines: lines(
        max_pers && text('Booking.RoomDetails.MaxGuestsText').replace('{{value}}', String(max_pers)),
        Number(max_adults) ? text('Booking.RoomDetails.modalMaxAdultsText') + String(max_adults) : '',
      ),
    },
    { title: 'Booking.RoomDetails.modalChildrenPolicyTitle', html: hotel?.children?.policy },
    {
      title: 'Booking.RoomDetails.modalCheckInPolicyTitle',
      lines: lines(
        checkin_time && `${text('Booking.RoomDetails.modalCheckInLabel')} ${checkin_time}`,
        checkout_time && `${text('Booking.RoomDetails.modalCheckOutLabel')} ${checkout_time}`,
      ),
    },
    { title: 'Booking.RoomDetails.modalPaymentPolicyTitle', html: rate?.policies?.payment },
    { title: 'Booking.RoomDetails.modalCancelationPolicyTitle', html: rate?.policies?.cancellation },
    { title: 'Booking.RoomDetails.modalFeesTitle', html: hotel?.general_terms },
    { title: 'Booking.RoomDetails.modalAmenitiesTitle', bullets: room?.amenities },
    { title: 'Booking.RoomDetails.modalFacilitiesTitle', bullets: hotel?.facilities },
  ];
  // A title alone doesn't keep a section: a hotel without check-in and check-out times has `lines`
  // of length 0 and loses the whole check-in block.
  return sections.filter((section) => section.html || section.lines?.length || section.bullets?.length);
};
