import { type HttpInterceptorFn, HttpResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { filter, finalize, tap } from 'rxjs';
import { LoaderService } from '../services/utils/view/loader.service';

const UNCOUNTED = [
  // Background requests
  '/hotelsettings/',
  '/offerperday/',
  '/tipperday/',
  '/mobile/message/v4/my.json',
  '/message/requestMsg/',
  '/nodelink/list.json/',
  'api/login',
  'mobile/logout',
];

/** Shows the loading overlay while a counted request is in flight, and hides it before the caller's handler runs. */
export const loaderInterceptor: HttpInterceptorFn = (request, next) => {
  const reply = next(request).pipe(filter((event) => event instanceof HttpResponse));
  if (UNCOUNTED.some((part) => request.url.includes(part))) return reply;
  const end = inject(LoaderService).start();
  return reply.pipe(tap({ next: end, error: end, complete: end }), finalize(end));
};
