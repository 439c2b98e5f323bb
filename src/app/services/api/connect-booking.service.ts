import { inject, Service } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import type { ConnectBookingReply, ConnectBookingRequest } from '../../models/connect-booking.request';
import type { MyBookingRecord } from '../../models/my-bookings/my-booking-record';
import { guestApi } from '../utils/backend/addresses';
import { SessionState } from '../utils/session/session-state.service';
import { HttpService } from './http.service';

/** Links room bookings to the guest's account, and holds the one that the details screen shows. */
@Service()
export class ConnectBookingService {
  private readonly http = inject(HttpService);
  private readonly details = new BehaviorSubject<MyBookingRecord | null>(null);
  private reservations: readonly MyBookingRecord[] = [];

  readonly reservationDetails = this.details.asObservable();

  constructor() {
    inject(SessionState).ofLogin(() => {
      this.setReservationDetails(null);
      this.setReservations([]);
    });
  }

  readonly connectBooking = (request: ConnectBookingRequest) =>
    this.http.post<ConnectBookingReply>(guestApi`customer/connectbooking`, request);
  readonly getAllReservations = (request: ConnectBookingRequest) =>
    this.http.post<{ readonly data?: readonly MyBookingRecord[] | null } | null>(guestApi`public/customer/allreservations`, request);
  readonly setActiveReservation = (request: ConnectBookingRequest) => this.http.post<unknown>(guestApi`customer/setactivebooking`, request);
  readonly unlinkActiveReservation = (request: ConnectBookingRequest) => this.http.post<unknown>(guestApi`customer/unlinkbooking`, request);

  setReservationDetails(value: MyBookingRecord | null): void {
    this.details.next(value);
  }

  getReservationDetails(): MyBookingRecord | null {
    return this.details.value;
  }

  setReservations(value: readonly MyBookingRecord[]): void {
    this.reservations = value;
  }

  getReservations(): readonly MyBookingRecord[] {
    return this.reservations;
  }
}
