/*
 * Lists the shore excursions by group and remembers the last list beyond the life of the page. A
 * first visit waits for the card number, loads the tours and stores the groups in
 * `LastExcursions`; a return shows the stored groups without a new request. The store has to be a
 * service, since whatever the component holds is lost when its page is destroyed.
 */
import { Component, inject, Service } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { map, of, switchMap, tap } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { ScrollFacilityCategoryGroupComponent } from '../../../../components/zelmar/scroll-facility-category-group/scroll-facility-category-group.component';
import type { FacilityGroup } from '../../../../models/node-link';
import { recordsOf } from '../../../../models/records';
import { PemmoryApiService } from '../../../../services/api/pemmory-api.service';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { PageHistory } from '../../../../services/utils/routing/page-history.service';
import { injectPage } from '../../../../services/utils/routing/current-page';
import { SessionState } from '../../../../services/utils/session/session-state.service';
import { injectCardNumber } from '../card-number';

/** The list as it was last loaded. Ionic destroys its page on the way to an excursion, so a return takes it from here. */
@Service()
class LastExcursions {
  /**
   * Undefined until a load has succeeded, and again after the reset below.
   */
  groups?: readonly FacilityGroup[];

  constructor() {
    // Registers the reset with the session, so that a list loaded under one login isn't kept for
    // the next.
    inject(SessionState).ofLogin(() => (this.groups = undefined));
  }
}

/** The shore excursions that are open to the guest's cruise, by group. */
@Component({
  selector: 'app-book-your-excursions',
  imports: [IonContent, LoadStateComponent, PageHeaderComponent, ScrollFacilityCategoryGroupComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header [title]="caption() || ('Pemmory.BookYourExcursions.Title' | translate)" />
    <ion-content class="ion-padding">
      <app-load-state [resource]="facilityGroups">
        @if (facilityGroups.hasValue()) {
          <div class="stack">
            @for (group of facilityGroups.value(); track $index) {
              <app-scroll-facility-category-group [data]="group" />
            }
          </div>
        }
        <app-skeleton slot="loading" />
      </app-load-state>
    </ion-content>
  `,
  styleUrl: '../../shared/page.css',
})
export class BookYourExcursionsComponent {
  protected readonly caption = injectUrlText('caption');

  private readonly cruise = inject(PemmoryApiService);
  private readonly last = inject(LastExcursions);
  private readonly cardNumber = injectCardNumber();
  /**
   * Asked once, while the page is being created; `facilityGroups` relies on it to tell a return
   * from a first visit.
   */
  private readonly isReturn = inject(PageHistory).has(injectPage());

  /**
   * Both conditions are needed. A first visit loads anew even if a list is stored, and a return
   * does so if the stored list is missing or has length 0, so an empty result is never final.
   */
  protected readonly facilityGroups = rxResource({
    stream: () => (this.isReturn && this.last.groups?.length ? of(this.last.groups) : this.load()),
  });

  /**
   * Reduces each group to the four properties that the list shows and stores the result on the
   * way. The store is written only after a successful reply, so a failed load leaves the earlier
   * groups in place.
   */
  private load() {
    return this.cardNumber.pipe(
      switchMap(this.cruise.availableTours),
      map((reply): FacilityGroup[] =>
        recordsOf(reply?.result).map(({ facilities, image, name, subtitle }) => ({
          facilities: recordsOf(facilities),
          image,
          name,
          subtitle,
        })),
      ),
      tap((groups) => (this.last.groups = groups)),
    );
  }
}
