import { map, Observable, of, switchMap } from 'rxjs';
import type { CuisineRecord } from '../../../configurations/model';
import { LocalStorage } from '../../../constants/local-storage';
import type { NumberOrText } from '../../../models/number-or-text';
import { isRecord, parseJson, recordsOf, textOf } from '../../../models/records';
import type { RestaurantReservationReply } from '../../../models/restaurants/restaurant-reservation.request';
import type { TableBookingData } from '../../../models/restaurants/restaurant-search';
import type {
  IhostLocation,
  IhostSlot,
  RestaurantAvailability,
  VoucherReply,
} from '../../../models/restaurants/restaurants-availability.request';
import { isRefused } from '../../../models/result-envelope';
import type { ReservationsService } from '../../../services/api/reservations.service';
import type { TableBooking } from './table-booking';

/** What the engines need to know of the property and the guest. */
export interface EngineContext {
  readonly api: ReservationsService;
  readonly config: CuisineRecord;
  readonly language: string;
  readonly reservationId?: NumberOrText;
  readonly loggedInWithRoom: boolean;
  readonly roomNumber?: string;
  readonly email?: string;
  readonly mobile?: string;
}

/** A free time, with whatever its engine needs to reserve it. */
export interface Table<Ref = unknown> {
  readonly time: string;
  readonly ref: Ref;
}

interface Offer<Ref = unknown> {
  readonly tables: readonly Table<Ref>[];
  /** If present, the guest chooses one of these first, and the tables are that location's. */
  readonly locations?: readonly { readonly id: NumberOrText; readonly locLabel: string; readonly tables: readonly Table<Ref>[] }[];
  /** Nothing is free here, and the quick finder may find another restaurant. */
  readonly suggestsFinder?: boolean;
}

export type Reply = RestaurantReservationReply | null;

export interface TableEngine<Ref = unknown> {
  loadOffer(booking: TableBookingData, context: EngineContext): Observable<Offer<Ref>>;
  reserve(table: Table<Ref>, booking: TableBooking, context: EngineContext): Observable<Reply>;
  isAccepted(reply: Reply): boolean;
}

const firstOfEachTime = <Ref>(tables: readonly Table<Ref>[]): Table<Ref>[] =>
  tables.filter(({ time }, i) => time && tables.findIndex((table) => table.time === time) === i);

/** The times at which an entry of a Didoraz search can seat a party. */
export const freeTimes = ({ sittings }: RestaurantAvailability, guests: number): string[] =>
  recordsOf(sittings)
    .filter(({ availableGuests }) => availableGuests >= guests)
    .map(({ dateTimeFrom }) => textOf(dateTimeFrom).slice(11, 16));

const NO_ROOM_RESERVATION = 'Roomreservation not found.';

/** The id under which Didoraz knows the stay. */
const resortReservationIdOf = (reply: VoucherReply | null, { config, loggedInWithRoom, reservationId }: EngineContext) => {
  const voucher = textOf(reply?.voucher);
  if (!loggedInWithRoom) return !config.useVoucherOnResId || reply?.msg === NO_ROOM_RESERVATION ? reservationId : undefined;
  if (!voucher) return reservationId;
  return config.useVoucherOnResId ? voucher : (parseJson<NumberOrText>(voucher) ?? voucher);
};

