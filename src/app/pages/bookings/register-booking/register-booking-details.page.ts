/*
 * Asks for the hotel and the days of a stay, adds them to what the first step learned about the
 * guest, and starts the search from `injectConnect`. The form and the guest are both kept in
 * `entries`, which the search also receives so that it can clear them after a find. If nothing is
 * found, a dialog says so, with the hotel's mail address where one is configured, and the app then
 * goes to its root page.
 */
import { Component, inject, signal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslateService } from '@ngx-translate/core';
import { map } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { ActionModalComponent } from '../../../components/dialogs/action-modal/action-modal.component';
import { DatePickerComponent, type DayRange, rangeRequired } from '../../../components/fields/date-picker/date-picker.component';
import { ValidationMessageComponent } from '../../../components/fields/validation-message/validation-message.component';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import type { ConnectBookingRequest } from '../../../models/connect-booking.request';
import type { NumberOrText } from '../../../models/number-or-text';
import { recordsOf, textOf } from '../../../models/records';
import { HotelGroupService } from '../../../services/api/hotel-group.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectNavigationState } from '../../../services/utils/routing/navigation-state';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { Entries } from '../../../services/utils/view/entries';
import { injectConnect } from './connect';

/**
 * Mail addresses by hotel id; a hotel set may have none.
 */
const emailPerHotel = environment.hotelEnvironment.config.registerBooking?.emailPerHotel;

/** Entries of the back end's hotel list that are no hotels. */
const EXCLUDED_HOTELS = ['generic', 'aaaa'];

/** Built as an element, so that the browser escapes the address. */
const mailLink = (address: string): string => {
  // The parts are encoded separately because `encodeURIComponent` would also turn the @ into %40.
  // A question mark in the address becomes %3F and so doesn't begin the link's parameters.
  const href = `mailto:${address.split('@').map(encodeURIComponent).join('@')}`;
  return Object.assign(document.createElement('a'), { href, textContent: address }).outerHTML;
};

/** The second step of connecting a booking: its hotel and days. The first step's entries come in the navigation's state. */
@Component({
  selector: 'app-register-booking-details',
  imports: [
    DatePickerComponent,
    FailureNoteComponent,
    IonButton,
    IonContent,
    IonSelect,
    IonSelectOption,
    PageHeaderComponent,
    ReactiveFormsModule,
    SkeletonComponent,
    ValidationMessageComponent,
  ],
  templateUrl: './register-booking-details.page.html',
  styleUrl: './register-booking.css',
})
export class RegisterBookingDetailsPage {
  private readonly entries = new Entries();
  /**
   * Needs `entries` from the line above, and calls `inject` itself, so it must stay a field
   * initializer or move into the constructor.
   */
  private readonly connect = injectConnect(this.entries);
  private readonly group = inject(HotelGroupService);
  private readonly modals = inject(ModalService);
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();
  private readonly translate = inject(TranslateService);

  /** Is not emptied with the form, whose next request would lack the name. */
  private readonly guest = this.entries.keep(
    'guest',
    () => signal<ConnectBookingRequest | undefined>(undefined),
    () => undefined,
  );
  protected readonly form = this.entries.keep(
    'form',
    () =>
      new FormGroup({
        hotelId: new FormControl<NumberOrText | null>(null, Validators.required),
        days: new FormControl<DayRange | null>(null, rangeRequired),
      }),
  );
  protected readonly hotels = rxResource({
    stream: () =>
      this.group
        .fetchHotels()
        .pipe(map((reply) => recordsOf(reply?.result).filter(({ name }) => name && !EXCLUDED_HOTELS.includes(textOf(name).toLowerCase())))),
  });

  constructor() {
    // What has waited may be older.
    const { guest } = injectNavigationState();
    // Without a guest in the state, the kept one stays in place instead of being overwritten with
    // undefined.
    if (guest) this.guest.set(guest);
  }

  protected onSubmit(): void {
    const { hotelId, days } = this.form.getRawValue();
    // The id is compared with null because 0 would be a valid choice that a plain truth test
    // rejects. A range without `to` has only its first day picked yet, and nothing is sent.
    if (hotelId === null || !days?.to) return;
    // Spreading an undefined guest adds nothing, so the request then holds just the hotel and the
    // days. The callback keeps the hotel id of this request, even if the guest changes the
    // selection while the search runs.
    this.connect({ ...this.guest(), hotelId, checkIn: days.from, checkOut: days.to }, () => void this.showNotFound(hotelId));
  }

  /**
   * Runs only when the search reports no find while this page is still on top.
   */
  private async showNotFound(hotelId: NumberOrText): Promise<void> {
    const title = this.text('registerBooking.errorMessagePopupTitle');
    const lines = [this.text('registerBooking.errorMessagePopupMessage')];
    // Becomes empty when the set has no addresses or none for this hotel, and the dialog then
    // shows just the general message.
    const address = textOf(emailPerHotel?.[hotelId]);
    if (address) {
      lines.push(
        this.translate.instant('registerBooking.errorMessagePopupEmailPerHotelMessage', { emailPerHotelId: mailLink(address) }) as string,
      );
    }
    // The lines are joined with a blank line between them, so the sentence with the mail link
    // forms a paragraph of its own.
    const hasNavigated = await this.modals.open(
      ActionModalComponent,
      { title, message: lines.join('\n\n'), firstPrimaryButton: this.text('registerBooking.errorMessagePopupButton') },
      { cssClass: 'actionPopup', label: title },
    );
    // Skipped when the dialog reports a navigation, which going to the root would override.
    if (!hasNavigated) await this.screens.openRoot('/');
  }
}
