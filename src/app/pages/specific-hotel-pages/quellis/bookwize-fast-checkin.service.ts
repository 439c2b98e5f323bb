/*
 * Describes the booking engine's online check-in and makes its three calls: list a customer's
 * reservations, read the check-in state of one, and send its guests. The replies come wrapped in a
 * status and optional data, so callers test them with isSuccess before using what is inside.
 */
import { inject, Service } from '@angular/core';
import type { NumberOrText } from '../../../models/number-or-text';
import { HttpService } from '../../../services/api/http.service';
import { phalconApi } from '../../../services/utils/backend/addresses';

export interface BookwizeReservation {
  readonly code?: NumberOrText;
  readonly checkin?: string;
  readonly checkout?: string;
}

/**
 * All parts are optional, so a reader has to cope with missing ones and check persons before
 * making forms from it.
 */
export interface BookwizeCheckInState {
  readonly persons?: number;
  /** Empty until the reservation is checked in. */
  readonly roomGuests?: readonly unknown[];
  /** How many guests each room takes. */
  readonly roomAllocation?: readonly number[];
}

export interface BookwizeGuestRecord {
  readonly Title: string;
  readonly FirstName: string;
  readonly LastName: string;
  readonly Gender: string;
  readonly Telephone: string;
  readonly Address: string;
  readonly Country: string;
  readonly Birthday: string | null;
  readonly Email: string;
  readonly DocumentAuthority: string | null;
  readonly DocumentNumber: string | null;
  readonly Occupation: string | null;
  /** The guest's place within the room. */
  readonly Index: number;
  readonly RoomIndex: number;
  readonly Id: 0;
}

/** `status.code` is 0 on success. */
type Reply<T> = { readonly status?: { readonly code?: number }; readonly data?: T } | null;

/**
 * A null reply or one without a status counts as failed, because undefined is not 0.
 */
export const isSuccess = (reply: Reply<unknown>): boolean => reply?.status?.code === 0;

/** The reservations that the booking engine holds of a customer, and their online check-in. */
@Service()
export class BookwizeFastCheckinService {
  private readonly http = inject(HttpService);

  readonly getBookwizeReservations = (customerId: string) =>
    this.http.get<Reply<readonly BookwizeReservation[]>>(phalconApi`getReservations/mozaik/${customerId}`);
  /**
   * Both arguments become parts of the path. The check-in page tests the code with isPathSegment
   * before calling this.
   */
  readonly getOnlineCheckin = (customerId: string, code: string) =>
    this.http.get<Reply<BookwizeCheckInState>>(phalconApi`getOnlineCheckIn/mozaik/${customerId}/${code}`);
  /**
   * The records replace nothing locally: the caller has to judge the reply with isSuccess, since a
   * refusal can arrive as an ordinary answer.
   */
  readonly postOnlineCheckin = (customerId: string, code: string, data: readonly BookwizeGuestRecord[]) =>
    this.http.postPhalcon<Reply<unknown>>(phalconApi`onlineCheckIn/mozaik/${customerId}/${code}`, data);
}
