import { inject, Service } from '@angular/core';
import type { NumberOrText } from '../../../models/number-or-text';
import { HttpService } from '../../../services/api/http.service';
import { guestApi } from '../../../services/utils/backend/addresses';

@Service()
export class CasinoService {
  private readonly http = inject(HttpService);

  /** The points that are valid on the account of a player's identity number. */
  readonly getCasinoPoints = (body: { readonly id?: string }) =>
    this.http.post<{ readonly data?: readonly { readonly CURRENT_POINTS_VALID?: NumberOrText }[] } | null>(
      guestApi`public/nexioapi/getplaypoints`,
      body,
    );
}
