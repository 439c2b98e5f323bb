/*
 * Wraps the cruise endpoints of the guest API: ship, booking, statements, itinerary, tours and
 * crew. Most calls identify the guest by the card number that the caller passes in, since nothing
 * is held here. Some replies go through requireAnswer or requireOwnAnswer; the others are handed
 * on unchecked, and refusalIn can read the failure text out of them.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type {
  Advised,
  CabinMember,
  Crew,
  CrewCategory,
  CrewVote,
  CrewVoteReply,
  CruiseBooking,
  CruiseBookingRequest,
  CruiseStatement,
  TourBookingReply,
} from '../../models/cruise';
import type { FacilityGroup } from '../../models/node-link';
import type { NumberOrText } from '../../models/number-or-text';
import { textOf } from '../../models/records';
import { requireAnswer, requireOwnAnswer } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** The number of the guest's cruise card; null for a stay without one. */
type CardNumber = string | null;

/** The text of a reply's failure advisory, which may be empty; undefined if the reply has none. */
export const refusalIn = (reply: unknown): string | undefined => {
  // Two shapes are understood, a general advisory and the first message of a crew vote. The cast
  // checks nothing, so the optional chaining below has to cope with absent parts.
  const { AdvisoryInfo, response } = (reply ?? {}) as Advised & CrewVoteReply;
  const ofVote = response?.PostCrewScoreResponse?.ttadvisorymsg?.[0];
  // The vote's fields step in one by one, where the general advisory leaves a field undefined.
  const { MessageType = ofVote?.msgtype, MessageText = ofVote?.msgtext } = AdvisoryInfo?.AdvisoryMessage ?? {};
  // Type F with an empty text is still a refusal, so callers have to compare with undefined
  // instead of testing for truth.
  return MessageType === 'F' ? textOf(MessageText) : undefined;
};

/** The cruise line's guest API. Its refusals come inside successful replies. */
@Service()
export class PemmoryApiService {
  /**
   * Used by getShip alone, which bypasses HttpService.
   */
  private readonly client = inject(HttpClient);
  private readonly http = inject(HttpService);

  readonly getShip = () =>
    this.client.get<{ readonly inShip?: unknown; readonly hotelId?: NumberOrText } | null>(guestApi`public/pemmory/config`);

  readonly viewCruiseBooking = (body: CruiseBookingRequest) =>
    this.http.post<(CruiseBooking & Advised) | null>(guestApi`public/pemmory/viewcruisebooking`, body).pipe(map(requireAnswer));
  /**
   * No check is added, so a refusal stays readable in the reply.
   */
  readonly fastCheckIn = (body: CruiseBooking) => this.http.post<Advised | null>(guestApi`public/pemmory/fastcheckin`, body);

  readonly viewStatements = (cardno: CardNumber) =>
    this.http.post<CruiseStatement | null>(guestApi`public/pemmory/getexpenses`, { cardno }).pipe(map(requireOwnAnswer));
  /** The itinerary's entries, as a list or as the values of a record. */
  readonly myCruise = (cardno: CardNumber) =>
    this.http.post<object | null>(guestApi`public/pemmory/mycruise`, { cardno }).pipe(map(requireOwnAnswer));

  readonly availableTours = (cardno: CardNumber) =>
    this.http
      .post<{ readonly result?: readonly FacilityGroup[] } | null>(guestApi`public/pemmory/excursions`, { cardno })
      .pipe(map(requireOwnAnswer));
  /**
   * The reply is either the list of members or an advisory object; the caller has to tell them
   * apart before going through it.
   */
  readonly cabinMembers = (cardno: CardNumber, excode: string | undefined) =>
    this.http.post<CabinMember[] | Advised | null>(guestApi`public/pemmory/cabinmembers`, { cardno, excode });
  /**
   * The affiliates are card numbers as cabinMembers delivers them.
   */
  readonly bookTour = (id: string | undefined, cardno: CardNumber, affiliateNos: readonly CabinMember['cardno'][]) =>
    this.http.post<TourBookingReply | null>(guestApi`public/pemmory/v2/bookexcursion`, { id, cardno, affiliateNos });

  readonly crewCategories = () =>
    this.http.get<readonly CrewCategory[] | null>(guestApi`public/pemmory/crew/categories`).pipe(map(requireAnswer));
  readonly crewListByCategory = (body: { readonly personalId?: string; readonly categoryCode?: string }) =>
    this.http.post<Crew | null>(guestApi`public/pemmory/crew/bycategory`, body).pipe(map(requireAnswer));
  readonly voteCrew = (body: CrewVote) => this.http.post<CrewVoteReply | null>(guestApi`public/pemmory/crew/vote`, body);
}
