import { Component, computed, type ElementRef, inject, linkedSignal, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { MapPopoverComponent } from '../../../components/maps/map-popover/map-popover.component';
import type { MapPin } from '../../../components/maps/map-view/map-layers';
import { MapViewComponent } from '../../../components/maps/map-view/map-view.component';
import { ScreenName } from '../../../models/analytics';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { onReturn } from '../../../services/utils/routing/current-page';
import { hasPin, mapNode, matches, middleOf, pinFile, type Place, placesOf, propertyPosition } from '../map-places';
import { NoMapComponent } from '../no-map.component';

const { map: look = {} } = environment.hotelEnvironment.config;
const box = look.poiMapOverlayCoordinates;

/** The zoom level at which a search result is shown. */
const CLOSE_UP = 18;

/** The satellite map of the set's points of interest, with category chips and a search. */
@Component({
  selector: 'app-poi-map',
  imports: [IonBackButton, IonContent, IonSearchbar, MapViewComponent, NoMapComponent, TranslatePipe],
  templateUrl: './poi-map.page.html',
  styleUrl: './poi-map.page.css',
})
export class PoiMapPage {
  private readonly modals = inject(ModalService);
  private readonly text = injectTexts();
  private readonly document = toSignal(inject(ZelmarService).zelmarConfig, { requireSync: true });
  private readonly map = viewChild(MapViewComponent);
  private readonly chips = viewChild<ElementRef<HTMLElement>>('chips');

  protected readonly look = look;
  protected readonly tiles = { ...settings.satelliteMap, noWrap: true };
  protected readonly overlay = box && { image: pictureAddress('map', 'map.png'), box };

  private readonly node = computed(() => mapNode(this.document(), look.superMapId));
  protected readonly categories = computed(() => this.node()?.categories ?? []);
  protected readonly center = computed(() => this.node() && (propertyPosition(this.document()) ?? middleOf(this.categories(), box)));

  private readonly firstTitle = computed(() => this.categories()[0]?.Title);
  /** The title of the selected category; all places show while there is none. */
  protected readonly selectedFilter = linkedSignal(this.firstTitle);
  private readonly poiList = computed(() => placesOf(this.categories(), this.selectedFilter()));
  protected readonly pins = computed(() =>
    this.poiList()
      .filter(hasPin)
      .map((place): MapPin => {
        const { poi, position } = place;
        return { position, icon: pictureAddress('map', pinFile(poi)), name: poi.title, kind: 'small', tap: () => this.openPopover(place) };
      }),
  );

  protected readonly input = signal('');
  protected readonly filteredItems = signal<readonly Place[]>([]);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.map);
    onReturn(() => this.selectedFilter.set(this.firstTitle()));
  }

  /** Shows the first chip, which is selected again. The row can't be scrolled while the page is covered. */
  protected ionViewDidEnter(): void {
    this.chips()?.nativeElement.scrollTo({ left: 0 });
  }

  protected sliceMarkers(title: string): void {
    this.selectedFilter.update((selected) => (selected === title ? undefined : title));
  }

  protected filterItems(text: string): void {
    this.input.set(text);
    this.filteredItems.set(text ? this.poiList().filter(({ poi }) => matches(poi, text)) : []);
  }

  protected onItemClick(place: Place): void {
    if (place.position) this.map()?.flyTo(place.position, CLOSE_UP);
    this.input.set(place.poi.title);
    this.filteredItems.set([]);
    this.openPopover(place);
  }

  private openPopover({ poi: data, category }: Place): void {
    void this.modals.open(
      MapPopoverComponent,
      { data, category },
      { cssClass: 'map-popover', label: data.title || this.text('maps.place') },
    );
  }
}
