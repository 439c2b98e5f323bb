/*
 * Loads the guest's reservations and lists them as buttons that open the check-in page with the
 * reservation's code. The customer id comes first; it is passed to the booking service, and the
 * reply is reduced to a sorted list that the resource hands to the template. An empty list and a
 * failure are also announced through Outcomes, on top of what the load state shows.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import { map, type Observable, of, switchMap, tap } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { recordsOf } from '../../../../models/records';
import { dateText } from '../../../../services/utils/format/days';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { Outcomes } from '../../shared/outcomes';
import { BookwizeFastCheckinService, type BookwizeReservation, isSuccess } from '../bookwize-fast-checkin.service';
import { injectCustomer } from '../customer';

/**
 * Compares the dates as text, so the order relies on a year-first format: '2024-05-02' against
 * '2024-04-30' gives 1 - 0 = 1 and goes after it. A reservation without a date counts as '' and
 * comes first.
 */
const byArrival = ({ checkin: a = '' }: BookwizeReservation, { checkin: b = '' }: BookwizeReservation) => Number(a > b) - Number(a < b);

/** The guest's reservations at the booking engine, earliest first; a tap opens one's check-in. */
@Component({
  selector: 'app-bookwize-reservations',
  imports: [IonContent, IonIcon, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header [title]="caption() || ('BookwizeFastCheckIn.Title' | translate)" />
    <ion-content class="ion-padding">
      <app-load-state [resource]="reservations" [emptyText]="'BookwizeFastCheckIn.NoReservationsFound' | translate">
        @if (reservations.hasValue()) {
          <div class="stack">
            @for (reservation of reservations.value(); track $index) {
              <button class="card" type="button" (click)="goToNextPage(reservation.code)">
                <span class="lines">
                  <strong>{{ 'BookwizeFastCheckIn.Reservation' | translate }} #{{ reservation.code }}</strong>
                  <span class="muted"
                    >{{ 'BookwizeFastCheckIn.CheckInDate' | translate }}{{ 'general.colon' | translate }}
                    {{ day(reservation.checkin) }}</span
                  >
                  <span class="muted"
                    >{{ 'BookwizeFastCheckIn.CheckOutDate' | translate }}{{ 'general.colon' | translate }}
                    {{ day(reservation.checkout) }}</span
                  >
                </span>
                <ion-icon [icon]="arrow" aria-hidden="true" />
              </button>
            }
          </div>
        }
        <app-skeleton slot="loading" shape="row" [count]="2" />
      </app-load-state>
    </ion-content>
  `,
  styleUrl: '../../shared/page.css',
})
export class BookwizeReservationsComponent {
  protected readonly caption = injectUrlText('caption');

  private readonly bookwize = inject(BookwizeFastCheckinService);
  private readonly screens = inject(ScreenService);
  private readonly customer = injectCustomer();
  private readonly text = injectTexts();
  private readonly outcomes = new Outcomes();

  protected readonly arrow = chevronForward;
  protected readonly day = (date?: string) => dateText(date, 'MMM d, y');
  /**
   * Without a customer id the list is empty at once, with no request and no alert, since the alert
   * for an empty list belongs to load. If another id is emitted, switchMap drops the request for
   * the previous one. The tap only observes an error, which still reaches the resource and puts it
   * in its error state.
   */
  protected readonly reservations = rxResource({
    stream: () =>
      this.customer.pipe(
        switchMap((customer) => (customer ? this.load(customer) : of([]))),
        tap({ error: () => this.outcomes.error(this.text('BookwizeFastCheckIn.ErrorCheckIn')) }),
      ),
  });

  /**
   * The code travels as a parameter, by which the check-in page can tell which reservation was
   * tapped.
   */
  protected goToNextPage(code: BookwizeReservation['code']): void {
    void this.screens.open('/specific-hotel-pages/quellis/bookwize-fast-checkin', { code });
  }

  private load(customer: string): Observable<BookwizeReservation[]> {
    // A reply that is no success ends up as an empty list, just like one without reservations. The
    // records are copied because sort reorders its array in place.
    return this.bookwize.getBookwizeReservations(customer).pipe(
      map((reply) => (isSuccess(reply) ? [...recordsOf(reply?.data)].sort(byArrival) : [])),
      tap(({ length }) => {
        // An empty list makes this page useless, so the alert also leads back, provided that the
        // guest is still on the page.
        if (!length)
          this.outcomes.tell('BookwizeFastCheckIn.Title', this.text('BookwizeFastCheckIn.NoReservationsFound'), { next: 'back' });
      }),
    );
  }
}
