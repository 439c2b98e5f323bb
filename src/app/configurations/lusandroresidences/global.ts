import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { lusandroApp } from '../shared/lusandro';
import { theme } from '../shared/theme';
import { lusandroResidences } from './zelmar-lusandroresidences';

const picture = picturesOf('lusandroresidences');

export const global: GlobalRecord = {
  ...brand('lusandroresidences'),
  ...lusandroApp,
  globalStyling: theme({ primary: '#3d4f3a', secondary: '#9a4a2c', font: "'EB Garamond Variable', Georgia, serif" }),
  hotelId: 7,
  canChangeActiveReservation: true,
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
  cartButtonImage: picture('icon', 'cart.svg'),
  zelmalConfig: { 7: lusandroResidences },
};
