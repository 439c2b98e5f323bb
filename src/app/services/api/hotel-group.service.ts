import { inject, Service } from '@angular/core';
import type { HotelGroup, HotelRecord, HotelRequest } from '../../models/hotel-group';
import type { ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** The properties of a group. */
@Service()
export class HotelGroupService {
  private readonly http = inject(HttpService);

  readonly fetchFilteredHotels = (req: HotelRequest) =>
    this.http.post<{ readonly hotels: readonly HotelGroup[] }>(guestApi`public/hoteldetails`, req);
  readonly fetchHotels = () => this.http.get<ResultOf<readonly HotelRecord[]>>(guestApi`hotels`);
}
