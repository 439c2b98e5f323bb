import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { pictureAddress } from '../../../services/utils/backend/addresses';

/** The toolbar of the event lists, with the button that leads to the month calendar. */
@Component({
  selector: 'app-events-header',
  imports: [IonButton, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="heading()" [custom]="isCustom">
      @if (calendarVisible()) {
        <ion-button [attr.aria-label]="'Events.Month' | translate" (click)="openCalendar.emit()"><img [src]="icon" alt="" /></ion-button>
      }
    </app-page-header>
  `,
  styles: `
    img {
      width: 24px;
      height: 24px;
    }
  `,
})
export class EventsHeaderComponent {
  readonly heading = input.required<string>();
  readonly calendarVisible = input(true);
  readonly openCalendar = output();

  protected readonly isCustom = !!environment.hotelEnvironment.config.scrollViewHolder?.customHeader;
  protected readonly icon = pictureAddress('icon', 'calendar.png');
}
