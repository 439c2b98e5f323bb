import { computed, inject, type Signal, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { NEVER, type Observable, tap } from 'rxjs';
import { isRecord, textOf } from '../../../models/records';
import type { ResultOf } from '../../../models/result-envelope';
import { languageCode } from '../../../services/utils/language/language';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { onReturn } from '../../../services/utils/routing/current-page';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { injectToday } from '../../../services/utils/view/clock';

/** Everything that a list of events depends on. */
export interface EventQuery {
  readonly hotel: string;
  readonly language: string;
  readonly today: string;
  /** The category filter of the page-tree node that opened the list. */
  readonly categories: string;
  /** The id of another property of the resort. */
  readonly area: string | null;
}

/**
 * The query of the calling page, renewed when the page is back on top, or the app at the front on another day; null while the first page
 * tree is on its way. Call it in an injection context.
 */
export const injectEventQuery = (nodeId: Signal<string | undefined>, area = (): string | null => null): Signal<EventQuery | null> => {
  const trees = inject(ZelmarService);
  const tree = toSignal(trees.zelmarConfig, { requireSync: true });
  const today = injectToday();
  const visit = signal(0);
  onReturn(() => visit.update((count) => count + 1));
  return computed(
    () => {
      visit();
      if (!tree() && !trees.hasFailed() && trees.isLoading) return null;
      const node = tree()?.screens_data[Number(nodeId())];
      const categories = node?.class === 'Service' ? textOf(node.serviceKey) : '';
      return { hotel: storedHotel(), language: languageCode(), today: today(), categories, area: area() };
    },
    { equal: isSameQuery },
  );
};

export const isSameQuery = (a?: EventQuery | null, b?: EventQuery | null): boolean => JSON.stringify(a) === JSON.stringify(b);

/** A resource for the answer to a query. A refusal, or a reply without `result`, fails rather than reading as "no events". */
export const eventsResource = <T extends ResultOf<object>>(query: Signal<EventQuery | null>, ask: (query: EventQuery) => Observable<T>) =>
  rxResource({
    params: query,
    stream: ({ params }) =>
      (params ? ask(params) : NEVER).pipe(
        tap(({ result }) => {
          if (!isRecord(result) || 'nor' in result) throw new Error('The reply holds no events');
        }),
      ),
  });
