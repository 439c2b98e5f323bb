import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

const picture = (name: string) => picturesOf('pellathor')('gallery', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/tabs/home',
  slides: [
    { img: picture('facade'), title: 'Welcome', subtitle: 'This is your house for the days to come.' },
    { img: picture('restaurant'), title: 'Taste', subtitle: 'See the menus and reserve your table.' },
    { img: picture('spa'), title: 'Relax', subtitle: 'Book a treatment whenever it suits you.' },
    { img: picture('garden'), title: 'Explore', subtitle: 'Find what is on today, and how to get there.' },
  ],
};
