import { computed, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { combineLatest, map } from 'rxjs';
import { isOwnUrlText } from '../routing/url-texts';
import { ZelmarService } from './zelmar.service';

/**
 * A text from the calling page's URL that may be shown: one that the page tree holds, or that the app itself has put there.
 * Anybody can send a guest a link into the app, and any other text would look like the hotel's own. Call it in an injection context.
 */
export const injectUrlText = (name: string): Signal<string | undefined> => {
  const { paramMap, queryParamMap } = inject(ActivatedRoute);
  const document = toSignal(inject(ZelmarService).zelmarConfig, { requireSync: true });
  const text = toSignal(combineLatest([paramMap, queryParamMap]).pipe(map(([matrix, query]) => matrix.get(name) ?? query.get(name))));
  return computed(() => {
    const value = text();
    if (!value) return undefined;
    return isOwnUrlText(value) || JSON.stringify(document()).includes(JSON.stringify(value)) ? value : undefined;
  });
};
