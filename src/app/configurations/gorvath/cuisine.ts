/*
 * Hides the quick-book container and turns on navigation to the final view.
 */
import type { CuisineRecord } from '../model';

export const cuisine: CuisineRecord = { hideQuickBookContainer: true, navigateToFinalViewHolder: true };
