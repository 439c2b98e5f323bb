import { LocalStorage } from '../../../constants/local-storage';
import { isRecord, recordsOf } from '../../../models/records';
import type { CuisineFiltersData, RestaurantTag, RestaurantTagGroups } from '../../../models/restaurants/restaurant-search';
import { storedJson } from '../../../services/utils/session/stored-record';

type Search = CuisineFiltersData | null | undefined;

/** A ticked tag with the name of its group; it has no name once the group no longer lists it. */
export type TickedTag = Pick<RestaurantTag, 'tagId'> & Partial<RestaurantTag> & { readonly key: string };

/** The groups of a reply; members that are no lists are left out. */
export const readTagGroups = (reply: RestaurantTagGroups | null): RestaurantTagGroups =>
  Object.fromEntries(
    Object.entries(isRecord(reply) ? reply : {}).flatMap(([key, tags]) => (Array.isArray(tags) ? [[key, recordsOf(tags)]] : [])),
  );

/** The groups that the filters last fetched. */
export const storedTagGroups = (): RestaurantTagGroups => readTagGroups(storedJson(LocalStorage.restaurantsFilters, sessionStorage));

/** The ids that are ticked in a group, in the order of ticking. */
export const tickedIn = (search: Search, key: string): readonly number[] => new Map(Object.entries(search?.tags ?? {})).get(key) ?? [];

export const toggleTag = (search: Search, key: string, tagId: number): CuisineFiltersData => {
  const ids = tickedIn(search, key);
  return { ...search, tags: { ...search?.tags, [key]: ids.includes(tagId) ? ids.filter((id) => id !== tagId) : [...ids, tagId] } };
};

/** All ticked tags, in the order of their groups. */
export const tickedTags = (search: Search, groups: RestaurantTagGroups): TickedTag[] =>
  Object.entries(groups).flatMap(([key, tags]) =>
    tickedIn(search, key).map((tagId) => ({ key, tagId, name: tags.find((tag) => Number(tag.tagId) === Number(tagId))?.name })),
  );
