/*
 * Takes the shared place tiles and adds the Brannock class and groups of six.
 */
import type { ScrollViewHolderRecord } from '../model';
import { placesInCapitals } from '../shared/place-tiles';

/**
 * The spread comes first so that the two settings after it win.
 */
export const scrollViewHolder: ScrollViewHolderRecord = { ...placesInCapitals, cssClassName: 'brannock', facilityCategoryGroupSize: 6 };
