import { Component, computed, inject, linkedSignal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { trashOutline } from 'ionicons/icons';
import { catchError, defer, EMPTY, map, type Observable, of, switchMap } from 'rxjs';
import { FoodCartComponent } from '../../../../components/food-order/food-cart/food-cart.component';
import { OrderFooterComponent } from '../../../../components/food-order/order-footer/order-footer.component';
import { backgroundOf, foodPriceText } from '../../../../components/food-order/order-look';
import { orderRequestOf, orderTimeOf } from '../../../../components/food-order/order-rules';
import { EmptyPagePlaceholderComponent } from '../../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import type { OrderDetails, OrderPrice, OrderRequest } from '../../../../models/in-room-dining/order.request';
import type { NumberOrText } from '../../../../models/number-or-text';
import { recordsOf, requireList } from '../../../../models/records';
import { isMarkedRefused } from '../../../../models/result-envelope';
import type { OrderEntries } from '../../../../services/data/cart';
import { AlertService } from '../../../../services/utils/dialogs/alert.service';
import { minuteText } from '../../../../services/utils/format/days';
import { readPrice } from '../../../../services/utils/format/prices';
import { propertyNow } from '../../../../services/utils/format/property-time';
import { SenderService } from '../../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../../services/utils/language/texts';
import { SessionState } from '../../../../services/utils/session/session-state.service';
import { spareNextRow } from '../../../../services/utils/view/spare-next-row';
import { injectAsk } from '../ask';
import { FOOD_FLOW } from '../food-flow';
import { injectTakeMenus } from '../new-menus';
import { injectRefusePassed } from '../passed-time';

/** The cart of a food order: has it priced, and sends it. */
@Component({
  selector: 'app-food-cart-page',
  imports: [
    EmptyPagePlaceholderComponent,
    FoodCartComponent,
    IonButton,
    IonContent,
    IonIcon,
    OrderFooterComponent,
    PageHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './cart.page.html',
})
export class CartPage {
  private readonly alerts = inject(AlertService);
  private readonly ask = injectAsk();
  private readonly flow = inject(FOOD_FLOW);
  private readonly refusePassed = injectRefusePassed();
  private readonly sender = inject(SenderService);
  private readonly session = inject(SessionState);
  private readonly takeMenus = injectTakeMenus();
  private readonly text = injectTexts();

  protected readonly order = this.flow.order;
  protected readonly config = this.flow.config;
  protected readonly background = backgroundOf(this.config);
  protected readonly resetIcon = trashOutline;
  protected readonly sending = this.sender.sending;
  protected readonly choice = computed((): OrderEntries => ({
    paymentMethod: this.config.paymentsMethods?.[0]?.value,
    contactless: false,
    ...this.order.entries(),
  }));

  /** Follows the lines only. It has no value while the present cart is unpriced. */
  private readonly pricing = rxResource({
    params: () => (this.order.noOfCartItems() ? this.order.finalOrder() : undefined),
    stream: () => this.flow.price(this.request()).pipe(map((reply): OrderPrice => reply?.msg ?? {})),
  });
  private readonly price = computed(() => (this.pricing.hasValue() ? this.pricing.value() : undefined));
  protected readonly total = computed(() => {
    const total = readPrice(this.price()?.totalOrderPrice) ?? 0;
    return total > 0 ? foodPriceText(total, this.config.showPriceNumberPipe) : '';
  });
  /** The charge is per order, so it stays in place while a changed cart is being priced. */
  protected readonly roomCharge = linkedSignal<OrderPrice | undefined, NumberOrText | undefined>({
    source: this.price,
    computation: (price, last) => (price ? (price.roomCharge ?? undefined) : last?.value),
  });

  constructor() {
    spareNextRow(() => this.order.finalOrder().length);
  }

  protected async reset(): Promise<void> {
    const answer = await this.ask({
      header: 'foodCart.resetCartAlertTitle',
      message: 'foodCart.resetCartAlertMessage',
      no: 'foodCart.resetCartReject',
      yes: 'foodCart.resetCartAccept',
    });
    if (answer !== 'yes') return;
    this.order.startOver();
    this.openMenus();
  }

  protected openMenus(): void {
    const details = this.order.details();
    if (details) void this.flow.openMenus(details);
  }

  protected async checkout(): Promise<void> {
    const details = this.order.details();
    if (!details || !this.order.noOfCartItems()) {
      return this.alerts.presentAlertMessage(this.text('foodCart.emptyCartAlertTitle'), this.text('foodCart.emptyCartAlertMessage'));
    }
    if (this.refusePassed(this.time(), details.slotMinutes, this.flow.root(details.facilityId))) return this.order.keepCart();
    const answer = await this.ask({
      message: 'foodCart.checkoutAlertMessage',
      no: 'foodCart.checkoutAlertCancelButton',
      yes: 'foodCart.checkoutAlertContinueButton',
    });
    if (answer !== 'yes') return;
    const send = defer(() => this.flow.send(this.request(), details));
    this.sender.send(this.outlivesMenus(details).pipe(switchMap((isChanged) => (isChanged ? EMPTY : send))), undefined, {
      creates: 'request',
      header: this.text(this.flow.texts.confirmation),
      ok: 'list',
      list: this.flow.returnsToStart ? this.flow.root(details.facilityId) : undefined,
      accepted: () => this.order.startOver(),
    });
  }

  /**
   * An order for the present time follows the clock, and the menus may have changed since. If they lack something by now, or there are none,
   * the guest reads so and this emits true.
   */
  private outlivesMenus(details: OrderDetails): Observable<boolean> {
    const dateTime = this.time();
    if (minuteText(dateTime) === minuteText(details.dateTime)) return of(false);
    return this.flow.fetchMenus({ ...details, dateTime }).pipe(
      this.session.sameLogin(),
      map((reply) => {
        const menus = isMarkedRefused(reply) ? [] : recordsOf(requireList(reply?.result));
        if (menus.length) return this.takeMenus(menus);
        this.alerts.presentAlertMessage(...this.flow.noMenus(reply));
        this.order.keepCart();
        return true;
      }),
      // The kitchen itself then decides.
      catchError(() => of(false)),
    );
  }

  private time(): string {
    const details = this.order.details();
    return details ? orderTimeOf(details, propertyNow()) : '';
  }

  private request(): OrderRequest {
    return orderRequestOf(this.time(), this.order.finalOrder(), this.choice(), this.config);
  }
}
