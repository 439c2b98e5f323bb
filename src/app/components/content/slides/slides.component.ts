import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  contentChild,
  CUSTOM_ELEMENTS_SCHEMA,
  Directive,
  ElementRef,
  inject,
  input,
  model,
  signal,
  TemplateRef,
  viewChild,
} from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { TranslatePipe } from '@ngx-translate/core';
import type { SwiperContainer } from 'swiper/element/bundle';
import type { SwiperOptions } from 'swiper/types';
import { loadFile } from '../../../services/utils/device/lazy-file';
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

/**
 * A carousel that takes any Swiper options. Shows the first slide until Swiper has been lazy-loaded.
 * Slides that move by themselves stop at a touch. A host can animate them further, as long as `.stopped` pauses that.
 */
@Component({
  selector: 'app-slides',
  imports: [NgTemplateOutlet, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @if (slide().appSlideOf().length) {
      @if (movesAlone()) {
        <button type="button" class="app-on-focus" (click)="stopped.set(!stopped())">
          {{ (stopped() ? 'general.playPictures' : 'general.stopPictures') | translate }}
        </button>
      }
      <swiper-container #swiper init="false" [attr.aria-hidden]="decorative() || null" (pointerdown)="stopped.set(true)">
        @for (item of slide().appSlideOf(); track $index) {
          <swiper-slide>
            <ng-container *ngTemplateOutlet="slide().template; context: { $implicit: item, index: $index }" />
          </swiper-slide>
        }
      </swiper-container>
    }
  `,
  styleUrl: './slides.component.css',
  host: { '[class.stopped]': 'stopped()' },
})
export class SlidesComponent {
  readonly options = input<SwiperOptions>({});
  /** False pauses autoplay. */
  readonly playing = input(true);
  /** Whether the guest has stopped the slides. What lies over them has to pass on its touches. */
  readonly stopped = model(false);
  /** Hides the slides from screen readers. */
  readonly decorative = input(false);

  protected readonly slide = contentChild.required(SlideDirective);
  private readonly swiper = viewChild<ElementRef<SwiperContainer>>('swiper');
  private readonly loaded = signal(false);
  protected readonly movesAlone = computed(() => !!this.options().autoplay && !wantsLessMotion() && this.slide().appSlideOf().length > 1);

  constructor() {
    const outlet = inject(IonRouterOutlet, { optional: true });
    // On the first screen a swipe from the edge still opens the side menu, for which it may be the only way.
    inject(StrokeService).keep(inject<ElementRef<HTMLElement>>(ElementRef).nativeElement, () => !!outlet?.canGoBack() && this.canSlide());
    void loadFile(() => import('swiper/element/bundle'), Infinity).then(({ register }) => {
      register();
      this.loaded.set(true);
      // Not only in the next change detection: until then the element would be empty, and the page below it would jump.
      this.initialize();
    });
    // Swiper reads its options only once, so initialize it after the options are set and the slides rendered.
    afterRenderEffect(() => this.initialize());
    afterRenderEffect(() => {
      const autoplay = this.loaded() && this.movesAlone() && this.swiper()?.nativeElement.swiper.autoplay;
      if (!autoplay) return;
      if (this.stopped()) autoplay.stop();
      else if (!this.playing()) autoplay.pause();
      else if (!autoplay.start()) autoplay.resume();
    });
  }

  private initialize(): void {
    const element = this.swiper()?.nativeElement;
    // The browser upgrades only elements of the document: the page may have gone meanwhile.
    if (!element?.isConnected || !this.loaded()) return;
    Object.assign(element, this.options(), wantsLessMotion() ? { autoplay: false } : {});
    element.initialize();
  }

  private canSlide(): boolean {
    const swiper = this.swiper()?.nativeElement.swiper;
    return !!swiper && swiper.snapGrid.length > 1 && swiper.params.allowTouchMove !== false;
  }
}
