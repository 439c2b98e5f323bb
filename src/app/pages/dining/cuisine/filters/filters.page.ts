/*
 * Fetches the tag groups, keeps the whole reply in session storage and lists the group names in
 * sorted order. The stored copy is what the selection page and the restaurant list read tag names
 * from, so the fetch has to come before a group is opened. Ticks live in the shared search signal,
 * which is why the counts follow changes made on the selection page. Leaving by either button
 * first writes that signal and then closes, because the restaurant list copies it once the dialog
 * is done.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward, close } from 'ionicons/icons';
import { map, tap } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { LocalStorage } from '../../../../constants/local-storage';
import { ScreenName } from '../../../../models/analytics';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { Modal, ModalService } from '../../../../services/utils/dialogs/modal.service';
import { readTagGroups, tickedIn } from '../tags';
import { FilterSelectionPage } from './filter-selection.page';

/** The groups of restaurant tags, each with the number of its ticked tags. */
@Component({
  selector: 'app-filters',
  imports: [IonButton, IonContent, IonFooter, IonIcon, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header title="FILTERS" [back]="onCloseFilters" [backIcon]="icons.close" />
    <ion-content class="ion-padding">
      <app-load-state [resource]="groups" [emptyText]="'cuisine.noFilters' | translate">
        @if (groups.hasValue()) {
          @for (key of groups.value(); track key) {
            @let count = tickedIn(store(), key).length;
            <button type="button" class="row entry" (click)="openGroup(key)">
              {{ key }} {{ count ? '(' + count + ')' : '' }} <ion-icon [icon]="icons.chevronForward" aria-hidden="true" />
            </button>
          }
        }
        <app-skeleton slot="loading" shape="row" [count]="3" />
      </app-load-state>
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" fill="clear" (click)="onClearFilters()">CLEAR ALL FILTERS</ion-button>
      <ion-button expand="block" (click)="onCloseFilters()">APPLY FILTERS</ion-button>
    </ion-footer>
  `,
  styleUrls: ['../cuisine.css', './filters.css'],
})
export class FiltersPage extends Modal<void> {
  private readonly modals = inject(ModalService);
  private readonly reservations = inject(ReservationsService);

  protected readonly icons = { chevronForward, close };
  /**
   * Templates reach only members of the class, so the imported function is put on it.
   */
  protected readonly tickedIn = tickedIn;
  protected readonly store = this.reservations.cuisineFiltersData;
  protected readonly groups = rxResource({
    // The reply is stored as it came, and the readers filter it again through `readTagGroups`.
    // Only the names go on to the template, in plain `sort()` order, which puts capitals before
    // small letters.
    stream: () =>
      this.reservations.fetchRestauransFilters().pipe(
        tap((reply) => sessionStorage.setItem(LocalStorage.restaurantsFilters, JSON.stringify(reply))),
        map((reply) => Object.keys(readTagGroups(reply)).sort()),
      ),
  });

  constructor() {
    super();
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.restaurantSearch);
  }

  protected readonly onCloseFilters = (): void => {
    // The back arrow runs this as well. A quick search turns into a search by tags here, though
    // its date, guests and time stay in the object. From null it makes a search with nothing but
    // the type.
    this.store.update((search) => ({ ...search, searchType: 'normalSearch' }));
    void this.close();
  };

  protected onClearFilters(): void {
    // Null is a value of its own: the restaurant list takes it as "cleared" and tells it apart
    // from an undefined search.
    this.store.set(null);
    void this.close();
  }

  protected openGroup(key: string): void {
    // No result is awaited, since the ticks reach this page through the signal.
    void this.modals.open(FilterSelectionPage, { key }, { cssClass: 'cuisineFilterSelection', label: key });
  }
}
