import { computed, inject, Service, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { map, type Observable, of, throwError } from 'rxjs';
import { parseJson, recordsOf, requireList, textOf } from '../../../models/records';
import { DinnerReservationsService } from '../../../services/api/dinner-reservations.service';
import { UserService } from '../../../services/api/user.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { LoaderService } from '../../../services/utils/view/loader.service';
import { mindbody, morvayne, pemmory, spaHistory, timeSlots, vidaZeduro } from './activities';
import type { Call, GuestKeys, Provider } from './provider';
import { requests } from './requests';
import { aleno, iHost, restaurantHistory } from './restaurants';

/** The providers that have a row on the hub, in the order of the rows. */
export const HUB_PROVIDERS: readonly Provider[] = [
  vidaZeduro,
  aleno,
  mindbody,
  pemmory,
  morvayne,
  spaHistory,
  iHost,
  timeSlots,
  restaurantHistory,
  requests,
];

/** A provider's records; null where it has given no list. */
export type Held<R extends object = object> = readonly R[] | null;

const held = <R extends object>(list: readonly R[] | null | undefined): Held<R> => (Array.isArray(list) ? recordsOf<R>(list) : null);

/** Asks the providers for the logged-in guest's bookings, and hands their lists from the hub to the list pages. */
@Service()
export class ProvidersService {
  private readonly loader = inject(LoaderService);
  private readonly screens = inject(ScreenService);
  private readonly tables = inject(DinnerReservationsService);
  private readonly users = inject(UserService);

  private readonly login = toSignal(this.users.userInfo, { requireSync: true });
  private readonly profile = toSignal(this.users.profileInfo, { requireSync: true });

  /** Undefined without a login. */
  readonly guest: Signal<GuestKeys | undefined> = computed(() => {
    const [login, profile] = [this.login(), this.profile()];
    if (!login) return undefined;
    return {
      customerId: textOf(login.customerId),
      bookingNoOrigin: textOf(login.bookingNoOrigin),
      email: profile ? textOf(profile.email) : undefined,
    };
  });

  /** The login and the profile arrive at the end of a start-up or renewal, so until then any pending request counts as theirs. */
  readonly isGuestLoading = computed(() => !this.profile() && this.loader.isLoading());

  /** Shows the loading overlay as long as `isGuestLoading`. Call it in the injection context of a page that waits for the profile. */
  waitForGuest(): void {
    this.loader.waitWhile(() => !this.profile());
  }

  call(key = ''): Call {
    return { users: this.users, tables: this.tables, key };
  }

  /** Sends nothing to a provider that is switched off or whose key is empty. Fails while the key has yet to arrive. */
  fetch<R extends object, E extends object>(provider: Provider<R, E>, key: string | undefined, from: 'hub' | 'list'): Observable<Held<R>> {
    if (!provider.isOn || (provider.key && key === '')) return of(null);
    if (provider.key && key === undefined) return throwError(() => new Error('The profile is missing.'));
    return provider.fetch(this.call(key), from).pipe(map((list) => held(provider.leavesEmptyListOut ? list : requireList(list))));
  }

  /** Another try, also for the profile if that is what's missing. */
  retry(resource: { reload(): unknown }): void {
    if (!this.profile()) this.users.getProfileAndCurrentGuest();
    resource.reload();
  }

  openList({ route, handOver, key, keyParameter }: Provider, list: Held): void {
    const reservations = list && JSON.stringify(list);
    if (handOver && handOver !== 'state') sessionStorage.setItem(handOver, reservations ?? '');
    const parameters = key && keyParameter ? { [keyParameter]: this.guest()?.[key] } : {};
    void this.screens.open(route, parameters, handOver === 'state' ? { state: { reservations } } : {});
  }

  handedOver<R extends object, E extends object>({ handOver }: Provider<R, E>, state: Readonly<Record<string, unknown>>): Held<R> {
    if (!handOver) return null;
    return held(parseJson<readonly R[]>(handOver === 'state' ? state.reservations : sessionStorage.getItem(handOver)));
  }
}
