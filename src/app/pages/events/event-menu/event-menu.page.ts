import { Component, computed, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { addDays } from 'date-fns';
import { environment } from '../../../../environments/environment';
import { InViewDirective } from '../../../components/stay/in-view.directive';
import { dateText, dayText, readMoment } from '../../../services/utils/format/days';

const { events } = environment.hotelEnvironment.config;

/** The next seven days as a row of chips. The choice is kept in the query, which the page reads. */
@Component({
  selector: 'app-event-menu',
  imports: [InViewDirective],
  template: `
    @for (day of days(); track day.date) {
      @let isSelected = $index === selectedIndex();
      <button
        type="button"
        [class]="isSelected ? selectedClass : otherClass"
        [attr.aria-pressed]="isSelected"
        [appInView]="isSelected"
        (click)="onSelectDay(day.date, $index)"
      >
        {{ day.label }}
      </button>
    }
  `,
  styleUrls: ['../../../components/stay/bar.css', './event-menu.page.css'],
  host: { role: 'group', '[style]': 'look' },
})
export class EventMenuPage {
  readonly today = input<string>();
  readonly selectedIndex = input.required<number>();

  private readonly router = inject(Router);

  protected readonly look = events?.eventsContainerStyle;
  protected readonly selectedClass = events?.selectedMenuItemClass ?? 'selectedMenuItem';
  protected readonly otherClass = events?.menuItemClass ?? 'menuItem';
  protected readonly days = computed(() =>
    Array.from({ length: 7 }, (_, i) => {
      const day = addDays(readMoment(this.today()) ?? new Date(), i);
      return { date: dayText(day), label: ['Today', 'Tomorrow'][i] ?? dateText(day, 'dd MMM') };
    }),
  );

  protected onSelectDay(date: string, index: number): void {
    const address = this.router.parseUrl(this.router.url);
    address.queryParams = { ...address.queryParams, date, index };
    void this.router.navigateByUrl(address, { replaceUrl: true });
  }
}
