import { Component, computed, effect, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, map, Observable, of, switchMap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { RichTextComponent } from '../../../components/content/rich-text/rich-text.component';
import { ImageHeaderComponent } from '../../../components/page/image-header/image-header.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ButtonPanelComponent } from '../../../components/zelmar/button-panel/button-panel.component';
import { FacilityTagsComponent } from '../../../components/zelmar/facility-tags/facility-tags.component';
import { FinalViewComponent } from '../../../components/zelmar/final-view/final-view.component';
import { type PlainNode, plainNode } from '../../../components/zelmar/final-view/plain-node';
import type { ButtonPosition } from '../../../configurations/model';
import { bookingLinks, buttonLinks, type FacilityButton, facilityImages, menuButtons } from '../../../models/facility';
import type { FacilityRecord } from '../../../models/facility-record';
import type { NodeLink } from '../../../models/node-link';
import { recordsOf } from '../../../models/records';
import { NodeLinksService } from '../../../services/api/node-links.service';
import { FacilityService } from '../../../services/data/facility.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { amountText } from '../../../services/utils/format/prices';
import { BannerService } from '../../../services/utils/navigation/banner.service';
import { FacilityActionsService } from '../../../services/utils/navigation/facility-actions.service';
import { NodeNavigator } from '../../../services/utils/navigation/node-navigator.service';
import type { NodeTarget } from '../../../services/utils/page-tree/node-target';
import { injectOnTop } from '../../../services/utils/routing/current-page';

const { global, finalViewHolder } = environment.hotelEnvironment.config;

/** A facility with its actions, or a content page of the page tree if the URL names no facility. */
@Component({
  selector: 'app-facility-final',
  imports: [
    ButtonPanelComponent,
    FacilityTagsComponent,
    FinalViewComponent,
    ImageHeaderComponent,
    IonButton,
    IonContent,
    LoadStateComponent,
    PageHeaderComponent,
    RichTextComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './facility-final.page.html',
  styleUrl: './facility-final.page.css',
})
export class FacilityFinalPage {
  /** Id of the facility, or of a node if it is the only URL parameter. */
  readonly id = input<string>();
  /** Id of the node from which the guest came; empty if that is unknown. */
  readonly linkNode = input<string>();
  readonly restaurant = input<string>();

  protected readonly actions = inject(FacilityActionsService);
  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly banners = inject(BannerService);
  private readonly facilities = inject(FacilityService);
  private readonly nodeLinks = inject(NodeLinksService);
  private readonly navigator = inject(NodeNavigator);

  protected readonly config = { ...finalViewHolder, customHeader: !!global.facilityFinalCustomHeader };
  /** With a custom header, a content page's view renders its own toolbar. */
  protected readonly viewHasHeader = !!global.customHeader;
  private readonly onTop = injectOnTop();

  protected readonly content = rxResource({
    params: () => ({ id: this.id() ?? '', linkNode: this.linkNode(), restaurant: this.restaurant() }),
    stream: ({ params: { id, linkNode, restaurant } }): Observable<{ facility?: FacilityRecord; node?: PlainNode } | undefined> =>
      linkNode !== undefined || restaurant
        ? this.fetchFacility(id, linkNode).pipe(map((facility) => ({ facility })))
        : this.navigator.resolveContent(id).pipe(
            map(plainNode),
            map((node) => node && { node }),
          ),
  });
  private readonly shown = computed(() => (this.content.hasValue() ? this.content.value() : {}));
  protected readonly node = computed(() => this.shown().node);
  protected readonly facility = computed(() => this.shown().facility);

  protected readonly images = computed(() => facilityImages(this.facility() ?? {}));
  protected readonly cuisineType = computed(() =>
    recordsOf(this.facility()?.entityTags)
      .filter(({ categoryName }) => categoryName === 'Cuisine Type')
      .map(({ name }) => name)
      .join(', '),
  );
  protected readonly price = computed(() => amountText(this.facility()?.price));
  private readonly buttons = computed(() => {
    const facility = this.facility() ?? {};
    const menus = menuButtons(facility, this.config.restaurantMenusButtonPosition ?? 'restaurantMenu');
    return [...buttonLinks(facility), ...bookingLinks(facility), ...menus];
  });

  constructor() {
    effect(() => {
      const facility = this.facility();
      if (facility && this.onTop()) this.facilities.facility = facility;
    });
    // The list's record is emitted before the full one; the computed name logs the visit only once.
    const screenName = computed(() => this.facility() && `${this.facility()?.name ?? ''} page`);
    effect(() => {
      const name = screenName();
      if (name) this.analytics.setScreenName(name);
    });
  }

  protected at(position: ButtonPosition): FacilityButton[] {
    return this.buttons().filter((button) => button.position === position);
  }

  private fetchFacility(id: string, linkNode?: string): Observable<FacilityRecord> {
    return this.navigator.resolve(linkNode ?? '').pipe(
      // Without the node links the facility can still be fetched by its own id.
      catchError(() => of<Partial<NodeTarget>>({})),
      switchMap(({ link }) =>
        link?.productType === 'facility' && link.product
          ? this.nodeLinks.fetchFacility(link.product)
          : this.nodeLinks.fetchFacility(Number(id), this.findInLists(id, link)),
      ),
      map((facility, index) => {
        if (!index) void this.banners.checkForBanner(facility);
        return { ...facility, linkNode };
      }),
    );
  }

  /** The facility's cached record from the list that the guest came from. */
  private findInLists(id: string, { productType, product = '', group = '' }: Partial<NodeLink> = {}): FacilityRecord | undefined {
    const { allFacilityCategories, allFacilityGroups } = this.nodeLinks;
    const tiles = (productType === 'facilitycategory' ? allFacilityCategories[product] : allFacilityGroups[group]) ?? [];
    const listed = [...tiles, ...tiles.flatMap(({ facilities }) => facilities ?? [])];
    return listed.find((entry) => Number(entry.id) === Number(id)) as FacilityRecord | undefined;
  }
}
