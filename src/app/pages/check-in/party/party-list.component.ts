import { afterNextRender, Component, ElementRef, inject, Injector, input, model } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { IonReorder } from '@ionic/angular/ion-reorder';
import { IonReorderGroup } from '@ionic/angular/ion-reorder-group';
import type { ReorderEndEventDetail } from '@ionic/core';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircle, arrowUp, person, personAddOutline, trashOutline } from 'ionicons/icons';
import type { CheckInGuest } from '../../../models/check-in/fast-check-in';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { spareNextRow } from '../../../services/utils/view/spare-next-row';
import { GuestFormComponent } from './guest-form.component';
import { type Countries, type GuestTable, moved, nameOf, without } from './party';

/** The party of a check-in, lead guest first: guests are added, edited, reordered and removed here. */
@Component({
  selector: 'app-party-list',
  imports: [IonButton, IonIcon, IonItem, IonItemOption, IonItemOptions, IonItemSliding, IonReorder, IonReorderGroup, TranslatePipe],
  templateUrl: './party-list.component.html',
  styleUrls: ['../step.css', './party-list.component.css'],
})
export class PartyListComponent {
  readonly party = model.required<readonly CheckInGuest[]>();
  readonly table = input.required<GuestTable>();
  readonly countries = input.required<Countries>();
  /** Whether the booking has no room for another guest. */
  readonly full = input(false);
  /** Shown while the list is empty. */
  readonly picture = input<string>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  private readonly modals = inject(ModalService);
  private readonly text = injectTexts();

  protected readonly icons = { alertCircle, arrowUp, person, personAddOutline, trashOutline };
  protected readonly nameOf = nameOf;

  constructor() {
    spareNextRow(() => this.party().length);
  }

  /** Opens the form for the guest at a position, or for a new one. */
  protected async edit(index?: number): Promise<void> {
    const [table, party] = [this.table(), this.party()];
    const inputs = { table, party, index, countries: this.countries() };
    const values = await this.modals.open(GuestFormComponent, inputs, { label: this.text(table.texts.title) });
    if (!values) return;
    const saved = table.save(values);
    this.party.set(index === undefined ? [...party, saved] : party.map((guest, i) => (i === index ? saved : guest)));
  }

  protected drop({ from, to, complete }: ReorderEndEventDetail): void {
    // The rows stay where they are, and show the new order.
    complete(false);
    if (from !== to) this.party.update((party) => moved(party, from, to));
  }

  protected moveUp(index: number): void {
    this.party.update((party) => moved(party, index, index - 1));
    this.focusRow(index - 1);
  }

  protected remove(index: number): void {
    this.party.update((party) => without(party, (_, i) => i === index));
    this.focusRow(Math.max(index - 1, 0));
  }

  /** The pressed button may be gone, or belong to another guest by now. */
  private focusRow(index: number): void {
    const focus = () => (this.element.querySelectorAll<HTMLElement>('.guest')[index] ?? this.element.querySelector('h2'))?.focus();
    afterNextRender(focus, { injector: this.injector });
  }
}
