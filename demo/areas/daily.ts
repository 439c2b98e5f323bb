/*
 * Answers for the home screen: a tip and an offer of the day, a reply to offer responses, and an
 * empty banner list. The tip and offer routes come from one helper, which keeps a request count
 * per kind in the session, so that each kind has its own first request.
 */
import type { TipOfferItem } from '../../src/app/models/offer.ts';
import type { ResultEnvelope } from '../../src/app/models/result-envelope.ts';
import type { OffersService } from '../../src/app/services/api/offers.service.ts';
import type { ReplyOf } from './area.ts';
import { type Area, GUEST } from './area.ts';

/**
 * Spread first into each item, so that an item's own members win: the offer replaces the empty
 * bookinglinks.
 */
const CARD = { showTitle: true, showBody: true, showButton: false, bookinglinks: [], showOnOpenApp: 0 };

/** The tip and the offer of the day, and the banners of the home screen. */
export const daily: Area = (server) => {
  /** The first request of a session gets an empty result, so that nothing covers the first screen. */
  const serveDailyItem = (kind: 'tip' | 'offer', picture: string, item: Omit<TipOfferItem, 'path'>) =>
    server.get(`${GUEST}/${kind}perday/v3/:id/list.json/:device/:language`, (c) => {
      const requests = c.get('session').of(`${kind} of the day`, () => ({ times: 0 }));
      // The postfix increment gives the count before this request: 0 on the first, so the result
      // is empty, and 1 on the second, so the item goes out.
      const isFirst = !requests.times++;
      return c.json({ result: isFirst ? [] : { ...item, path: `/bucket/${c.req.param('property')}/gallery/${picture}` } } satisfies ReplyOf<
        OffersService['tipOfTheDay']
      >);
    });

  serveDailyItem('tip', 'bay-morning.jpg', {
    ...CARD,
    id: 1,
    title: 'Swim before breakfast',
    body: '<p>At seven the bay is flat as glass and all yours. Warm towels and coffee wait on the pier.</p>',
  });
  serveDailyItem('offer', 'boat-island.jpg', {
    ...CARD,
    id: 2,
    title: 'Two in one boat',
    body: '<p>Half a day on a wooden boat, with lunch on board: book today, and two of you sail for the price of one.</p>',
    bookinglinks: [{ name: 'See the trip', link_type: 3, link: 401 }],
  });

  server.get(`${GUEST}/offerperday/v3/:id/:item/response.json/:response`, (c) => c.json({ result: { nor: '1' } } satisfies ResultEnvelope));
  server.get(`${GUEST}/public/inappbanner/:id/:language`, (c) => c.json([]));
};
