/*
 * Gives facilities the bay background as their default picture.
 */
import { picturesOf } from '../../../environments/pictures';
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = { facilityDefaultImage: picturesOf('morvayne')('background', 'bay.jpg') };
