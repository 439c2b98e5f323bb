/*
 * Builds a facility's page from one record and the look configured for the property. Computed
 * signals turn the record into pictures, button lists, a price and a map pin, so a new record
 * updates them together. Choosing a price feeds back into the amount shown. If the look asks for
 * directions and the facility has a position, the guest's own position is requested after a pause
 * and joins the pins.
 */
import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { NavigationStart, Router } from '@angular/router';
import { Geolocation } from '@capacitor/geolocation';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { compassOutline } from 'ionicons/icons';
import { delay, filter, switchMap, take, takeUntil } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { FinalViewHolderRecord } from '../../../configurations/model';
import { bookingLinks, buttonLinks, type FacilityButton, facilityImages, menuButtons } from '../../../models/facility';
import type { FacilityRecord } from '../../../models/facility-record';
import { positionOf } from '../../../models/position';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { amountText } from '../../../services/utils/format/prices';
import { FacilityActionsService } from '../../../services/utils/navigation/facility-actions.service';
import { DirectionService } from '../../../services/utils/outside/direction.service';
import { currency } from '../../../services/utils/session/hotel-settings';
import { hideTabBar } from '../../../services/utils/view/tab-bar.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../../content/slides/slides.component';
import { type Pin, PinMapComponent } from '../../maps/pin-map/pin-map.component';
import { ButtonPanelComponent } from '../button-panel/button-panel.component';
import { FacilityTagsComponent } from '../facility-tags/facility-tags.component';
import { FontSizeComponent } from '../font-size/font-size.component';
import { blockOrder } from './block-order';
import { FullScreenFacilityComponent } from './full-screen-facility.component';

const { config, dynamicFonts } = environment.hotelEnvironment;
const look: FinalViewHolderRecord = config.finalViewHolder ?? {};

/** The supported button positions; a button with any other position is not shown. */
type Place = 'image' | 'info' | 'infoleft' | 'bottom' | 'list_menu' | 'reserve_list' | 'cancel' | 'price';

/** A facility's details: pictures, information, and buttons to book, order or enquire. */
@Component({
  selector: 'app-final-view-facility',
  imports: [
    ButtonPanelComponent,
    FacilityTagsComponent,
    FontSizeComponent,
    FullScreenFacilityComponent,
    IonButton,
    IonIcon,
    PinMapComponent,
    RichTextComponent,
    SlideDirective,
    SlidesComponent,
    TranslatePipe,
  ],
  templateUrl: './final-view-facility.component.html',
  styleUrl: './final-view-facility.component.css',
  host: { '[class]': 'look.finalViewFacilityCSS' },
})
export class FinalViewFacilityComponent implements OnInit {
  readonly data = input.required<FacilityRecord>();

  protected readonly actions = inject(FacilityActionsService);
  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly directions = inject(DirectionService);

  protected readonly look = look;
  protected readonly hasFontSize = !!dynamicFonts;
  protected readonly blocks = blockOrder(look.finalViewFacilityCSS);
  protected readonly customImage = look.customImage ? look.customImageSrc : undefined;
  protected readonly compass = compassOutline;

  protected readonly fontSize = signal<number | undefined>(undefined);
  protected readonly images = computed(() => facilityImages(this.data()));
  /**
   * Pagination needs at least two pictures. The configured lock stops swiping by hand but not the
   * autoplay.
   */
  protected readonly slides = computed(() => ({
    speed: 400,
    autoplay: true,
    pagination: this.images().length > 1,
    allowTouchMove: !look.finalViewFacilitySliderLockSwipes,
  }));

  /**
   * Booking links come before the other buttons, and `at` keeps that order within a position.
   */
  private readonly placed = computed(() => [...bookingLinks(this.data()), ...buttonLinks(this.data())]);
  /**
   * With `newBtnSystem` a button's own `position` decides where it goes. Without it the kind of
   * button does: booking links go over the pictures, and the others join the links.
   */
  protected readonly overPictures = computed(() => (look.newBtnSystem ? this.at('image') : bookingLinks(this.data())));
  /**
   * Buttons at `infoleft` precede those at `info`, whatever their order in the record. The menu
   * buttons are added only without `newBtnSystem`.
   */
  protected readonly links = computed(() =>
    look.newBtnSystem ? [...this.at('infoleft'), ...this.at('info')] : [...buttonLinks(this.data()), ...menuButtons(this.data())],
  );

