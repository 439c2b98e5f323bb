import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { add, remove } from 'ionicons/icons';
import { NumberOrText } from '../../../models/number-or-text';
import { startingAt } from '../../../services/utils/view/starting-at';

/** Counts guests. The limit holds for `data`: the count itself, or the sum of several pickers. */
@Component({
  selector: 'app-number-picker',
  imports: [IonIcon],
  template: `
    <button type="button" [class.faded]="isEmpty()" [attr.aria-label]="'Fewer ' + label()" (click)="onDecrease()">
      <ion-icon [icon]="icons.remove" aria-hidden="true" />
    </button>
    <output>{{ value() }}</output>
    <button type="button" [class.faded]="isFull()" [attr.aria-label]="'More ' + label()" (click)="onIncrease()">
      <ion-icon [icon]="icons.add" aria-hidden="true" />
    </button>
  `,
  styleUrl: './number-picker.component.css',
  host: { role: 'group', '[attr.aria-label]': 'label()' },
})
export class NumberPickerComponent {
  readonly data = input<NumberOrText | null>();
  /** Without a limit, or with 0, there is none. */
  readonly max = input<NumberOrText | null>();
  /** The count starts at 0, whatever `data` holds. */
  readonly dataNotEqualToValue = input(false);
  /** What is counted, for screen readers. */
  readonly label = input('guests');
  readonly newValue = output<number>();

  protected readonly icons = { add, remove };
  protected readonly value = startingAt(() => (this.dataNotEqualToValue() ? 0 : Number(this.data() || 0)));
  protected readonly isEmpty = computed(() => this.data() === 0);
  protected readonly isFull = computed(() => !!Number(this.max()) && !!Number(this.data()) && Number(this.data()) >= Number(this.max()));

  protected onDecrease(): void {
    this.value.update((count) => Math.max(0, count - 1));
    this.newValue.emit(this.value());
  }

  protected onIncrease(): void {
    if (!Number(this.max()) || Number(this.data()) < Number(this.max())) this.value.update((count) => count + 1);
    this.newValue.emit(this.value());
  }
}
