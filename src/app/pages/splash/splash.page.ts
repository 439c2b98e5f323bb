/*
 * Offers two ways into the app: the log-in page, which is given the current query parameters by
 * the merge setting, and the home tab, which is opened without them.
 */
import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';

@Component({
  selector: 'app-splash',
  imports: [IonButton, IonContent, RouterLink],
  template: `
    <ion-content class="ion-padding">
      <ion-button expand="block" routerLink="/log-in" queryParamsHandling="merge">LOGIN</ion-button>
      <ion-button expand="block" fill="clear" routerLink="/tabs/home">Skip for now</ion-button>
    </ion-content>
  `,
})
export class SplashPage {}
