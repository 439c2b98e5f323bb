import type { NumberOrText } from '../number-or-text';

/** Requests a category's restaurants, filtered by tags or by free tables. */
export interface RestaurantsRequest {
  readonly productType: 'facilitycategory';
  readonly productId: NumberOrText;
  readonly guests?: number | null;
  readonly date?: string | null;
  /** Ids of the ticked tags; a search for free tables sends none. */
  readonly filters?: readonly number[];
}
