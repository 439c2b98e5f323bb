import { inject, Service } from '@angular/core';
import { map } from 'rxjs';
import type { NumberOrText } from '../../models/number-or-text';
import type { GeneralOffer, TipOfferItem } from '../../models/offer';
import { requireAnswer, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { SessionState } from '../utils/session/session-state.service';
import { HttpService } from './http.service';

/** Without an item for today, `result` is an empty list. */
type TipOfferReply = Partial<ResultOf<TipOfferItem | readonly never[]>>;

/** Fetches the property's tip and offer of the day and its general offers, and holds the latter for the pages that show them. */
@Service()
export class OffersService {
  private readonly http = inject(HttpService);

  offers: readonly GeneralOffer[] = [];

  constructor() {
    inject(SessionState).ofProperty(() => this.dispose());
  }

  readonly tipOfTheDay = (hotelId: NumberOrText, device: string) =>
    this.http.get<TipOfferReply>(guestApi`tipperday/v3/${hotelId}/list.json/${device}/${languageCode()}`).pipe(map(requireAnswer));

  readonly offerOfTheDay = (hotelId: NumberOrText, device: string) =>
    this.http.get<TipOfferReply>(guestApi`offerperday/v3/${hotelId}/list.json/${device}/${languageCode()}`).pipe(map(requireAnswer));

  /** Reports whether the guest opened or closed a tip or an offer. */
  readonly respondToTipOfferOfTheDay = (hotelId: NumberOrText, offerId: NumberOrText, response: 'open' | 'close') =>
    this.http.get<unknown>(guestApi`offerperday/v3/${hotelId}/${offerId}/response.json/${response}`);

  generalOffers(hotelId: NumberOrText, locale = 'en_us') {
    const code = ['en_us', 'en'].includes(locale) ? 'en_us' : `${locale}-${locale}`;
    return this.http
      .get<Partial<ResultOf<{ readonly offers?: readonly GeneralOffer[] }>>>(guestApi`generaloffers/${hotelId}/offers.json/${code}`)
      .pipe(map(requireAnswer));
  }

  setGeneralOffers(offers: readonly GeneralOffer[]): void {
    this.offers = offers;
  }

  dispose(): void {
    this.offers = [];
  }
}
