/*
 * Turns one reservations request into five observable lists. fetchReservations takes the customer
 * id from the login, sorts the reply with groupOf against a single clock reading and emits the
 * groups one after another, the full list last. The subjects start at null and return to null when
 * the session runs the ofLogin callback, so null means not fetched and an empty list means fetched
 * without a match.
 */
import { inject, Service } from '@angular/core';
import { BehaviorSubject, map, type Observable, of, tap } from 'rxjs';
import type { MyBookingRecord } from '../../models/my-bookings/my-booking-record';
import { recordsOf, requireList } from '../../models/records';
import { requireOwnAnswer } from '../../models/result-envelope';
import { SessionState } from '../utils/session/session-state.service';
import { ConnectBookingService } from './connect-booking.service';
import { UserService } from './user.service';

type Bookings = readonly MyBookingRecord[];

/**
 * A missing timestamp becomes NaN, and comparisons with NaN are false. A booking without either
 * date therefore passes the date checks in groupOf and ends as undated.
 */
const milliseconds = (seconds?: number): number => (seconds ?? NaN) * 1000;

const groupOf = ({ activeBooking, checkInDateTimestamp, checkOutDateTimestamp }: MyBookingRecord, now: number) => {
  const [checkIn, checkOut] = [milliseconds(checkInDateTimestamp), milliseconds(checkOutDateTimestamp)];
  // The flag outranks the dates, so an active booking is not listed again as current, upcoming or
  // past.
  if (activeBooking) return 'active';
  // Both ends count: with a stay from 1000 to 2000, the moments 1000 and 2000 are still current
  // and 2001 is past.
  if (checkIn <= now && now <= checkOut) return 'current';
  if (checkIn > now) return 'upcoming';
  return checkOut < now ? 'past' : 'undated';
};

/** The guest's room bookings, grouped as active, current, upcoming and past. Null until they have been fetched. */
@Service()
export class MyBookingsService {
  private readonly session = inject(SessionState);
  private readonly users = inject(UserService);

  readonly activeBooking = new BehaviorSubject<Bookings | null>(null);
  readonly currentBookings = new BehaviorSubject<Bookings | null>(null);
  readonly upcomingBookings = new BehaviorSubject<Bookings | null>(null);
  readonly pastBookings = new BehaviorSubject<Bookings | null>(null);
  readonly allBookings = new BehaviorSubject<Bookings | null>(null);

  readonly getAllReservations = inject(ConnectBookingService).getAllReservations;

  constructor() {
    const subjects = [this.activeBooking, this.currentBookings, this.upcomingBookings, this.pastBookings, this.allBookings];
    this.session.ofLogin(() => subjects.forEach((subject) => subject.next(null)));
  }

  /** Reloads the bookings and emits them all; none without a login. A failure leaves them as they were. */
  fetchReservations(): Observable<Bookings> {
    const guest = this.users.getUserInfo();
    if (!guest) return of([]);
    // Read once, so that a booking can't change groups between the filters below.
    const now = Date.now();
    return this.getAllReservations({ customerId: guest.customerId, ignorePast: false }).pipe(
      this.session.sameLogin(),
      map((reply) => recordsOf(requireList(requireOwnAnswer(reply)?.data))),
      tap((bookings) => {
        const group = (name: string) => bookings.filter((booking) => groupOf(booking, now) === name);
        this.activeBooking.next(group('active'));
        this.currentBookings.next(group('current'));
        this.upcomingBookings.next(group('upcoming'));
        this.pastBookings.next(group('past'));
        // Undated bookings appear in this list alone.
        this.allBookings.next(bookings);
      }),
    );
  }
}
