import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { bedOutline, chevronForward, ribbonOutline, searchOutline, shieldCheckmarkOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { SlideDirective, SlidesComponent } from '../../../components/content/slides/slides.component';
import { GenericComponent } from '../../../components/page/generic.component';
import { LogoComponent } from '../../../components/page/logo/logo.component';
import { PropertyService } from '../../../services/utils/account/property.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { InternalNavigationLinksService } from '../../../services/utils/navigation/internal-navigation-links.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { GlobalService } from '../../../services/utils/session/global.service';
import { type ChooserAction, choosers } from './choosers';

const { hotelName, loyaltyUrl } = environment.hotelEnvironment;

/** The first screen of a group's app: the guest chooses a property. */
@Component({
  selector: 'app-landing',
  imports: [IonContent, IonIcon, LogoComponent, SlideDirective, SlidesComponent, TranslatePipe],
  templateUrl: './landing.page.html',
  styleUrl: './landing.page.css',
})
export class LandingPage extends GenericComponent {
  private readonly global = inject(GlobalService);
  private readonly links = inject(InternalNavigationLinksService);
  private readonly nav = inject(NavController);
  private readonly properties = inject(PropertyService);
  private readonly screens = inject(ScreenService);
  private readonly trees = inject(ZelmarService);

  protected readonly hotel = hotelName;
  protected readonly chooser = choosers[hotelName];
  protected readonly tiles = this.chooser?.tiles.filter(({ id }) => !id || this.trees.hasProperty(id)) ?? [];
  protected readonly slideOpts = this.config.global.landingPageSlideOpts;
  protected readonly searchText = signal('');
  protected readonly icons = { chevronForward, searchOutline };

  /** Buttons beside the tiles. One that opens an external page is shown only if its URL is configured. */
  protected readonly actions = [
    { name: 'book', icon: bedOutline, run: () => this.handleBookButton() },
    { name: 'bookSite', icon: bedOutline, run: () => this.handleZandrelBooking(), needs: settings.groupBookingUrl },
    { name: 'loyalty', icon: ribbonOutline, run: () => this.handleLoyaltyButton(), needs: loyaltyUrl },
    { name: 'safety', icon: shieldCheckmarkOutline, run: () => this.handleSafetyButton(), needs: settings.healthSafetyUrl },
  ].filter(({ name, needs }) => this.chooser?.actions?.includes(name as ChooserAction) && needs !== '');

  protected picture(file: string): string {
    return pictureAddress('group', file);
  }

  protected ionViewDidEnter(): void {
    this.global.set('hotelId', undefined);
  }

  protected goToNextPage(hotelId: number): void {
    this.properties.choose(hotelId).subscribe(() => {
      void this.nav.navigateForward(this.config.global.needLoginToNavigate ? ['/sign-in', { fromLanding: true }] : '/tabs/home');
    });
  }

  protected handleBookButton(): void {
    void this.screens.open('/booking');
  }

  protected handleLoyaltyButton(): void {
    window.open(`${loyaltyUrl}rewards`, '_system');
  }

  protected handleSafetyButton(): void {
    void this.links.openAdvert(settings.healthSafetyUrl);
  }

  protected handleZandrelBooking(): void {
    void this.links.openAdvert(
      `${settings.groupBookingUrl}?utm_source=app&utm_medium=button&utm_campaign=app_book_now&utm_id=app_book_now`,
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
