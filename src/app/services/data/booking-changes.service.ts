import { inject, Service } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Subject } from 'rxjs';
import { LocalStorage } from '../../constants/local-storage';
import { SessionState } from '../utils/session/session-state.service';

/** Tells the lists of the guest's bookings, also those of covered pages, that they are out of date. */
@Service()
export class BookingChangesService {
  private readonly changed = new Subject<void>();

  readonly changes = this.changed.asObservable();

  constructor() {
    // The browser's history keeps a handed-over list, which the next guest must not see.
    inject(SessionState).ofLogin(() => this.markStale());
  }

  /** Whether a booking has changed since the hub last handed a list over. It is stored, since that list survives a reload. */
  get isHandOverStale(): boolean {
    return !!sessionStorage.getItem(LocalStorage.bookingsChanged);
  }

  /** Call it after a change or a cancellation, whatever the outcome. `SenderService` calls it for a submission that creates a booking. */
  notify(): void {
    this.markStale();
    this.changed.next();
  }

  handedOver(): void {
    sessionStorage.removeItem(LocalStorage.bookingsChanged);
  }

  private markStale(): void {
    sessionStorage.setItem(LocalStorage.bookingsChanged, '1');
  }
}

/** Reloads a resource after every change of the guest's bookings. Call it in an injection context. */
export const reloadOnBookingChange = (resource: { reload(): unknown }): void =>
  void inject(BookingChangesService)
    .changes.pipe(takeUntilDestroyed())
    .subscribe(() => resource.reload());
