import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { GdprPreferencesService } from '../../../services/utils/account/gdpr-preferences.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { appLanguage } from '../../../services/utils/language/language';
import { ScreenService } from '../../../services/utils/routing/screen.service';

const { additionalBookingTypes, config } = environment.hotelEnvironment;
const { gdprPreferencesPath, hideGdprPreferences, hideMyMessages } = config.global;

/** The menu of the guest's stay: bookings, messages and GDPR preferences. */
@Component({
  selector: 'app-my-stay',
  imports: [IonContent, IonItem, IonList, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'MyStay.MyStay' | translate" />
    <ion-content>
      <ion-list lines="full">
        <ion-item button [detail]="true" (click)="goToBookings()">{{ 'MyStay.MyBookings' | translate }}</ion-item>
        @if (hasMessages) {
          <ion-item button [detail]="true" (click)="goToMessage()">{{ 'MyStay.MyMessages' | translate }}</ion-item>
        }
        @if (hasDataProtection) {
          <ion-item button [detail]="true" (click)="editMyGdpr()">{{ 'Account.EditMyGdprPreferences' | translate }}</ion-item>
        }
      </ion-list>
    </ion-content>
  `,
})
export class MyStayPage {
  private readonly gdpr = inject(GdprPreferencesService);
  private readonly screens = inject(ScreenService);

  protected readonly hasMessages = !hideMyMessages;
  protected readonly hasDataProtection = !hideGdprPreferences;

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.My_Stay);
  }

  /** With external booking providers, opens the hub that lists all bookings. */
  protected goToBookings(): void {
    const hasProvider = Object.values(additionalBookingTypes).includes(true);
    void this.screens.open(hasProvider ? '/bookings' : '/bookings/zelmar-reservations');
  }

  protected goToMessage(): void {
    void this.screens.open('/chat');
  }

  protected editMyGdpr(): void {
    this.gdpr.open(gdprPreferencesPath?.[appLanguage()]);
  }
}
