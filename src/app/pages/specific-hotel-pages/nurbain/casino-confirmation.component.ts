/*
 * Displays the result of the casino look-up without a request of its own. The points come from the
 * navigation state that the look-up page passes when it opens this one, so the two must agree on
 * the key `points`.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { diamondOutline } from 'ionicons/icons';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { textOf } from '../../../models/records';
import { injectNavigationState } from '../../../services/utils/routing/navigation-state';

/** Shows the points that a look-up has found. */
@Component({
  selector: 'app-casino-confirmation',
  imports: [IonContent, IonIcon, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header />
    <ion-content class="ion-padding">
      <div class="block">
        <ion-icon [icon]="icon" aria-hidden="true" />
        <h1>
          {{ 'CasinoPoints.YourPoints' | translate }} <strong>{{ points }}</strong>
        </h1>
      </div>
    </ion-content>
  `,
  styleUrl: './casino.css',
})
export class CasinoConfirmationComponent {
  /**
   * Read once, on creation. The service may deliver a number or a text, and `textOf` makes either
   * one displayable.
   */
  protected readonly points = textOf(injectNavigationState().points);
  protected readonly icon = diamondOutline;
}
