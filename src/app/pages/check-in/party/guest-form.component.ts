/*
 * Edits one guest's entries in a modal and works out which fields are wrong. `values` starts from
 * what the table opens, `fields` follows from the values and the rest of the party, and `wrong`
 * follows from both, so an edit runs down that chain. The party isn't changed here; the caller
 * gets the values and stores them.
 */
import { Component, computed, input, linkedSignal, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline } from 'ionicons/icons';
import { type PersonValues, wrongFields } from '../../../components/fields/person-form/person-fields';
import { PersonFormComponent } from '../../../components/fields/person-form/person-form.component';
import { injectShowErrors } from '../../../components/fields/show-errors';
import type { CheckInGuest } from '../../../models/check-in/fast-check-in';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { injectTexts } from '../../../services/utils/language/texts';
import type { Countries, GuestTable } from './party';

/** The form for one guest. It works on a copy, and closes with the entries only when they are saved. */
@Component({
  selector: 'app-guest-form',
  imports: [IonButton, IonButtons, IonContent, IonFooter, IonHeader, IonIcon, IonTitle, IonToolbar, PersonFormComponent, TranslatePipe],
  templateUrl: './guest-form.component.html',
  styleUrl: './guest-form.component.css',
})
export class GuestFormComponent extends Modal<PersonValues> {
  readonly table = input.required<GuestTable>();
  readonly party = input.required<readonly CheckInGuest[]>();
  /**
   * Undefined stands for a new guest. 0 is the first guest, so a test for a falsy index would
   * confuse the two.
   */
  readonly index = input<number>();
  readonly countries = input.required<Countries>();

  private readonly showErrors = injectShowErrors();
  private readonly text = injectTexts();

  protected readonly closeIcon = closeOutline;
  /**
   * Can be written like a signal, but follows its inputs: a new `table`, `party` or `index` opens
   * the record again and drops what was entered.
   */
  protected readonly values = linkedSignal(() => this.table().open(this.party(), this.index()));
  /**
   * Reading `value()` of a resource that has failed throws, hence the question to `hasValue()`
   * first. While the countries load, or after a failure, the list is empty and the other fields
   * still work.
   */
  protected readonly countryList = computed(() => (this.countries().hasValue() ? this.countries().value() : undefined) ?? []);
  protected readonly fields = computed(() =>
    this.table().fields(this.values(), { party: this.party(), index: this.index(), countries: this.countryList(), text: this.text }),
  );
  protected readonly wrong = computed(() => wrongFields(this.fields(), this.values()).map(({ label }) => label));
  protected readonly marked = signal(false);

  protected showWrong(): void {
    this.marked.set(true);
    this.showErrors();
  }
}
