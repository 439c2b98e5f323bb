import type { HttpInterceptorFn } from '@angular/common/http';
import { settings } from '../../environments/settings';
import { isOwnBackEnd } from './http-error.interceptor';

const WITHOUT_COOKIES = ['cab_office', 'swap', settings.publicIpUrl, settings.smartLocks.url];

/** Sends the session cookies with every request, except to the external services that reject them. */
export const cabOfficeInterceptor: HttpInterceptorFn = (request, next) =>
  next(request.clone({ withCredentials: isOwnBackEnd(request.url) || !WITHOUT_COOKIES.some((part) => request.url.includes(part)) }));
