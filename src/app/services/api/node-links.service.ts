import { inject, Service } from '@angular/core';
import { BehaviorSubject, catchError, concat, EMPTY, filter, finalize, first, map, Observable, of, share, switchMap, tap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';
import type { FacilityRecord } from '../../models/facility-record';
import type { NodeButton } from '../../models/node-button';
import type { FacilityCategory, FacilityGroup, NodeLinkResult } from '../../models/node-link';
import type { NumberOrText } from '../../models/number-or-text';
import type { RestaurantsRequest } from '../../models/restaurants/restaurants.request';
import { requireAnswer, type ResultOf } from '../../models/result-envelope';
import { guestApi } from '../utils/backend/addresses';
import { languageCode } from '../utils/language/language';
import { ZelmarService } from '../utils/page-tree/zelmar.service';
import { outliveReload } from '../utils/session/outlive-reload';
import { SessionState } from '../utils/session/session-state.service';
import { storedHotel } from '../utils/session/stored-hotel';
import { storedJson } from '../utils/session/stored-record';
import { HttpService } from './http.service';

const { global } = environment.hotelEnvironment.config;

/** Returns null for anything that is not a list of links. */
const listOf = (value: NodeLinkResult | null): NodeLinkResult | null =>
  Array.isArray(value?.result) && value.result.every((link) => !!link) ? value : null;

/** Once the guest has chosen a language for restaurant menus, facilities are fetched in it too. */
export const facilityLanguage = (): string => localStorage.getItem(LocalStorage.menuLanguage) || languageCode();

/** Maps page-tree nodes to back-end products, fetches those, and holds the tapped one for the next screen. */
@Service()
export class NodeLinksService {
  private readonly http = inject(HttpService);
  private readonly trees = inject(ZelmarService);

  private readonly list = new BehaviorSubject(listOf(storedJson(LocalStorage.nodeLinks)));
  private loading?: { readonly hotelId: string; readonly list: Observable<NodeLinkResult | null> };

  /** Emits the current list and every later one; null while there is none. */
  readonly nodeLinks = this.list.asObservable();

  /** The tapped facility of a category. */
  selectedFacility?: NodeButton;
  /** The tapped group of facilities. */
  facilityGroup?: NodeButton;
  /** The tapped facility, for the older detail screen. */
  finalViewFacility?: NodeButton;
  /** The facilities that were fetched last. */
  facilities: readonly FacilityRecord[] = [];
  /** Tiles by the key of their group. */
  allFacilityGroups: Record<string, readonly NodeButton[]> = {};
  /** Tiles by the id of their category. */
  allFacilityCategories: Record<string, readonly NodeButton[]> = {};
  /** Id of the node whose list was opened last. */
  linkNode?: string;

  constructor() {
    outliveReload(
      LocalStorage.tappedFacility,
      () => {
        const { selectedFacility, facilityGroup, finalViewFacility, linkNode } = this;
        return { selectedFacility, facilityGroup, finalViewFacility, linkNode };
      },
      ({ selectedFacility, facilityGroup, finalViewFacility, linkNode }) =>
        Object.assign(this, { selectedFacility, facilityGroup, finalViewFacility, linkNode }),
    );
    inject(SessionState).ofProperty(() => {
      this.setNodeLinks(null);
      this.facilities = [];
      this.allFacilityGroups = {};
      this.allFacilityCategories = {};
    });
  }

  getNodeLinks(): NodeLinkResult | null {
    return this.list.value;
  }

  setNodeLinks(value: NodeLinkResult | null): void {
    this.list.next(value);
  }

  /** Puts another list in force, in memory only, until the next load; a load that is already under way doesn't replace it. */
  substitute(links: NodeLinkResult): void {
    this.loading = undefined;
    this.setNodeLinks(links);
  }

  /**
   * Fetches and stores the current property's list, also for the next app start; emits null on failure.
   * Concurrent callers share one request, whose response is dropped if the property changes meanwhile.
   */
  loadNodeLinks(): Observable<NodeLinkResult | null> {
    const hotelId = storedHotel();
    if (this.loading?.hotelId !== hotelId) {
      const list = this.fetchNodeLinks(hotelId).pipe(
        filter(() => storedHotel() === hotelId),
        map(listOf),
        tap((links) => {
          if (!links) return;
          localStorage.setItem(LocalStorage.nodeLinks, JSON.stringify(links));
          if (this.loading?.list === list) this.setNodeLinks(links);
        }),
        catchError(() => of(null)),
        finalize(() => {
          if (this.loading?.list === list) this.loading = undefined;
        }),
        share(),
      );
      this.loading = { hotelId, list };
    }
    return this.loading.list;
  }

  /** The load that is under way; without one, it completes at once. */
  currentLoad(): Observable<unknown> {
    return this.loading?.list ?? EMPTY;
  }

  /** Emits the list that is held. If there is none, or an empty one, loads it once the page tree says whose it is. */
  ensureNodeLinks(): Observable<NodeLinkResult | null> {
    const links = this.getNodeLinks();
    if (links?.result.length) return of(links);
    return this.trees.zelmarConfig.pipe(
      first(Boolean),
      switchMap(() => this.loadNodeLinks()),
    );
  }

  readonly fetchNodeLinks = (hotelId: NumberOrText) => this.http.get<NodeLinkResult>(guestApi`nodelink/list.json/${hotelId}`);

  getFacilityDetailsByProductType(
    productId: NumberOrText,
    productType: 'facility',
    language?: string,
  ): Observable<ResultOf<FacilityRecord | undefined>>;
  getFacilityDetailsByProductType(productId: NumberOrText, productType: 'facilitycategory'): Observable<ResultOf<FacilityCategory>>;
  getFacilityDetailsByProductType(productId: NumberOrText, productType: string, language = facilityLanguage()): Observable<unknown> {
    const url = guestApi`facilityinfo/${productType}/${productId}/show.json/${language}`;
    return this.http
      .get(global.useNewFinalView && global.useListPage && productType !== 'facility' ? `${url}?withoutSubMenus=1` : url)
      .pipe(map(requireAnswer));
  }

  /** Emits `found`, the record known from a list, then the facility's full record. Errors only if there is neither. */
  fetchFacility(id: NumberOrText, found?: FacilityRecord): Observable<FacilityRecord> {
    const full = this.getFacilityDetailsByProductType(id, 'facility').pipe(
      map(({ result }) => result),
      // A facility that doesn't exist any more may be answered with an empty list.
      filter((result): result is FacilityRecord => !!result && !Array.isArray(result)),
    );
    return found ? concat(of(found), full.pipe(catchError(() => EMPTY))) : full;
  }

  readonly getFacilityCategoryByGroup = (group: string) =>
    this.http
      .get<ResultOf<readonly FacilityGroup[]>>(
        guestApi`public/facilitycategory/bygroup/show.json/${group}/${storedHotel()}/${languageCode()}`,
      )
      .pipe(map(requireAnswer));

  readonly getFilteredFacility = (request: RestaurantsRequest) =>
    this.http
      .post<ResultOf<FacilityCategory>>(
        guestApi`public/facilityinfo/filtered/${request.productType}/${request.productId}/show.json`,
        request,
      )
      .pipe(map(requireAnswer));
}
