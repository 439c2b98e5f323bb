/*
 * Fetches the catalogue of extras and sends orders for them. Neither reply is checked here: the
 * catalogue may be null or lack its result, which callers have to handle.
 */
import { inject, Service } from '@angular/core';
import type { ResultEnvelope, ResultOf } from '../../models/result-envelope';
import type { DreamOrderRequest, ExtrasCatalogue } from '../../models/shops/extras';
import { guestApi, pictureAddress } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** Extras for the stay. */
@Service()
export class TailorMadeService {
  private readonly http = inject(HttpService);

  /**
   * Built once, when the service is created, and not per use.
   */
  readonly cartIconUrl = pictureAddress('shopping-cart', 'cart.png');

  /** The back end has the catalogue in English only. */
  readonly get = () => this.http.get<Partial<ResultOf<ExtrasCatalogue>> | null>(guestApi`dream/list.json/en`);
  readonly post = (data: DreamOrderRequest) => this.http.post<ResultEnvelope>(guestApi`dreamservice/v2/receive.json`, data);
}
