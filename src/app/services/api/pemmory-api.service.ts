import { inject, Service } from '@angular/core';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** A passenger's on-board statement. */
export interface CruiseStatement {
  readonly ViewBookedToursResp?: {
    readonly pxlutour?: readonly {
      readonly abbrv?: string;
      readonly startdate?: string;
      /** "BOOKED", in any letter case, for a tour that stands. */
      readonly bookstat?: string;
    }[];
  };
}

/** The cruise line's guest API. */
@Service()
export class PemmoryApiService {
  private readonly http = inject(HttpService);

  readonly viewStatements = (cardno: string) => this.http.post<CruiseStatement | null>(guestApi`public/pemmory/getexpenses`, { cardno });
}
