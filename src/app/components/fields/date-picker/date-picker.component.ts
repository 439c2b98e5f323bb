import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addMonths, isSameMonth, startOfMonth } from 'date-fns';
import { caretBack, caretForward } from 'ionicons/icons';
import { dateText, dayText, monthWeeks, readMoment } from '../../../services/utils/format/days';
import { startingAt } from '../../../services/utils/view/starting-at';

/** A month in which the guest picks a day, or the first and the last day of a range. All days are texts such as "2030-05-01". */
@Component({
  selector: 'app-date-picker',
  imports: [IonIcon],
  templateUrl: './date-picker.component.html',
  styleUrls: ['../month.css', './date-picker.component.css'],
})
export class DatePickerComponent {
  /** The days chosen at the start; later only taps change them. */
  readonly selectedValue = input<string | null>();
  readonly selectedValueFrom = input<string | null>();
  readonly selectedValueTo = input<string | null>();
  readonly disablePastDates = input(false);
  readonly dateRange = input(false);
  readonly min = input<string | null>();
  readonly max = input<string | null>();

  readonly outputSelectedDay = output<string>();
  readonly outputSelectedDayFrom = output<string>();
  /** Null when a new range has begun. */
  readonly outputSelectedDayTo = output<string | null>();

  private readonly selectedDay = startingAt(this.selectedValue);
  private readonly selectedDayFrom = startingAt(this.selectedValueFrom);
  private readonly selectedDayTo = startingAt(this.selectedValueTo);
  private readonly selectedMonth = startingAt(
    () => readMoment(this.selectedValue() || this.selectedValueTo() || this.firstDay()) ?? new Date(),
  );

  protected readonly icons = { caretBack, caretForward };
  protected readonly days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
  protected readonly monthName = computed(() => dateText(this.selectedMonth(), 'MMMM'));
  /** Nothing stands for the days of the month before. */
  protected readonly daysOfMonth = computed(() => {
    const month = this.selectedMonth();
    return monthWeeks(month).map((week) => week.map((day) => (isSameMonth(day, month) ? dayText(day) : null)));
  });
  protected readonly dateText = dateText;

  protected onSetMonth(option: -1 | 1): void {
    this.selectedMonth.update((month) => addMonths(startOfMonth(month), option));
  }

  protected onSelectDay(day: string): void {
    if (this.isDisabled(day)) return;
    const from = this.selectedDayFrom();
    if (!this.dateRange()) {
      this.selectedDay.set(day);
      this.outputSelectedDay.emit(day);
    } else if (from && !this.selectedDayTo() && day >= from) {
      this.selectedDayTo.set(day);
      this.outputSelectedDayTo.emit(day);
    } else {
      this.selectedDayFrom.set(day);
      this.selectedDayTo.set(null);
      this.outputSelectedDayFrom.emit(day);
      this.outputSelectedDayTo.emit(null);
    }
  }

  protected isDisabled(day: string): boolean {
    const [min, max] = [this.min(), this.max()];
    return (this.disablePastDates() && day < dayText(new Date())) || (!!min && day < min) || (!!max && day > max);
  }

  protected isSelected(day: string): boolean {
    return day === this.selectedDay() || (this.dateRange() && (day === this.selectedDayFrom() || day === this.selectedDayTo()));
  }

  /** The band from the middle of the first day to the middle of the last. */
  protected rangeStyle(day: string): Record<string, boolean> {
    const [from, to] = [this.selectedDayFrom(), this.selectedDayTo()];
    if (!from || !to) return {};
    const inside = from < day && day < to;
    return { right: inside || day === from, left: inside || day === to };
  }

  private firstDay(): string | null | undefined {
    const min = this.min();
    return min && this.disablePastDates() && min < dayText(new Date()) ? null : min;
  }
}
