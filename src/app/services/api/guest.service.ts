import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type { AppointmentReply, AppointmentRequest, AppointmentsReply, AppointmentsRequest } from '../../models/appointment';
import type { CheckInAnswers, CheckInQuestion } from '../../models/check-in/questionnaire';
import type {
  AmenityType,
  GuestServiceRequest,
  RequestChoice,
  TransportRequest,
  TypedRequest,
  WakeUpRequest,
} from '../../models/guest-request';
import type { RoomServiceContactRequest } from '../../models/in-room-dining/contact.request';
import type { NumberOrText } from '../../models/number-or-text';
import { requireAnswer, type ResultEnvelope, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { HttpService } from './http.service';

type Questionnaire = ResultEnvelope<{ readonly General?: { readonly questions?: readonly CheckInQuestion[] } }>;

/** Guest requests to the staff, and the option lists for the request forms. */
@Service()
export class GuestService {
  private readonly http = inject(HttpService);

  readonly checkout = (data: GuestServiceRequest) => this.http.post<ResultEnvelope>(guestApi`earlycheckout/v3/receive.json`, data);
  readonly laundry = (data: GuestServiceRequest) => this.http.post<ResultEnvelope>(guestApi`laundry/v3/receive`, data);
  readonly luggage = (data: GuestServiceRequest) => this.http.post<ResultEnvelope>(guestApi`pickmyluggage/v3/receive.json`, data);
  readonly cleaning = (data: GuestServiceRequest) => this.http.post<ResultEnvelope>(guestApi`cleaning/v3/receive.json`, data);
  readonly wakeUp = (data: WakeUpRequest) => this.http.post<ResultEnvelope>(guestApi`wakeup/v2/receive.json`, data);
  readonly contact = (data: RoomServiceContactRequest) => this.http.post<ResultEnvelope>(guestApi`ContactMe/v3/receive.json`, data);

  readonly amenitiesList = () =>
    this.http.get<ResultOf<readonly AmenityType[]>>(guestApi`amenitytype/list.json/${languageCode()}`).pipe(map(requireAnswer));
  readonly amenities = (data: TypedRequest) => this.http.post<ResultEnvelope>(guestApi`amenity/v3/receive.json`, data);

  readonly transportType = () =>
    this.http.get<ResultOf<readonly RequestChoice[]>>(guestApi`transportationtype/list/${languageCode()}`).pipe(map(requireAnswer));
  readonly transportDestination = () =>
    this.http.get<ResultOf<readonly RequestChoice[]>>(guestApi`transportationdestination/list/${languageCode()}`).pipe(map(requireAnswer));
  readonly transport = (data: TransportRequest) => this.http.post<ResultEnvelope>(guestApi`transportation/v2/receive`, data);

  readonly checkinform = (hotelId: NumberOrText) =>
    this.http.get<Questionnaire>(guestApi`fastcheckin/v2/show.json/${hotelId}/${languageCode()}`).pipe(map(requireAnswer));
  readonly checkin = (data: CheckInAnswers) => this.http.post<ResultEnvelope>(guestApi`answer/fastcheckin/v2/receive.json`, data);

  readonly mb_submit_date = (data: AppointmentsRequest) => this.http.post<AppointmentsReply>(guestApi`getappointments`, data);
  readonly mb_submit_time = (data: AppointmentRequest) => this.http.post<AppointmentReply>(guestApi`bookappointment`, data);
}
