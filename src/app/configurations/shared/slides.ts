import type { SwiperOptions } from 'swiper/types';
import { Slides } from '../../models/slides/slides';

/** Autoplaying slides that cross-fade. */
export const fadingSlides = (): SwiperOptions => ({
  autoplay: true,
  zoom: false,
  speed: 1500,
  allowTouchMove: false,
  ...Slides.initFadeEffect(),
});
