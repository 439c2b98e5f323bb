import type { Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { startOfMinute } from 'date-fns/startOfMinute';
import { fromEvent, map, startWith, timer } from 'rxjs';
import { dayText } from '../format/days';
import { propertyNow } from '../format/property-time';
import { whileOnTop } from '../routing/current-page';

/** The present minute on the property's clocks, which a page that is left open follows. Call it in the injection context of a page. */
export const injectMinute = (): Signal<Date> =>
  toSignal(whileOnTop(timer(0, 1000)).pipe(map(() => startOfMinute(propertyNow()))), {
    initialValue: startOfMinute(propertyNow()),
    equal: (a, b) => a.getTime() === b.getTime(),
  });

/**
 * Returns a function for today's date. What depends on it is renewed when the calling page is back on top, or the app at the front, on
 * another day. Call it in the injection context of a page.
 */
export const injectToday = (): (() => string) => {
  const today = () => dayText(new Date());
  const lastSeen = toSignal(whileOnTop(fromEvent(document, 'visibilitychange').pipe(startWith(null))).pipe(map(today)), {
    initialValue: today(),
  });
  return () => {
    lastSeen();
    return today();
  };
};
