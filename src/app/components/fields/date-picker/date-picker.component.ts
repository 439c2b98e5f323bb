import { Component, computed, input, linkedSignal, model, output } from '@angular/core';
import type { ValidatorFn } from '@angular/forms';
import type { FormValueControl } from '@angular/forms/signals';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { addMonths, isSameMonth, type Locale, startOfMonth } from 'date-fns';
import { chevronBack, chevronForward } from 'ionicons/icons';
import { dateLocale } from '../../../services/utils/format/date-locale';
import { dateText, daysBetween, dayText, monthWeeks, readMoment } from '../../../services/utils/format/days';
import { injectToday } from '../../../services/utils/view/clock';

/** The value in range mode; `to` is null until the guest has picked the last day. */
export interface DayRange {
  readonly from: string;
  readonly to: string | null;
}

/** `Validators.required` for a range: both of its ends must be picked. */
export const rangeRequired: ValidatorFn = ({ value }) => ((value as DayRange | null)?.to ? null : { required: true });

/** A form control in which the guest picks a day, or with `dateRange` a `DayRange`. Days are strings such as "2030-05-01". */
@Component({
  selector: 'app-date-picker',
  imports: [IonIcon, TranslatePipe],
  templateUrl: './date-picker.component.html',
  styleUrls: ['../month.css', './date-picker.component.css'],
})
export class DatePickerComponent implements Omit<FormValueControl<string | DayRange | null>, 'min' | 'max'> {
  readonly value = model<string | DayRange | null>(null);
  readonly disablePastDates = input(false);
  readonly dateRange = input(false);
  /** How many nights a range spans at least. */
  readonly minNights = input(0);
  /** The column headings, from Monday. */
  readonly weekdays = input<readonly string[]>(['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun']);
  /** The language of the month's name, which goes with the headings; English by default. */
  readonly locale = input<Locale>();
  readonly min = input<string | null>();
  readonly max = input<string | null>();
  readonly disabled = input(false);
  readonly touch = output();

  /** These emit for taps only, and also when a tap changes nothing. */

  readonly outputSelectedDay = output<string>();
  readonly outputSelectedDayFrom = output<string>();
  /** Null when a new range has begun. */
  readonly outputSelectedDayTo = output<string | null>();

  /** The first and last selected day; a single day has no `to`. */
  private readonly ends = computed((): Partial<DayRange> => {
    const value = this.value();
    return typeof value === 'string' ? { from: value } : (value ?? {});
  });
  private readonly openingDay = computed(() => this.ends().from || this.firstDay());
  /** The month of the first selected day, or else the first month with a selectable day; the arrows move on from there. */
  private readonly selectedMonth = linkedSignal(() => readMoment(this.openingDay()) ?? new Date());

  protected readonly icons = { chevronBack, chevronForward };
  protected readonly today = injectToday();
  protected readonly monthName = computed(() => dateText(this.selectedMonth(), 'LLLL', this.locale()));
  protected readonly year = computed(() => dateText(this.selectedMonth(), 'yyyy'));
  /** Days outside the month are null. */
  protected readonly daysOfMonth = computed(() => {
    const month = this.selectedMonth();
    return monthWeeks(month).map((week) => week.map((day) => (isSameMonth(day, month) ? dayText(day) : null)));
  });
  protected readonly dateText = dateText;
  protected readonly spokenLocale = dateLocale();

  /** Whether the month before or after the one shown lies within the bounds. */
  protected hasMonth(option: -1 | 1): boolean {
    const [shown, bound] = [dateText(this.selectedMonth(), 'yyyy-MM'), dateText(option < 0 ? this.firstDay() : this.max(), 'yyyy-MM')];
    return !bound || (option < 0 ? bound < shown : bound > shown);
  }

  protected onSetMonth(option: -1 | 1): void {
    if (this.hasMonth(option)) this.selectedMonth.update((month) => addMonths(startOfMonth(month), option));
  }

  protected onSelectDay(day: string): void {
    if (this.isDisabled(day)) return;
    const { from, to } = this.ends();
    if (!this.dateRange()) {
      this.value.set(day);
      this.outputSelectedDay.emit(day);
    } else if (from && !to && daysBetween(from, day) >= this.minNights()) {
      this.value.set({ from, to: day });
      this.outputSelectedDayTo.emit(day);
    } else {
      this.value.set({ from: day, to: null });
      this.outputSelectedDayFrom.emit(day);
      this.outputSelectedDayTo.emit(null);
    }
    this.touch.emit();
  }

  protected isDisabled(day: string): boolean {
    const [min, max] = [this.min(), this.max()];
    return this.disabled() || (this.disablePastDates() && day < dayText(new Date())) || (!!min && day < min) || (!!max && day > max);
  }

  protected isSelected(day: string): boolean {
    const { from, to } = this.ends();
    return day === from || day === to;
  }

  /** Classes for the range highlight, which runs from the middle of the first day to the middle of the last. */
  protected rangeStyle(day: string): Record<string, boolean> {
    const { from, to } = this.ends();
    if (!from || !to || from === to) return {};
    const inside = from < day && day < to;
    return { right: inside || day === from, left: inside || day === to };
  }

  private firstDay(): string | null | undefined {
    const min = this.min();
    const today = dayText(new Date());
    return this.disablePastDates() && (!min || min < today) ? today : min;
  }
}
