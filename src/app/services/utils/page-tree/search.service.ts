import { inject, Service, signal } from '@angular/core';
import type { NodeButton } from '../../../models/node-button';
import type { NumberOrText } from '../../../models/number-or-text';
import { SessionState } from '../session/session-state.service';

/** A group of the home menu, with what the navigation needs to open it or one of its entries. */
export interface SearchGroup {
  readonly id?: NumberOrText;
  readonly groupName?: string;
  /** What the entries are, where they come from the back end: events, facilities or categories of them. */
  readonly viewType?: string;
  readonly groupData: readonly (NodeButton & { readonly title?: string })[];
}

/** Holds the groups of the home menu for the search; null until a screen has built them. */
@Service()
export class SearchService {
  private readonly groups = signal<readonly SearchGroup[] | null>(null);

  constructor() {
    inject(SessionState).ofProperty(() => this.groups.set(null));
  }

  setSearchObject(groups: readonly SearchGroup[]): void {
    this.groups.set(groups);
  }

  getSearchObject(): readonly SearchGroup[] | null {
    return this.groups();
  }
}
