import { Component, computed, inject } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { type AbstractControl, FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, map } from 'rxjs';
import { ValidationMessageComponent } from '../../../../components/fields/validation-message/validation-message.component';
import { injectShowErrors } from '../../../../components/fields/show-errors';
import { FailureNoteComponent } from '../../../../components/page/failure-note/failure-note.component';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../../models/analytics';
import type { CreateVoucherRequest } from '../../../../models/loyalty/loyalty-voucher';
import type { NumberOrText } from '../../../../models/number-or-text';
import { LoyaltyService } from '../../../../services/api/loyalty.service';
import { FirebaseAnalyticsService } from '../../../../services/utils/device/firebase-analytics.service';
import { roundPrice } from '../../../../services/utils/format/prices';
import { SenderService, type Submission } from '../../../../services/utils/forms/sender.service';
import { injectOnTop } from '../../../../services/utils/routing/current-page';
import { ScreenService } from '../../../../services/utils/routing/screen.service';
import { injectForm } from '../../../../services/utils/view/entries';
import { entriesOf, memberOf, reasonOf, type Reply, UnusableReply } from '../../replies';
import { cardPicture, injectCustomerId } from '../../scheme';
import { reloadWhenStale, type VoucherOutcome, VoucherService } from '../voucher.service';

const aboveZero = ({ value }: AbstractControl<number | null>) => (value === null || value > 0 ? null : { min: { min: 1 } });

const pointValueOf = (reply: Reply<NumberOrText>): number => {
  const value = Number(reply?.data);
  if (!(value > 0)) throw new UnusableReply(reply);
  return value;
};

/** Turns a member's points into a voucher for one of the scheme's hotels. */
@Component({
  selector: 'app-loyalty-create',
  imports: [
    FailureNoteComponent,
    IonButton,
    IonContent,
    IonInput,
    IonSelect,
    IonSelectOption,
    LoadStateComponent,
    PageHeaderComponent,
    ReactiveFormsModule,
    SkeletonComponent,
    TranslatePipe,
    ValidationMessageComponent,
  ],
  templateUrl: './loyalty-create.page.html',
  styleUrls: ['../../form.css', './loyalty-create.page.css'],
})
export class LoyaltyCreatePage {
  private readonly loyalty = inject(LoyaltyService);
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly showErrors = injectShowErrors();
  private readonly vouchers = inject(VoucherService);

  private readonly customerId = injectCustomerId();
  private readonly isOnTop = injectOnTop();

  protected readonly reasonOf = reasonOf;
  protected readonly account = rxResource({
    params: this.customerId,
    stream: ({ params }) =>
      forkJoin({
        member: this.loyalty.fetchCustomerInfo(params).pipe(map(memberOf)),
        hotels: this.loyalty.getHotels().pipe(map(entriesOf)),
      }),
  });
  protected readonly reason = computed(() => reasonOf(this.account.error()));
  protected readonly hotels = computed(() => (this.account.hasValue() ? this.account.value().hotels : []));
  protected readonly member = computed(() => (this.account.hasValue() ? this.account.value().member : undefined));
  protected readonly picture = computed(() => cardPicture(this.member()));
  protected readonly cardHolder = computed(() => {
    const { prename, name, surname } = this.member()?.customerData ?? {};
    return [prename, name, surname].filter(Boolean).join(' ');
  });

  protected readonly form = injectForm(() => {
    const { hotelid = null, points = null } = this.vouchers.refusedEntries ?? {};
    return new FormGroup({
      hotel: new FormControl<NumberOrText | null>(hotelid, Validators.required),
      usedPoints: new FormControl<number | null>(points, [Validators.required, aboveZero]),
    });
  });
  private readonly entered = toSignal(this.form.valueChanges, { initialValue: this.form.value });
  private readonly hotel = computed(() => this.entered().hotel ?? null);
  private readonly usedPoints = computed(() => this.entered().usedPoints ?? null);
  private readonly cardId = computed(() => this.member() && (this.member()?.cardData?.id ?? 'null'));

  /** What one point is worth at the chosen hotel; it has no value from the moment that another is chosen. */
  protected readonly pointValue = rxResource({
    params: () => {
      const [card, hotel] = [this.cardId(), this.hotel()];
      return card === undefined || hotel === null ? undefined : { type: 0, card, hotel, room: null };
    },
    stream: ({ params }) => this.loyalty.redemptionvalForvouchers(params).pipe(map(pointValueOf)),
  });
  protected readonly voucherValue = computed(() => {
    const points = this.usedPoints() ?? 0;
    return this.pointValue.hasValue() && points > 0 ? roundPrice(this.pointValue.value() * points) : undefined;
  });
  protected readonly isWaiting = computed(() => this.pointValue.isLoading() || this.sender.sending());

  constructor() {
    reloadWhenStale(this.account);
    this.vouchers.refusedEntries = undefined;
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.LoyaltyCreatePage);
  }

  protected onCreateVoucher(): void {
    this.showErrors(this.form);
    const [customer, hotelid, points, value] = [this.customerId(), this.hotel(), this.usedPoints(), this.voucherValue()];
    if (!customer || hotelid === null || points === null || this.form.invalid) return;
    if (value === undefined) return void this.pointValue.reload();

    const { name: card, id: cardid } = this.member()?.cardData ?? {};
    const request = { card, cardid, customer, hotelid, points, value };
    const submission = this.sender.begin();
    this.sender
      .submit(this.vouchers.create(customer, request), { submission, creates: 'voucher' })
      .subscribe((outcome) => void this.conclude(request, outcome, submission));
  }

  private async conclude(request: CreateVoucherRequest, { isRefused, message }: VoucherOutcome, submission: Submission): Promise<void> {
    const isOnTop = this.isOnTop();
    const leadsToList = isOnTop && !(isRefused && this.vouchers.confirmsCreation);
    this.vouchers.refusedEntries = isRefused && leadsToList ? request : undefined;
    if (!isRefused) this.form.reset();
    if (leadsToList) await this.screens.open('/tabs/home/loyalty/list');
    if (isRefused) this.sender.tellFailure(submission, message);
    else if (!isOnTop) this.vouchers.confirm(submission);
  }
}
