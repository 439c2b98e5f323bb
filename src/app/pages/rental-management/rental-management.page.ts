import { Component, computed, inject, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { addMonths, isSameMonth, startOfMonth } from 'date-fns';
import { chevronBack, chevronForward, home, key, remove } from 'ionicons/icons';
import { map } from 'rxjs';
import { FailureNoteComponent } from '../../components/page/failure-note/failure-note.component';
import { PageHeaderComponent } from '../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../components/page/skeleton/skeleton.component';
import { textOf } from '../../models/records';
import type { VillaUse } from '../../models/rental';
import { RentalManagementService } from '../../services/api/rental-management.service';
import { UserService } from '../../services/api/user.service';
import { dateText, dayText, monthWeeks } from '../../services/utils/format/days';
import { wantsLessMotion } from '../../services/utils/view/motion';
import { dateGroupsOf, ringOf, shareOf, useOn } from './occupancy';

/** In the order of the legend. Each use has an icon beside its colour. */
const USES = [
  { use: 'rentals', label: 'Rental Dates', icon: key },
  { use: 'vacancies', label: 'Vacancies', icon: remove },
  { use: 'owner', label: 'Owner Dates', icon: home },
] as const;

/** A villa month by month for its owner: how each day was used, and the year's shares and revenue. */
@Component({
  selector: 'app-rental-management',
  imports: [FailureNoteComponent, IonContent, IonIcon, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './rental-management.page.html',
  styleUrls: ['../../components/fields/month.css', './rental-management.page.css'],
  host: { '[class.animated]': 'isAnimated' },
})
export class RentalManagementPage {
  private readonly rentals = inject(RentalManagementService);
  /** After a reload a remembered login is ended and renewed, and the month must be asked for again. */
  private readonly customerId = toSignal(inject(UserService).userInfo.pipe(map((login) => login?.customerId)));

  protected readonly uses = USES;
  protected readonly days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
  protected readonly chevrons = { back: chevronBack, forward: chevronForward };
  protected readonly isAnimated = !wantsLessMotion();

  private readonly selectedMonth = signal(startOfMonth(new Date()));
  protected readonly month = computed(() => dateText(this.selectedMonth(), 'LLLL').toUpperCase());
  protected readonly year = computed(() => dateText(this.selectedMonth(), 'yyyy'));

  protected readonly reply = rxResource({
    params: () => ({ month: this.selectedMonth(), customerId: this.customerId() }),
    stream: ({ params }) => this.rentals.fetchRentalData(params.month),
  });
  /** Only ever the answer for the shown month. */
  protected readonly data = computed(() => (this.reply.hasValue() ? this.reply.value() : undefined));
  protected readonly dateGroups = computed(() => {
    const data = this.data();
    return data && dateGroupsOf(data);
  });

  /** The month's weeks. Until the answer has come, no cell has a use. */
  protected readonly daysOfMonth = computed(() => {
    const [month, groups] = [this.selectedMonth(), this.dateGroups()];
    return monthWeeks(month).map((week) =>
      week.map((date) => {
        const day = isSameMonth(date, month) ? date.getDate() : undefined;
        const use = groups && (day ? useOn(groups, dayText(date)) : 'vacancies');
        return { day, use, legend: day ? USES.find((entry) => entry.use === use) : undefined };
      }),
    );
  });
  protected readonly ring = computed(() => ringOf(this.data()));
  protected readonly totalRevenues = computed(() => textOf(this.data()?.totalRentalRevenues) || '--');

  protected percentage(use: VillaUse): number | string {
    return shareOf(this.data(), use) ?? '--';
  }

  protected onSetMonth(step: -1 | 1): void {
    this.selectedMonth.update((month) => addMonths(month, step));
  }
}
