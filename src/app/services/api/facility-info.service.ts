import { inject, Service } from '@angular/core';
import type { DefaultBookingRequest } from '../../models/default-booking.request';
import type { FacilityRecord } from '../../models/facility-record';
import type { NumberOrText } from '../../models/number-or-text';
import type { ResultEnvelope, ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { HttpService } from './http.service';

interface FacilityDay {
  readonly id: NumberOrText;
  /** "yyyy-MM-dd" */
  readonly date: string;
}

@Service()
export class FacilityInfoService {
  private readonly http = inject(HttpService);

  readonly get = (facilityId: NumberOrText) =>
    this.http.get<ResultOf<FacilityRecord>>(guestApi`facilityinfo/facility/${facilityId}/show.json/${languageCode()}`);

  /** The times at which a facility can be booked on a day. */
  readonly post = (data: FacilityDay) => this.http.post<ResultOf<readonly string[]>>(guestApi`facility/v2/timetable.json`, data);

  readonly reserve = (data: DefaultBookingRequest) => this.http.post<ResultEnvelope>(guestApi`reservation/v4/receive.json`, data);
}
