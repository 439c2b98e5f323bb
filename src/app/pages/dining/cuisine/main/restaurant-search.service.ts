/*
 * Loads the restaurants of a category and, for a quick search, keeps those with a table at the
 * wanted time. `byTags` turns the node into a category through the node links and remembers the
 * list when no tags were given. `withFreeTable` starts from that list if it belongs to the same
 * node, and otherwise has `byTags` fetch it. The list page provides the service itself, so the
 * remembered list goes when the page does.
 */
import { inject, Injectable } from '@angular/core';
import { map, Observable, of, switchMap, tap } from 'rxjs';
import type { FacilityRecord } from '../../../../models/facility-record';
import { recordsOf } from '../../../../models/records';
import type { CuisineFiltersData } from '../../../../models/restaurants/restaurant-search';
import { NodeLinksService } from '../../../../services/api/node-links.service';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { linkOf } from '../../../../services/utils/page-tree/node-target';
import { freeTimes } from '../engines';

const DINNER = 3;

type Restaurants = readonly FacilityRecord[];

/** Fetches the restaurants of one list page. */
@Injectable()
export class RestaurantSearchService {
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly reservations = inject(ReservationsService);

  /** The last list that no tags narrowed. */
  private whole?: { readonly node: string; readonly restaurants: Restaurants };

  /** The restaurants of a node's category that have the tags; none if the node stands for no category. */
  byTags(node: string, filters: readonly number[], isCleared = false): Observable<Restaurants> {
    return this.nodeLinks.ensureNodeLinks().pipe(
      switchMap((links) => {
        // Missing links are an error for the caller, while a node that is no category gives an
        // empty list.
        if (!links) throw new Error('No node links');
        const link = linkOf(links.result, node);
        if (link?.productType !== 'facilitycategory' || !link.product) return of([]);
        const request = { ...(isCleared && { date: null, guests: null }), filters, productType: link.productType, productId: link.product };
        return this.nodeLinks
          .getFilteredFacility(request)
          .pipe(map((reply) => recordsOf(reply?.result?.facilities).map((facility) => ({ ...facility, linkNode: String(link.node) }))));
      }),
      tap((restaurants) => {
        this.nodeLinks.facilities = restaurants;
        // A narrowed list must not be kept, or a later quick search would miss restaurants.
        if (!filters.length) this.whole = { node, restaurants };
      }),
    );
  }

  /** The restaurants of the whole category that can seat the party at that time. */
  withFreeTable(node: string, { date, time = '', guests = 0 }: CuisineFiltersData): Observable<Restaurants> {
    // The hour sent is fixed, as in "2030-05-01 15:00:00"; the guest's time is compared only with
    // the free times in the reply.
    const request = { date: `${date} 15:00:00`, adults: guests, servingPeriodIds: [DINNER] };
    // An empty remembered list is not trusted but fetched again.
    return (this.whole?.node === node && this.whole.restaurants.length ? of(this.whole.restaurants) : this.byTags(node, [])).pipe(
      switchMap((restaurants) =>
        this.reservations.fetchRestaurantsAvailability(request).pipe(
          map((entries) => recordsOf(entries).filter((entry) => freeTimes(entry, guests).includes(time))),
          map((free) =>
            restaurants.filter(({ foreignRestaurantId: id }) => id && free.some((entry) => Number(entry.restaurantId) === Number(id))),
          ),
        ),
      ),
    );
  }
}
