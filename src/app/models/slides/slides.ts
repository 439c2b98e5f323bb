import type { SwiperOptions } from 'swiper/types';

export class Slides {
  /** Slider options that let the slides lie on each other and fade. */
  static initFadeEffect(): SwiperOptions {
    return { effect: 'fade', slidesPerView: 1, slidesPerGroup: 1, spaceBetween: 0 };
  }
}