  /** Prices to choose from, such as one for adults and one for children. */
  protected readonly prices = computed(() => this.at('price'));
  /**
   * Holds a name instead of a button, so the choice survives a new record that has a price of the
   * same name.
   */
  private readonly chosen = signal<string | undefined>(undefined);
  /**
   * Falls back to the first price while nothing is chosen or the chosen name is gone.
   */
  protected readonly chosenPrice = computed(() => this.prices().find(({ name }) => name === this.chosen()) ?? this.prices()[0]);
  /**
   * A price button carries its price in `content.link`. With "Adult" at 40 and "Child" at 20, the
   * price is 40 until "Child" is chosen. Without price buttons, or if the current one is a
   * `restaurantMenu`, the record's own price applies.
   */
  private readonly price = computed(() => {
    const choice = this.chosenPrice();
    return choice && choice.type !== 'restaurantMenu' ? choice.content.link : this.data().price;
  });
  protected readonly amount = computed(() => amountText(this.price()));
  /** The price as the property wrote it, unformatted. */
  protected readonly priceAsWritten = computed(() => {
    const price = this.price();
    return price ? `${price} ${currency()}`.trim() : '';
  });
  protected readonly isBookable = computed(() => !this.data().invisible && !look.finalViewFacilityBookBtnTop);

  /**
   * Stays undefined unless the look asks for directions and the coordinates are usable. The
   * guest's position is then not requested either, since the stream in the constructor waits for a
   * value here.
   */
  private readonly position = computed<Pin | undefined>(() => {
    const { latitude, longitude } = this.data();
    return look.finalViewFacilityDirections && positionOf(latitude, longitude) ? { latitude, longitude } : undefined;
  });
  private readonly guest = signal<readonly Pin[]>([]);
  /**
   * Flattening removes the empty array used for a missing position, which leaves no, one or two
   * pins, the facility's first.
   */
  protected readonly pins = computed(() => [this.position() ?? [], this.guest()].flat());

  constructor() {
    if (look.hideTabBar) hideTabBar();
    // Delays the location permission prompt until the page is visible, and cancels it on navigation.
    const left = inject(Router).events.pipe(filter((event) => event instanceof NavigationStart));
    // The order of the operators matters. `take(1)` asks once, even if the record changes later.
    // `takeUntil` comes before `switchMap`, so leaving within the first second prevents the
    // prompt, while a request already under way continues. `takeUntilDestroyed` comes last and so
    // ends that request's subscription too.
    toObservable(this.position)
      .pipe(
        filter((position) => !!position),
        take(1),
        delay(1000),
        takeUntil(left),
        switchMap(() => Geolocation.getCurrentPosition({ enableHighAccuracy: true })),
        takeUntilDestroyed(),
      )
      .subscribe({
        next: ({ coords: { latitude, longitude } }) => this.guest.set([{ latitude, longitude, guest: true }]),
        // A refused permission or a failed reading costs only the guest's pin; the rest of the
        // page doesn't depend on it.
        error: (error: unknown) => console.warn('The guest’s position is not known.', error),
      });
  }

  ngOnInit(): void {
    // A required input throws if it is read in the constructor, so the name is first read here.
    this.analytics.setScreenName(`${this.data().name ?? ''} page`);
  }

  protected at(place: Place): FacilityButton[] {
    return this.placed().filter(({ position }) => position === place);
  }

  protected choosePrice({ name }: FacilityButton): void {
    this.chosen.set(name);
  }

  protected navigate(): Promise<void> {
    const { latitude, longitude } = this.data();
    // `Number` accepts coordinates given as text, such as "45.5", as well as numbers.
    return this.directions.navigateTo({ lat: Number(latitude), lon: Number(longitude) });
  }
}
