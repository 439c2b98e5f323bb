import { Component, computed } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { LogoComponent } from '../../../../components/page/logo/logo.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { scheme } from '../../scheme';
import { injectTierCard, ofTier } from '../tier-card';

/** The guest's card in an outside scheme, to show at a desk. */
@Component({
  selector: 'app-loyalty-card-page',
  imports: [IonButton, IonContent, LogoComponent, PageHeaderComponent, TranslatePipe],
  templateUrl: './loyalty-card.page.html',
  styleUrl: './loyalty-card.page.css',
})
export class LoyaltyCardPage {
  protected readonly card = injectTierCard();
  protected readonly picture = computed(() => ofTier(scheme.cardImages, this.card()));
  protected readonly textColor = computed(() => ofTier(scheme.cardTextColor, this.card()));
}
