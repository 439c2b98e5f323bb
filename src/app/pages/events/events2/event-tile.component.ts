import { Component, computed, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { HotelEvent } from '../core/hotel-event';
import { EventPictureComponent } from '../shared/event-picture.component';

const { events, global } = environment.hotelEnvironment.config;

/** An event's picture with its title and time below it. Listen to its `click`. */
@Component({
  selector: 'app-event-tile',
  imports: [EventPictureComponent],
  template: `
    <button type="button">
      <app-event-picture [image]="(isMajor() && event().majorEventImage) || event().image" />
      @if (place()) {
        <span class="place" [style.color]="color()">{{ place() }}</span>
      }
      <strong>{{ event().title }}</strong>
      <span class="time">{{ event().time }}</span>
    </button>
  `,
  styleUrl: './event-tile.component.css',
})
export class EventTileComponent {
  readonly event = input.required<HotelEvent>();
  readonly isMajor = input(false);

  protected readonly place = computed(() => (events?.showPlaceContainer && !this.isMajor() ? this.event().place : ''));
  protected readonly color = computed(() => global.colorObject?.[this.place().toLowerCase()]);
}
