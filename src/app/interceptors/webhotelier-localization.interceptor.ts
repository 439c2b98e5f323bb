import type { HttpInterceptorFn } from '@angular/common/http';
import { inject } from '@angular/core';
import { GlobalService } from '../services/utils/session/global.service';

/** Sends the guest's language to the booking engine. */
export const webhotelierLocalizationInterceptor: HttpInterceptorFn = (request, next) =>
  next(
    request.url.includes('webhotelier')
      ? request.clone({ setHeaders: { 'Accept-Language': inject(GlobalService).get('deviceLanguage') || 'en' } })
      : request,
  );
