import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { settings } from '../../../../environments/settings';
import { SessionNoteComponent } from '../../../components/page/session-note/session-note.component';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { ScreenService } from '../../../services/utils/routing/screen.service';

/** A video of the property, with buttons to sign up, log in or skip. */
@Component({
  selector: 'app-splash',
  imports: [IonButton, IonContent, SessionNoteComponent, TranslatePipe],
  template: `
    <ion-content [scrollY]="false">
      <h1 class="app-unseen">{{ appName }}</h1>
      <img class="scene" [src]="picture" alt="" />
      @if (video) {
        <button type="button" class="app-on-focus" (click)="toggle(scene)">{{ 'general.stopPictures' | translate }}</button>
        <video #scene class="scene" autoplay loop playsinline preload="auto" [muted]="true" aria-hidden="true" (click)="toggle(scene)">
          <source [src]="video + '.mp4'" type="video/mp4" />
          <source [src]="video + '.webm'" type="video/webm" />
        </video>
      }
      <div class="ways">
        <app-session-note class="app-label" />
        <ion-button expand="block" (click)="onNavigate('/sign-up')">CREATE AN ACCOUNT</ion-button>
        <ion-button expand="block" color="light" (click)="onNavigate('/log-in')">LOGIN</ion-button>
        <ion-button expand="block" fill="clear" (click)="onNavigateHome()">Skip for now</ion-button>
      </div>
    </ion-content>
  `,
  styles: `
    .scene {
      position: absolute;
      width: 100%;
      height: 100%;
      object-fit: cover;
    }

    .app-on-focus {
      top: calc(var(--ion-safe-area-top) + var(--app-gap));
      left: var(--app-page);
    }

    .ways {
      position: absolute;
      inset: auto 0 0;
      padding: 0 24px calc(var(--ion-safe-area-bottom) + 24px);
    }

    app-session-note {
      --app-accent: currentcolor;

      display: block;
      margin-bottom: var(--app-gap);
    }

    ion-button[fill='clear'] {
      --background: var(--app-veil);
      --color: var(--app-on-picture);
    }
  `,
})
export class SplashPage {
  private readonly screens = inject(ScreenService);

  protected readonly appName = environment.appName;
  protected readonly video = settings.splashVideo;
  protected readonly picture = pictureAddress('background', 'beach.jpg');

  protected toggle(video: HTMLVideoElement): void {
    if (video.paused) void video.play();
    else video.pause();
  }

  protected onNavigate(route: string): void {
    void this.screens.open(route, {}, { queryParamsHandling: 'merge' });
  }

  protected onNavigateHome(): void {
    void this.screens.open('/tabs/home');
  }
}
