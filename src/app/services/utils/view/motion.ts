import type { ElementRef } from '@angular/core';

/** Whether the device prefers reduced motion. */
export const wantsLessMotion = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The behaviour for programmatic scrolling. */
export const scrolling = (): ScrollBehavior => (wantsLessMotion() ? 'instant' : 'smooth');

/** Scrolls a timeline to its next upcoming entry, keeping the last two past entries in view. */
export const scrollToNext = (rows: readonly ElementRef<HTMLElement>[], next: number): void => {
  const row = rows[next > 3 ? next - 2 : 0]?.nativeElement;
  row?.offsetParent?.scrollTo({ top: row.offsetTop, behavior: scrolling() });
};
