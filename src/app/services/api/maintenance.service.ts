import { inject, Service } from '@angular/core';
import type { RequestChoice, TypedRequest } from '../../models/guest-request';
import type { ResultEnvelope, ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { HttpService } from './http.service';

/** The kinds of fault that a guest can report, and the report. */
@Service()
export class MaintenanceService {
  private readonly http = inject(HttpService);

  readonly get = () => this.http.get<ResultOf<readonly RequestChoice[]>>(guestApi`maintenancetype/list.json/${languageCode()}`);
  readonly post = (data: TypedRequest) => this.http.post<ResultEnvelope>(guestApi`maintenance/v3/receive.json`, data);
}
