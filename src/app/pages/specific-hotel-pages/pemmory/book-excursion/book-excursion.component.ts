/*
 * Loads the members of the guest's cabin for one excursion, lets the guest choose who comes along
 * and books for them. The passenger list is the one shared state: a tap replaces an entry in it,
 * the total follows by itself, and the submission reads the chosen card numbers from it. Both the
 * look-up and the booking need the card number, so each waits for it first. `outcomes` reports
 * refusals and results and says where the guest goes next.
 */
import { Component, computed, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { checkmarkCircle, ellipseOutline } from 'ionicons/icons';
import { map, switchMap } from 'rxjs';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { isBlank } from '../../../../models/lost-answer';
import { textOf } from '../../../../models/records';
import { messageIn } from '../../../../models/result-envelope';
import { PemmoryApiService, refusalIn } from '../../../../services/api/pemmory-api.service';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectUrlText } from '../../../../services/utils/page-tree/url-text';
import { currency } from '../../../../services/utils/session/hotel-settings';
import { fullName } from '../../shared/full-name';
import { Outcomes } from '../../shared/outcomes';
import { SubmitButtonComponent } from '../../shared/submit-button.component';
import { injectCardNumber } from '../card-number';
import { affiliatesOf, calculateTotalPrice, type Passenger, passengersOf } from './cabin';

/** Books one excursion for the guest and for the chosen members of the cabin. */
@Component({
  selector: 'app-book-excursion',
  imports: [
    IonContent,
    IonFooter,
    IonIcon,
    LoadStateComponent,
    PageHeaderComponent,
    SkeletonComponent,
    SubmitButtonComponent,
    TranslatePipe,
  ],
  templateUrl: './book-excursion.component.html',
  styleUrls: ['../../shared/page.css', './book-excursion.component.css'],
})
export class BookExcursionComponent {
  /** The excursion's code in the cruise system. */
  readonly foreignId = input<string>();
  protected readonly excursionName = injectUrlText('excursionName');

  private readonly cruise = inject(PemmoryApiService);
  private readonly sender = inject(SenderService);
  private readonly cardNumber = injectCardNumber();
  private readonly text = injectTexts();
  protected readonly outcomes = new Outcomes();

  protected readonly currency = currency;
  protected readonly fullName = fullName;
  protected readonly icons = { chosen: checkmarkCircle, open: ellipseOutline };

  /**
   * A reply that isn't a list leaves the value undefined. The page then has no total, and
   * `onSubmit` does nothing.
   */
  protected readonly passengers = rxResource({
    stream: () =>
      this.cardNumber.pipe(
        switchMap((cardno) => this.cruise.cabinMembers(cardno, this.foreignId())),
        map((reply) => {
          // A refusal arrives as a normal reply, not as an error of the stream, so it has to be
          // looked for and reported here.
          const refusal = refusalIn(reply);
          if (refusal !== undefined) this.outcomes.error(refusal, { next: 'back' });
          return Array.isArray(reply) ? passengersOf(reply) : undefined;
        }),
      ),
  });
  protected readonly totalPrice = computed(() => (this.passengers.hasValue() ? calculateTotalPrice(this.passengers.value()) : undefined));

  /**
   * Switches one member on or off. The entry is found by identity and replaced by a copy, so
   * `tapped` must come from the current list; a stale object changes nothing. The new array makes
   * `totalPrice` compute again.
   */
  protected toogle(tapped: Passenger): void {
    // The guest's own entry stays chosen, as an excursion can't be booked for the others alone.
    if (tapped.isDefault) return;
    this.passengers.update((all) =>
      all?.map((passenger) => (passenger === tapped ? { ...tapped, isChecked: !tapped.isChecked } : passenger)),
    );
  }

  protected onSubmit(): void {
    if (!this.passengers.hasValue()) return;
    // Leaves out the guest, whose card number goes to `bookTour` as an argument of its own. With
    // nobody else chosen the list is empty.
    const affiliateNos = affiliatesOf(this.passengers.value());
    const request = this.cardNumber.pipe(switchMap((cardno) => this.cruise.bookTour(this.foreignId(), cardno, affiliateNos)));
    const submission = this.sender.begin();
    const options = { submission, creates: 'tour', failed: this.outcomes.failed, refusal: { when: isBlank } } as const;
    this.sender.submit(request, options).subscribe((reply) => {
      // If any level of the nested reply is missing, both values are undefined, which counts as
      // not booked.
      const { bkgstat, errmsg } = reply?.result?.OfferselResp?.ttresult?.[0] ?? {};
      // Only 'BKD' is a booking. With 'ERR' the reason stands in `errmsg`; for any other status,
      // or none, the message is sought in the reply as a whole.
      if (bkgstat !== 'BKD') {
        return this.outcomes.error(bkgstat === 'ERR' ? textOf(errmsg) : messageIn(reply), { next: 'back', submission });
      }
      // Despite its name, `errmsg` can hold text for a successful booking too; the general text
      // steps in when it is empty.
      this.outcomes.tell('Pemmory.Generic.SuccessMessageHeader', textOf(errmsg) || this.text('general.received'), {
        next: 'home',
        submission,
      });
    });
  }
}
