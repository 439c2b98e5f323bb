import { Component, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import type { NumberOrText } from '../../../models/number-or-text';

/** A single-select form control of tiles: times, slots or places. */
@Component({
  selector: 'app-time-picker',
  template: `
    @for (item of data(); track $index) {
      <button type="button" [attr.aria-pressed]="value() === field(item, 'value')" [disabled]="disabled()" (click)="onSelectItem(item)">
        {{ field(item, 'label') }}
      </button>
    }
  `,
  styleUrl: './time-picker.component.css',
  host: { role: 'group' },
})
export class TimePickerComponent implements FormValueControl<NumberOrText | null> {
  readonly value = model<NumberOrText | null>(null);
  readonly data = input.required<readonly (NumberOrText | object)[]>();
  /** The fields that hold an item's value and label; without it, the item itself is both. */
  readonly config = input<{ readonly value: string; readonly label: string }>();
  readonly disabled = input(false);
  readonly touch = output();

  protected onSelectItem(item: NumberOrText | object): void {
    this.value.set(this.field(item, 'value'));
    this.touch.emit();
  }

  protected field(item: NumberOrText | object, name: 'value' | 'label'): NumberOrText {
    const config = this.config();
    if (typeof item !== 'object') return item;
    return (config && (item as Record<string, NumberOrText>)[config[name]]) ?? '';
  }
}
