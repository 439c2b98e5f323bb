import type { ElementRef } from '@angular/core';

/** Whether the guest's phone asks for as little motion as can be. */
export const wantsLessMotion = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** How a list moves to a place by itself. */
export const scrolling = (): ScrollBehavior => (wantsLessMotion() ? 'instant' : 'smooth');

/** Scrolls a timeline to its first entry still to come; of what is over the last two stay in sight. */
export const scrollToNext = (rows: readonly ElementRef<HTMLElement>[], next: number): void => {
  const row = rows[next > 3 ? next - 2 : 0]?.nativeElement;
  row?.offsetParent?.scrollTo({ top: row.offsetTop, behavior: scrolling() });
};
