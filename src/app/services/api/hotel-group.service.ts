import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type { HotelGroup, HotelRecord, HotelRequest } from '../../models/hotel-group';
import { requireAnswer, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

const hasProperties = (group: Partial<HotelGroup>): group is HotelGroup => !!group.groupData?.length;

/** The properties of a group. */
@Service()
export class HotelGroupService {
  private readonly http = inject(HttpService);

  readonly fetchFilteredHotels = (req: HotelRequest) =>
    this.http.post<{ readonly hotels?: readonly Partial<HotelGroup>[] | null }>(guestApi`public/hoteldetails`, req).pipe(
      map(requireAnswer),
      map(({ hotels }) => ({ hotels: (hotels ?? []).filter(hasProperties) })),
    );
  readonly fetchHotels = () => this.http.get<ResultOf<readonly HotelRecord[]>>(guestApi`hotels`);
}
