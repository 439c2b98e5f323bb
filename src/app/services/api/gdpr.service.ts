import { inject, Service } from '@angular/core';
import type { NumberOrText } from '../../models/number-or-text';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

@Service()
export class GdprService {
  private readonly http = inject(HttpService);

  /** Fetches the URL of the guest's data-privacy preferences page. */
  readonly get = (customerId: NumberOrText) => this.http.get<{ readonly link?: string } | null>(guestApi`customer/encrypt/${customerId}`);
}
