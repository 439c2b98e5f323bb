import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

const picture = (name: string) => picturesOf('pellathor')('walkthrough', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/tabs/home',
  slides: [
    { img: picture('room'), title: 'Your phone is your key', subtitle: 'Open your room without a card.' },
    { img: picture('restaurant'), title: 'A table for tonight', subtitle: 'See the menus and reserve in a moment.' },
    { img: picture('spa'), title: 'Time to unwind', subtitle: 'Book a treatment whenever it suits you.' },
    { img: picture('old-town'), title: 'Out and about', subtitle: 'See what is on nearby, and how to get there.' },
  ],
};
