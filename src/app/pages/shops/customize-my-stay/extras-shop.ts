/*
 * Fills in the shared shop contract for extras: it reads the fetched categories, cleans their
 * records into typed extras and moves them into the extras cart. Lines and the order both come
 * from the cart's final order, so the page shows what is sent. Lookups go by category label first
 * and id second, and they yield undefined when the category is not there.
 */
import { inject, Service } from '@angular/core';
import { LocalStorage } from '../../../constants/local-storage';
import { ScreenName } from '../../../models/analytics';
import { recordsOf, textOf } from '../../../models/records';
import { isAccepted } from '../../../models/result-envelope';
import type { DreamItem } from '../../../models/shops/extras';
import { TailorMadeService } from '../../../services/api/tailor-made.service';
import type { OrderEntries } from '../../../services/data/cart';
import { CustomizeShoppingCartService } from '../../../services/data/customize-shopping-cart.service';
import { CustomizeService } from '../../../services/data/customize.service';
import { storedJson } from '../../../services/utils/session/stored-record';
import { type CartLine, Shop } from '../parts/shop';

@Service()
export class ExtrasShop extends Shop {
  private readonly categories = inject(CustomizeService).dreams;
  private readonly client = inject(TailorMadeService);

  readonly cart = inject(CustomizeShoppingCartService);
  readonly cartIconUrl = this.client.cartIconUrl;
  readonly cartScreenName = ScreenName.Dreams_Cart;
  protected readonly cartRoute = '/tabs/home/dreams-cart';
  /**
   * Stricter than looking for a refusal: any reply that is not clearly accepted counts as refused.
   */
  readonly isRefusal = (reply: unknown) => !isAccepted(reply);

  lines(): readonly CartLine[] {
    return this.cart.getFinalOrder().order.map((line) => ({
      ...line,
      units: line.quantity,
      details: line.comments ? [{ label: this.text('Common.Comments'), text: line.comments }] : [],
      // The whole line is handed back, with its comment, and not just the id.
      add: () => this.cart.addToShoppingCart(line),
      remove: () => this.cart.removeFromShoppingCart(line),
    }));
  }

  grandTotal(): number {
    return this.cart.calculateGrandTotal();
  }

  order({ comments }: OrderEntries) {
    // `text` comes last, so the guest's comment on the order wins over a field of that name in the
    // final order.
    return this.client.post({ ...this.cart.getFinalOrder(), text: comments });
  }

  goToCatalogue(): void {
    // The session holds a pair of path and parameters. With nothing stored, the empty array leaves
    // `path` undefined, and the page on top is simply popped.
    const [path, parameters] = storedJson<[string, object]>(LocalStorage.savePathToNavigateBack, sessionStorage) ?? [];
    void (path ? this.screens.back(path, { ...parameters }) : this.screens.pop());
  }

  /** The extras of a category in their order; undefined unless the list of categories has fetched it. */
  extrasOf(label: string | undefined): readonly DreamItem[] | undefined {
    const category = this.categories().find((candidate) => candidate.label === label);
    // Records without an id go first, because `Number('')` would turn an empty one into 0. The
    // ordering is compared as a number, so '9' comes before '10'. Filtering and mapping make new
    // arrays, so the sort leaves the category's own list alone.
    return (
      category &&
      recordsOf(category.dreams)
        .filter(({ id }) => textOf(id))
        .map((extra) => ({ ...extra, id: Number(extra.id), name: textOf(extra.name) }))
        .sort((a, b) => Number(a.ordering) - Number(b.ordering))
    );
  }

  find(category: string | undefined, id: string | undefined): DreamItem | undefined {
    // The id arrives as text, so '7' finds the extra 7. A missing id becomes NaN, which equals
    // nothing, and the result is undefined.
    return this.extrasOf(category)?.find((extra) => extra.id === Number(id));
  }

  add({ id, name, price }: DreamItem, quantity: number, comments?: string): void {
    this.cart.addBulkItemsToShoppingCart({ id, name, quantity, price, comments });
  }

  quickAdd(extra: DreamItem): void {
    const texts = [this.text('Notification'), this.text('ItemHasBeenAddedToYourCart'), this.text('Continue'), this.text('CART')] as const;
    // Adds a single piece without a comment.
    this.addAndConfirm(() => this.add(extra, 1), ...texts);
  }
}
