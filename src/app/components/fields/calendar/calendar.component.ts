import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { addMonths, isAfter, isBefore, isSameDay, startOfDay, startOfMonth } from 'date-fns';
import type { CalendarEventEntry, EventRecord } from '../../../models/event-record';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { dateLocale } from '../../../services/utils/format/date-locale';
import { dateText, monthWeeks } from '../../../services/utils/format/days';
import { GlobalService } from '../../../services/utils/session/global.service';

interface CalendarData {
  readonly events: readonly Pick<CalendarEventEntry, 'startTime' | 'event'>[];
  /** The day to show and mark as selected. */
  readonly currentDate: Date;
}

interface DayCell {
  readonly date: Date;
  readonly data: string;
  readonly label: string;
  readonly disabled: boolean;
  readonly active: boolean;
  readonly current: boolean;
  readonly events: readonly EventRecord[];
}

const WEEK = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** A month with a dot on each day on which an event starts. */
@Component({
  selector: 'app-calendar',
  imports: [TranslatePipe],
  templateUrl: './calendar.component.html',
  styleUrls: ['../month.css', './calendar.component.css'],
})
export class CalendarComponent {
  /** Each new value shows the month of its `currentDate`; a value without events is ignored. */
  readonly data = input.required<CalendarData>();
  readonly dateSelected = output<Pick<DayCell, 'date' | 'events'>>();

  private readonly monthNames = inject(GlobalService).monthLocaleFull;
  private readonly accepted = linkedSignal<CalendarData, CalendarData | undefined>({
    source: this.data,
    computation: (data, last) => (data.events.length ? data : last?.value),
  });
  private readonly moveDate = linkedSignal(() => this.accepted()?.currentDate ?? new Date());

  protected readonly weekdays = WEEK.map((day) => `DATE.WEEK.${day}.SINGLE`);
  protected readonly arrows = { previous: pictureAddress('icon', 'arrowLeft.png'), next: pictureAddress('icon', 'arrowRight.png') };
  protected readonly currentMonth = computed(() => this.monthNames[this.moveDate().getMonth()] ?? '');
  protected readonly currentYear = computed(() => this.moveDate().getFullYear());
  protected readonly prevMonthActive = computed(() => isAfter(startOfMonth(this.moveDate()), new Date()));
  protected readonly monthCalendar = computed(() => {
    const shown = this.accepted();
    return shown ? monthWeeks(this.moveDate()).map((week) => week.map((date) => this.cell(date, shown))) : [];
  });

  protected onSelectDay({ disabled, date, events }: DayCell): void {
    if (!disabled) this.dateSelected.emit({ date, events });
  }

  protected nextMonth(): void {
    this.moveDate.update((date) => addMonths(startOfMonth(date), 1));
  }

  protected prevMonth(): void {
    if (this.prevMonthActive()) this.moveDate.update((date) => addMonths(startOfMonth(date), -1));
  }

  private cell(date: Date, { events, currentDate }: CalendarData): DayCell {
    return {
      date,
      data: dateText(date, 'dd'),
      label: dateText(date, 'EEEE d MMMM yyyy', dateLocale()),
      disabled: isBefore(date, startOfDay(new Date())),
      active: isSameDay(date, currentDate),
      current: isSameDay(date, new Date()),
      events: events.filter(({ startTime, event }) => event && isSameDay(startTime, date)).map(({ event }) => event),
    };
  }
}
