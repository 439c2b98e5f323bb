import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { environment } from '../../../../environments/environment';
import { SwiperSlidesComponent } from '../../../components/content/swiper-slides/swiper-slides.component';
import { LocalStorage } from '../../../constants/local-storage';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';

const { walkthrough } = environment.hotelEnvironment.config;

/** The walkthrough, shown once on first launch. */
@Component({
  selector: 'app-walkthrough',
  imports: [IonButton, IonContent, IonFooter, SwiperSlidesComponent],
  template: `
    <ion-content>
      <h1 class="app-unseen">{{ appName }}</h1>
      <app-swiper-slides [slides]="slides()" />
    </ion-content>
    <ion-footer>
      <ion-button expand="block" (click)="onGetStarted()">GET STARTED</ion-button>
    </ion-footer>
  `,
  styles: `
    /* The cards fill the screen. */
    app-swiper-slides {
      box-sizing: border-box;
      height: 100%;
      padding-top: calc(var(--ion-safe-area-top) + var(--app-page));
      --app-slide-picture: 40vh;
    }

    ion-footer {
      padding: var(--app-page) 24px calc(var(--ion-safe-area-bottom) + var(--app-page));
    }
  `,
})
export class WalkthroughPage {
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();

  protected readonly appName = environment.appName;
  protected readonly slides = computed(() =>
    (walkthrough?.slides ?? []).map((slide) => ({ ...slide, title: this.text(slide.title), subtitle: this.text(slide.subtitle) })),
  );

  protected onGetStarted(): void {
    localStorage.setItem(LocalStorage.walkthroughNeverShow, 'true');
    void this.screens.open(walkthrough?.navigateAfter ?? '/');
  }
}
