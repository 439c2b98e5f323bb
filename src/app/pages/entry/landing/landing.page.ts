import { Component, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { bedOutline, chevronForward, ribbonOutline, searchOutline, shieldCheckmarkOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { SlideDirective, SlidesComponent } from '../../../components/content/slides/slides.component';
import { LogoComponent } from '../../../components/page/logo/logo.component';
import type { ChooserAction } from '../../../configurations/model';
import { ScreenName } from '../../../models/analytics';
import { PropertyService } from '../../../services/utils/account/property.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { openWindow } from '../../../services/utils/device/open-window';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { GlobalService } from '../../../services/utils/session/global.service';

const { config, loyaltyUrl } = environment.hotelEnvironment;

/** The first screen of a group's app: the guest chooses a property. */
@Component({
  selector: 'app-landing',
  imports: [IonContent, IonIcon, LogoComponent, SlideDirective, SlidesComponent, TranslatePipe],
  templateUrl: './landing.page.html',
  styleUrl: './landing.page.css',
})
export class LandingPage {
  /** The URL that the guest had asked for before choosing. */
  readonly path = input<string>();

  private readonly global = inject(GlobalService);
  private readonly links = inject(LinkOpenerService);
  private readonly properties = inject(PropertyService);
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);

  protected readonly appName = environment.appName;
  protected readonly chooser = config.chooser;
  protected readonly tiles = this.chooser?.tiles.filter(({ id }) => !id || this.trees.hasProperty(id)) ?? [];
  protected readonly slideOpts = config.global.landingPageSlideOpts;
  protected readonly searchText = signal('');
  protected readonly icons = { chevronForward, searchOutline };

  /** Buttons beside the tiles. One that opens an external page is shown only if its URL is configured. */
  protected readonly actions = [
    { name: 'book', icon: bedOutline, run: () => this.handleBookButton() },
    { name: 'bookSite', icon: bedOutline, run: () => this.handleZandrelBooking(), needs: settings.groupBookingUrl },
    { name: 'loyalty', icon: ribbonOutline, run: () => this.handleLoyaltyButton(), needs: loyaltyUrl },
    { name: 'safety', icon: shieldCheckmarkOutline, run: () => this.handleSafetyButton(), needs: settings.healthSafetyUrl },
  ].filter(({ name, needs }) => this.chooser?.actions?.includes(name as ChooserAction) && needs !== '');

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Landing);
  }

  protected picture(file: string): string {
    return pictureAddress('group', file);
  }

  protected ionViewDidEnter(): void {
    this.global.set('hotelId', undefined);
  }

  protected goToNextPage(hotelId: number): void {
    this.properties.enter(hotelId, this.path());
  }

  protected handleBookButton(): void {
    void this.screens.open('/booking');
  }

  protected handleLoyaltyButton(): void {
    openWindow(`${loyaltyUrl}rewards`);
  }

  protected handleSafetyButton(): void {
    void this.links.open(settings.healthSafetyUrl, 'button');
  }

  protected handleZandrelBooking(): void {
    void this.links.open(
      `${settings.groupBookingUrl}?utm_source=app&utm_medium=button&utm_campaign=app_book_now&utm_id=app_book_now`,
      'button',
    );
  }

  protected onSearchHotel(): void {
    void this.screens.open(
      '/landing/results',
      {},
      { queryParams: { hotelName: this.searchText() || undefined }, queryParamsHandling: 'merge' },
    );
  }
}
