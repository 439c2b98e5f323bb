import { afterRenderEffect, Directive, ElementRef, inject, input } from '@angular/core';
import { scrolling } from '../../services/utils/view/motion';

/** Scrolls an item to the centre of its row when it is selected. */
@Directive({ selector: '[appInView]' })
export class InViewDirective {
  readonly chosen = input.required<boolean>({ alias: 'appInView' });

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    afterRenderEffect(() => {
      if (this.chosen()) nativeElement.scrollIntoView({ behavior: scrolling(), block: 'nearest', inline: 'center' });
    });
  }
}
