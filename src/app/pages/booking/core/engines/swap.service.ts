import { HttpClient } from '@angular/common/http';
import { inject, Service } from '@angular/core';
import { catchError, defer, forkJoin, map, Observable, of, switchMap, tap, throwError } from 'rxjs';
import { settings } from '../../../../../environments/settings';
import { injectTexts } from '../../../../services/utils/language/texts';
import type {
  BookingAvailabilityModel,
  BookingData,
  BookingHotelModel,
  BookingOutcome,
  BookingRoom,
  HotelSearch,
  SearchForm,
} from '../models/booking';
import type { BookingEngine } from './booking-engine';
import { convertToXml, readAnswer, textAt, type XmlRecord } from './soap';
import { isRefusal, type RoomsData, type SwapHotelList, transformSwapAvailability, transformSwapHotelList } from './swap-adapter';
import { SWAP_ROOMS, swapAvailabilityPayload, swapBookPayload, swapHotelListPayload } from './swap-payloads';

const { url = '', username = '', password = '' } = settings.swapTestApi ?? {};
const ACCOUNT = { Username: username, Password: password };

const ALL_HOTELS: BookingHotelModel = { id: '', name: 'All Hotels' };
const THANKS = 'Thank you for your booking! An email has been forwarded to the email address which you provided!';

/** The SWAP engine, reached directly over SOAP. */
@Service()
export class SwapService implements BookingEngine {
  private readonly http = inject(HttpClient);
  private readonly text = injectTexts();

  private list: SwapHotelList = { hotels: [], regionIds: [], resortId: '' };

  readonly maxRooms = SWAP_ROOMS.length;

  getHotelList(): Observable<readonly BookingHotelModel[]> {
    return this.postXml(swapHotelListPayload(ACCOUNT)).pipe(
      map(transformSwapHotelList),
      tap((list) => (this.list = list)),
      map(({ hotels }) => [ALL_HOTELS, ...hotels]),
    );
  }

  /** Asks all regions at once, and fails only if every one of them does. */
  search(form: SearchForm): Observable<readonly BookingAvailabilityModel[]> {
    const { hotels, regionIds, resortId } = this.list;
    const ask = (resort: string, region: string) =>
      this.postXml(swapAvailabilityPayload(ACCOUNT, form, resort, region)).pipe(map(transformSwapAvailability));
    if (!regionIds.length) return ask(resortId, '0');

    let failure: unknown;
    const askRegion = (region: string) =>
      ask('0', region).pipe(
        catchError((error: unknown) => {
          failure = error;
          return of(null);
        }),
      );
    return forkJoin(regionIds.map(askRegion)).pipe(
      switchMap((answers) => (answers.some(Boolean) ? of(answers.flatMap((found) => found ?? [])) : throwError(() => failure))),
      // A region may also hold hotels of other accounts.
      map((found) => found.filter(({ id }) => hotels.some((hotel) => hotel.id === id))),
    );
  }

  book(searchData: HotelSearch, roomData: readonly BookingRoom[], data: BookingData): Observable<BookingOutcome> {
    const notConfirmed = throwError(() => this.text('Booking.notConfirmed'));
    return defer(() => {
      // Once the request has left the phone, the room may be booked whatever becomes of the answer.
      const isSent = navigator.onLine;
      return this.postXml(swapBookPayload(ACCOUNT, searchData, roomData, data)).pipe(
        catchError((failure: unknown) => (isSent ? notConfirmed : throwError(() => failure))),
      );
    }).pipe(
      switchMap((answer) => {
        if (isRefusal(answer)) return throwError(() => textAt(answer, 'ErrorMsg') || undefined);
        const reference = textAt(answer, 'BookingID');
        return reference ? of({ reference, msg: THANKS }) : notConfirmed;
      }),
    );
  }

  /** The photos and descriptions of a hotel's rooms, which ship with the app. */
  fetchRoomData(hotelId: string): Observable<RoomsData> {
    return this.http.get<RoomsData>(`assets/data/booking/${encodeURIComponent(hotelId)}_rooms.json`);
  }

  private postXml(body: XmlRecord): Observable<Element> {
    return this.http.post(url, convertToXml(body), { responseType: 'text' }).pipe(map(readAnswer));
  }
}
