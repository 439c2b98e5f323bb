import { Component, computed, inject, input, output, ViewEncapsulation } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslateService } from '@ngx-translate/core';
import type { SwiperOptions } from 'swiper/types';
import type { SlideRecord } from '../../../models/presentation-group';
import { RichTextComponent } from '../rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../slides/slides.component';

/** A card carousel: the middle card large, its neighbours smaller and clipped by the screen's edges. */
@Component({
  selector: 'app-swiper-slides',
  imports: [IonButton, RichTextComponent, SlideDirective, SlidesComponent],
  templateUrl: './swiper-slides.component.html',
  styleUrl: './swiper-slides.component.css',
  // The styles depend on the classes that Swiper sets on its slides.
  encapsulation: ViewEncapsulation.None,
  host: { '[style.--slides]': 'options().slidesPerView' },
})
export class SwiperSlidesComponent<T extends SlideRecord> {
  readonly slides = input.required<readonly T[]>();
  readonly slidesPerView = input<number>();
  readonly buttonAction = output<T>();

  private readonly translate = inject(TranslateService);

  protected readonly options = computed((): SwiperOptions => ({
    slidesPerView: this.slidesPerView() || 1.3,
    centeredSlides: true,
    spaceBetween: 8,
    pagination: { clickable: true },
    // Swiper puts in the number.
    a11y: { paginationBulletMessage: this.translate.instant('general.pageNumber', { number: '{{index}}' }) as string },
  }));
}
