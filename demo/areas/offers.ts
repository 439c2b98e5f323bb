/*
 * Serves the same fixed offers to whoever asks; the id and language in the path make no
 * difference. Only the picture paths depend on the request, through the property.
 */
import type { GeneralOffer } from '../../src/app/models/offer.ts';
import type { OffersService } from '../../src/app/services/api/offers.service.ts';
import { type Area, GUEST, type ReplyOf } from './area.ts';

/**
 * Spread first in each offer, so that an offer can switch a part off after it, as the children's
 * offer does with showButton: 0. Spread last, it would turn the button on again.
 */
const WHOLE = { showTitle: 1, showBody: 1, showButton: 1 };

/** Each `path` is a file of the property's gallery. */
const OFFERS: readonly GeneralOffer[] = [
  {
    ...WHOLE,
    id: 11,
    path: 'room-balcony-sea.jpg',
    title: 'Seven nights for the price of six',
    body: '<p>Come back in May or October, when the sea is warm and the beach is quiet, and <strong>the seventh night is on us</strong>.</p><ul><li>Breakfast on the terrace</li><li>Late check-out on your last day</li><li>Free to cancel until a week before</li></ul>',
    buttonText: 'See dates',
    link: 'https://www.example.com/offers/seven-nights',
  },
  {
    ...WHOLE,
    id: 12,
    path: 'spa-terrace.jpg',
    title: 'A spa morning for two',
    body: '<p>Steam, an hour’s massage side by side and tea under the olive trees, for a fifth less until noon. See <a href="https://www.example.com/spa-menu">all treatments</a>.</p>',
    buttonText: 'Ask for a time',
    link: 'https://www.example.com/offers/spa-morning',
  },
  {
    ...WHOLE,
    id: 13,
    path: 'restaurant-garden-olive.jpg',
    title: 'Children dine free on Sundays',
    body: '<p>Up to twelve years of age, from the garden kitchen’s own little menu. No need to book: just come hungry.</p>',
    showButton: 0,
  },
  {
    ...WHOLE,
    id: 14,
    path: 'sailing-sunset.jpg',
    title: 'The boat to yourselves',
    body: '<p>Half a day under sail for up to six, with a skipper, a picnic and a cove that no road leads to.</p>',
    buttonText: 'Find out more',
    link: 'https://www.example.com/offers/private-boat',
  },
];

/** The list of offers. */
export const offers: Area = (server) => {
  server.get(`${GUEST}/generaloffers/:id/offers.json/:language`, (c) => {
    // Copies each offer instead of changing it, because OFFERS is shared by all requests and a
    // path changed in place would gain the prefix again each time. For the property 'quellis',
    // 'spa-terrace.jpg' becomes '/bucket/quellis/gallery/spa-terrace.jpg'.
    const withPictures = OFFERS.map((offer) => ({ ...offer, path: `/bucket/${c.req.param('property')}/gallery/${offer.path}` }));
    return c.json({ result: { offers: withPictures } } satisfies ReplyOf<OffersService['generalOffers']>);
  });
};
