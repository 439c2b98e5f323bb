import { Component, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { EventPictureComponent } from '../shared/event-picture.component';

const { events } = environment.hotelEnvironment.config;

/** A card of the week overview: an event's time and name over its picture. Listen to its `click`. */
@Component({
  selector: 'app-event-card',
  imports: [EventPictureComponent],
  template: `
    <button type="button">
      <app-event-picture [image]="image()" [fallback]="fallback" />
      <span class="texts" [class]="cardClass">
        @if (time()) {
          <span class="time">{{ time() }}</span>
        }
        <strong>{{ name() }}</strong>
      </span>
      @if (text()) {
        <span class="corner">{{ text() }}</span>
      }
    </button>
  `,
  styleUrl: './event-card.component.css',
})
export class EventCardComponent {
  readonly image = input.required<string>();
  readonly time = input('');
  readonly name = input.required<string>();
  /** The caption in the corner. */
  readonly text = input.required<string>();

  protected readonly fallback = events?.defaultCardPicture ?? 'event.png';
  protected readonly cardClass = events?.plainCards ? 'plain' : 'shadow';
}
