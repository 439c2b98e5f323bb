/*
 * Fetches one product by its id and shows its picture, name, description and a list of details.
 * The resource drives the template: the load state wraps it, and the product is drawn only once
 * there is a value. A change of the id or the language fetches again. A picture that fails to load
 * is hidden, so no broken image stays on the page.
 */
import { Component, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { map } from 'rxjs';
import { environment } from '../../../../../environments/environment';
import { DetailsListComponent } from '../../../../components/content/details-list/details-list.component';
import { LoadStateComponent } from '../../../../components/page/load-state/load-state.component';
import type { DetailsField } from '../../../../configurations/model';
import { MenuService } from '../../../../services/api/menu.service';

/**
 * The details shown when the property configures none of its own, in this order.
 */
const FIELDS: readonly DetailsField[] = [
  { label: 'Vegetarian', code: 'vegeterian', type: 'boolean' },
  { label: 'Soy', code: 'soy', type: 'boolean' },
  { label: 'Peanuts', code: 'peanuts', type: 'boolean' },
  { label: 'Gluten Free', code: 'glutenFree', type: 'boolean' },
  { label: 'Liquid', code: 'isLiquid', type: 'boolean' },
  { label: 'Fat', code: 'fat', type: 'normal' },
  { label: 'Price', code: 'price', type: 'normal' },
];

/** The details of a menu's product, which it fetches in the given language. */
@Component({
  selector: 'app-product-view',
  imports: [DetailsListComponent, LoadStateComponent],
  template: `
    <app-load-state [resource]="details">
      @if (details.hasValue()) {
        @let product = details.value();
        @if (product.path) {
          <img #picture [src]="product.path" alt="" (error)="picture.hidden = true" />
        }
        <h1>{{ product.name }}</h1>
        @if (product.description) {
          <p>{{ product.description }}</p>
        }
        <app-details-list [config]="fields" [data]="product" />
      }
    </app-load-state>
  `,
  styles: `
    :host {
      display: block;
    }

    img {
      width: 100%;
      aspect-ratio: 4 / 3;
      border-radius: var(--app-radius);
      object-fit: cover;
    }

    p {
      color: var(--app-muted);
      line-height: 1.5;
    }
  `,
})
export class ProductViewComponent {
  /**
   * A required input throws when it is read before it is bound, so it is read inside `params`,
   * which runs later, and not in a field's initialiser.
   */
  readonly productId = input.required<string>();
  readonly lang = input<string>();

  private readonly menus = inject(MenuService);

  /**
   * Only a missing configuration falls back to the defaults. An empty list is kept and shows no
   * details.
   */
  protected readonly fields = environment.hotelEnvironment.config.finalViewHolder?.detailsListConfig ?? FIELDS;
  protected readonly details = rxResource({
    params: () => ({ id: this.productId(), lang: this.lang() }),
    // Null becomes undefined, for which `hasValue` is false, so the template never reads the
    // fields of a product that isn't there.
    stream: ({ params: { id, lang } }) => this.menus.getProductDetails(id, lang).pipe(map(({ data }) => data ?? undefined)),
  });
}
