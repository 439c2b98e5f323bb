/*
 * Styles gorvath's home page as wide group pictures with cards laid over them. Group names, titles
 * and subtitles are clipped out of sight but stay in the page, and maps keyed by index adjust
 * single groups and cards.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord, StyleMap } from '../model';

const picture = picturesOf('gorvath');

/** The pictures carry their names; screen readers still need these. */
const unseen: StyleMap = { position: 'absolute', 'clip-path': 'inset(50%)' };

/**
 * An absolute box is placed against its nearest positioned ancestor, so the group's relative
 * position is what the cards' container can be measured from. In a box 368px high, an inset of 32%
 * starts the cards about 118px down, and the 30% at index 3 about 110px.
 */
export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  buttonsObjectBackground: true,
  // Each group is a wide picture with its cards over it.
  scrollableContainerStyle: { padding: '0' },
  groupContainerStyle: { position: 'relative', 'margin-bottom': '32px', padding: '0', '--background-height': '368px' },
  groupNameStyle: unseen,
  imagePresentationStyle: { title: unseen, subtitle: unseen },
  imagesContainerStyle: { position: 'absolute', inset: '32% 0 auto', 'padding-left': '16px' },
  specificIndexImageContainerStylesObject: {
    3: { position: 'absolute', inset: '30% 0 auto', 'padding-left': '16px' },
    4: { display: 'none' },
  },
  specificIndexGridItemStylesObject: { 2: { 'margin-right': '8px' }, 3: { 'margin-right': '16px' } },
  specificIndexImageStylesObject: {
    2: { width: '160px', height: '160px' },
    3: { width: '240px', height: '240px' },
    5: { width: '240px', height: '180px' },
  },
  customHeaderContainer: true,
  leftBurgerMenuImg: picture('icon', 'menu.svg'),
  bookingImageUrl: picture('icon', 'booking.svg'),
  logoWrapperStyle: { display: 'none' },
  flowButtonsPlace: 'nowhere',
};
