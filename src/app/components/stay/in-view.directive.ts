import { afterRenderEffect, DestroyRef, Directive, ElementRef, inject, input } from '@angular/core';
import { scrolling } from '../../services/utils/view/motion';

const centre = (element: Element): number => {
  const { left, width } = element.getBoundingClientRect();
  return left + width / 2;
};

/** Scrolls an item to the centre of its row when it is selected. */
@Directive({ selector: '[appInView]' })
export class InViewDirective {
  readonly chosen = input.required<boolean>({ alias: 'appInView' });

  constructor() {
    const { nativeElement: item } = inject<ElementRef<HTMLElement>>(ElementRef);
    // Calls back at once, and again when a page that was covered reappears: the selection may have changed while its row couldn't scroll.
    const sizes = new ResizeObserver(() => {
      const row = item.parentElement;
      row?.scrollBy({ left: centre(item) - centre(row), behavior: scrolling() });
    });
    afterRenderEffect(() => {
      if (this.chosen()) sizes.observe(item);
      else sizes.unobserve(item);
    });
    inject(DestroyRef).onDestroy(() => sizes.disconnect());
  }
}
