import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type { FoodMenu } from '../../models/in-room-dining/food-menu';
import type { OrderRequest, PriceReply } from '../../models/in-room-dining/order.request';
import { requireOwnAnswer, type ResultEnvelope, type ResultOf } from '../../models/result-envelope';
import { FoodOrder } from '../data/food-order';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** This endpoint has language codes of its own: "gr-gr", where the others take "el_gr". */
const languageSegment = (lang: string): string => (lang === 'en' ? 'en_us' : `${lang}-${lang}`);

/** The order of food to the guest's room. */
@Service()
export class InRoomDiningService extends FoodOrder {
  private readonly http = inject(HttpService);

  readonly get = (date: string, lang: string) =>
    this.http.post<ResultOf<readonly FoodMenu[]> | null>(guestApi`food/v5/show.json/${languageSegment(lang)}`, {
      date,
      roomNumber: this.details()?.room ?? null,
    });

  readonly fetchTotalPrice = (request: OrderRequest) =>
    this.http.post<PriceReply | null>(guestApi`roomservice/calculatecart`, request).pipe(map(requireOwnAnswer));

  readonly sendOrder = (request: OrderRequest) => this.http.post<ResultEnvelope>(guestApi`roomservice/v4/receive.json`, request);
}