export const didoraz: TableEngine<{ readonly entry: RestaurantAvailability; readonly resortReservationId?: NumberOrText }> = {
  loadOffer({ date, guests, restaurantId }, context) {
    const { api, config, loggedInWithRoom } = context;
    const byVoucher = config.fetchVoucherBeforeAvailability && loggedInWithRoom;
    const request = {
      date: `${date} 15:48:00`,
      adults: guests,
      restaurantId: Number(restaurantId),
      servingPeriodIds: config.servingPeriodsArray,
    };
    const search = (voucher: string) => {
      if (!byVoucher || !voucher) return api.fetchRestaurantsAvailability(request);
      localStorage.setItem(LocalStorage.voucher, voucher);
      return api.fetchRestaurantsAvailabilityWithVoucher(request);
    };
    const voucherReply: Observable<VoucherReply | null> = byVoucher || config.useVoucherOnResId ? api.fetchVoucher() : of(null);

    return voucherReply.pipe(
      switchMap((reply) =>
        search(textOf(reply?.voucher)).pipe(
          map((entries) => {
            const resortReservationId = resortReservationIdOf(reply, context);
            const tables = firstOfEachTime(
              recordsOf(entries).flatMap((entry) =>
                freeTimes(entry, guests).map((time) => ({ time, ref: { entry, resortReservationId } })),
              ),
            ).sort((a, b) => a.time.localeCompare(b.time));
            return { tables, suggestsFinder: config.quickBookPopup && !!entries && !tables.length };
          }),
        ),
      ),
    );
  },

  reserve({ time, ref: { entry, resortReservationId } }, booking, { api, roomNumber: room }) {
    const party = { adults: booking.adults ?? booking.guests, children: booking.children ?? null, babyChair: booking.babies ?? null };
    const holder = {
      name: [booking.name, booking.surname].filter(Boolean).join(' '),
      roomNumber: room && room !== 'NO' ? room : 'NOT_ASGNED',
    };
    return api.restaurantReservation({
      resortId: entry.resortId,
      restaurantId: Number(booking.restaurantId),
      areaId: entry.areaId,
      extCustId: null,
      servingPeriodId: entry.servingPeriodId,
      ...party,
      reservationDateTime: `${booking.date}T${time}:00Z`,
      bookingDateTime: new Date().toISOString(),
      ...holder,
      ruleID: entry.ruleId,
      status: 1,
      reservationDetails: [
        {
          id: 0,
          ...holder,
          ...party,
          comments: booking.notes,
          packages: '',
          status: 1,
          arrival: null,
          departure: null,
          isGroup: false,
          resortReservationId,
          customerId: null,
        },
      ],
    });
  },

  isAccepted: (reply) => !reply?.exceptionMessage && !isRefused(reply),
};

const labelOf = ({ name }: IhostLocation, language: string): string => {
  const names = parseJson<Readonly<Record<string, string>>>(name);
  return isRecord(names) ? textOf(names[language] || names.en || Object.values(names)[0]) : textOf(name);
};

const tablesAt = (location?: IhostLocation) =>
  firstOfEachTime(
    recordsOf(location?.slots).flatMap((slot) => (slot.available ? [{ time: textOf(slot.time), ref: { location, slot } }] : [])),
  );

export const iHost: TableEngine<{ readonly location?: IhostLocation; readonly slot: IhostSlot }> = {
  loadOffer: ({ restaurantId, date, time, guests }, { api, config, language }) =>
    api.fetchIhostAvailability({ restaurantId, dateTime: `${date} ${time}`, covers: guests, channel: 'ALL' }).pipe(
      map(recordsOf),
      map((locations) => {
        const offered = locations.filter(({ hidden, slots }) => !hidden && recordsOf(slots).length);
        if (config.byPassLocationCategoryInIhost) return { tables: offered.length ? tablesAt(locations[0]) : [] };
        return { tables: [], locations: offered.map((one) => ({ id: one.id, locLabel: labelOf(one, language), tables: tablesAt(one) })) };
      }),
    ),

  reserve: ({ time, ref: { location, slot } }, booking, { api, config, language, email, mobile }) =>
    api.ihostRestaurantReservation({
      email,
      firstName: booking.name,
      lastName: booking.surname,
      phone: booking.mobile || mobile,
      selectedTime: `${booking.date} ${time}:00`,
      covers: booking.guests,
      notes: booking.notes,
      restaurantId: Number(booking.restaurantId),
      language,
      ...(!config.byPassLocationCategoryInIhost && { categoryInfo: location, tableName: slot.tableName }),
    }),

  isAccepted: (reply) => !!reply?.reservationId,
};
