import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord, StyleMap } from '../model';
import { whiteLabels } from '../shared/tiles';

const picture = picturesOf('zandrel');

const hotels = {
  1: { name: 'Zandrel Palace', place: 'Old Town', photo: 'facade-night.jpg' },
  2: { name: 'Zandrel Sands', place: 'West Coast', photo: 'beach-golden.jpg' },
  4: { name: 'Zandrel Cove', place: 'West Coast', photo: 'bay-cliffs.jpg' },
  5: { name: 'Zandrel Marina', place: 'Harbour Side', photo: 'harbour-boats.jpg' },
  6: { name: 'Zandrel Olive Grove', place: 'In the Hills', photo: 'garden-olive.jpg' },
  7: { name: 'Zandrel Terraces', place: 'In the Hills', photo: 'terrace-view.jpg' },
  8: { name: 'Zandrel Sunset', place: 'South Cape', photo: 'sunset-cape.jpg' },
};
const forEach = <T>(value: (hotel: (typeof hotels)[1]) => T) =>
  Object.fromEntries(Object.entries(hotels).map(([id, hotel]) => [id, value(hotel)]));

/** Quick buttons that stand out from white houses. */
const opaque: StyleMap = { background: 'var(--ion-background-color)' };

export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4, 4, 4, 4],
  homeRootEnableCaption: true,
  homeControllerContainerStyle: whiteLabels,
  headerBtn: 'menu',
  backButtonAlwaysEnabled: false,
  cssHeader: 'overlay-title',
  pageTitleGroupHotel: forEach(({ name }) => name),
  customHeaderContainer: true,
  burgerMenuImg: picture('icon', 'menu.svg'),
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  imgLogoSrc: { ...forEach(({ photo }) => picture('root', photo)), 3: picture('root', 'village-lane.jpg') },
  logoWrapperStyle: { '--logo-width': '25%', '--logo-inset': '50px 0 auto' },
  homepageImageTextPerHotel: forEach(({ name, place }) => ({ title: place, subtitle: name })),
  flowButtonStyle: { 0: opaque, 1: opaque, 2: opaque },
};
