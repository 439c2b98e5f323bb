/*
 * Sets up a scrolling home page whose logo and photo are looked up by property id.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

const picture = picturesOf('morvayne');

/**
 * Ids 18, 29 and 31 are left out, so neither picture map below has an entry for them.
 */
const properties = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 30, 32, 33, 34];
/**
 * Photos cycle through these names by id: property 8 gives index 7 % 6 = 1, so harbour-8.jpg.
 * Reordering the names changes the files asked for.
 */
const places = ['bay', 'harbour', 'beach', 'village', 'terrace', 'town'];
const forEach = (file: (id: number) => string) => Object.fromEntries(properties.map((id) => [id, file(id)]));

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  presentationWidthAlignment: true,
  imagePresentationStyle: { title: { 'text-align': 'center' }, subtitle: { 'text-align': 'center' } },
  headerBtn: 'menu',
  backpage: '/landing/results',
  customHeaderContainer: true,
  logoImagePerHotel: forEach(() => picture('logos', 'logo.svg')),
  burgerMenuImg: picture('icon', 'menu.svg'),
  imgLogoSrcLayer: forEach((id) => picture('root', `${places[(id - 1) % places.length]}-${id}.jpg`)),
  flowButtonsContainerStyle: { right: '12px', width: '35%' },
};
