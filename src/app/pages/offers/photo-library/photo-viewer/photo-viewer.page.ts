import { Component, computed, inject, input, linkedSignal, resource, signal } from '@angular/core';
import { Share } from '@capacitor/share';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { close, contractOutline, expandOutline, shareOutline } from 'ionicons/icons';
import type { Swiper, SwiperOptions } from 'swiper/types';
import { SlideDirective, SlidesComponent } from '../../../../components/content/slides/slides.component';
import { ScreenName } from '../../../../models/analytics';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { Modal } from '../../../../services/utils/dialogs/modal.service';

export interface Photo {
  /** The position in the gallery, from 0. */
  readonly id: number;
  readonly url: string;
}

/** Shows a gallery's photos full screen, to swipe through, zoom into and share. The arrow keys turn the slides too. */
@Component({
  selector: 'app-photo-viewer',
  imports: [IonIcon, SlideDirective, SlidesComponent, TranslatePipe],
  templateUrl: './photo-viewer.page.html',
  styleUrl: './photo-viewer.page.css',
})
export class PhotoViewerPage extends Modal<void> {
  /** The photo to start at. */
  readonly selected = input.required<Photo>();
  readonly photos = input.required<readonly Photo[]>();

  protected readonly shown = linkedSignal(() => this.selected().id);
  protected readonly swiper = signal<Swiper | undefined>(undefined);
  protected readonly isZoomed = signal(false);
  protected readonly slideOptions = computed((): SwiperOptions => ({
    zoom: true,
    keyboard: true,
    slidesPerView: 1,
    centeredSlides: true,
    initialSlide: this.selected().id,
    on: {
      afterInit: (swiper) => this.swiper.set(swiper),
      slideChange: ({ activeIndex }) => this.shown.set(activeIndex),
      zoomChange: (_, scale) => this.isZoomed.set(scale > 1),
    },
  }));
  protected readonly hasShareSheet = resource({
    loader: () =>
      Share.canShare().then(
        ({ value }) => value,
        () => false,
      ),
  });
  protected readonly icons = { close, share: shareOutline, zoomIn: expandOutline, zoomOut: contractOutline };

  constructor() {
    super();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Photo_Viewer);
  }

  protected share(): void {
    const url = new URL((this.photos()[this.shown()] ?? this.selected()).url, document.baseURI).href;
    // A cancelled share rejects.
    Share.share({ title: '', text: '', url, dialogTitle: 'Share with friends' }).catch(() => undefined);
  }
}
