import { effect, inject } from '@angular/core';
import { type CanActivateFn, type Params, Router } from '@angular/router';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { BookingService } from './booking.service';
import type { SearchForm } from './models/booking';

type BookingPage = 'booking-search' | 'hotel-select' | 'search-results' | 'room-details' | 'booking-step';

/** The path of a page under the mount that `url` lies in: the top level or the home tab. */
const pathOf = (page: BookingPage, url: string): string => `${url.slice(0, url.indexOf('booking'))}booking/${page}`;

/** Until when a search can be sent and its offers booked. */
export const endOfArrivalDay = ({ startDate }: SearchForm): string => `${startDate} 23:59`;

/** A guard for a page that needs something of the booking state; without it, the guest gets the search. */
export const searchGuard =
  (isReady: (booking: BookingService, params: Params) => unknown): CanActivateFn =>
  ({ params }, { url }) =>
    !!isReady(inject(BookingService), params) || inject(Router).parseUrl(pathOf('booking-search', url));

/** Returns a function that opens another page of the flow, unless the guest has left the calling page. Call it in an injection context. */
export const injectOpenPage = (): ((page: BookingPage, params?: Params) => void) => {
  const [router, screens, isOnTop] = [inject(Router), inject(ScreenService), injectOnTop()];
  return (page, params) => {
    if (isOnTop()) void screens.open(pathOf(page, router.url), params);
  };
};

/** Returns to the search when the calling page loses what it shows, as when the login ends. Call it in an injection context. */
export const backToSearchWithout = (content: () => unknown): void => {
  const [router, screens, isOnTop] = [inject(Router), inject(ScreenService), injectOnTop()];
  effect(() => {
    // A logout leads somewhere by itself.
    if (!content() && isOnTop() && !router.currentNavigation()) void screens.back(pathOf('booking-search', router.url));
  });
};
