/*
 * Lists events and finds the first that has yet to start, which is where the line goes and where
 * the view scrolls to. New input flows into `timeline`, which pairs the events with that index,
 * and an effect after rendering passes the rows and the index on to `scrollToNext`.
 */
import { afterRenderEffect, Component, ElementRef, inject, input, linkedSignal, viewChildren } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { people } from 'ionicons/icons';
import type { ReservationEvent } from '../../../models/reservation-event';
import { propertyTime } from '../../../services/utils/format/property-time';
import { propertyOffset } from '../../../services/utils/format/property-zone';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { scrollToNext } from '../../../services/utils/view/motion';
import { TileComponent } from '../../content/tile/tile.component';
import { pastLook, stayLook } from '../stay-look';

interface Timeline {
  readonly events: readonly ReservationEvent[];
  /** Index of the first upcoming event, or -1. */
  readonly next: number;
}

/**
 * Start times are in seconds. An event without one counts as started, since 0 lies in the past.
 */
const isUpcoming = ({ startDateTimestamp = 0 }: ReservationEvent): boolean => startDateTimestamp * 1000 > Date.now();

/** The guest's bookings as a timeline, with a line between started and upcoming events. */
@Component({
  selector: 'app-history-list',
  imports: [IonIcon, TileComponent],
  templateUrl: './history-list.component.html',
  styleUrls: ['../next-line.css', './history-list.component.css'],
})
export class HistoryListComponent {
  readonly data = input<readonly ReservationEvent[] | null>();

  private readonly screens = inject(ScreenService);
  private readonly rows = viewChildren<ElementRef<HTMLElement>>('row');
  private readonly offset = propertyOffset();

  protected readonly icon = people;
  protected readonly timeline = linkedSignal<Timeline['events'] | null | undefined, Timeline>({
    source: this.data,
    // While the input is null or undefined, the last timeline stays on screen; before there is
    // one, the list is empty. The index is set when events arrive and doesn't move as time passes.
    // It is the first match, so the line separates past from future only if the events are in
    // order of their start.
    computation: (events, last) => (events ? { events, next: events.findIndex(isUpcoming) } : (last?.value ?? { events: [], next: -1 })),
  });

  constructor() {
    // Waits for rendering because the rows must be in the page before one can be scrolled to.
    afterRenderEffect(() => scrollToNext(this.rows(), this.timeline().next));
  }

  protected look(event: ReservationEvent): typeof stayLook {
    return isUpcoming(event) ? stayLook : pastLook;
  }

  protected time({ startDateTimestamp }: ReservationEvent, pattern: string): string {
    // Without a start time the text is empty, rather than the time of the epoch.
    return startDateTimestamp ? propertyTime(startDateTimestamp, pattern, this.offset) : '';
  }

  protected onDetails(event: ReservationEvent): void {
    void this.screens.openNew('/tabs/home/reservation-detail', {}, { state: { data: JSON.stringify(event) } });
  }
}
