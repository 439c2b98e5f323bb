import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { BrowserService } from '../../../../services/utils/device/browser.service';
import { scheme } from '../../scheme';
import { injectTierCard, ofTier } from '../tier-card';

/** The benefits of the guest's tier in an outside scheme. */
@Component({
  selector: 'app-loyalty-offers',
  imports: [EmptyPagePlaceholderComponent, IonButton, IonContent, PageHeaderComponent, TranslatePipe],
  templateUrl: './loyalty-offers.page.html',
  styleUrls: ['../tier.css', './loyalty-offers.page.css'],
})
export class LoyaltyOffersPage {
  protected readonly browser = inject(BrowserService);

  protected readonly scheme = scheme;
  protected readonly card = injectTierCard();
  protected readonly picture = computed(() => ofTier(scheme.offersImage, this.card()));
  protected readonly texts = computed(() => ofTier(scheme.translationsMap, this.card()));
}
