import { computed, inject, Service, signal } from '@angular/core';
import { Router } from '@angular/router';
import { map, Observable, of, switchMap, tap } from 'rxjs';
import { settings } from '../../../../environments/settings';
import type { NumberOrText } from '../../../models/number-or-text';
import { BookingChangesService } from '../../../services/data/booking-changes.service';
import { SessionState } from '../../../services/utils/session/session-state.service';
import type { BookingEngine } from './engines/booking-engine';
import { withRoomsData } from './engines/swap-adapter';
import { SwapService } from './engines/swap.service';
import { WebHotelierService } from './engines/webhotelier.service';
import type {
  BookingAvailabilityModel,
  BookingData,
  BookingOutcome,
  BookingRoom,
  Extra,
  HotelSearch,
  SearchData,
  SearchForm,
} from './models/booking';

export const isInBookingFlow = ({ url }: Router): boolean => /\/booking[/;]/.test(url);

/** The state that the pages of a room booking share, and their way to the build's engine. It lives in memory only. */
@Service()
export class BookingService {
  private readonly changes = inject(BookingChangesService);
  private readonly swap = inject(SwapService);
  private readonly webHotelier = inject(WebHotelierService);

  readonly hasSwap = !!settings.swapTestApi;
  private readonly engine: BookingEngine = this.hasSwap ? this.swap : this.webHotelier;
  readonly maxRooms = this.engine.maxRooms;

  private readonly lastSearch = signal<SearchData | undefined>(undefined);
  readonly searchData = this.lastSearch.asReadonly();
  /** The search, once it is about one hotel. */
  readonly hotelSearch = computed((): HotelSearch | undefined => {
    const search = this.searchData();
    return search?.hotel && { ...search, hotel: search.hotel };
  });
  /** The id of the offer chosen for each slot so far. */
  readonly selectedRooms = signal<Readonly<Record<number, NumberOrText>>>({});
  /** The offers to book, one for each slot. */
  readonly roomData = signal<readonly BookingRoom[]>([]);

  constructor() {
    const session = inject(SessionState);
    // The guest may be in the middle of a booking, which needs no login.
    const router = inject(Router);
    session.ofLogin(() => isInBookingFlow(router) || this.clear());
    session.ofWork(() => this.clear());
    session.ofProperty(() => this.clear());
  }

  readonly getHotelList = () => this.engine.getHotelList();

  /** Emits the new search data, or undefined if no hotel has anything to offer. */
  search(form: SearchForm): Observable<SearchData | undefined> {
    return this.engine.search(form).pipe(
      switchMap((hotels) => {
        const [hotel] = hotels;
        if (!hotel) return of(undefined);
        if (!this.hasSwap) return of(this.begin({ form, code: form.hotelId, hotel }));
        return form.hotelId ? this.contructRoomData({ form, code: '' }, hotel) : of(this.begin({ form, code: '', hotels }));
      }),
    );
  }

  /** Makes a SWAP hotel the current one, with the photos and descriptions of its rooms. */
  contructRoomData(search: SearchData, hotel: BookingAvailabilityModel): Observable<SearchData> {
    return this.swap.fetchRoomData(hotel.id).pipe(map((file) => this.begin({ ...search, hotel: withRoomsData(hotel, file) })));
  }

  selectRoom(id: NumberOrText, slot: number): void {
    this.selectedRooms.update((selected) => ({ ...selected, [slot]: id }));
  }

  /** Only WebHotelier sells extras. */
  fetchExtras(offer: BookingRoom): Observable<readonly Extra[]> {
    const search = this.searchData();
    return search?.code ? this.webHotelier.getWebhotelierExtras(search.form, offer.id) : of([]);
  }

  book(search: HotelSearch, data: BookingData): Observable<BookingOutcome> {
    return this.engine.book(search, this.roomData(), data).pipe(tap(() => this.changes.notify()));
  }

  clear(): void {
    this.begin(undefined);
  }

  /** Nothing chosen from earlier results outlives them. */
  private begin<T extends SearchData | undefined>(search: T): T {
    this.lastSearch.set(search);
    this.selectedRooms.set({});
    this.roomData.set([]);
    return search;
  }
}
