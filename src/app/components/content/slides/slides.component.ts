import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  contentChild,
  CUSTOM_ELEMENTS_SCHEMA,
  Directive,
  ElementRef,
  inject,
  input,
  signal,
  TemplateRef,
  viewChild,
} from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import type { SwiperContainer } from 'swiper/element/bundle';
import type { SwiperOptions } from 'swiper/types';
import { wantsLessMotion } from '../../../services/utils/view/motion';
import { StrokeService } from '../../../services/utils/view/stroke.service';

interface SlideContext<T> {
  readonly $implicit: T;
  readonly index: number;
}

/** Marks the template of a slide: `*appSlide="let photo of photos()"`. */
@Directive({ selector: '[appSlide]' })
export class SlideDirective<T> {
  readonly appSlideOf = input.required<readonly T[]>();
  readonly template = inject<TemplateRef<SlideContext<T>>>(TemplateRef);

  static ngTemplateContextGuard<T>(_: SlideDirective<T>, context: unknown): context is SlideContext<T> {
    return !!context;
  }
}

/** A carousel that takes any Swiper options. Shows the first slide until Swiper has been lazy-loaded. */
@Component({
  selector: 'app-slides',
  imports: [NgTemplateOutlet],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @if (slide().appSlideOf().length) {
      <swiper-container #swiper init="false">
        @for (item of slide().appSlideOf(); track $index) {
          <swiper-slide>
            <ng-container *ngTemplateOutlet="slide().template; context: { $implicit: item, index: $index }" />
          </swiper-slide>
        }
      </swiper-container>
    }
  `,
  styleUrl: './slides.component.css',
})
export class SlidesComponent {
  readonly options = input<SwiperOptions>({});
  /** False pauses autoplay. */
  readonly playing = input(true);

  protected readonly slide = contentChild.required(SlideDirective);
  private readonly swiper = viewChild<ElementRef<SwiperContainer>>('swiper');
  private readonly loaded = signal(false);

  constructor() {
    const outlet = inject(IonRouterOutlet, { optional: true });
    // On the first screen a swipe from the edge still opens the side menu, for which it may be the only way.
    inject(StrokeService).keep(inject<ElementRef<HTMLElement>>(ElementRef).nativeElement, () => !!outlet?.canGoBack() && this.canSlide());
    void import('swiper/element/bundle').then(({ register }) => {
      register();
      this.loaded.set(true);
    });
    // Swiper reads its options only once, so initialize it after the options are set and the slides rendered.
    afterRenderEffect(() => {
      const element = this.swiper()?.nativeElement;
      if (!element || !this.loaded()) return;
      Object.assign(element, this.options(), wantsLessMotion() ? { autoplay: false } : {});
      element.initialize();
    });
    afterRenderEffect(() => {
      const autoplay = this.loaded() && this.swiper()?.nativeElement.swiper.autoplay;
      if (!autoplay) return;
      if (this.playing()) autoplay.resume();
      else autoplay.pause();
    });
  }

  private canSlide(): boolean {
    const swiper = this.swiper()?.nativeElement.swiper;
    return !!swiper && swiper.snapGrid.length > 1 && swiper.params.allowTouchMove !== false;
  }
}
