import type { SwiperOptions } from 'swiper/types';
import { Slides } from '../../models/slides/slides';

/** Pictures that fade into each other by themselves. */
export const fadingSlides = (): SwiperOptions => ({
  autoplay: true,
  zoom: false,
  speed: 1500,
  allowTouchMove: false,
  ...Slides.initFadeEffect(),
});
