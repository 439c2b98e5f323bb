import type { NumberOrText } from '../number-or-text';

/** Requests a category's restaurants, filtered by tags. */
export interface RestaurantsRequest {
  readonly productType: 'facilitycategory';
  readonly productId: NumberOrText;
  readonly guests?: number | null;
  readonly date?: string | null;
  /** Ids of the ticked tags. */
  readonly filters: readonly number[];
}
