import { Component, computed, inject, signal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronDown, chevronForward } from 'ionicons/icons';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import type { VoucherStatus } from '../../../../configurations/model';
import { ScreenName } from '../../../../models/analytics';
import type { LoyaltyVoucher } from '../../../../models/loyalty/loyalty-voucher';
import type { NumberOrText } from '../../../../models/number-or-text';
import { BrowserService } from '../../../../services/utils/device/browser.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { holdTab } from '../../../../services/utils/device/open-window';
import { AlertService } from '../../../../services/utils/dialogs/alert.service';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { appLanguage } from '../../../../services/utils/language/language';
import { injectOnTop } from '../../../../services/utils/routing/current-page';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { reasonOf } from '../../replies';
import { injectCustomerId, scheme } from '../../scheme';
import { reloadWhenStale, VoucherService } from '../voucher.service';

/** The member's vouchers. An active one can be taken to a booking page or cancelled. */
@Component({
  selector: 'app-loyalty-list',
  imports: [IonButton, IonContent, IonIcon, LoadStateComponent, PageHeaderComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './loyalty-list.page.html',
  styleUrl: './loyalty-list.page.css',
})
export class LoyaltyListPage {
  private readonly alerts = inject(AlertService);
  private readonly browser = inject(BrowserService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly vouchers = inject(VoucherService);

  private readonly customerId = injectCustomerId();
  private readonly isOnTop = injectOnTop();
  protected readonly list = rxResource({ params: this.customerId, stream: ({ params }) => this.vouchers.list(params) });
  protected readonly reason = computed(() => reasonOf(this.list.error()));
  protected readonly isBusy = computed(() => this.sender.sending() || this.list.isLoading());
  protected readonly rows = computed(() =>
    (this.list.hasValue() ? this.list.value() : []).map((voucher, position) => ({
      voucher,
      id: voucher.voucher_id ?? `row ${position}`,
      isActive: voucher.status === 'Active',
      status: scheme.statusLabel?.[appLanguage()]?.[voucher.status as VoucherStatus] ?? voucher.status,
      bookingPage: scheme.linkForCheckAvailability?.[String(voucher.hotelid)],
      details: [
        { label: 'loyalty.listItemVoucher', value: voucher.voucher_value },
        { label: 'loyalty.listItemHotel', value: voucher.hotelName },
        { label: 'loyalty.listItemDateUsed', value: voucher.dateused },
        { label: 'loyalty.listItemExpirationDate', value: voucher.datetoexpire },
      ],
    })),
  );
  protected readonly expanded = signal<NumberOrText | undefined>(undefined);
  protected readonly icons = { chevronDown, chevronForward };

  constructor() {
    reloadWhenStale(this.list);
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.LoyaltyListPage);
  }

  protected onSelectedVoucher(id: NumberOrText): void {
    this.expanded.update((expanded) => (expanded === id ? undefined : id));
  }

  protected onCreateVoucher(): void {
    void this.screens.open('/tabs/home/loyalty/create');
  }

  protected onCheckAvailability({ voucher_code }: LoyaltyVoucher, bookingPage: string): void {
    const customerId = this.customerId();
    if (!customerId) return;
    this.sender
      .submit(holdTab(this.vouchers.bookingLink(customerId, bookingPage, voucher_code)), {
        refusal: { when: ({ url }) => !url, message: ({ message }) => message },
      })
      .subscribe(({ url }) => this.isOnTop() && void this.browser.open(url));
  }

  protected onDeleteVoucher(voucher: LoyaltyVoucher): void {
    const customerId = this.customerId();
    if (!customerId || !this.list.hasValue() || this.isBusy()) return;
    const submission = this.sender.begin();
    this.sender
      .submit(this.vouchers.delete(customerId, voucher, this.list.value()), {
        submission,
        creates: 'voucher',
        refusal: { when: ({ isRefused }) => isRefused, message: ({ message }) => message },
      })
      .subscribe(() => this.isOnTop() || this.vouchers.confirm(submission));
  }

  protected async copy({ voucher_code }: LoyaltyVoucher): Promise<void> {
    try {
      await navigator.clipboard.writeText(voucher_code);
    } catch (failure) {
      this.alerts.presentFailure(failure);
    }
  }
}
