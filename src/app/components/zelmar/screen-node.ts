import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';

/** Id of the node that the current route lists; empty if the URL has none. */
export const screenNode = (): string => {
  const { queryParamMap, paramMap } = inject(ActivatedRoute).snapshot;
  return queryParamMap.get('data') ?? paramMap.get('data') ?? '';
};
