/*
 * Turns on a walkthrough of six slides that leads to the landing page. Titles and subtitles are
 * translation keys, and a misspelt title would show as written.
 */
import { picturesOf } from '../../../environments/pictures';
import type { WalkthroughRecord } from '../model';

/**
 * Takes a bare name: `room` stands for room.jpg in the group's walkthrough folder.
 */
const picture = (name: string) => picturesOf('morvayne')('walkthrough', `${name}.jpg`);

export const walkthrough: WalkthroughRecord = {
  openWalkthrough: true,
  navigateAfter: '/landing',
  slides: [
    { img: picture('room'), title: 'walkthrough.bookTitle', subtitle: 'walkthrough.bookText' },
    { img: picture('lobby'), title: 'walkthrough.checkInTitle', subtitle: 'walkthrough.checkInText' },
    { img: picture('resort'), title: 'walkthrough.stayTitle', subtitle: 'walkthrough.stayText' },
    { img: picture('restaurant'), title: 'walkthrough.dineTitle', subtitle: 'walkthrough.dineText' },
    { img: picture('towels'), title: 'walkthrough.askTitle', subtitle: 'walkthrough.askText' },
    { img: picture('harbour'), title: 'walkthrough.islandTitle', subtitle: 'walkthrough.islandText' },
  ],
};
