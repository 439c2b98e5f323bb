import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';

/** Id of the node whose list the screen around a tile shows; empty where its address names none. */
export const screenNode = (): string => {
  const { queryParamMap, paramMap } = inject(ActivatedRoute).snapshot;
  return queryParamMap.get('data') ?? paramMap.get('data') ?? '';
};
