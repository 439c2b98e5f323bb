import { Component, input } from '@angular/core';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { dateText } from '../../../services/utils/format/days';

/** The content of a button that picks the day of arrival or departure; without a day, its label alone. */
@Component({
  selector: 'app-day-tile',
  template: `
    <span class="label">{{ label() }} <img [src]="calendarIcon" alt="" /></span>
    @if (day(); as day) {
      <span class="day">{{ dateText(day, 'dd') }}</span>
      <span class="month">{{ dateText(day, 'EEE') }}<br />{{ dateText(day, 'MMM yyyy') }}</span>
    }
  `,
  styleUrl: './day-tile.component.css',
})
export class DayTileComponent {
  readonly label = input.required<string>();
  readonly day = input<string>();

  protected readonly calendarIcon = pictureAddress('booking', 'btnCalendar.png');
  protected readonly dateText = dateText;
}
