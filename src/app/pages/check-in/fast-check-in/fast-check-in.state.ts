/*
 * Holds the guest's entries as signals and derives from them what the wizard shows and sends. Most
 * of them come from one `entries` store, which the page also hands to the submit helper; the
 * signature is a plain signal outside it. A booking that is found goes two ways: its data into
 * `stay`, its guests into a waiting list. An effect moves these guests into the party as soon as
 * the property's field map has arrived, whichever of the two comes first.
 */
import { computed, effect, inject, Injectable, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { map, type Observable } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type {
  CheckInGuest,
  FastCheckInLookupReply,
  FastCheckInRequest,
  FastCheckInReservation,
} from '../../../models/check-in/fast-check-in';
import { recordsOf } from '../../../models/records';
import { FastCheckInService } from '../../../services/api/fast-check-in.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { Entries } from '../../../services/utils/view/entries';
import { injectCountries, nameOf } from '../party/party';
import { consentRows, consentsOf, type SignInTexts, type Ticks } from './consents';
import { fetchedTable } from './fetched-table';
import { isPartyFull, takeOver, withoutTakenOver } from './guest-rules';

export type CheckInMethod = 'reservation' | 'date';

const { fastCheckIn, global } = environment.hotelEnvironment.config;

/**
 * A missing, zero or non-numeric stored value falls back to 1, as Number() then gives 0 or NaN.
 */
const hotelId = (): number => Number(storedHotel()) || 1;

/** Everything that the guest has entered in the wizard. The steps show it and the request is built from it. */
@Injectable()
export class FastCheckInState {
  private readonly api = inject(FastCheckInService);

  readonly countries = injectCountries('alpha3');
  /**
   * A null reply becomes undefined, for which hasValue() is false. The table and the takeover of
   * guests then treat it like a map that hasn't loaded.
   */
  readonly formFields = rxResource({ stream: () => this.api.getFormFields(hotelId()).pipe(map((fields) => fields ?? undefined)) });
  /**
   * hasValue() has to come first, because value() throws after a failed request.
   */
  readonly table = computed(() => (this.formFields.hasValue() ? fetchedTable(this.formFields.value(), fastCheckIn) : undefined));

  readonly entries = new Entries();
  readonly step = this.entries.signal('step', 0);
  readonly method = this.entries.signal<CheckInMethod>('method', 'reservation');
  readonly confirmationNumber = this.entries.signal('number', '');
  readonly lastName = this.entries.signal('name', '');
  /** The booking that was found, or the days that were picked. */
  readonly stay = this.entries.signal<FastCheckInReservation | undefined>('stay', undefined);
  readonly tourOperator = this.entries.signal('operator', '');
  readonly party = this.entries.signal<readonly CheckInGuest[]>('party', []);
  readonly ticks = this.entries.signal<Ticks>('ticks', {});
  /** The pad that draws it ends with the page. */
  readonly signature = signal('');

  /** The booking's guests, until the field map is there to take them over. */
  private readonly bookedGuests = this.entries.signal<readonly CheckInGuest[]>('booked', []);
  /**
   * Emits again when the language changes, so the consent rows follow it. Until the first texts
   * arrive the object is empty and there are no rows.
   */
  private readonly texts = toSignal(inject(TranslateService).stream('signIn') as Observable<SignInTexts>, { initialValue: {} });

  readonly names = computed(() => this.party().map(nameOf));
  readonly isFull = computed(() => isPartyFull(this.party().length, this.stay()));
  readonly consentRows = computed(() => consentRows(this.texts()));
  readonly consents = computed(() => consentsOf(this.ticks(), this.texts(), !!global.fciExtraFields));
  /**
   * With the flag on, both legal consents must be true: null and false count as lacking alike.
   * With the flag off, nothing is lacking.
   */
  readonly lacksConsent = computed(() => {
    const { acceptPrivacyPolicy, acceptTermsAndConditions } = this.consents();
    return !!global.fciExtraFields && !(acceptPrivacyPolicy && acceptTermsAndConditions);
  });

  constructor() {
    effect(() => {
      if (!this.formFields.hasValue() || !this.bookedGuests().length) return;
      const fields = this.formFields.value();
      // Replaces the whole party. A booking without guests doesn't get this far, so the party then
      // stays as it is.
      this.party.set(takeOver(this.bookedGuests(), fields, (guest) => this.api.isFormValid(fields, guest)));
      // Emptying the list makes the next run return early. If it stayed filled, a later change of
      // the field map would replace the party again, along with the guest's edits.
      this.bookedGuests.set([]);
    });
  }

  /** Starts over with another stay: what came with the last booking goes, and what the guest has entered stays. */
  choose(method: CheckInMethod): void {
    this.method.set(method);
    this.stay.set(undefined);
    // Guests still waiting for the field map would otherwise join the party after the change of
    // method.
    this.bookedGuests.set([]);
    this.party.update(withoutTakenOver);
  }

  /**
   * Picks the fields of the stay one by one, so that `guestInfos` doesn't end up in the request's
   * reservation, into which `stay` is spread.
   */
  takeBooking({ resID, arrival, departure, confirmationNumber, people, children, guestInfos }: FastCheckInLookupReply): void {
    this.stay.set({ resID, arrival, departure, confirmationNumber, people, children });
    this.bookedGuests.set(recordsOf(guestInfos));
  }

  /**
   * Spreading false or undefined adds nothing. A found booking is therefore sent without operator
   * and hotel, while picked days give arrival, departure, tourOperator and hotelId.
   */
  request(): FastCheckInRequest {
    return {
      reservation: { ...this.stay(), ...(this.method() === 'date' && { tourOperator: this.tourOperator(), hotelId: hotelId() }) },
      customers: this.party(),
      gdpr: this.consents(),
      signature: this.signature(),
    };
  }
}
