/*
 * Shows the properties as rows, with no picture tiles and two actions.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = { look: 'rows', background: 'sea.jpg', tiles: [], actions: ['book', 'search'] };
