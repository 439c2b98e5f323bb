/*
 * Makes up the hotels of a group from a fixed list of regions, searches them, and resolves deep
 * links by id. The search route and groupPropertyName both read regionsOf, so that ids and names
 * agree, but the latter asks the property's own chooser first.
 */
import type { HotelGroupService } from '../../src/app/services/api/hotel-group.service.ts';
import type { WebAppLink, WebLinksService } from '../../src/app/services/api/web-links.service.ts';
import { setOf } from '../resort/sets.ts';
import type { ReplyOf } from './area.ts';
import { type Area, GUEST, SECOND } from './area.ts';

const REGIONS = [
  { groupName: 'By the sea', places: ['Bay', 'Harbour', 'Sands'], picture: 'beach' },
  { groupName: 'In the hills', places: ['Village', 'Terraces'], picture: 'hills' },
  { groupName: 'In town', places: ['Old Town'], picture: 'town' },
];

/** The properties of a group that has no chooser of its own. */
const regionsOf = (property: string) => {
  const name = property.charAt(0).toUpperCase() + property.slice(1);
  // Counts on across the regions: 1 to 3 by the sea, 4 and 5 in the hills, 6 in town. A place put
  // in the middle would shift the ids and picture names after it.
  let id = 0;
  return REGIONS.map(({ groupName, places, picture }) => ({
    groupName,
    groupData: places.map((place) => ({
      id: ++id,
      allowNavigation: true,
      image: `/bucket/${property}/group/${picture}-${id}.jpg`,
      place: groupName,
      name: `${name} ${place}`,
      subtitle: 'Open all year',
    })),
  }));
};

/** The name that a group gives one of its properties. */
export const groupPropertyName = (property: string, id: number): string | undefined =>
  setOf(property).chooser?.tiles.find((tile) => tile.id === id)?.name ??
  regionsOf(property)
    .flatMap(({ groupData }) => groupData)
    .find((hotel) => hotel.id === id)?.name;

/** Deep links from web pages into the app, by id. */
const LINKS: Record<string, WebAppLink> = {
  1: { h: 1, b: 10, id: 31 },
  2: { h: 2, b: '10', id: 31 },
  3: { h: 1, b: 22, type: 1, id: 1 },
  4: { h: 1, b: 3, id: 7 },
};

/** A group's properties, and deep links into them. */
export const group: Area = (server) => {
  server.post(`${GUEST}/public/hoteldetails`, async (c) => {
    // JSON.parse throws on empty text, so a request without a body is read as an empty object.
    const { search = '' } = JSON.parse((await c.req.text()) || '{}') as { search?: string };
    const text = search.toLowerCase();
    const property = c.req.param('property');
    const logos = setOf(property).homepage.logoImagePerHotel;
    // Without logos per hotel no hotel is held back; that check comes first, as the in operator
    // throws on undefined.
    const hasLogo = (id: number) => !logos || id in logos;
    // The search covers name and region: "hills" finds hotels 4 and 5 by their region. Regions
    // left without hotels are dropped.
    const hotels = regionsOf(property)
      .map((region) => ({
        ...region,
        groupData: region.groupData.filter(({ id, name, place }) => hasLogo(id) && `${name} ${place}`.toLowerCase().includes(text)),
      }))
      .filter(({ groupData }) => groupData.length);
    return c.json({ hotels } satisfies ReplyOf<HotelGroupService['fetchFilteredHotels']>);
  });

  server.get(`${SECOND}/messenger/getwebapplink/:id`, (c) => {
    const data = LINKS[c.req.param('id')];
    return c.json({ status: { code: data ? 0 : 1 }, data } satisfies ReplyOf<WebLinksService['getWebLink']>);
  });
};
