import { inject, Service } from '@angular/core';
import type { NumberOrText } from '../../models/number-or-text';
import type { ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

export interface HotelSettings {
  readonly currency?: string;
  readonly roomServiceChargePrice?: NumberOrText;
  /** Minutes that an order needs. */
  readonly roomserviceTimeAhead?: NumberOrText;
  readonly welcomeMessage?: string;
}

/** What a property charges and how it greets its guests. */
@Service()
export class HotelSettingsService {
  private readonly http = inject(HttpService);

  readonly get = (hotelId: number) => this.http.get<Partial<ResultOf<HotelSettings>>>(guestApi`hotelsettings/${hotelId}/list.json`);
}
