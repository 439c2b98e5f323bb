/*
 * Filters the groups of the search index by what the guest types, and opens a group or one of its
 * items through the navigation service. The index is shared: if it is already there, the page only
 * reads it, otherwise the page builds the home menu itself and shows a skeleton until that has
 * settled. The template looks at the hits first, then at loading, and last at the index, to tell a
 * search without hits from a list that could not be loaded.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import { injectHomeMenu } from '../../../components/home/home-layouts/home-menu';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { NavigationService } from '../../../services/utils/navigation/navigation.service';
import { SearchService } from '../../../services/utils/page-tree/search.service';
import { ZelmarService } from '../../../services/utils/page-tree/zelmar.service';
import { homeContent } from '../home/home-content';

/** Finds an entry of the home menu by its name. */
@Component({
  selector: 'app-search',
  imports: [
    EmptyPagePlaceholderComponent,
    IonContent,
    IonIcon,
    IonItem,
    IonList,
    IonSearchbar,
    PageHeaderComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  template: `
    @if (hasHeader) {
      <app-page-header title="Search" />
    }
    <ion-content>
      @if (!hasHeader) {
        <h1 class="app-unseen">{{ 'general.search' | translate }}</h1>
      }
      <ion-searchbar [placeholder]="'general.search' | translate" (ionInput)="text.set($event.detail.value ?? '')" />
      @if (hits().length) {
        <ion-list lines="none">
          @for (hit of hits(); track hit.group) {
            <ion-item button [detail]="false" (click)="navigation.onSelectGroup(hit.group)">
              <h2>{{ hit.group.groupName }}</h2>
              <ion-icon slot="end" [icon]="arrow" aria-hidden="true" />
            </ion-item>
            @for (item of hit.items; track item) {
              @if (item.title || item.name; as name) {
                <ion-item class="hit" button [detail]="false" (click)="navigation.onSelectItem({ item, group: hit.group })">
                  {{ name }}
                  <ion-icon slot="end" [icon]="arrow" aria-hidden="true" />
                </ion-item>
              }
            }
          }
        </ion-list>
      } @else if (loading()) {
        <app-skeleton class="ion-padding" shape="row" />
      } @else {
        <app-empty-page-placeholder
          role="status"
          [topMsg]="(index.getSearchObject()?.length ? 'general.noHits' : 'list.failed') | translate"
        />
      }
    </ion-content>
  `,
  styles: `
    ion-searchbar {
      padding: var(--app-page);
    }

    ion-list {
      margin-bottom: var(--ion-safe-area-bottom);
    }

    h2 {
      margin: 8px 0;
      font-size: 1.3125rem;
    }

    /* Below the name of its group. */
    .hit {
      --padding-start: 32px;
    }

    ion-icon {
      color: var(--app-muted);
      font-size: 1.125rem;
    }
  `,
})
export class SearchPage {
  protected readonly navigation = inject(NavigationService);
  protected readonly index = inject(SearchService);

  /**
   * Without the custom header the template puts in an unseen heading instead, so that the page
   * still has an `h1`.
   */
  protected readonly hasHeader = !!environment.hotelEnvironment.config.global.customHeader;
  protected readonly arrow = chevronForward;
  /**
   * Undefined means that nothing has been typed yet, which differs from the empty text of a
   * cleared box: undefined skips the filter, while an empty text still drops items that have
   * neither title nor name.
   */
  protected readonly text = signal<string | undefined>(undefined);

  /**
   * `requireSync` makes `toSignal` throw unless the configuration emits at once on subscription;
   * in return the signal never holds undefined. It must stand above `menu`, whose computed reads
   * it.
   */
  private readonly document = toSignal(inject(ZelmarService).zelmarConfig, { requireSync: true });
  /** Home has mostly filled the index; a guest who comes by URL or reloads the page has not been there. */
  private readonly menu = this.index.getSearchObject()
    ? undefined
    : injectHomeMenu(computed(() => homeContent(this.document(), environment.hotelEnvironment.config.homepage, String).buttons));
  /**
   * Stays false when the index was there at the start, as no menu is built then. The template asks
   * for it only while there are no hits, so entries already found are not hidden behind the
   * skeleton.
   */
  protected readonly loading = computed(() => !!this.menu && !this.menu.settled());

  /** Shows every entry until the guest types, then those whose title or name contains the text. */
  protected readonly hits = computed(() => {
    // Both sides are lowered, so that "SPA" finds "Day Spa". Undefined stays undefined here and is
    // tested below.
    const text = this.text()?.toLowerCase();
    // An absent or empty name never matches, not even an empty text, which every other string
    // includes.
    const matches = (name?: string) => !!name && name.toLowerCase().includes(text ?? '');
    // An absent index counts as an empty one. Each hit keeps its whole group for the navigation
    // next to the narrowed `items`, and the index itself is left unchanged. Groups without a
    // remaining item drop out, so a group's own name is not searched, and an empty result is what
    // leads the template to the skeleton or the placeholder.
    return (this.index.getSearchObject() ?? [])
      .map((group) => ({
        group,
        items: text === undefined ? group.groupData : group.groupData.filter(({ title, name }) => matches(title) || matches(name)),
      }))
      .filter(({ items }) => items.length);
  });
}
