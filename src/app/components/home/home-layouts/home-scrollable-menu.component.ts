import { Component, computed, effect, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { EMPTY, filter, map, merge, Observable, retry, scan, skip, startWith, switchMap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { HomeButton } from '../../../models/home-button';
import type { NodeLink } from '../../../models/node-link';
import { EventsService } from '../../../services/api/events.service';
import { NodeLinksService } from '../../../services/api/node-links.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { NavigationService } from '../../../services/utils/navigation/navigation.service';
import { SearchService } from '../../../services/utils/page-tree/search.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { ImagePresentationComponent } from '../../content/image-presentation/image-presentation.component';
import { SkeletonComponent } from '../../page/skeleton/skeleton.component';
import { categoryItems, eventItems, facilityItems, type MenuGroup, presentationGroups, type Source } from './presentation-groups';

const { global, homepage } = environment.hotelEnvironment.config;

const pictures = {
  item: (file: string | undefined) => file && pictureAddress('scroll-view', file),
  background: homepage.buttonsObjectBackground ? (file: string) => pictureAddress('root', file) : undefined,
};

/** The home screen as a scrolling menu: for each tile, a row of pictures of its content. */
@Component({
  selector: 'app-home-scrollable-menu',
  imports: [ImagePresentationComponent, SkeletonComponent],
  template: `
    <div class="groups" [style]="homepage.scrollableContainerStyle">
      @for (group of groups(); track group.id) {
        <app-image-presentation
          [style]="homepage.groupContainerStyle"
          [data]="group"
          [styleObject]="homepage.imagePresentationStyle"
          [widthAlignment]="!!homepage.presentationWidthAlignment"
          [navigationGroupImage]="homepage.navigationGroupImage"
          [showSwiperSlides]="!!homepage.showSwiperSlides"
          [slidesPerView]="homepage.slidesPerView"
          [specificIndexImageContainerStyle]="homepage.specificIndexImageContainerStylesObject?.[$index]"
          [specificIndexGridItemStyle]="homepage.specificIndexGridItemStylesObject?.[$index]"
          [specificIndexImageStyle]="homepage.specificIndexImageStylesObject?.[$index]"
          (selectedValue)="navigation.onSelectItem($event)"
          (selectedGroup)="onSelectGroup($event)"
          (slideButtonAction)="navigation.openFacilities($event)"
        />
      } @empty {
        @if (!linksSettled()) {
          <app-skeleton class="ion-padding" />
        }
      }
    </div>
  `,
  styles: `
    .groups {
      padding-top: 8px;
    }

    app-image-presentation {
      padding: 8px 16px;
    }
  `,
})
export class HomeScrollableMenuComponent {
  readonly buttons = input.required<readonly HomeButton[]>();

  protected readonly navigation = inject(NavigationService);
  private readonly events = inject(EventsService);
  private readonly nodeLinks = inject(NodeLinksService);

  protected readonly homepage = homepage;

  private readonly trees = inject(ZelmarService);
  private readonly document = toSignal(this.trees.zelmarConfig, { requireSync: true });
  private readonly links = toSignal(this.nodeLinks.nodeLinks, { requireSync: true });
  /** True once the node links request has ended; if it returned none, the groups still show the page tree's content. */
  protected readonly linksSettled = toSignal(
    this.trees.zelmarConfig.pipe(
      filter((document) => !!document),
      switchMap(() => this.nodeLinks.ensureNodeLinks()),
      map(() => true),
    ),
  );

  /** The groups from the page tree. Compared by value, since the lists are re-emitted on each visit, mostly unchanged. */
  private readonly built = computed(
    () => {
      const document = this.document();
      const links = this.links()?.result ?? (this.linksSettled() ? [] : undefined);
      return document && links ? presentationGroups(document, links, this.buttons(), pictures) : [];
    },
    { equal: (a, b) => JSON.stringify(a) === JSON.stringify(b) },
  );

  /** The same groups, each updated as its back-end data arrives. */
  protected readonly groups = toSignal(
    toObservable(this.built).pipe(
      switchMap((built) =>
        merge(...built.map(({ source }, i) => (source ? this.fetch(source).pipe(map((found) => ({ i, found }))) : EMPTY))).pipe(
          scan(
            (groups, { i, found }) => groups.map((group, at) => (at === i ? { ...group, ...found } : group)),
            built.map(({ group }) => group),
          ),
          startWith(built.map(({ group }) => group)),
        ),
      ),
    ),
    { initialValue: [] },
  );

  constructor() {
    const search = inject(SearchService);
    effect(() => search.setSearchObject(this.groups()));
  }

  protected onSelectGroup(group: MenuGroup): void {
    if (homepage.groupAction) this.navigation.onSelectGroup(group);
  }

  /** A group whose request fails shows only its heading, and asks again when pull-to-refresh has reloaded the node links. */
  private fetch(source: Source): Observable<Partial<MenuGroup>> {
    const items = source.kind === 'events' ? this.fetchEvents() : this.fetchFacilities(source.link);
    return items.pipe(retry({ delay: () => this.nodeLinks.nodeLinks.pipe(skip(1)) }));
  }

  private fetchEvents(): Observable<Partial<MenuGroup>> {
    return this.events.getSevenDaysEvents().pipe(map(({ result }) => eventItems(result[1], global, storedHotel())));
  }

  private fetchFacilities(link: NodeLink): Observable<Partial<MenuGroup>> {
    return link.productType === 'facilitycategory'
      ? this.nodeLinks
          .getFacilityDetailsByProductType(link.product ?? '', 'facilitycategory')
          .pipe(map(({ result }) => facilityItems(result.facilities, link)))
      : this.nodeLinks.getFacilityCategoryByGroup(link.group ?? '').pipe(map(({ result }) => categoryItems(result, link)));
  }
}
