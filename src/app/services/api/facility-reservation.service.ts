import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type {
  FacilityMenuReply,
  FacilityReservationRequest,
  FacilityTablesReply,
} from '../../models/facility-reservation/facility-reservation.request';
import type { OrderRequest, PriceReply } from '../../models/in-room-dining/order.request';
import { requireAnswer, requireOwnAnswer, type ResultEnvelope } from '../../models/result-envelope';
import { FoodOrder } from '../data/food-order';
import { guestApi } from '../utils/backend/addresses';
import { appLanguage } from '../utils/language/language';
import { HttpService } from './http.service';

/** The order of food to a table of a facility. */
@Service()
export class FacilityReservationService extends FoodOrder {
  private readonly http = inject(HttpService);

  readonly fetchTables = (facilityId: string) =>
    this.http.get<FacilityTablesReply | null>(guestApi`public/externalfnbservicefood/tables/${facilityId}`).pipe(map(requireAnswer));

  /** This endpoint takes the app's own language code. */
  readonly fetchFacilityReservationMenu = (request: FacilityReservationRequest) =>
    this.http.post<FacilityMenuReply | null>(guestApi`externalfnbservicefood/show.json/${appLanguage()}`, request);

  readonly fetchFacilityReservationTotalPrice = (request: OrderRequest) =>
    this.http.post<PriceReply | null>(guestApi`facilityfoodservice/calculatecart`, request).pipe(map(requireOwnAnswer));

  readonly sendOrder = (request: OrderRequest) => this.http.post<ResultEnvelope>(guestApi`facilityfoodservice/receive.json`, request);
}
