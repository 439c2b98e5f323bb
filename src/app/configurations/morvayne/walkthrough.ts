import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

const picture = (name: string) => picturesOf('morvayne')('walkthrough', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/landing',
  slides: [
    { img: picture('room'), title: 'BOOK FOR LESS', subtitle: 'In the app, your room comes with a <b>discount</b>.' },
    { img: picture('lobby'), title: 'WALK RIGHT IN', subtitle: 'Register before you travel and check in without a desk.' },
    { img: picture('resort'), title: 'KNOW YOUR STAY', subtitle: 'Opening times, Wi-Fi and all else worth knowing, at hand.' },
    { img: picture('restaurant'), title: 'DINE YOUR WAY', subtitle: 'Reserve a table, read the menus or order to your room.' },
    { img: picture('towels'), title: 'JUST ASK', subtitle: 'Fresh towels or a repair: tell us, and we are on our way.' },
    { img: picture('harbour'), title: 'MEET THE ISLAND', subtitle: 'Coves, villages and walks, chosen by people who live here.' },
  ],
};
