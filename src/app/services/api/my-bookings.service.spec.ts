import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { SessionState } from '../utils/session/session-state.service';
import { MyBookingsService } from './my-bookings.service';
import { UserService } from './user.service';

describe('MyBookingsService', () => {
  it('asks only with a login, splits the bookings by time, and forgets them with the guest', () => {
    const now = 1_800_000_000;
    vi.setSystemTime(now * 1000);
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting()],
    });
    const bookings = TestBed.inject(MyBookingsService);
    const booking = (room: string, from?: number, to?: number, activeBooking = false) =>
      ({ room, activeBooking, ...(from && { checkInDateTimestamp: now + from, checkOutDateTimestamp: now + (to ?? 0) }) }) as const;
    const rooms = () =>
      [bookings.activeBooking, bookings.currentBookings, bookings.upcomingBookings, bookings.pastBookings, bookings.allBookings].map(
        ({ value }) => value?.map(({ room }) => room).join('') ?? null,
      );
    const data = [
      booking('a', -9, -5, true),
      booking('b', -9, 0),
      booking('c', 3600, 9999),
      booking('d', -9, -1),
      { ...booking('e'), checkInDateTimestamp: null, checkOutDateTimestamp: null },
      booking('f', -1, 1),
    ];

    const backEnd = TestBed.inject(HttpTestingController);
    bookings.fetchReservations().subscribe();
    backEnd.expectNone(() => true);

    TestBed.inject(UserService).setUserInfo({ customerId: '5' });
    bookings.fetchReservations().subscribe();
    backEnd.expectOne(() => true).flush({ data });
    expect(rooms()).toEqual(['a', 'bf', 'c', 'd', 'abcdef']);

    bookings.fetchReservations().subscribe();
    TestBed.inject(SessionState).loginEnded();
    backEnd.expectOne(() => true).flush({ data });
    expect(rooms()).toEqual([null, null, null, null, null]);
    vi.useRealTimers();
  });
});
