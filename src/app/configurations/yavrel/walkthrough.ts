/*
 * Shows three introduction slides and then goes on to the splash page, the same path that global
 * uses after logout.
 */
import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

/**
 * Adds the extension itself, so callers pass a bare name: 'beach' becomes 'beach.jpg'.
 */
const picture = (name: string) => picturesOf('yavrel')('walkthrough', `${name}.jpg`);

/**
 * The slides stand in reading order.
 */
export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/splash',
  slides: [
    { img: picture('beach'), title: 'Find your beach', subtitle: 'Soft sand, clear rocks or a quiet cove: see them all.' },
    { img: picture('terrace'), title: 'Plan your days', subtitle: 'Tables, trips and events come together in one calendar.' },
    { img: picture('spa'), title: 'Time for yourself', subtitle: 'Choose from our spas and book your treatment.' },
  ],
};
