import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import { acceptedByText } from '../../models/result-envelope';
import type { BikeCatalogueReply, BikeOrder } from '../../models/shops/bike';
import { guestApi, pictureAddress } from '../utils/backend/addresses';
import { HttpService } from './http.service';

@Service()
export class BikeShopService {
  private readonly http = inject(HttpService);

  readonly cartIconUrl = pictureAddress('shopping-cart', 'cart.png');

  readonly get = () => this.http.post<BikeCatalogueReply>(guestApi`ShoppingCart/v5/show.json`, {});
  readonly post = (data: BikeOrder) => this.http.post<{ readonly msg?: string }>(guestApi`order`, data).pipe(map(acceptedByText));
}
