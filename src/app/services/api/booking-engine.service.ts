import { inject, Service } from '@angular/core';
import type {
  AvailableTime,
  GolfManagerAvailabilityRequest,
  GolfManagerReservationRequest,
  GolfSlotSearch,
  MervanaSpaAvailabilityRequest,
  MervanaSpaReservationRequest,
  SpaOption,
  SpaSlotSearch,
  SpaTimePeriod,
} from '../../models/booking-engine/slots';
import { guestApi } from '../utils/backend/addresses';
import { SessionState } from '../utils/session/session-state.service';
import { HttpService } from './http.service';

/** Books time slots at the spa and tee times at the golf club, and holds the guest's last search at each. */
@Service()
export class BookingEngineService {
  private readonly http = inject(HttpService);

  mervenaSpaData?: SpaSlotSearch;
  golfManagerData?: GolfSlotSearch;

  constructor() {
    inject(SessionState).ofWork(() => (this.mervenaSpaData = this.golfManagerData = undefined));
  }

  readonly fetchTimePeriods = () => this.http.get<readonly SpaTimePeriod[]>(guestApi`didoraz/mervana/timeperiods`);
  readonly fetchStages = () => this.http.get<readonly SpaOption[]>(guestApi`didoraz/mervana/stages`);
  readonly fetchGenders = () => this.http.get<readonly SpaOption[]>(guestApi`didoraz/mervana/genders`);
  readonly fetchSpaMervanaAvailability = (request: MervanaSpaAvailabilityRequest) =>
    this.http.post<readonly AvailableTime[]>(guestApi`didoraz/mervana/availability`, request);
  readonly mervanaSpaReservation = (request: MervanaSpaReservationRequest) =>
    this.http.post<unknown>(guestApi`didoraz/mervana/appointment/book`, request);

  readonly fetchGolfManagerAvailability = (request: GolfManagerAvailabilityRequest) =>
    this.http.post<readonly AvailableTime[]>(guestApi`golfclubmanager/availability`, request);
  readonly golfManagerReservation = (players: readonly GolfManagerReservationRequest[]) =>
    this.http.post<unknown>(guestApi`golfclubmanager/bookSlot`, players);
}
