import { inject, Service } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { EMPTY, filter, map, retry, switchMap } from 'rxjs';
import { LocalStorage } from '../../constants/local-storage';
import type { HotelSettings } from '../../models/hotel-settings';
import { requireAnswer, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { ZelmarService } from '../utils/page-tree/zelmar.service';
import { hotelSettings } from '../utils/session/hotel-settings';
import { outliveReload } from '../utils/session/outlive-reload';
import { HttpService } from './http.service';

/** Fetches the settings of the current property. Screens read them from the signals in `utils/session/hotel-settings`. */
@Service()
export class HotelSettingsService {
  private readonly http = inject(HttpService);
  private readonly router = inject(Router);
  private readonly trees = inject(ZelmarService);

  constructor() {
    outliveReload(
      LocalStorage.hotelSettings,
      () => ({ settings: hotelSettings() }),
      ({ settings }) => hotelSettings.set(settings ?? null),
    );
  }

  readonly get = (hotelId: number) =>
    this.http.get<Partial<ResultOf<HotelSettings | null>> | null>(guestApi`hotelsettings/${hotelId}/list.json`).pipe(map(requireAnswer));

  /** Fetches the settings with every page tree. A failed request leaves them as they are, and is retried after the next navigation. */
  start(): void {
    const navigated = this.router.events.pipe(filter((event) => event instanceof NavigationEnd));
    this.trees.zelmarConfig
      .pipe(
        switchMap((document) => (document ? this.get(Number(document.globals.hotelId)).pipe(retry({ delay: () => navigated })) : EMPTY)),
      )
      .subscribe((reply) => {
        if (reply?.result) hotelSettings.set(reply.result);
      });
  }
}
