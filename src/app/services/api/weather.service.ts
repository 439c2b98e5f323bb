import { inject, Service } from '@angular/core';
import { map, type Observable, of } from 'rxjs';
import { requireAnswer } from '../../models/result-envelope';
import type { Forecast } from '../../models/weather';
import { guestApi } from '../utils/backend/addresses';
import { ZelmarService } from '../utils/page-tree/zelmar.service';
import { HttpService } from './http.service';

const PROXY = guestApi`public/openweather/`;

const resolved = (url: string): string => new URL(url, document.baseURI).href;

/** Fetches the property's forecast through the back end's proxy. */
@Service()
export class WeatherService {
  private readonly http = inject(HttpService);
  private readonly trees = inject(ZelmarService);

  /** Emits null, without a request, if the page tree names no forecast. */
  get(): Observable<Forecast | null> {
    const [, path] = /2\.5\/(.+)/s.exec(this.trees.getZelmarConfig()?.globals.Weather ?? '') ?? [];
    // The path goes out with its query, unencoded, so its dot segments could lead to another endpoint.
    return path && resolved(PROXY + path).startsWith(resolved(PROXY))
      ? this.http.get<Forecast | null>(PROXY + path).pipe(map(requireAnswer))
      : of(null);
  }
}
