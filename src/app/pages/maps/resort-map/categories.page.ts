import { Component, computed, inject, input, numberAttribute, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { LocalStorage } from '../../../constants/local-storage';
import { ScreenName } from '../../../models/analytics';
import type { PageTreePoi } from '../../../models/page-tree';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { onEnter } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { matches } from '../map-places';
import { CategoryFooterComponent } from './category-footer.component';
import { resortCategories } from './resort-categories';

/** By character codes, so that the order is the same in every locale. */
const onSortByTitle = ({ title: a }: PageTreePoi, { title: b }: PageTreePoi): number => Number(a > b) - Number(a < b);

/** The places of one category of the resort map; a tap shows one on the map. */
@Component({
  selector: 'app-categories',
  imports: [
    CategoryFooterComponent,
    EmptyPagePlaceholderComponent,
    IonContent,
    IonItem,
    IonList,
    IonSearchbar,
    PageHeaderComponent,
    TranslatePipe,
  ],
  template: `
    <app-page-header [title]="'Map.RESORT MAP' | translate" />
    <ion-content>
      <ion-searchbar
        [value]="searchTerm()"
        [placeholder]="'Map.Search' | translate"
        (ionInput)="searchTerm.set($event.detail.value ?? '')"
      />
      @if (positions().length) {
        <ion-list>
          @for (place of positions(); track place) {
            <ion-item button (click)="goToMap(place)">{{ place.title || ('maps.place' | translate) }}</ion-item>
          }
        </ion-list>
      } @else if (document()) {
        <app-empty-page-placeholder role="status" [topMsg]="(searchTerm() ? 'general.noHits' : 'list.empty') | translate" />
      }
    </ion-content>
    <app-category-footer [categories]="categories()" [current]="data()" />
  `,
  styles: `
    :host {
      --placeholder-height: 40vh;
    }

    ion-searchbar {
      padding: var(--app-gap) var(--app-side);
    }
  `,
})
export class CategoriesPage {
  /** The category's index. */
  readonly data = input(NaN, { transform: numberAttribute });

  private readonly screens = inject(ScreenService);
  protected readonly document = toSignal(inject(ZelmarService).zelmarConfig, { requireSync: true });

  /** Undefined until the guest has typed. */
  protected readonly searchTerm = signal<string | undefined>(undefined);
  /** The id that the resort map has stored. */
  private readonly storedId = signal<string | null>(null);

  private readonly superMapId = computed(() => this.storedId() ?? (this.document()?.globals.supermap || undefined)?.id);
  protected readonly categories = computed(() => resortCategories(this.document(), this.superMapId()));
  protected readonly positions = computed(() => {
    const [places, text] = [this.categories()[this.data()]?.pois ?? [], this.searchTerm()];
    return places.filter((place) => text === undefined || matches(place, text)).sort(onSortByTitle);
  });

  constructor() {
    const analytics = inject(FirebaseAnalyticsService);
    onEnter(() => {
      this.storedId.set(localStorage.getItem(LocalStorage.SUPER_MAP_ID));
      this.searchTerm.set(undefined);
      analytics.setScreenName(ScreenName.Resort_Categories);
    });
  }

  protected goToMap({ latitude, longitude, title }: PageTreePoi): Promise<void> {
    return this.screens.open('/tabs/home/map', { latitude, longitude, title, superMapId: this.superMapId() });
  }
}
