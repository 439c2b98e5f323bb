import { inject, Service } from '@angular/core';
import type { NumberOrText } from '../../models/number-or-text';
import { phalconApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

/** The target of a deep link. */
export interface WebAppLink {
  /** Id of the property. */
  readonly h: NumberOrText;
  /** Action: 3 a questionnaire, 6 an external URL, 10 a node of the page tree, 22 a facility, a category or a group of them. */
  readonly b: NumberOrText;
  readonly id: NumberOrText;
  /** For action 22: 1 a facility, 2 a category, 3 a group. */
  readonly type?: NumberOrText;
}

@Service()
export class WebLinksService {
  private readonly http = inject(HttpService);

  readonly getWebLink = (id: number) =>
    this.http.get<{ readonly status?: { readonly code?: number }; readonly data?: WebAppLink }>(phalconApi`messenger/getwebapplink/${id}`);
}
