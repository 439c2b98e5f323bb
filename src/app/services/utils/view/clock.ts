import type { Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { startOfMinute } from 'date-fns/startOfMinute';
import { map, timer } from 'rxjs';
import { whileOnTop } from '../routing/current-page';

/** The present minute, which a page that is left open follows. Call it in the injection context of a page. */
export const injectMinute = (): Signal<Date> =>
  toSignal(whileOnTop(timer(0, 1000)).pipe(map(() => startOfMinute(new Date()))), {
    initialValue: startOfMinute(new Date()),
    equal: (a, b) => a.getTime() === b.getTime(),
  });
