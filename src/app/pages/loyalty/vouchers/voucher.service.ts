import { inject, Service } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of, startWith, Subject, switchMap, tap, throwError } from 'rxjs';
import type { ProfileInfo } from '../../../models/login';
import type { CreateVoucherRequest, LoyaltyVoucher } from '../../../models/loyalty/loyalty-voucher';
import { isBlank, LostAnswer } from '../../../models/lost-answer';
import { isRefused, messageIn, outcomeOf } from '../../../models/result-envelope';
import { LoyaltyService } from '../../../services/api/loyalty.service';
import { UserService } from '../../../services/api/user.service';
import { SenderService, type Submission } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { whileOnTop } from '../../../services/utils/routing/current-page';
import { SessionState } from '../../../services/utils/session/session-state.service';
import { codeOf, entriesOf, messageOf, type Reply } from '../replies';
import { scheme } from '../scheme';
import { VOUCHER_MODES } from './voucher-modes';

/** How creating or deleting a voucher has ended. */
export interface VoucherOutcome {
  readonly isRefused: boolean;
  readonly message?: string;
}

const statusesOf = (vouchers: readonly LoyaltyVoucher[]): string =>
  JSON.stringify(vouchers.map(({ voucher_id, voucher_code, status }) => [voucher_id, voucher_code, status].join()).sort());

/** The back end may refuse a call before the loyalty API sees it, as it does without a login. */
const failIfRefused = (reply: Reply): Observable<Reply> => (isRefused(reply) ? throwError(() => messageIn(reply) || undefined) : of(reply));

/** A member's vouchers, in whichever back end the property keeps them. */
@Service()
export class VoucherService {
  private readonly api = inject(LoyaltyService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  private readonly mode = VOUCHER_MODES[scheme.bookOnlineNowFunctionalityBooking ? 'bookOnlineNow' : 'bookingEngine'];
  private readonly answered = new Subject<void>();

  /** Emits when vouchers and points may have changed. */
  readonly changes = this.answered.asObservable();
  /** Whether the reply to a new voucher tells if it was created. Otherwise only the list does. */
  readonly confirmsCreation = this.mode.createdCode !== undefined;
  /** The entries of a refused voucher, for the next form, since the guest is led away from this one. */
  refusedEntries?: Pick<CreateVoucherRequest, 'hotelid' | 'points'>;

  constructor() {
    inject(SessionState).ofWork(() => (this.refusedEntries = undefined));
  }

  list(customerId: string): Observable<readonly LoyaltyVoucher[]> {
    return this.mode.list(this.api, customerId).pipe(map(entriesOf));
  }

  create(customerId: string, request: CreateVoucherRequest): Observable<VoucherOutcome> {
    const creation = this.mode.create(this.api, request).pipe(switchMap(failIfRefused));
    const outcome = this.confirmsCreation
      ? creation.pipe(
          switchMap((reply) => (isBlank(reply) ? throwError(() => new LostAnswer()) : of(reply))),
          map((reply) => ({ isRefused: codeOf(reply) !== this.mode.createdCode, message: messageOf(reply) })),
        )
      : this.list(customerId).pipe(switchMap((before) => this.judgeByList(creation, customerId, before)));
    return this.announce(outcome);
  }

  delete(customerId: string, voucher: LoyaltyVoucher, before: readonly LoyaltyVoucher[]): Observable<VoucherOutcome> {
    return this.announce(this.judgeByList(this.mode.delete(this.api, voucher).pipe(switchMap(failIfRefused)), customerId, before));
  }

  /** Emits the URL of a booking page with the voucher applied, or else the back end's message. */
  bookingLink(customerId: string, page: string, code: string): Observable<{ readonly url?: string; readonly message?: string }> {
    return forkJoin([this.api.checkLoyalty({ memberid: customerId, timestamp: 3 }), this.users.whenProfile()]).pipe(
      map(([reply, profile]: [Reply<{ readonly token?: string }>, ProfileInfo | null]) => ({
        url: this.mode.link(page, { code, token: reply?.data?.token, profile }),
        message: messageOf(reply) ?? messageIn(reply),
      })),
    );
  }

  private announce(outcome: Observable<VoucherOutcome>): Observable<VoucherOutcome> {
    return outcome.pipe(
      tap({ next: () => this.answered.next(), error: (failure) => failure instanceof LostAnswer && this.answered.next() }),
    );
  }

  /** For a guest who has left the page; on it, the list shows what has become of the voucher. */
  confirm(submission: Submission): void {
    this.sender.tell(submission, this.text('loyalty.listPageTitle'), this.text('general.received'));
  }

  /** For a call whose reply has no success mark: it was refused if the list is the same afterwards. */
  private judgeByList(call: Observable<Reply>, customerId: string, before: readonly LoyaltyVoucher[]): Observable<VoucherOutcome> {
    return call.pipe(
      switchMap((reply) => {
        const message = messageOf(reply);
        // Without a login the list can't be loaded.
        if (outcomeOf(reply)?.isLoggedIn === '0') return throwError(() => new LostAnswer());
        return this.list(customerId).pipe(
          map((after) => statusesOf(after) === statusesOf(before)),
          // The call may have worked, and a failure would make the guest spend the points twice.
          catchError(() => of(false)),
          map((isRefused) => ({ isRefused, message })),
        );
      }),
    );
  }
}

/** Reloads a page's resource when the page returns to the top, and when vouchers change while it is there. Call it in an injection context. */
export const reloadWhenStale = (resource: { reload(): unknown }): void => {
  whileOnTop(inject(VoucherService).changes.pipe(startWith(null))).subscribe(() => resource.reload());
};
