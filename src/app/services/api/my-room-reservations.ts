/*
 * Puts the segment, such as active or upcoming, into the address of the guest's room reservations;
 * its literal type also settles the type of the reply.
 */
import { inject, Service } from '@angular/core';
import type { ReservationSegment, RoomReservations } from '../../models/my-bookings/room-reservation';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

@Service()
export class MyRoomReservationsService {
  private readonly http = inject(HttpService);

  readonly fetchRoomReservations = <S extends ReservationSegment>(segment: S) =>
    this.http.get<RoomReservations<S>>(guestApi`customer/activereservations/${segment}`);
}
