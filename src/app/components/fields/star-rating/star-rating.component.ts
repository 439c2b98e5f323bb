import { Component, computed, input, model } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { IonIcon } from '@ionic/angular/ion-icon';
import { star } from 'ionicons/icons';

let nextGroup = 0;

/** A form control for a number of stars, built on radio buttons. Projected content follows the label. */
@Component({
  selector: 'app-star-rating',
  imports: [IonIcon],
  template: `
    <fieldset>
      <legend>{{ label() }}<ng-content /></legend>
      @for (star of stars(); track star) {
        <label>
          <input type="radio" class="app-unseen" [name]="group" [value]="star" [checked]="star === value()" (change)="value.set(star)" />
          <span class="app-unseen">{{ star }}</span>
          <ion-icon [icon]="icon" [class.lit]="star <= (value() ?? preset())" aria-hidden="true" />
        </label>
      }
    </fieldset>
  `,
  styleUrl: './star-rating.component.css',
  host: { '[style.--star-color]': 'color()' },
})
export class StarRatingComponent implements FormValueControl<number | null> {
  readonly value = model<number | null>(null);
  readonly label = input.required<string>();
  readonly count = input(5);
  /** How many stars are lit until the guest has chosen. */
  readonly preset = input(0);
  /** The colour of the lit stars; the accent colour by default. */
  readonly color = input<string>();

  protected readonly icon = star;
  protected readonly group = `stars-${nextGroup++}`;
  protected readonly stars = computed(() => Array.from({ length: this.count() }, (_, i) => i + 1));
}
