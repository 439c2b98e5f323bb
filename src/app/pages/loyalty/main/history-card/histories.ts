import { map, type Observable } from 'rxjs';
import type { LoyaltyHistory } from '../../../../configurations/model';
import type { FacilityEntry, LoyaltyHotel, PointsEntry, StayEntry } from '../../../../models/loyalty/loyalty-history';
import type { NumberOrText } from '../../../../models/number-or-text';
import { recordsOf } from '../../../../models/records';
import type { LoyaltyService } from '../../../../services/api/loyalty.service';
import { entriesIn, entriesOf } from '../../replies';

export interface HistoryRow {
  readonly date?: string;
  readonly title?: string;
  /** Each with the translation key of its label. */
  readonly lines: readonly { readonly label: string; readonly value?: NumberOrText }[];
}

const pointsRow = ({ date, facilityData, points }: PointsEntry): HistoryRow => ({
  date,
  title: facilityData?.name,
  lines: [{ label: 'loyalty.historyCardPointsLabel', value: points }],
});

const facilityRow = ({ execute_at, name, price, category_name }: FacilityEntry): HistoryRow => ({
  date: execute_at,
  title: name,
  lines: [
    { label: 'loyalty.historyCardPriceLabel', value: price },
    { label: 'loyalty.historyCardCategoryLabel', value: category_name },
  ].filter(({ value }) => value),
});

const stayRow = ({ type, room, hotel_id, checkin, checkout, stays }: StayEntry, hotels: readonly LoyaltyHotel[]): HistoryRow => ({
  title: type,
  lines: [
    { label: 'loyalty.historyCardRoomLabel', value: room },
    { label: 'loyalty.historyCardHotelLabel', value: hotels.find((hotel) => String(hotel.id) === String(hotel_id))?.name },
    { label: 'loyalty.historyCardCheckInLabel', value: checkin },
    { label: 'loyalty.historyCardCheckOutLabel', value: checkout },
    { label: 'loyalty.historyCardStaysLabel', value: stays },
  ],
});

/** Fetches the rows of each history. */
export const functionMap: Readonly<Record<LoyaltyHistory, (api: LoyaltyService, customerId: string) => Observable<HistoryRow[]>>> = {
  awards: (api, id) => api.fetchAwardsHistory(id).pipe(map((reply) => entriesIn(reply, reply.data?.history).map(pointsRow))),
  redemption: (api, id) => api.fetchRedemptionHistory(id).pipe(map((reply) => entriesOf(reply).map(pointsRow))),
  facilities: (api, id) => api.fetchFacilityHistory(id).pipe(map((reply) => entriesOf(reply).map(facilityRow))),
  reservations: (api, id) =>
    api.fetchReservationsHistory(id).pipe(map((reply) => entriesOf(reply).map((stay) => stayRow(stay, recordsOf(reply.hotels))))),
};
