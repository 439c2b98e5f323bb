/*
 * Lists the restaurants of one category for the search held in `search`, a private copy of the
 * signal that the dialogs edit. Opening a dialog copies `search` into the store, the dialog
 * changes the store, and `onSetRequest` copies it back, which makes the resource load again. A
 * quick search lists restaurants with a free table, and any other search goes by tags. The same
 * search then decides which screen a chosen restaurant opens.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { arrowForward, chevronDown, chevronUp, close, optionsOutline } from 'ionicons/icons';
import { filter, of } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { ImageHeaderComponent } from '../../../../components/page/image-header/image-header.component';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { FacilityTileComponent } from '../../../../components/stay/facility-tile/facility-tile.component';
import { LocalStorage } from '../../../../constants/local-storage';
import { ScreenName } from '../../../../models/analytics';
import type { FacilityRecord } from '../../../../models/facility-record';
import { textOf } from '../../../../models/records';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { UserService } from '../../../../services/api/user.service';
import { reloadOnBookingChange } from '../../../../services/data/booking-changes.service';
import { conditionHolds } from '../../../../services/utils/account/stay-conditions';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { ModalService } from '../../../../services/utils/dialogs/modal.service';
import { dateText } from '../../../../services/utils/format/days';
import { whileOnTop } from '../../../../services/utils/routing/current-page';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { signInRoute } from '../../../../services/utils/routing/sign-in-pages';
import { FiltersPage } from '../filters/filters.page';
import { QuickBookPage } from '../quick-book/quick-book.page';
import { fitsStay, onDay } from '../table-booking';
import { storedTagGroups, type TickedTag, tickedTags, toggleTag } from '../tags';
import { RestaurantSearchService } from './restaurant-search.service';

/**
 * The default keeps the reads of `cuisine` below working where the configuration has no such part.
 */
const { global, cuisine = {} } = environment.hotelEnvironment.config;

/** The property's restaurants, narrowed by tags or to those with a free table. */
@Component({
  selector: 'app-cuisine-main',
  imports: [
    EmptyPagePlaceholderComponent,
    FacilityTileComponent,
    ImageHeaderComponent,
    IonButton,
    IonContent,
    IonIcon,
    LoadStateComponent,
    PageHeaderComponent,
    TranslatePipe,
  ],
  providers: [RestaurantSearchService],
  templateUrl: './cuisine-main.page.html',
  styleUrls: ['../cuisine.css', './cuisine-main.page.css'],
})
export class CuisineMainPage {
  /** Id of the node that stands for the restaurants, unless the configuration names one. */
  readonly id = input<string>();

  private readonly finder = inject(RestaurantSearchService);
  private readonly modals = inject(ModalService);
  private readonly reservations = inject(ReservationsService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);

  protected readonly config = cuisine;
  protected readonly customHeader = global.customHeader;
  protected readonly icons = { arrowForward, chevronDown, chevronUp, close, optionsOutline };
  protected readonly dateText = dateText;

  private readonly store = this.reservations.cuisineFiltersData;
  /**
   * With `requireSync` the signal has a value from the start, and Angular throws if `userInfo`
   * does not emit on subscription. Otherwise a signed-in guest would first look like nobody to
   * `needsLogin`.
   */
  private readonly guest = toSignal(inject(UserService).userInfo, { requireSync: true });
  /** The search that is listed. The store runs ahead of it while a dialog is open, and a lost session empties the store but not this. */
  private readonly search = signal(this.store(), { equal: () => false });
  /**
   * The stored groups are no signal, so new ones are noticed only when `search` is set. Its
   * `equal` makes setting even the same object count as a change.
   */
  private readonly tags = computed(() => tickedTags(this.search(), storedTagGroups()));

  protected readonly hasStay = computed(() => conditionHolds('loggedInWithStayDates', this.guest()));
  protected readonly quickSearch = computed(() => (this.search()?.searchType === 'quickSearch' ? this.search() : undefined));
  /**
   * Can turn true while the page is open, since `search` keeps a quick search after the session is
   * lost.
   */
  protected readonly needsLogin = computed(() => !!this.quickSearch() && !this.guest());
  /**
   * For a stay from 2030-05-01 to 2030-05-04, a search for 2030-05-05 is outside. A quick search
   * without a date also counts as outside, because an empty text sorts before today. With no guest
   * known, only days before today are refused.
   */
  protected readonly isOutsideStay = computed(() => !!this.quickSearch() && !fitsStay(this.search()?.date ?? '', this.guest()));
  /**
   * A tag that its group no longer lists has no name and is left out here, yet it still counts in
   * `isNarrowed` and is still sent with the request.
   */
  protected readonly selectedFilters = computed(() => this.tags().filter(({ name }) => name));
  protected readonly isNarrowed = computed(() => !!this.quickSearch() || !!this.tags().length);
  protected readonly showExpandedContainer = signal(false);

