import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { GdprPreferencesService } from '../../../services/utils/account/gdpr-preferences.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';

@Component({
  selector: 'app-my-account',
  imports: [IonContent, IonItem, IonList, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'Account.MY ACCOUNT' | translate" [custom]="false" />
    <ion-content>
      <ion-list lines="full">
        <ion-item button [detail]="true" (click)="gdpr.open()">{{ 'Account.EditMyGdprPreferences' | translate }}</ion-item>
      </ion-list>
    </ion-content>
  `,
})
export class MyAccountPage {
  protected readonly gdpr = inject(GdprPreferencesService);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.My_Account);
  }
}
