import type { Observable } from 'rxjs';
import type {
  BookingAvailabilityModel,
  BookingData,
  BookingHotelModel,
  BookingOutcome,
  BookingRoom,
  HotelSearch,
  SearchForm,
} from '../models/booking';

/** What the booking flow needs of a hotel booking engine. The streams fail with the text to show, where there is one. */
export interface BookingEngine {
  /** How many rooms one search may ask for. */
  readonly maxRooms: number;
  getHotelList(): Observable<readonly BookingHotelModel[]>;
  /** Emits the hotels that have something to offer. */
  search(form: SearchForm): Observable<readonly BookingAvailabilityModel[]>;
  book(searchData: HotelSearch, roomData: readonly BookingRoom[], data: BookingData): Observable<BookingOutcome>;
}
