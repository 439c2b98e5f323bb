import { Component, computed, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { add, remove } from 'ionicons/icons';
import type { NumberOrText } from '../../../models/number-or-text';
import { injectTexts } from '../../../services/utils/language/texts';

/** A form control that counts guests. A button at its limit stays focusable, so that the keyboard keeps its place. */
@Component({
  selector: 'app-number-picker',
  imports: [IonIcon, TranslatePipe],
  template: `
    <button
      type="button"
      [attr.aria-disabled]="isLowest()"
      [disabled]="disabled()"
      [attr.aria-label]="'numberPicker.fewer' | translate: { what: counted() }"
      (click)="onDecrease()"
    >
      <ion-icon [icon]="decreaseIcon() ?? icons.remove" aria-hidden="true" />
    </button>
    <output>{{ count() }}</output>
    <button
      type="button"
      [attr.aria-disabled]="isFull()"
      [disabled]="disabled()"
      [attr.aria-label]="'numberPicker.more' | translate: { what: counted() }"
      (click)="onIncrease()"
    >
      <ion-icon [icon]="increaseIcon() ?? icons.add" aria-hidden="true" />
    </button>
  `,
  styleUrl: './number-picker.component.css',
  host: { role: 'group', '[attr.aria-label]': 'counted()' },
})
export class NumberPickerComponent implements Omit<FormValueControl<number | null>, 'min' | 'max'> {
  /** Null, as after a reset, counts as 0. */
  readonly value = model<number | null>(0);
  /** The total that `max` limits, where several pickers share it; by default this picker's own count. */
  readonly data = input<NumberOrText | null>();
  readonly min = input<number | undefined>(0);
  /** Unset or 0 means no limit. */
  readonly max = input<NumberOrText | null>();
  /** What is counted, for screen readers; guests by default. */
  readonly label = input('');
  readonly disabled = input(false);
  /** The URLs of other icons than the default ones. */
  readonly decreaseIcon = input<string>();
  readonly increaseIcon = input<string>();
  readonly touch = output();

  private readonly text = injectTexts();

  protected readonly icons = { add, remove };
  protected readonly counted = computed(() => this.label() || this.text('numberPicker.guests'));
  protected readonly count = computed(() => Number(this.value()) || 0);
  protected readonly isLowest = computed(() => this.count() <= (this.min() ?? 0));
  protected readonly isFull = computed(() => !!Number(this.max()) && Number(this.data() ?? this.count()) >= Number(this.max()));

  protected onDecrease(): void {
    if (!this.isLowest()) this.value.set(this.count() - 1);
    this.touch.emit();
  }

  protected onIncrease(): void {
    if (!this.isFull()) this.value.set(this.count() + 1);
    this.touch.emit();
  }
}
