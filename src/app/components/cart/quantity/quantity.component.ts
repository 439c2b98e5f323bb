import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { NumberPickerComponent } from '../../fields/number-picker/number-picker.component';

/** The labelled minus and plus of a product or a cart line. The host keeps the quantity and applies each step. */
@Component({
  selector: 'app-quantity',
  imports: [NumberPickerComponent, TranslatePipe],
  template: `
    <span>{{ label() }}{{ 'general.colon' | translate }}</span>
    <app-number-picker
      [label]="product()"
      [value]="value()"
      [min]="min()"
      [max]="max()"
      [data]="total()"
      [decreaseIcon]="iconUrl(decreaseIcon())"
      [increaseIcon]="iconUrl(increaseIcon())"
      (valueChange)="step.emit(($event ?? 0) > value() ? 1 : -1)"
    />
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--app-gap);
      min-height: var(--app-touch);
    }
  `,
})
export class QuantityComponent {
  readonly label = input.required<string>();
  /** The product's name, which tells the buttons of several lines apart for screen readers. */
  readonly product = input.required<string>();
  readonly value = input.required<number>();
  /** 0 where the minus may remove the line. */
  readonly min = input(1);
  /** Unset or 0 means no limit. */
  readonly max = input<number | null>();
  /** The sum that `max` limits, where several lines share it. */
  readonly total = input<number>();
  /** Icon names, where a property has chosen its own. */
  readonly decreaseIcon = input<string>();
  readonly increaseIcon = input<string>();
  readonly step = output<1 | -1>();

  protected iconUrl(name?: string): string | undefined {
    return name && `svg/${name}.svg`;
  }
}
