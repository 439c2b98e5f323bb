import { Component, input, output } from '@angular/core';
import { NumberOrText } from '../../../models/number-or-text';
import { startingAt } from '../../../services/utils/view/starting-at';

/** Tiles of which the guest picks one: a time, a slot or a place. */
@Component({
  selector: 'app-time-picker',
  template: `
    @for (item of data(); track $index) {
      <button type="button" [attr.aria-pressed]="selectedItem() === field(item, 'value')" (click)="onSelectItem(item)">
        {{ field(item, 'label') }}
      </button>
    }
  `,
  styleUrl: './time-picker.component.css',
  host: { role: 'group' },
})
export class TimePickerComponent {
  readonly data = input.required<readonly (NumberOrText | object)[]>();
  /** The fields that hold an item's value and label; without it, an item is its own. */
  readonly config = input<{ readonly value: string; readonly label: string }>();
  /** The choice at the start; later only taps change it. */
  readonly selectedValue = input<NumberOrText | null>();
  readonly value = output<NumberOrText>();

  protected readonly selectedItem = startingAt(this.selectedValue);

  protected onSelectItem(item: NumberOrText | object): void {
    const value = this.field(item, 'value');
    this.selectedItem.set(value);
    this.value.emit(value);
  }

  protected field(item: NumberOrText | object, name: 'value' | 'label'): NumberOrText {
    const config = this.config();
    if (typeof item !== 'object') return item;
    return (config && (item as Record<string, NumberOrText>)[config[name]]) ?? '';
  }
}
