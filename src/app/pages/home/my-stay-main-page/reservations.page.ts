import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { MyStayMainPage } from './my-stay-main.page';

/** The guest's timeline as a separate screen. */
@Component({
  selector: 'app-reservations',
  imports: [IonContent, MyStayMainPage, PageHeaderComponent, TranslatePipe],
  template: `
    <app-page-header [title]="'Common.MY STAY' | translate" />
    <ion-content><app-my-stay-main /></ion-content>
  `,
})
export class ReservationsPage {}
