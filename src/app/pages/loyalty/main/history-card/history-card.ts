import { Component, computed, inject, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';
import { FailureNoteComponent } from '../../../../components/page/failure-note/failure-note.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { BarMenuComponent } from '../../../../components/stay/bar-menu/bar-menu.component';
import type { BarMenu, LoyaltyHistory } from '../../../../configurations/model';
import { LoyaltyService } from '../../../../services/api/loyalty.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { injectCustomerId, scheme } from '../../scheme';
import { reasonOf } from '../../replies';
import { functionMap, type HistoryRow } from './histories';

const FIRST: LoyaltyHistory = 'awards';

/** The member's points, bookings and stays, each under its tab. */
@Component({
  selector: 'app-history-card',
  imports: [BarMenuComponent, FailureNoteComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './history-card.html',
  styleUrl: './history-card.css',
})
export class HistoryCard {
  private readonly loyalty = inject(LoyaltyService);
  private readonly text = injectTexts();

  private readonly customerId = injectCustomerId();
  private readonly member = toSignal(this.loyalty.customerInfo);
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  protected readonly reasonOf = reasonOf;
  protected readonly tabStyle = scheme.historyMenuItemStyle;
  protected readonly menu = computed((): BarMenu<LoyaltyHistory> => ({
    key: 'history',
    data: (scheme.historyMenuItems ?? []).map(({ label, code }) => ({ label: this.text(label), code, firstSelected: code === FIRST })),
  }));
  private readonly selectedItem = computed(() => {
    const { key, data } = this.menu();
    return data.find(({ code }) => code === this.query()?.get(key))?.code ?? FIRST;
  });

  /** Each history keeps its rows while it is fetched anew. */
  private readonly lists = signal<Partial<Record<LoyaltyHistory, readonly HistoryRow[]>>>({});
  protected readonly rows = computed(() => this.lists()[this.selectedItem()]);
  protected readonly request = rxResource({
    // A new member record may mean that points have moved.
    params: () => {
      const customerId = this.customerId();
      return customerId && this.member() ? { customerId, code: this.selectedItem() } : undefined;
    },
    stream: ({ params: { customerId, code } }) =>
      functionMap[code](this.loyalty, customerId).pipe(tap((rows) => this.lists.update((lists) => ({ ...lists, [code]: rows })))),
  });
}
