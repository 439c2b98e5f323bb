/*
 * Sends registrations, consents and requests for another validation message. Replies are passed on
 * without a check, so the caller has to interpret them.
 */
import { inject, Service } from '@angular/core';
import type { ResultEnvelope } from '../../models/result-envelope';
import type { RegisterRequest } from '../../models/sign-in/register.request';
import type { UserConsents } from '../../models/sign-in/user-consents';
import { guestApi } from '../utils/backend/addresses';
import { HttpService, JSON_TYPE } from './http.service';

const source = 'ionic';

@Service()
export class SignInService {
  private readonly http = inject(HttpService);

  /**
   * The source precedes the spread, so a request with a source of its own overrides it. Unlike the
   * other calls, this one passes JSON_TYPE.
   */
  readonly signUp = (user: RegisterRequest) =>
    this.http.post<ResultEnvelope>(guestApi`customer/autoregister/v5`, { source, ...user }, JSON_TYPE);
  readonly setUserConsents = (userConsents: UserConsents) => this.http.post<unknown>(guestApi`login_consent`, userConsents);
  readonly resendValidation = (req: RegisterRequest) =>
    this.http.post<{ readonly message?: string }>(guestApi`public/resendvalidation`, { source, ...req });
}
