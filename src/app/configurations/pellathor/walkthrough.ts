import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

const picture = (name: string) => picturesOf('pellathor')('walkthrough', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/tabs/home',
  slides: [
    { img: picture('room'), title: 'walkthrough.keyTitle', subtitle: 'walkthrough.keyText' },
    { img: picture('restaurant'), title: 'walkthrough.tableTitle', subtitle: 'walkthrough.tableText' },
    { img: picture('spa'), title: 'walkthrough.spaTitle', subtitle: 'walkthrough.spaText' },
    { img: picture('old-town'), title: 'walkthrough.nearbyTitle', subtitle: 'walkthrough.nearbyText' },
  ],
};
