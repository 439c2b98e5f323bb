import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type { ChatReply, MessageThread, ThreadMessage } from '../../models/message';
import type { NumberOrText } from '../../models/number-or-text';
import { requireOwnAnswer, type ResultEnvelope, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** The guest's conversations with the property. */
@Service()
export class MessageService {
  private readonly http = inject(HttpService);

  readonly messages = () => this.http.get<ResultOf<readonly MessageThread[]>>(guestApi`message/v4/my.json`).pipe(map(requireOwnAnswer));
  readonly reservationMessages = (reservationId: NumberOrText, customerId: NumberOrText) =>
    this.http
      .get<ResultOf<readonly ThreadMessage[]>>(guestApi`message/requestMsg/${reservationId}/${customerId}`)
      .pipe(map(requireOwnAnswer));

  /** Unlike the other calls, this one takes a form-encoded body. */
  readonly newMessage = (data: URLSearchParams) => this.http.post<ResultEnvelope>(guestApi`message/v5/room2hotel.json`, data);
  readonly replyMessage = (data: ChatReply) => this.http.post<ResultEnvelope>(guestApi`message/v3/reply.json`, data);
}
