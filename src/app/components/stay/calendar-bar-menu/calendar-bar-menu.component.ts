/*
 * Turns a first and a last day into one button per day and marks one of them as selected. The
 * selection is not stored here: a click rewrites the URL, the router's query parameters then feed
 * `selected`, and the pressed state and the scrolling follow from that. While the URL names no day
 * of the row, the default day, a configured start and today are tried in that order.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { addDays } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { dateLocale } from '../../../services/utils/format/date-locale';
import { dateText, daysBetween, dayText, readMoment } from '../../../services/utils/format/days';
import { injectToday } from '../../../services/utils/view/clock';
import { InViewDirective } from '../in-view.directive';

const { customWeek } = environment.hotelEnvironment.config.global;

/** The days of a stay in a row. The selection is kept in the `date` query parameter, which the screen also reads. */
@Component({
  selector: 'app-calendar-bar-menu',
  imports: [InViewDirective],
  template: `
    @for (day of days(); track day) {
      <button
        type="button"
        [id]="key() + $index"
        [attr.aria-label]="dateText(day, 'EEEE d MMMM', spokenLocale)"
        [attr.aria-pressed]="day === selected()"
        [appInView]="day === selected()"
        [attr.aria-current]="day === today() ? 'date' : null"
        (click)="onSelectDate(day)"
      >
        <span>{{ day === today() ? 'TODAY' : dateText(day, 'EEE') }}</span>
        <span>{{ dateText(day, 'dd.MM') }}</span>
      </button>
    }
  `,
  styleUrl: '../bar.css',
  styles: `
    span {
      display: block;
    }
  `,
  host: { role: 'group' },
})
export class CalendarBarMenuComponent {
  /** The first and the last day, such as "2030-05-01". */
  readonly startDate = input<string | null>();
  readonly endDate = input<string | null>();
  /** The day that the screen lists while the URL names none of these. */
  readonly defaultDate = input<string | null>();
  /** Prefix of the day buttons' ids. */
  readonly key = input('');

  private readonly router = inject(Router);
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  protected readonly dateText = dateText;
  protected readonly spokenLocale = dateLocale();
  protected readonly today = injectToday();
  /**
   * Both ends are included: three nights from 2030-05-01 to 2030-05-04 give four buttons. A start
   * that can't be read or an end before the start gives an empty row.
   */
  protected readonly days = computed(() => {
    const start = readMoment(this.startDate());
    const nights = daysBetween(this.startDate(), this.endDate());
    return start && nights >= 0 ? Array.from({ length: nights + 1 }, (_, i) => dayText(addDays(start, i))) : [];
  });
  protected readonly selected = computed(() => {
    const chosen = this.query()?.get('date');
    // A day from the URL counts only if it is in the row, so a date left over from elsewhere is
    // ignored.
    return chosen && this.days().includes(chosen) ? chosen : this.defaultDate() || customWeek?.startDate || this.today();
  });

  protected onSelectDate(date: string): void {
    const address = this.router.parseUrl(this.router.url);
    // Spreading the old parameters keeps the others in the URL.
    address.queryParams = { ...address.queryParams, date };
    // Replaces the history entry, so that going back leaves the screen instead of stepping through
    // the days chosen.
    void this.router.navigateByUrl(address, { replaceUrl: true });
  }
}
