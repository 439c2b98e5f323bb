import { inject } from '@angular/core';
import { Router } from '@angular/router';
import type { Observable } from 'rxjs';
import type { NumberOrText } from '../../../models/number-or-text';
import type { OrderEntries } from '../../../services/data/cart';
import type { ShoppingCartService } from '../../../services/data/shopping-cart.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { currentPage } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { hideTabBar } from '../../../services/utils/view/tab-bar.service';

/** A line of either cart, as the cart page shows it. */
export interface CartLine {
  readonly id: NumberOrText;
  readonly name: string;
  readonly path?: string;
  readonly price?: NumberOrText;
  readonly units: number;
  /** What the guest chose or wrote; two lines of one product differ in this. */
  readonly details: readonly { readonly label: string; readonly text: string }[];
  readonly add: () => void;
  readonly remove: () => void;
}

/** What the pages and parts that both shops share need to know of one. */
export abstract class Shop {
  protected readonly alerts = inject(AlertService);
  private readonly router = inject(Router);
  protected readonly screens = inject(ScreenService);
  protected readonly text = injectTexts();

  abstract readonly cart: Pick<ShoppingCartService, 'noOfCartItems' | 'entries' | 'calculateTotalPrice' | 'resetCart'>;
  abstract readonly cartIconUrl: string;
  abstract readonly cartScreenName: string;
  protected abstract readonly cartRoute: string;
  readonly hasCustomHeader: boolean = false;
  readonly asksForRoom: boolean = false;
  protected readonly hidesTabBar: boolean = false;
  private isConfirming = false;

  abstract lines(): readonly CartLine[];
  /** The price of the lines with any fee. */
  abstract grandTotal(): number;
  abstract order(entries: OrderEntries): Observable<unknown>;
  abstract isRefusal(reply: unknown): boolean;
  /** Returns to where the guest chooses a product; after a reload, no page lies below. */
  abstract goToCatalogue(): void;

  /** Sets up a page of this shop. Call it in the page's injection context. */
  initPage(screenName: string): void {
    inject(FirebaseAnalyticsService).setScreenName(screenName);
    if (this.hidesTabBar) hideTabBar();
  }

  /** Adds a product and opens the cart. Until that has opened, a further tap on the same button adds nothing. */
  addAndGoToCart(add: () => void): void {
    if (this.router.currentNavigation() || currentPage(this.router) === this.cartRoute) return;
    add();
    this.goToCart();
  }

  goToCart(): void {
    if (this.cart.noOfCartItems()) void this.screens.open(this.cartRoute);
    else this.presentEmptyCart();
  }

  presentEmptyCart(): void {
    this.alerts.presentAlertMessage(this.text('Information'), this.text('CartIsEmpty'));
  }

  /** Adds a product and says so. Until the dialog covers the page, a further tap adds nothing. */
  protected addAndConfirm(add: () => void, header: string, message: string, stay: string, toCart: string): void {
    if (this.isConfirming) return;
    this.isConfirming = true;
    add();
    const buttons = [
      { text: stay, role: 'cancel' },
      { text: toCart, handler: () => this.goToCart() },
    ];
    void this.alerts.presentAlertConfirm(header, message, buttons).finally(() => (this.isConfirming = false));
  }
}
