import { Service, signal } from '@angular/core';
import { LocalStorage } from '../../../constants/local-storage';
import type { NodeButton } from '../../../models/node-button';
import type { NumberOrText } from '../../../models/number-or-text';
import { outliveReload } from '../session/outlive-reload';

/** A group of the home menu, with what the navigation needs to open it or one of its entries. */
export interface SearchGroup {
  readonly id?: NumberOrText;
  readonly groupName?: string;
  /** What the entries are, where they come from the back end: events, facilities or categories of them. */
  readonly viewType?: string;
  readonly groupData: readonly (NodeButton & { readonly title?: string })[];
}

/** Holds the groups of the home menu for the search; null until the menu has built them. */
@Service()
export class SearchService {
  private readonly groups = signal<readonly SearchGroup[] | null>(null);

  constructor() {
    outliveReload(
      LocalStorage.searchGroups,
      () => ({ groups: this.groups() }),
      ({ groups }) => this.groups.set(groups ?? null),
    );
  }

  setSearchObject(groups: readonly SearchGroup[]): void {
    this.groups.set(groups);
  }

  getSearchObject(): readonly SearchGroup[] | null {
    return this.groups();
  }
}
