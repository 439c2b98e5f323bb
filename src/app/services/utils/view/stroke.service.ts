import { inject, Service } from '@angular/core';
import { GestureController } from '@ionic/angular/gesture-controller';
import { Platform } from '@ionic/angular/platform';

/** Ionic's swipe back has priority 101, and the swipe that opens the side menu 30. */
const PRIORITY = 102;
/** A swipe that begins this far from the edge is Safari's own, and goes back in the browser's history. */
const SAFARI_EDGE = 16;

/** Keeps a finger's strokes for the element on which they begin. */
@Service()
export class StrokeService {
  private readonly gestures = inject(GestureController);
  private readonly platform = inject(Platform);

  /** Horizontal strokes on the element neither go back nor open the side menu, but where `when` says no. */
  keep(el: HTMLElement, when: (startX: number) => boolean = () => true): void {
    this.gestures.create({ el, gestureName: 'stroke', gesturePriority: PRIORITY, canStart: ({ startX }) => when(startX) }).enable();
    if (!this.platform.is('ios') || this.platform.is('hybrid')) return;
    const keepFromSafari = (event: TouchEvent) => {
      const startX = event.touches[0]?.clientX ?? 0;
      const isTap = event.target instanceof Element && event.target.closest('a, button, ion-button, ion-back-button');
      if (startX < SAFARI_EDGE && !isTap && when(startX)) event.preventDefault();
    };
    el.addEventListener('touchstart', keepFromSafari, { passive: false });
  }
}
