import { ElementRef, inject } from '@angular/core';

/** The most milliseconds, and pixels, between the taps of a double tap. */
const [PAUSE, DISTANCE] = [400, 40];

/**
 * Ignores the rest of a double tap that has removed a row, since it would hit what has slid up under the finger. Call it in the injection
 * context of the component that shows the rows, with a function that counts them.
 */
export const spareNextRow = (count: () => number): void => {
  let [last, rows] = [new MouseEvent('click'), 0];
  const onClick = (tap: MouseEvent) => {
    // A click that comes from the keyboard has no click count.
    if (!tap.detail) return;
    const isRepeated =
      tap.timeStamp - last.timeStamp < PAUSE && Math.hypot(tap.clientX - last.clientX, tap.clientY - last.clientY) < DISTANCE;
    last = tap;
    if (isRepeated && count() < rows) {
      tap.preventDefault();
      tap.stopPropagation();
    } else rows = count();
  };
  inject<ElementRef<HTMLElement>>(ElementRef).nativeElement.addEventListener('click', onClick, { capture: true });
};
