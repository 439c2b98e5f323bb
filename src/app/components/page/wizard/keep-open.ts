import { afterNextRender, inject } from '@angular/core';
import { injectPage } from '../../../services/utils/routing/current-page';
import { PageHistory } from '../../../services/utils/routing/page-history.service';
import { StrokeService } from '../../../services/utils/view/stroke.service';

/** Where a swipe back begins, in pixels from the screen's edge. */
const SWIPE_BACK_EDGE = 50;

/**
 * Keeps the calling page open, since going back would destroy it with all that the guest has entered: no swipe does it, not even one on
 * the header, and no lost session, unless the page needs a login. Call it in an injection context.
 */
export const keepOpen = (page: () => HTMLElement): void => {
  const strokes = inject(StrokeService);
  inject(PageHistory).markLasting(injectPage());
  afterNextRender(() => strokes.keep(page(), (startX) => startX <= SWIPE_BACK_EDGE));
};
