import type { Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { startOfMinute } from 'date-fns/startOfMinute';
import { map, timer } from 'rxjs';
import { propertyNow } from '../format/property-time';
import { whileOnTop } from '../routing/current-page';

/** The present minute on the property's clocks, which a page that is left open follows. Call it in the injection context of a page. */
export const injectMinute = (): Signal<Date> =>
  toSignal(whileOnTop(timer(0, 1000)).pipe(map(() => startOfMinute(propertyNow()))), {
    initialValue: startOfMinute(propertyNow()),
    equal: (a, b) => a.getTime() === b.getTime(),
  });
