import { forkJoin, map, type Observable, of } from 'rxjs';
import type { DetailsField } from '../../../configurations/model';
import type { AvailableTime, GolfSlotSearch, LabelledTime, SpaOption, SpaSlotSearch } from '../../../models/booking-engine/slots';
import type { NumberOrText } from '../../../models/number-or-text';
import { isRecord, recordsOf, requireList, textOf } from '../../../models/records';
import type { BookingEngineService } from '../../../services/api/booking-engine.service';

/** What the guest has typed on the details screen; a field that was never touched is undefined or null. */
interface SlotDetails {
  readonly notes?: string;
  readonly golfPlayers: readonly (string | null)[];
}

/** Makes the request that books a time; none if the time can't be booked. */
type Booker = (time: LabelledTime, entries: SlotDetails) => Observable<unknown> | undefined;

/** A search, with the calls that follow from it. */
interface Search {
  readonly data: SpaSlotSearch | GolfSlotSearch;
  readonly times: Observable<readonly AvailableTime[]>;
  /** Emits once everything else that a booking needs has been fetched. */
  readonly booker: Observable<Booker>;
}

/** How the two screens differ between the spa and the golf club. */
export interface Engine {
  readonly route: string;
  /** The screens' title. */
  readonly name: string;
  /** The spa has time periods and notes; golf has a course and named players. */
  readonly isGolf: boolean;
  readonly guestLimit: number;
  readonly guestsLabel: string;
  readonly detailsListConfig: readonly DetailsField[];
  /** The guest's last search, if there was one. */
  search(api: BookingEngineService): Search | undefined;
}

const DATE: DetailsField = { label: 'Date', code: 'selectedDate', type: 'date', dateView: 'EEEE dd MMM yyyy' };

const defaultId = (options: readonly SpaOption[]): NumberOrText => {
  const id = recordsOf(options).find(({ defaultSelection }) => defaultSelection)?.id ?? null;
  if (id === null) throw new Error('No option is the default');
  return id;
};

export const spa: Engine = {
  route: '/tabs/home/mervana-spa',
  name: 'bookingEngine.spa',
  isGolf: false,
  guestLimit: 6,
  guestsLabel: 'bookingEngine.guestsLabel',
  detailsListConfig: [
    { label: 'Time Period', code: 'timePeriodName', type: 'normal' },
    { label: 'Guests', code: 'guests', type: 'normal' },
    DATE,
  ],
  search(api) {
    const data = api.mervenaSpaData;
    if (!data) return undefined;
    const { date, timePeriod, guests } = data;
    return {
      data,
      times: api.fetchSpaMervanaAvailability({ date, timePeriodId: timePeriod, numberOfPeople: guests, serviceId: 1, revenueCenterId: 6 }),
      booker: forkJoin([api.fetchGenders().pipe(map(defaultId)), api.fetchStages().pipe(map(defaultId))]).pipe(
        map(
          ([genderId, stageId]): Booker =>
            (availability, { notes }) =>
              api.mervanaSpaReservation({ periodId: timePeriod, availability, comments: notes, genderId, stageId }),
        ),
      ),
    };
  },
};

export const golf: Engine = {
  route: '/tabs/home/golf-manager',
  name: 'bookingEngine.golf',
  isGolf: true,
  guestLimit: 4,
  guestsLabel: 'bookingEngine.golfManagerGuestsLabel',
  detailsListConfig: [{ label: 'Players', code: 'guests', type: 'normal' }, DATE],
  search(api) {
    const data = api.golfManagerData;
    if (!data) return undefined;
    const book: Booker = ({ types }, { golfPlayers }) => {
      const [tee] = recordsOf(types);
      if (!tee) return undefined;
      const { idType, start, idResource } = tee;
      return api.golfManagerReservation(golfPlayers.map((name) => ({ idType, start, idResource, name })));
    };
    return {
      data,
      times: api.fetchGolfManagerAvailability({ date: `${data.selectedDate} 10:00`, slots: data.guests, idResource: data.idResource }),
      booker: of(book),
    };
  },
};

/** Adds the label and the position to each row, and drops those without a time. */
export const labelledTimes = (rows: readonly AvailableTime[]): LabelledTime[] =>
  requireList(rows).flatMap((row, i) => {
    const timeLabel = isRecord(row) ? textOf(row.localizedDateFromTime).slice(11, 16) : '';
    return timeLabel ? [{ ...row, timeLabel, index: String(i) }] : [];
  });
