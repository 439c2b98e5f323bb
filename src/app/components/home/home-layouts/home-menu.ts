import { computed, effect, inject, type Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  catchError,
  concat,
  EMPTY,
  filter,
  ignoreElements,
  map,
  merge,
  Observable,
  scan,
  skip,
  startWith,
  switchMap,
  take,
  tap,
} from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { HomeButton } from '../../../models/home-button';
import type { NodeLink } from '../../../models/node-link';
import { EventsService } from '../../../services/api/events.service';
import { NodeLinksService } from '../../../services/api/node-links.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { SearchService } from '../../../services/utils/page-tree/search.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { categoryItems, eventItems, facilityItems, type MenuGroup, presentationGroups, type Source } from './presentation-groups';

const { global, homepage } = environment.hotelEnvironment.config;

const pictures = {
  item: (file: string | undefined) => file && pictureAddress('scroll-view', file),
  background: homepage.buttonsObjectBackground ? (file: string) => pictureAddress('root', file) : undefined,
};

export interface HomeMenu {
  readonly groups: Signal<readonly MenuGroup[]>;
  /** True once the node links request has ended; if it returned none, the groups still show the page tree's content. */
  readonly settled: Signal<boolean | undefined>;
}

/** A reply without anything to show, such as that of a day without events. */
const NOTHING_FOUND = new Error('Nothing found');

/** Fetches what stands behind each of the home screen's tiles, and fills the search with it. Call it in an injection context. */
export const injectHomeMenu = (buttons: Signal<readonly HomeButton[]>): HomeMenu => {
  const events = inject(EventsService);
  const nodeLinks = inject(NodeLinksService);
  const search = inject(SearchService);
  const trees = inject(ZelmarService);

  const document = toSignal(trees.zelmarConfig, { requireSync: true });
  const links = toSignal(nodeLinks.nodeLinks, { requireSync: true });
  const settled = toSignal(
    trees.zelmarConfig.pipe(
      filter((tree) => !!tree),
      switchMap(() => nodeLinks.ensureNodeLinks()),
      map(() => true),
    ),
  );

  const fetchFacilities = (link: NodeLink): Observable<Partial<MenuGroup>> =>
    link.productType === 'facilitycategory'
      ? nodeLinks
          .getFacilityDetailsByProductType(link.product ?? '', 'facilitycategory')
          .pipe(map(({ result }) => facilityItems(result.facilities, link)))
      : nodeLinks.getFacilityCategoryByGroup(link.group ?? '').pipe(map(({ result }) => categoryItems(result, link)));

  /** A group whose request fails or finds nothing shows only its heading. It asks again when pull-to-refresh reloads the node links. */
  const fetch = (source: Source): Observable<Partial<MenuGroup>> => {
    const items: Observable<Partial<MenuGroup>> =
      source.kind === 'events'
        ? events.getSevenDaysEvents().pipe(map(({ result }) => eventItems(result[1], global, storedHotel())))
        : fetchFacilities(source.link);
    return items.pipe(
      tap(({ groupData }) => {
        if (!groupData?.length) throw NOTHING_FOUND;
      }),
      catchError((failure: unknown, again) =>
        concat(
          // The node links of the start may come later than an empty reply, and are no reason to ask for it twice.
          (failure === NOTHING_FOUND ? nodeLinks.currentLoad() : EMPTY).pipe(ignoreElements()),
          nodeLinks.nodeLinks.pipe(
            skip(1),
            take(1),
            switchMap(() => again),
          ),
        ).pipe(startWith({})),
      ),
    );
  };

  /** The groups from the page tree. Compared by value, since the lists are re-emitted on each visit, mostly unchanged. */
  const built = computed(
    () => {
      const tree = document();
      const found = links()?.result ?? (settled() ? [] : undefined);
      return tree && found ? presentationGroups(tree, found, buttons(), pictures) : [];
    },
    { equal: (a, b) => JSON.stringify(a) === JSON.stringify(b) },
  );

  const awaited = (all: ReturnType<typeof built>): readonly MenuGroup[] =>
    all.map(({ group, source }) => ({ ...group, loading: !!source }));

  /** The same groups, each updated as its back-end data arrives. */
  const groups = toSignal(
    toObservable(built).pipe(
      switchMap((all) =>
        merge(...all.map(({ source }, i) => (source ? fetch(source).pipe(map((found) => ({ i, found }))) : EMPTY))).pipe(
          scan(
            (shown, { i, found }) => shown.map((group, at) => (at === i ? { ...group, ...found, loading: false } : group)),
            awaited(all),
          ),
          startWith(awaited(all)),
        ),
      ),
    ),
    { initialValue: [] },
  );
  effect(() => search.setSearchObject(groups()));

  return { groups, settled };
};
