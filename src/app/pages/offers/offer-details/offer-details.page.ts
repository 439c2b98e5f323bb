/*
 * Shows the offer whose id comes with the route, and opens its link on request. It makes no
 * request of its own, but searches the offers that the shared service holds. The list page stores
 * them there after each successful fetch and disposes of the service's state when it is destroyed,
 * so this page depends on the list having run before.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { RichTextComponent } from '../../../components/content/rich-text/rich-text.component';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { OffersService } from '../../../services/api/offers.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';

/** One of the offers that the list has fetched. */
@Component({
  selector: 'app-offer-details',
  imports: [EmptyPagePlaceholderComponent, IonButton, IonContent, PageHeaderComponent, RichTextComponent, TranslatePipe],
  templateUrl: './offer-details.page.html',
  styleUrl: './offer-details.page.css',
})
export class OfferDetailsPage {
  readonly id = input<string>();

  private readonly links = inject(LinkOpenerService);
  private readonly service = inject(OffersService);

  /**
   * Both ids are compared as text, because the route gives '7' where the offer may hold the number
   * 7. Without a match the result is undefined.
   */
  protected readonly offer = computed(() => this.service.offers.find(({ id }) => String(id) === String(this.id())));

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.General_Offers_Details);
  }

  protected ctaAction(): void {
    void this.links.open(this.offer()?.link, 'plain');
  }
}
