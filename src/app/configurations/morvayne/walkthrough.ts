import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

const picture = (name: string) => picturesOf('morvayne')('gallery', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/landing',
  slides: [
    { img: picture('sea'), title: 'Welcome to Morvayne', subtitle: 'Your holiday, from the first idea to the last evening, in one place.' },
    { img: picture('room'), title: 'Find your room', subtitle: 'Compare our houses and <b>book in a minute</b>.' },
    { img: picture('restaurant'), title: 'Dine your way', subtitle: 'Reserve a table wherever you are on the island.' },
    { img: picture('spa'), title: 'Unwind', subtitle: 'Treatments, saunas and quiet gardens wait for you.' },
    { img: picture('boat'), title: 'Discover', subtitle: 'Boat trips, hikes and markets, chosen by people who live here.' },
    { img: picture('sunset'), title: 'Always close', subtitle: 'Write to reception at any hour.' },
  ],
};
