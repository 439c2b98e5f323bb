import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { environment } from '../../../environments/environment';
import { LocalStorage } from '../../constants/local-storage';

const { slides = [], navigateAfter = '/' } = environment.hotelEnvironment.config.walkthrough ?? {};

@Component({
  selector: 'app-walkthrough',
  imports: [IonButton, IonContent],
  template: `
    <ion-content class="ion-padding">
      @for (slide of slides; track slide) {
        <h2>{{ slide.title }}</h2>
        <p [innerHTML]="slide.subtitle"></p>
      }
      <ion-button expand="block" (click)="onGetStarted()">GET STARTED</ion-button>
    </ion-content>
  `,
})
export class WalkthroughPage {
  private readonly nav = inject(NavController);

  protected readonly slides = slides;

  protected onGetStarted(): void {
    localStorage.setItem(LocalStorage.walkthroughNeverShow, 'true');
    void this.nav.navigateForward(navigateAfter);
  }
}