  protected readonly restaurants = rxResource({
    // Undefined params leave the resource idle, so nothing is fetched until the guest has logged
    // in or the day fits. Otherwise each run returns a new object, which starts a new load even if
    // node and search are the same. The configured node wins over the route's `id`.
    params: () =>
      this.needsLogin() || this.isOutsideStay() ? undefined : { node: textOf(cuisine.cuisineNodeLink) || this.id(), search: this.search() },
    stream: ({ params: { node, search } }) => {
      // The node is remembered for the session, so a page opened without one falls back on the
      // last; if none was stored either, the list is empty.
      if (node) sessionStorage.setItem(LocalStorage.cuisineSelectedId, node);
      const selected = sessionStorage.getItem(LocalStorage.cuisineSelectedId);
      if (!selected) return of([]);
      if (search?.searchType === 'quickSearch') return this.finder.withFreeTable(selected, search);
      const filters = this.tags().map(({ tagId }) => tagId);
      // Only null counts as cleared. Before any search was made the value may be undefined, and
      // then the request says nothing about date and guests.
      return this.finder.byTags(selected, filters, search === null);
    },
  });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.dining);
    reloadOnBookingChange(this.restaurants);
    whileOnTop(this.reservations.triggerQuickFilters)
      .pipe(filter(Boolean))
      .subscribe(() => {
        // Reset before the dialog opens, so that one trigger is not answered twice.
        this.reservations.setTriggerQuickFilters(false);
        // Has to come before `onOpenQuickBook`, which copies `search` over the store and would
        // otherwise overwrite a search placed there along with the trigger.
        this.onSetRequest();
        void this.onOpenQuickBook();
      });
  }

  protected readonly goHome = (): void => void this.screens.back('/tabs/home');

  protected async onOpenQuickBook(): Promise<void> {
    // The dialog fills its form from the store when it is created, so the listed search must be
    // there first. A dismissed dialog gives false, and the list stays as it is.
    this.store.set(this.search());
    if (await this.modals.open(QuickBookPage, {}, { cssClass: 'cuisineFilters', label: 'AVAILABLE OPTIONS' })) this.onSetRequest();
  }

  protected async onOpenFilters(): Promise<void> {
    this.store.set(this.search());
    await this.modals.open(FiltersPage, {}, { cssClass: 'cuisineFilters', label: 'FILTERS' });
    // The filters dialog returns no result and writes its ticks at once, so the store is taken
    // over however it was closed, and the list loads again even without a change.
    this.onSetRequest();
  }

  protected onClearFilters(): void {
    this.store.set(null);
    this.onSetRequest();
  }

  protected onRemoveFilter({ key, tagId }: TickedTag): void {
    // The tag comes from the ticked ones, so toggling it can only remove it. The rest of the
    // search, its type included, stays.
    this.store.set(toggleTag(this.search(), key, tagId));
    this.onSetRequest();
  }

  protected onNavigate(segment: string): void {
    void this.screens.open(['/tabs/home/cuisine', segment]);
  }

  protected logIn(): void {
    void this.screens.open(signInRoute, {}, { queryParams: { path: this.router.url } });
  }

  protected onRestaurantsDetails({ id, linkNode, name: restaurant = '', foreignRestaurantId }: FacilityRecord): Promise<void> {
    // Comes first because this setting sends all restaurants to one screen, whatever the search
    // is.
    if (cuisine.navigateToFinalViewHolder) return this.screens.open('/tabs/home/final-view-holder', { id, linkNode });
    const restaurantId = textOf(foreignRestaurantId);
    // Merging keeps the query parameters of the current URL and adds the restaurant's name and id.
    const open = (path: string, query = {}) =>
      this.screens.openNew(path, {}, { queryParams: { ...query, restaurant, restaurantId }, queryParamsHandling: 'merge' });
    const { searchType, guests = 0, date = '', time } = this.search() ?? {};

    // A bar, say, has no tables at the engine.
    if (!cuisine.hasDidorazBooking || !searchType || !restaurantId) return open('/tabs/home/facility-final', { id, linkNode });
    if (searchType === 'normalSearch') return open('/tabs/home/cuisine/availability');
    // The booking travels in the service and not in the URL, so it is set before the screen opens.
    // A date of "2030-05-01" adds `dateTimestamp` 1903824000, the seconds of midnight UTC.
    this.reservations.data = { source: 'quickFinder', guests, ...onDay(date), restaurantId, restaurant, time };
    return open('/tabs/home/cuisine/details');
  }

  private onSetRequest(): void {
    this.search.set(this.store());
  }
}
