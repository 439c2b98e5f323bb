import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import type { StyleMap } from '../../../configurations/model';
import { BookingCardComponent } from '../card/booking-card.component';
import type { BookingList } from './booking-list';

const { customHeader } = environment.hotelEnvironment.config.global;

/** The frame of every provider's list: header, loading, empty and failed states, and the cards, unless a page projects its own. */
@Component({
  selector: 'app-booking-list',
  imports: [
    BookingCardComponent,
    FailureNoteComponent,
    IonContent,
    LoadStateComponent,
    PageHeaderComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  template: `
    <app-page-header [title]="heading() ?? (provider().title ?? provider().label | translate)" [custom]="hasCustomHeader()" />
    <ion-content class="ion-padding" [style]="contentStyle()">
      <app-load-state [resource]="list().state" [emptyText]="empty()[0] | translate" [emptyHint]="empty()[1] | translate">
        @if (list().isOld()) {
          <app-failure-note text="MyBookings.incomplete" (retry)="list().state.reload()" />
        }
        <ng-content>
          @for (item of list().items(); track item.id) {
            <app-booking-card [card]="item.card" />
          }
        </ng-content>
        <app-skeleton slot="loading" shape="row" />
      </app-load-state>
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class BookingListComponent {
  readonly list = input.required<Pick<BookingList, 'provider' | 'items' | 'state' | 'isOld'>>();
  /** In place of the provider's title. */
  readonly heading = input<string>();
  readonly contentStyle = input<StyleMap>();

  protected readonly provider = computed(() => this.list().provider);
  protected readonly hasCustomHeader = computed(() => !!customHeader && !!this.provider().customHeader);
  protected readonly empty = computed(() => this.provider().empty ?? ['MyBookings.noResultsTitle', 'MyBookings.noResultsSubtitle']);
}
