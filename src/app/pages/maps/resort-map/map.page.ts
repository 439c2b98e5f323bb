import { Component, computed, inject, input, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Geolocation } from '@capacitor/geolocation';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, defer, EMPTY, finalize, map, type Observable, Subject, switchMap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import type { MapOverlay, MapPin } from '../../../components/maps/map-view/map-layers';
import { MapViewComponent } from '../../../components/maps/map-view/map-view.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { findPlace } from '../../../components/zelmar/places';
import { LocalStorage } from '../../../constants/local-storage';
import { ScreenName } from '../../../models/analytics';
import { type Position, positionOf } from '../../../models/position';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { DirectionService } from '../../../services/utils/outside/direction.service';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { onEnter, whileOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { middleOf, propertyPosition } from '../map-places';
import { NoMapComponent } from '../no-map.component';
import { CategoryFooterComponent } from './category-footer.component';
import { resortCategories } from './resort-categories';

const { map: look = {} } = environment.hotelEnvironment.config;

const picture = (file: string): string => pictureAddress('map', file);

/** The resort map: the plan of the grounds with one pin, on a chosen place or on the hotel, and on request the guest's position. */
@Component({
  selector: 'app-map',
  imports: [CategoryFooterComponent, IonContent, IonSpinner, MapViewComponent, NoMapComponent, PageHeaderComponent, TranslatePipe],
  templateUrl: './map.page.html',
  styleUrl: './map.page.css',
})
export class MapPage {
  readonly superMapId = input<string>();
  protected readonly caption = injectUrlText('caption');
  /** The chosen place, by its position and its name in the page tree. */
  readonly latitude = input<string>();
  readonly longitude = input<string>();
  readonly title = input<string>();

  private readonly alerts = inject(AlertService);
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();
  private readonly document = toSignal(inject(ZelmarService).zelmarConfig, { requireSync: true });
  protected readonly directions = inject(DirectionService);

  protected readonly look = look;
  protected readonly tiles = { ...settings.map, maxZoom: 20 };
  protected readonly radarSrc = picture('radar.png');
  protected readonly navigationSrc = picture('navigation.png');

  /** The guest's zoom outlives the map, which is made anew on each return. */
  protected readonly zoom = signal(17);
  protected readonly showSpinner = signal(false);
  protected readonly positionRequests = new Subject<void>();
  private readonly guest = signal<Position | undefined>(undefined);

  private readonly nodeId = computed(() => this.superMapId() || look.superMapId);
  protected readonly categories = computed(() => resortCategories(this.document(), this.nodeId()));

  protected readonly overlay = computed((): MapOverlay | undefined => {
    const own = look.resortMapData?.[this.document()?.globals.hotelId ?? ''];
    const box = own?.coordinates ?? look.resortMapCoordinates;
    return box && { image: picture(own?.imageName ?? 'map.png'), box };
  });

  /** The chosen place, else the hotel; the directions lead there too. */
  protected readonly destination = computed((): MapPin | undefined => {
    const icon = picture('placeholder.png');
    const [document, hotel] = [this.document(), propertyPosition(this.document())];
    const place = document && findPlace(document, { title: this.title(), latitude: this.latitude(), longitude: this.longitude() });
    const position = positionOf(place?.latitude, place?.longitude);
    if (position) return { position, icon, name: place?.title, label: place?.title ? 'permanent' : undefined };
    return hotel && { position: hotel, icon, name: document?.globals.hotelName };
  });

  protected readonly center = computed(
    () => this.document() && (this.guest() ?? this.destination()?.position ?? middleOf(this.categories(), this.overlay()?.box)),
  );
  protected readonly pins = computed(() => {
    const position = this.guest();
    return [this.destination(), position && { position, icon: picture('pointArrow.png'), name: this.text('maps.guest') }].filter(
      (pin) => !!pin,
    );
  });

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Resort_Map);
    whileOnTop(this.positionRequests.pipe(switchMap(() => this.findGuest()))).subscribe((position) => this.guest.set(position));
    onEnter(() => {
      this.guest.set(undefined);
      // The category list reads it.
      const id = this.nodeId();
      if (id) localStorage.setItem(LocalStorage.SUPER_MAP_ID, String(id));
      else localStorage.removeItem(LocalStorage.SUPER_MAP_ID);
    });
  }

  protected readonly goToHomePage = (): void => void this.screens.back('/tabs/home');

  private findGuest(): Observable<Position> {
    this.showSpinner.set(true);
    return defer(() => Geolocation.getCurrentPosition({ enableHighAccuracy: true })).pipe(
      map(({ coords }): Position => [coords.latitude, coords.longitude]),
      catchError((error?: Partial<Error>) => {
        this.alerts.presentFailure(error?.message || error);
        return EMPTY;
      }),
      finalize(() => this.showSpinner.set(false)),
    );
  }
}
