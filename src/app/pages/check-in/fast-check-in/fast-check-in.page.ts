/*
 * Puts the online check-in together as a wizard of five steps, from the choice of a method to the
 * signature. What the guest enters lives in a state object that this page provides, so the child
 * components work on the same instance and a new page gets a new one. `steps` reads that state and
 * tells for each step what is still missing. The last step builds the request from the state and
 * sends it.
 */
import { Component, computed, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { calendarOutline, receiptOutline } from 'ionicons/icons';
import { ConsentComponent } from '../../../components/fields/consent/consent.component';
import { PersonFieldComponent } from '../../../components/fields/person-form/person-field.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { WizardComponent, type WizardStep } from '../../../components/page/wizard/wizard.component';
import { FastCheckInService } from '../../../services/api/fast-check-in.service';
import { LegalDocumentsService } from '../../../services/utils/account/legal-documents.service';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { PartyListComponent } from '../party/party-list.component';
import { injectSubmitCheckIn } from '../submit-check-in';
import { type CheckInMethod, FastCheckInState } from './fast-check-in.state';
import { FciReservationComponent } from './fci-reservation.component';
import { FciSignatureComponent } from './fci-signature.component';

/**
 * `as const` keeps each `method` a literal type, so that it fits CheckInMethod and not just
 * string.
 */
const METHODS = [
  { method: 'reservation', icon: receiptOutline, label: 'FastCheckIn.reservationMethod', hint: 'FastCheckIn.reservationMethodHint' },
  { method: 'date', icon: calendarOutline, label: 'FastCheckIn.arrivalMethod', hint: 'FastCheckIn.arrivalMethodHint' },
] as const;

/** Online check-in by booking or by dates, with guest forms, consents and a signature. */
@Component({
  selector: 'app-fast-check-in',
  imports: [
    ConsentComponent,
    FciReservationComponent,
    FciSignatureComponent,
    IonIcon,
    LoadStateComponent,
    PageHeaderComponent,
    PartyListComponent,
    PersonFieldComponent,
    SkeletonComponent,
    TranslatePipe,
    WizardComponent,
  ],
  providers: [FastCheckInState],
  templateUrl: './fast-check-in.page.html',
  styleUrls: ['../step.css', './fast-check-in.page.css'],
})
export class FastCheckInPage {
  private readonly api = inject(FastCheckInService);
  protected readonly documents = inject(LegalDocumentsService);
  protected readonly state = inject(FastCheckInState);
  /**
   * Must stand below `state`: field initialisers run from top to bottom, and this one reads
   * `state.entries`.
   */
  private readonly submit = injectSubmitCheckIn(this.state.entries);

  protected readonly methods = METHODS;
  protected readonly emptyPicture = pictureAddress('other/fast-check-in', 'scan_document.png');
  protected readonly sending = inject(SenderService).sending;
  /**
   * Runs again whenever a signal that it reads changes. `missing` is the text key of what the
   * guest still has to do, or a falsy value once the step is complete.
   */
  protected readonly steps = computed((): WizardStep[] => {
    const { method, stay, party, tourOperator, lacksConsent, signature } = this.state;
    const byDates = method() === 'date';
    const forward = 'FastCheckIn.NEXT';
    // The operator is asked for with picked days alone. With the method 'date' and an operator of
    // two blanks, trim() leaves '' and the key is the result; with 'reservation' it is false. The
    // guests step shows it after a guest has been added, because an empty party is reported first.
    const lacksOperator = byDates && !tourOperator().trim() && 'FastCheckIn.missing.operator';
    return [
      { label: 'FastCheckIn.steps.start' },
      {
        label: 'FastCheckIn.steps.stay',
        forward,
        missing: !stay() && (byDates ? 'FastCheckIn.missing.dates' : 'FastCheckIn.missing.booking'),
      },
      { label: 'FastCheckIn.steps.guests', forward, missing: party().length ? lacksOperator : 'FastCheckIn.missing.guest' },
      { label: 'FastCheckIn.steps.privacy', forward, missing: lacksConsent() && 'FastCheckIn.missing.consents' },
      {
        label: 'FastCheckIn.steps.sign',
        forward: 'FastCheckIn.CHECK IN',
        missing: !signature() && 'FastCheckIn.missing.signature',
        // The request is built inside the callback, so it holds the entries as they are at the
        // moment of sending, and `steps` doesn't depend on all of them.
        submit: () => this.submit(this.api.postCheckIn(this.state.request())),
      },
    ];
  });

  /**
   * Clears the old stay before moving on. The 1 is the index of the stay step in `steps`, so a
   * step added in front of it changes this number too.
   */
  protected choose(method: CheckInMethod): void {
    this.state.choose(method);
    this.state.step.set(1);
  }

  /**
   * Makes a new object instead of changing the old one, since a signal recognises a change by the
   * new reference. A null is kept as it is, and counts as untouched when the consents are worked
   * out.
   */
  protected tick(name: string, isTicked: boolean | null): void {
    this.state.ticks.update((ticks) => ({ ...ticks, [name]: isTicked }));
  }
}
