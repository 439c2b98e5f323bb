/*
 * Gives fenmarra's scroll view its white arrow icon as the custom image.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { customImageSrc: picturesOf('fenmarra')('icon', 'arrow-white.svg') };
