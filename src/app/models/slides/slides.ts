import type { SwiperOptions } from 'swiper/types';

export class Slides {
  /** Swiper options that stack the slides and cross-fade them. */
  static initFadeEffect(): SwiperOptions {
    return { effect: 'fade', slidesPerView: 1, slidesPerGroup: 1, spaceBetween: 0 };
  }
}
