import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type { RequestChoice, TypedRequest } from '../../models/guest-request';
import { requireAnswer, type ResultEnvelope, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { HttpService } from './http.service';

/** The kinds of fault that a guest can report, and the report. */
@Service()
export class MaintenanceService {
  private readonly http = inject(HttpService);

  readonly get = () =>
    this.http.get<ResultOf<readonly RequestChoice[]>>(guestApi`maintenancetype/list.json/${languageCode()}`).pipe(map(requireAnswer));
  readonly post = (data: TypedRequest) => this.http.post<ResultEnvelope>(guestApi`maintenance/v3/receive.json`, data);
}
