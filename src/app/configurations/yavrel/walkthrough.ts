import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

const picture = (name: string) => picturesOf('yavrel')('gallery', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/splash',
  slides: [
    { img: picture('beach'), title: 'Your stay, in your pocket', subtitle: 'Check in on the way and go straight to your room.' },
    { img: picture('pool'), title: 'Everything at hand', subtitle: 'Towels, tables and treatments with one tap.' },
    { img: picture('sunset'), title: 'Make it yours', subtitle: 'Tell us what you like, and we will have it ready.' },
  ],
};
